namespace Zentrik;

public sealed class GridCellCurrency(string name, string abbreviation, float value) : GridCellFloat(name, abbreviation, value)
{
    public override string ToString() => System.FormattableString.Invariant($"${CellValue:N0}");
}
