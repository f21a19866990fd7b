namespace Engine;

/// <summary>Files below a folder, found by their names without regard to case; the extension may be left out.</summary>
public sealed class FolderSource : IAssetSource
{
    /// <summary>A folder on the disk. Both lists are in the order of the names.</summary>
    sealed record Listing(string[] Folders, string[] Files);

    readonly string root;

    /// <summary>Folders are listed when first asked for: most worlds never look at the thousands of speech clips.</summary>
    readonly Dictionary<string, Listing?> listings = [];

    readonly Dictionary<Type, (string[] Extensions, Func<string, object?> Read)> readers = [];

    public FolderSource(string root)
    {
        AddReader([], File.ReadAllText);
        AddReader([".tsv"], path => new Table(File.ReadAllText(path), Path.GetFileName(path)));
        AddReader([".mesh"], MeshFile.Read);
        AddReader([".png", ".jpg", ".jpeg", ".tga"],
            path => Picture.Decode(File.ReadAllBytes(path), Path.GetFileNameWithoutExtension(path)));
        this.root = root;
    }

    /// <summary>Registers the reader for an asset type. No extensions: any file will do.</summary>
    public void AddReader<T>(string[] extensions, Func<string, T?> read) where T : class => readers[typeof(T)] = (extensions, read);

    public bool HasFolder(string folder) => List(folder) is not null;

    public object? Load(string path, Type kind)
    {
        if (!readers.TryGetValue(kind, out var reader))
            return null;
        var (folder, name) = Split(path);
        var file = Array.Find(List(folder)?.Files ?? [], file => IsNamed(file, name) && HasExtension(file, reader.Extensions));
        return file is null ? null : reader.Read(file);
    }

    public IEnumerable<string> Names(string folder, Type kind) => readers.TryGetValue(kind, out var reader)
        ? FilesOf(folder, reader.Extensions).Select(static file => Path.GetFileNameWithoutExtension(file).ToLowerInvariant())
        : [];

    IEnumerable<string> FilesOf(string folder, string[] extensions) =>
        (List(folder)?.Files ?? []).Where(file => HasExtension(file, extensions));

    static bool HasExtension(string file, string[] extensions) =>
        extensions.Length == 0 || extensions.Contains(Path.GetExtension(file).ToLowerInvariant());

    Listing? List(string folder)
    {
        if (listings.TryGetValue(folder, out var known))
            return known;
        var (parent, name) = Split(folder);
        var path = folder.Length == 0 ? root : Array.Find(List(parent)?.Folders ?? [], child => IsFolderNamed(child, name));
        return listings[folder] = Directory.Exists(path)
            ? new(Sorted(Directory.GetDirectories(path)), Sorted(Directory.GetFiles(path)))
            : null;
    }

    static (string Folder, string Name) Split(string path)
    {
        var cut = path.LastIndexOf('/');
        return cut < 0 ? ("", path) : (path[..cut], path[(cut + 1)..]);
    }

    static string[] Sorted(string[] paths) => [.. paths.Order(StringComparer.OrdinalIgnoreCase)];

    static bool IsFolderNamed(string path, string name) => Path.GetFileName(path.AsSpan()).Equals(name, StringComparison.OrdinalIgnoreCase);

    static bool IsNamed(string file, string name) =>
        Path.GetFileName(file.AsSpan()).Equals(name, StringComparison.OrdinalIgnoreCase)
        || Path.GetFileNameWithoutExtension(file.AsSpan()).Equals(name, StringComparison.OrdinalIgnoreCase);
}
