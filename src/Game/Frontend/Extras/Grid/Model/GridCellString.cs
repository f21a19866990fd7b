namespace Zentrik;

public sealed class GridCellString(string name, string abbreviation, string? value) : GridCellOf<string?>(name, abbreviation, value);
