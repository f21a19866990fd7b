using System.Text;

namespace ZentrikFootball.Desktop;

/// <summary>Assembles shader source from the files in the Shaders folder, resolving includes.</summary>
static class ShaderSource
{
    const string Include = "#include \"";

    public static bool Exists(string file) => typeof(ShaderSource).Assembly.GetManifestResourceInfo(file) is not null;

    /// <param name="defines">Switches on parts that stand between #ifdef and #endif.</param>
    public static string Load(string file, IEnumerable<string> defines)
    {
        var source = new StringBuilder("#version 330 core\n");
        foreach (var define in defines)
            source.Append("#define ").Append(define).Append('\n');
        AddFile(source, file);
        return source.ToString();
    }

    static void AddFile(StringBuilder source, string file)
    {
        using var stream = typeof(ShaderSource).Assembly.GetManifestResourceStream(file)
            ?? throw new FileNotFoundException($"There is no shader \"{file}\".", file);
        using var reader = new StreamReader(stream);
        while (reader.ReadLine() is { } line)
        {
            if (line.StartsWith(Include, StringComparison.Ordinal))
                AddFile(source, line[Include.Length..].TrimEnd('"'));
            else
                source.Append(line).Append('\n');
        }
    }
}
