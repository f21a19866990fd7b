namespace ZentrikFootball;

/// <summary>One cell of the grid: its text, the highlight of the selected column, and the arrows of the edit look.</summary>
public sealed class UIDataGridCell
{
    static readonly Color editingColor = Palette.BrightBlue, columnSelectedColor = Palette.BrightBlue.WithAlpha(.25f);

    readonly Image cellSelected;
    readonly Sketch arrows;

    public UIDataGridCell(Layout place, PlayerAttribute column)
    {
        cellSelected = place.Fill(0, 0, place.Width, place.Height, columnSelectedColor);
        arrows = place.Sketch(0, 0, place.Width, place.Height, static (painter, area) =>
        {
            Icon.Left.Draw(painter, area.Left + 8, area.MidY, Color.White, 14);
            Icon.Right.Draw(painter, area.Right - 8, area.MidY, Color.White, 14);
        }, "arrows");
        cellSelected.Enabled = arrows.Enabled = false;
        Value = column.AddCell(place, TextStyle.Cell);
    }

    public Label Value { get; }
    public bool ColumnIsSelected { get; private set; }
    public bool CellIsBeingEdited => arrows.Enabled;

    public void EnableEdit()
    {
        arrows.Enabled = cellSelected.Enabled = true;
        cellSelected.Color = editingColor;
    }

    public void DisableEdit()
    {
        arrows.Enabled = false;
        SetColumnSelected(ColumnIsSelected);
    }

    /// <summary>Leaves the arrows as they are.</summary>
    public void SetColumnSelected(bool selected)
    {
        ColumnIsSelected = cellSelected.Enabled = selected;
        cellSelected.Color = columnSelectedColor;
    }
}
