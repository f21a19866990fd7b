namespace ZentrikFootball;

/// <summary>A table that is wider than its panel: it scrolls both ways, under a header that only moves sideways.</summary>
sealed class WideTable
{
    const float HeaderHeight = 40, BarRoom = 20;

    /// <summary>Layout units a frame.</summary>
    const float ScrollSpeed = 14;

    readonly Layout lines;

    public WideTable(Layout panel, float contentWidth)
    {
        var viewWidth = panel.Width - BarRoom;
        var viewHeight = panel.Height - HeaderHeight - BarRoom;
        var headerClip = panel.Area(0, 0, viewWidth, HeaderHeight, "header clip");
        headerClip.Add<ClipArea>();
        Header = headerClip.Area(0, 0, contentWidth, HeaderHeight, "header");
        panel.Fill(0, HeaderHeight - 1, panel.Width, 1, Palette.Line);

        lines = panel.List(0, HeaderHeight, panel.Width, viewHeight, out var verticalBar);
        lines.Box.Width = contentWidth;
        View = verticalBar.View!;
        var horizontalBar = panel.Area(6, panel.Height - 16, viewWidth - 12, 12, "sideways scroll bar").Add<ScrollBar>();
        horizontalBar.IsHorizontal = true;
        horizontalBar.View = View;
    }

    public Layout Header { get; }
    public ScrollView View { get; }

    /// <summary>Divides a line into one area for each column.</summary>
    public static List<Layout> AddColumns(Layout line, IEnumerable<float> widths)
    {
        var columns = new List<Layout>();
        var left = 0f;
        foreach (var width in widths)
        {
            columns.Add(line.Area(left, 0, width, line.Height, "column"));
            left += width;
        }
        return columns;
    }

    /// <summary>Keeps the header over its columns; call it every frame.</summary>
    public void MoveHeader() => Header.Box.SetRect(-View.Offset.X, 0, Header.Width, Header.Height);

    /// <summary>One frame's scrolling for a stick that points somewhere; right and up are positive.</summary>
    public void ScrollByStick(Vector2 stick) =>
        View.ScrollBy(new Vector2(MenuInput.StepOf(stick.X), -MenuInput.StepOf(stick.Y)) * ScrollSpeed);

    public Button AddLine()
    {
        var line = lines.HitArea(0, 0, lines.Width, Measures.RowHeight, null);
        line.Fill = Palette.TableRow(lines.Box.Children.Count);
        line.Left = line.Right = line;
        return line;
    }
}
