using System;

namespace Zentrik;

/// <summary>
/// Rows of typed cells with a view on them: all, filtered or sorted. Filtering and sorting each start from all rows. Both go by the
/// display texts, so 100 sorts before 99.
/// </summary>
public sealed class DataGrid
{
    static readonly StringComparer textOrder = StringComparer.InvariantCultureIgnoreCase;

    readonly List<GridRow> rows = [];

    public IReadOnlyList<GridRow> VisibleRows { get; private set; } = [];

    /// <summary>All rows, visible or not.</summary>
    public int RowCount => rows.Count;

    public int ColumnCount => rows.Count == 0 ? 0 : rows[0].CellCount;

    /// <summary>Drops any filter or sort.</summary>
    public void AddRow(GridRow r)
    {
        rows.Add(r);
        VisibleRows = [.. rows];
    }

    public GridRow VisibleRowAt(int i) => VisibleRows[i];

    public string[] RowHeaders() => [.. Enumerable.Range(0, ColumnCount).Select(column => rows[0].CellAt(column).CellAbbreviation)];

    public string[] VisibleRowValuesAtRow(int i) => [.. Enumerable.Range(0, ColumnCount).Select(column => TextAt(VisibleRows[i], column))];

    /// <param name="row">In the order in which the rows were added.</param>
    public bool IsNumericValueAt(int row, int col) => rows[row].IsNumericValueAt(col);

    public void FilterRows(int gridCellIndex, string gridCellValue) =>
        VisibleRows = rows.FindAll(row => TextAt(row, gridCellIndex) == gridCellValue);

    public void OrderRowsAscendingByColumn(int gridCellIndex) =>
        VisibleRows = [.. rows.OrderBy(row => TextAt(row, gridCellIndex), textOrder)];

    public void OrderRowsDescendingByColumn(int gridCellIndex) =>
        VisibleRows = [.. rows.OrderByDescending(row => TextAt(row, gridCellIndex), textOrder)];

    public int GetLongestCellAtPosition(int gridCellIndex) => rows.Select(row => TextAt(row, gridCellIndex).Length).DefaultIfEmpty().Max();

    static string TextAt(GridRow row, int column) => row.CellAt(column).ToString();
}
