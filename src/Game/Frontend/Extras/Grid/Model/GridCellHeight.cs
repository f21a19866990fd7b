namespace Zentrik;

/// <summary>A height, kept and shown in inches.</summary>
public sealed class GridCellHeight(string name, string abbreviation, float value) : GridCellFloat(name, abbreviation, value);
