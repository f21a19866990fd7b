namespace Zentrik;

public class GridCellFloat(string name, string abbreviation, float value) : GridCellOf<float>(name, abbreviation, value)
{
    public override string ToString() => System.FormattableString.Invariant($"{CellValue:G7}");
}
