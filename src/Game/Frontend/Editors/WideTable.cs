namespace ZentrikFootball;

/// <summary>A table that is wider than its panel: it scrolls both ways, under a header that only moves sideways.</summary>
sealed class WideTable
{
    const float HeaderHeight = 40, BarRoom = 20;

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

    public Button AddLine(System.Action? pick)
    {
        var line = lines.HitArea(0, 0, lines.Width, Measures.RowHeight, pick);
        line.Fill = lines.Box.Children.Count % 2 == 1 ? Palette.Panel : Color.Lerp(Palette.Panel, Palette.MediumBlue, .4f);
        line.Left = line.Right = line;
        return line;
    }
}
