namespace Zentrik;

/// <param name="name">The long name.</param>
/// <param name="abbreviation">The header of its column.</param>
public abstract class GridCell(string name, string abbreviation)
{
    public string CellName { get; } = name;
    public string CellAbbreviation { get; } = abbreviation;

    /// <summary>The display text.</summary>
    public abstract override string ToString();

    /// <returns>False, with the value unchanged, when the new one is not of the cell's kind.</returns>
    public abstract bool UpdateValue(object? value);
}
