namespace Zentrik;

/// <summary>A cell that holds a value of one type.</summary>
public abstract class GridCellOf<T>(string name, string abbreviation, T value) : GridCell(name, abbreviation)
{
    public T CellValue { get; private set; } = value;

    public override string ToString() => System.FormattableString.Invariant($"{CellValue}");

    public override bool UpdateValue(object? value)
    {
        if (value is not T && (value is not null || typeof(T).IsValueType))
            return false;
        CellValue = (T)value!;
        return true;
    }
}
