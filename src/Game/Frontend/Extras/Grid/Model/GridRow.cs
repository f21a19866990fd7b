namespace Zentrik;

public interface GridRow
{
    int CellCount { get; }

    GridCell CellAt(int i);

    bool UpdateValueAt(int i, object? value);

    /// <summary>The cell holds a whole number that can be edited.</summary>
    bool IsNumericValueAt(int col);
}
