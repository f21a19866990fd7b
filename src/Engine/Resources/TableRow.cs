using System.Globalization;

namespace Engine;

public sealed class TableRow
{
    readonly Table table;
    readonly string[] cells;

    internal TableRow(Table table, int line, string[] cells)
    {
        this.table = table;
        this.cells = cells;
        Line = line;
    }

    /// <summary>Its line number, counted from 1.</summary>
    public int Line { get; }

    public string this[string column] => table.ColumnIndex(column) is >= 0 and var index && index < cells.Length
        ? cells[index]
        : throw new FormatException($"{table.Name}, line {Line}: there is no \"{column}\".");

    public bool Has(string column) => this[column] != "-";

    public int Int(string column) => int.TryParse(this[column], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
        ? number
        : throw Fault(column, "is no whole number");

    public float Float(string column) =>
        float.TryParse(this[column], CultureInfo.InvariantCulture, out var number) ? number : throw Fault(column, "is no number");

    public T Enum<T>(string column) where T : struct, Enum => ToEnum<T>(this[column], column);

    /// <summary>A list of names, separated by blanks.</summary>
    public string[] Words(string column) => this[column].Split(' ');

    public T[] Enums<T>(string column) where T : struct, Enum => Array.ConvertAll(Words(column), word => ToEnum<T>(word, column));

    public short[] Shorts(string column) => Array.ConvertAll(Words(column), word =>
        short.TryParse(word, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw Fault(column, "is no list of whole numbers"));

    /// <summary>What to throw when a cell reads well but names something that does not exist or can't be.</summary>
    public FormatException Fault(string column, string what) => new($"{table.Name}, line {Line}, {column}: \"{this[column]}\" {what}.");

    T ToEnum<T>(string word, string column) where T : struct, Enum =>
        System.Enum.TryParse<T>(word, out var value) && System.Enum.IsDefined(value)
            ? value
            : throw Fault(column, $"names no {typeof(T).Name}");
}
