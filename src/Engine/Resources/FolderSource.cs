namespace Engine;

/// <summary>Files below a folder, found by their names without regard to case; the extension may be left out.</summary>
public sealed class FolderSource : IAssetSource
{
    readonly Dictionary<string, List<string>> filesByFolder = [];
    readonly Dictionary<Type, (string[] Extensions, Func<string, object?> Read)> readers = [];

    public FolderSource(string root)
    {
        AddReader([], File.ReadAllText);
        AddReader([".tsv"], path => new Table(File.ReadAllText(path), Path.GetFileName(path)));
        AddReader([".mesh"], MeshFile.Read);
        AddReader([".png", ".jpg", ".jpeg", ".tga"],
            path => Picture.Decode(File.ReadAllBytes(path), Path.GetFileNameWithoutExtension(path)));
        if (!Directory.Exists(root))
            return;
        foreach (var file in Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories).Order(StringComparer.OrdinalIgnoreCase))
        {
            var folder = Path.GetRelativePath(root, Path.GetDirectoryName(file)!).Replace('\\', '/').ToLowerInvariant();
            if (!filesByFolder.TryGetValue(folder, out var files))
                filesByFolder[folder] = files = [];
            files.Add(file);
        }
    }

    /// <summary>Registers the reader for an asset type. No extensions: any file will do.</summary>
    public void AddReader<T>(string[] extensions, Func<string, T?> read) where T : class => readers[typeof(T)] = (extensions, read);

    public bool HasFolder(string folder) =>
        filesByFolder.ContainsKey(folder) || filesByFolder.Keys.Any(known => known.StartsWith(folder + "/", StringComparison.Ordinal));

    public object? Load(string path, Type kind)
    {
        if (!readers.TryGetValue(kind, out var reader))
            return null;
        var cut = path.LastIndexOf('/');
        var (folder, name) = cut < 0 ? (".", path) : (path[..cut], path[(cut + 1)..]);
        var file = FilesOf(folder, reader.Extensions).FirstOrDefault(file => IsNamed(file, name));
        return file is null ? null : reader.Read(file);
    }

    public IEnumerable<string> Names(string folder, Type kind) => readers.TryGetValue(kind, out var reader)
        ? FilesOf(folder, reader.Extensions).Select(static file => Path.GetFileNameWithoutExtension(file).ToLowerInvariant())
        : [];

    IEnumerable<string> FilesOf(string folder, string[] extensions) =>
        filesByFolder.GetValueOrDefault(folder, [])
            .Where(file => extensions.Length == 0 || extensions.Contains(Path.GetExtension(file).ToLowerInvariant()));

    static bool IsNamed(string file, string name) =>
        Path.GetFileName(file).Equals(name, StringComparison.OrdinalIgnoreCase)
        || Path.GetFileNameWithoutExtension(file).Equals(name, StringComparison.OrdinalIgnoreCase);
}
