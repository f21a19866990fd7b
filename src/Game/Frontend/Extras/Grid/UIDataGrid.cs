using Zentrik;

namespace ZentrikFootball;

/// <summary>A spreadsheet of the first built-in team's roster, with a selected row and column. It changes no player.</summary>
public sealed class UIDataGrid : Component
{
    /// <summary>Columns or rows scrolled at each step.</summary>
    const float ColumnMove = 1.25f, RowMove = 1.25f;

    // Near the ends of the table a step doesn't scroll.
    const int LastRowScrollingUp = 40, FirstRowScrollingDown = 10, LastColumnScrollingLeft = 27, FirstColumnScrollingRight = 7;

    public UIDataGridDetail playerDetail = null!;

    readonly List<UIDataGridRow> uiRows = [];
    readonly List<UIDataGridHeaderCell> headerCells = [];
    readonly DataGrid players = new();
    bool[] columnSortedAscending = [];

    public int selectedColumn { get; private set; }
    public int selectedRow { get; private set; }
    public bool currentlyEditingCell { get; private set; }
    public IReadOnlyList<UIDataGridRow> Rows => uiRows;

    internal WideTable Table { get; set; } = null!;

    /// <summary>Each column starts ascending and keeps its own direction.</summary>
    public void SortGridByColumn(int headerCellIndex)
    {
        columnSortedAscending[headerCellIndex] = !columnSortedAscending[headerCellIndex];
        if (columnSortedAscending[headerCellIndex])
            players.OrderRowsAscendingByColumn(headerCellIndex);
        else
            players.OrderRowsDescendingByColumn(headerCellIndex);
        RepopulateUIGridRows();
        SelectRow(selectedRow); // it shows another player now
    }

    public void SelectRow(int index)
    {
        selectedRow = index;
        playerDetail.SetPlayer(((PlayerEditorRow)players.VisibleRowAt(index)).Player);
    }

    public void SelectRowUp()
    {
        uiRows[Math.Max(selectedRow - 1, 0)].Click();
        if (selectedRow <= LastRowScrollingUp)
            Scroll(0, -RowMove / players.RowCount);
    }

    public void SelectRowDown()
    {
        uiRows[Math.Min(selectedRow + 1, uiRows.Count - 1)].Click();
        if (selectedRow >= FirstRowScrollingDown)
            Scroll(0, RowMove / players.RowCount);
    }

    public void SelectNextColumnLeft()
    {
        HighlightColumn(Math.Max(selectedColumn - 1, 0));
        if (selectedColumn <= LastColumnScrollingLeft)
            Scroll(-ColumnMove / players.ColumnCount, 0);
    }

    public void SelectNextColumnRight()
    {
        HighlightColumn(Math.Min(selectedColumn + 1, players.ColumnCount - 1));
        if (selectedColumn >= FirstColumnScrollingRight)
            Scroll(ColumnMove / players.ColumnCount, 0);
    }

    public void HighlightColumn(int col)
    {
        selectedColumn = col;
        for (var i = 0; i < headerCells.Count; i++)
            headerCells[i].SetOverlayActive(i == col);
        foreach (var row in uiRows)
            row.CellColumnHighlighted(col);
    }

    /// <summary>Toggles the edit look of the selected cell, if it holds a whole number.</summary>
    public void BeginEditingCurrentCell()
    {
        currentlyEditingCell = true;
        if (!players.IsNumericValueAt(selectedRow, selectedColumn))
            return;
        var cell = uiRows[selectedRow].dataCells[selectedColumn];
        if (cell.CellIsBeingEdited)
            cell.DisableEdit();
        else
            cell.EnableEdit();
    }

    /// <summary>The cell keeps its look.</summary>
    public void EndEditingCurrentCell() => currentlyEditingCell = false;

    protected override void OnFirstFrame()
    {
        FillDataGrid();
        FillUIGrid();
        columnSortedAscending = new bool[players.ColumnCount];
        uiRows[0].Click();
    }

    protected override void OnLateFrame() => Table.MoveHeader();

    void FillDataGrid()
    {
        foreach (var player in new TeamCharacteristics(0).currentRosterFile.GetAllPlayers())
            players.AddRow(new PlayerEditorRow(player));
    }

    void FillUIGrid()
    {
        var headers = players.RowHeaders();
        foreach (var (i, place) in DataGridLayout.AddColumns(Table.Header).Index())
            headerCells.Add(new(place, headers[i], PlayerEditorRow.Columns[i], () => SortGridByColumn(i)));
        for (var i = 0; i < players.RowCount; i++)
            uiRows.Add(new(this, Table.AddLine(), i));
        RepopulateUIGridRows();
    }

    void RepopulateUIGridRows()
    {
        for (var i = 0; i < uiRows.Count; i++)
            uiRows[i].Populate(players.VisibleRowValuesAtRow(i));
    }

    void Scroll(float right, float down) => Table.View.NormalizedPosition += new Vector2(right, down);
}
