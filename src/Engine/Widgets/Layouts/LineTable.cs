namespace Engine;

/// <summary>
/// A scrolling table: headers, rows, scroll bar and row count. Rows are added one by one; a hidden row takes no space.
/// </summary>
public sealed class LineTable
{
    const float HeaderHeight = 40;
    const float FooterHeight = 24;
    const float CellInset = 16;
    const float CounterWidth = 150;

    readonly TableColumn[] columns;
    readonly Layout lines;

    internal LineTable(Layout panel, TableColumn[] columns, Action<int>? sort)
    {
        this.columns = columns;
        panel.Fill(0, HeaderHeight - 1, panel.Width, 1, Palette.Line);
        var left = 0f;
        Headers = new Label[columns.Length];
        SortMarks = new SceneObject[columns.Length];
        SortArrows = new Box[columns.Length];
        for (var i = 0; i < columns.Length; i++)
        {
            var header = panel.Area(left, 0, columns[i].Width, HeaderHeight - 1, columns[i].Title);
            Headers[i] = AddHeader(header, columns[i], Palette.LightGray);
            if (sort is not null && columns[i].Title.Length > 0)
                AddSorting(header, i, sort);
            left += columns[i].Width;
        }
        // Only whole lines are shown; what is left over holds the count.
        var shown = MathF.Floor((panel.Height - HeaderHeight - FooterHeight) / Measures.RowHeight);
        lines = panel.List(0, HeaderHeight, panel.Width, shown * Measures.RowHeight, out var bar);
        Bar = bar;
        View = bar.View!;
        View.LineHeight = Measures.RowHeight;
        var counter = panel.Add<LineCounter>();
        var footerY = (HeaderHeight + View.Box.Height + panel.Height) / 2;
        counter.View = View;
        counter.Text = panel.Text(0, footerY, panel.Width - 24, "", TextStyle.Caption, Align.Right, Palette.LightGray);
        Legend = panel.Text(CellInset, footerY, panel.Width - CounterWidth, "", TextStyle.Note, color: Palette.LightGray);
        Legend.HasMarkup = true;
    }

    /// <summary>The free part of the footer, for what headers and colors mean.</summary>
    public Label Legend { get; }

    public Label[] Headers { get; }

    /// <summary>For a sortable table: the overlay that marks each header as the sort column. All start hidden.</summary>
    public SceneObject[] SortMarks { get; }

    /// <summary>The arrows in the sort marks. They point down; a negative y scale flips them.</summary>
    public Box[] SortArrows { get; }

    public ScrollView View { get; }

    public ScrollBar Bar { get; }

    public TableLine AddLine(Action? pick)
    {
        var place = new Layout(lines.HitArea(0, 0, lines.Width, Measures.RowHeight, pick).Box);
        var button = place.SceneObject.Get<Button>()!;
        button.Fill = Palette.TableRow(lines.Box.Children.Count);
        var marker = place.Fill(0, 4, 5, Measures.RowHeight - 8, Color.Clear);
        var cells = new Label[columns.Length];
        var left = 0f;
        for (var i = 0; i < columns.Length; i++)
        {
            cells[i] = AddCell(place, left, columns[i], Measures.RowHeight, TextStyle.Cell);
            left += columns[i].Width;
        }
        return new(button, marker, cells);
    }

    static Label AddHeader(Layout header, TableColumn column, Color color)
    {
        var label = AddCell(header, 0, column, header.Height, TextStyle.Caption);
        label.Text = column.Title;
        label.Color = color;
        return label;
    }

    static Label AddCell(Layout place, float left, TableColumn column, float height, TextStyle style)
    {
        var inset = column.Align == Align.Center ? 2 : CellInset;
        return place.Text(left + inset, height / 2, column.Width - 2 * inset, "", style, column.Align);
    }

    void AddSorting(Layout header, int index, Action<int> sort)
    {
        var button = header.HitArea(0, 0, header.Width, header.Height, () => sort(index), "sort");
        button.Box.SetAsFirstSibling(); // the title stands on it
        var mark = header.Area(0, 0, header.Width, header.Height, "sorted");
        mark.Add<Image>().Color = Palette.Panel;
        mark.Fill(4, header.Height - 3, header.Width - 8, 3, Palette.BrightBlue);
        var title = AddHeader(mark, columns[index], Palette.BrightBlue);
        var right = columns[index].Align == Align.Left ? CellInset + title.NaturalWidth : header.Width / 2 + title.NaturalWidth / 2;
        SortArrows[index] = mark.Sketch(MathF.Min(right + 4, header.Width - 14), (header.Height - 14) / 2, 14, 14, static (painter, area) =>
            Icon.Down.Draw(painter, area.MidX, area.MidY, Palette.Readable(Palette.BrightBlue, Palette.Panel), 14)).Box;
        SortMarks[index] = mark.SceneObject;
        mark.SceneObject.SetActive(false);
        header.RepeatOutline(button);
    }
}
