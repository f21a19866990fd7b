using Zentrik;

namespace ZentrikFootball;

static class DataGridLayout
{
    const float Width = Measures.Width - 2 * Measures.Margin, DetailHeight = 120;
    const float TableTop = Measures.ContentTop + DetailHeight + Measures.Gap;

    public static void Build(Layout screen)
    {
        screen.Header("Roster grid", "Customize");
        var grid = screen.Add<UIDataGrid>();
        var navigation = screen.Add<GridControllerManager>();
        navigation.grid = grid;

        var detail = screen.Panel(Measures.Margin, Measures.ContentTop, Width, DetailHeight);
        grid.playerDetail = new()
        {
            playerImage = detail.Picture(16, 0, DetailHeight, DetailHeight),
            playerName = detail.Text(160, DetailHeight / 2, 800, "", TextStyle.Title),
            playerJersey = EditorLayout.AddFact(detail, 1080, "Number"),
            playerHeight = EditorLayout.AddFact(detail, 1180, "Height"),
            playerWeight = EditorLayout.AddFact(detail, 1280, "Weight"),
            playerAge = EditorLayout.AddFact(detail, 1380, "Age"),
        };
        var panel = screen.Panel(Measures.Margin, TableTop, Width, Measures.ContentBottom - TableTop);
        grid.Table = new(panel, PlayerEditorRow.Columns.Sum(static column => column.ColumnWidth));
        BottomBar.AddHints(BottomBar.Build(screen), "hints")
            .With("Edit cell", ControlGlyph.West, new("F2"), navigation.ToggleEditing)
            .With("Sort by column", null, new("S"), () => grid.SortGridByColumn(grid.selectedColumn));
    }

    /// <summary>Divides a line into one area for each column.</summary>
    public static List<Layout> AddColumns(Layout line) =>
        WideTable.AddColumns(line, PlayerEditorRow.Columns.Select(static c => c.ColumnWidth));
}
