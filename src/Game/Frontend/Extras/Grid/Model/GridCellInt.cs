namespace Zentrik;

public sealed class GridCellInt(string name, string abbreviation, int value) : GridCellOf<int>(name, abbreviation, value);
