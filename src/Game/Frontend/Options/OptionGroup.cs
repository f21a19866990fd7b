namespace ZentrikFootball;

/// <summary>Option rows of which one at a time is highlighted and answers the stick.</summary>
public sealed class OptionGroup
{
    readonly List<OptionRow> rows = [];

    /// <summary>Makes an area a row of this group; a click on it highlights it.</summary>
    public OptionRow Add(Layout place)
    {
        var button = place.Add<Button>();
        var row = new OptionRow(this, place.RowHighlight()) { IsHighlighted = rows.Count == 0 };
        button.Look = ButtonLook.Line;
        button.Action = row.Highlight;
        rows.Add(row);
        return row;
    }

    /// <param name="row">Null for none.</param>
    public void Highlight(OptionRow? row)
    {
        foreach (var other in rows)
            other.IsHighlighted = other == row;
    }

    /// <summary>Steps the highlighted row's value by x, then moves the highlight by y (up is positive), without wrapping.</summary>
    public void Navigate(int x, int y)
    {
        var index = Math.Max(0, rows.FindIndex(static row => row.IsHighlighted));
        if (x != 0)
            rows[index].Step(x);
        rows[Math.Clamp(index - y, 0, rows.Count - 1)].Highlight();
    }
}
