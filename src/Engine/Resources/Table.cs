namespace Engine;

/// <summary>
/// Rows under named columns, read from tab-separated text with a header line. "-" in a cell means that there is none.
/// A cell that does not fit its use throws with file, line and column, so that whoever edits the table finds the place.
/// </summary>
public sealed class Table
{
    readonly Dictionary<string, int> columns;

    public string Name { get; }
    public IReadOnlyList<TableRow> Rows { get; }

    public Table(string text, string name)
    {
        Name = name;
        var lines = text.Split('\n');
        columns = lines[0].TrimEnd('\r').Split('\t').Index().ToDictionary(column => column.Item, column => column.Index);
        var rows = new List<TableRow>();
        for (var i = 1; i < lines.Length; i++)
            if (lines[i].TrimEnd('\r') is { Length: > 0 } line)
                rows.Add(new(this, i + 1, line.Split('\t')));
        Rows = rows;
    }

    internal int ColumnIndex(string column) => columns.GetValueOrDefault(column, -1);
}
