using System;
using System.IO;

namespace ZentrikFootball;

/// <summary>Reads the tables of content/league/tables, which are built into the program.</summary>
static class RuleTable
{
    public static IReadOnlyList<TableRow> Read(string name)
    {
        using var stream = typeof(RuleTable).Assembly.GetManifestResourceStream(name)
            ?? throw new FileNotFoundException($"There is no table \"{name}\".");
        using var reader = new StreamReader(stream);
        return new Table(reader.ReadToEnd(), name).Rows;
    }

    /// <summary>What is read from a row, under each of the names in one of its cells.</summary>
    public static Dictionary<string, T> ReadByName<T>(string name, string column, Func<TableRow, T> read) => Read(name)
        .Where(row => row.Has(column))
        .SelectMany(row => row.Words(column), static (row, word) => (row, word))
        .ToDictionary(static pair => pair.word, pair => read(pair.row));

    public static string[] Items(this TableRow row, string column) => row[column].Split(", ");
}
