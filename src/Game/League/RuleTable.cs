using System;
using System.IO;

namespace ZentrikFootball;

/// <summary>Reads the tables of content/league/tables: cells between bars, "#" before a comment.</summary>
static class RuleTable
{
    public static List<string[]> Read(string name)
    {
        using var stream = typeof(RuleTable).Assembly.GetManifestResourceStream(name)
            ?? throw new FileNotFoundException($"There is no table \"{name}\".");
        using var reader = new StreamReader(stream);
        return Parse(reader.ReadToEnd());
    }

    public static List<string[]> Parse(string text) =>
    [
        .. text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Where(static line => line[0] != '#')
            .Select(static line => line.Split('|', StringSplitOptions.TrimEntries)),
    ];

    public static string[] Words(string cell) => cell.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public static string[] Items(string cell) => cell.Split(',', StringSplitOptions.TrimEntries);
}
