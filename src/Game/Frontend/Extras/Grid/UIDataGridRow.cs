using Zentrik;

namespace ZentrikFootball;

/// <summary>One screen row of the grid. Sorting changes its texts, not its place.</summary>
public sealed class UIDataGridRow
{
    readonly Button button;

    public UIDataGridRow(UIDataGrid grid, Button button, int index)
    {
        this.button = button;
        button.FindsNeighbours = false; // the grid moves its own selection
        button.Action = () =>
        {
            grid.SelectRow(index);
            WidgetHost.Current.Focus.Select(button);
        };
        var places = DataGridLayout.AddColumns(new(button.Box));
        dataCells = [.. places.Zip(PlayerEditorRow.Columns, static (place, column) => new UIDataGridCell(place, column))];
    }

    public IReadOnlyList<UIDataGridCell> dataCells { get; }

    /// <summary>Anything but one text for each cell is ignored.</summary>
    public void Populate(string[] data)
    {
        if (data.Length != dataCells.Count)
            return;
        foreach (var (cell, text) in dataCells.Zip(data))
            cell.Value.Text = text;
    }

    public void Click() => button.Press();

    public void CellColumnHighlighted(int col)
    {
        for (var i = 0; i < dataCells.Count; i++)
            dataCells[i].SetColumnSelected(i == col);
    }
}
