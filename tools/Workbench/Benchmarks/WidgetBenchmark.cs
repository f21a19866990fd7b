namespace ZentrikFootball.Workbench;

/// <summary>
/// A window with 53 lines of 36 texts, as the player editor has, in which no text changes, one or all: the world's step and the drawing.
/// </summary>
abstract class WidgetBenchmark(string name, string aim, int changes) : IBenchmark
{
    protected const int Lines = 53;
    protected const int Columns = 36;

    public string Name => name;

    public string Budget => aim;

    public Action Prepare()
    {
        var screen = Layout.Screen("table");
        screen.Backdrop();
        var list = screen.List(48, 112, 1504, 716, out _);
        var texts = new List<Label>();
        for (var i = 0; i < Lines; i++)
        {
            var line = new Layout(list.HitArea(0, 0, list.Width, Measures.RowHeight, null).Box);
            for (var column = 0; column < Columns; column++)
                texts.Add(line.Text(column * 41, 20, 40, $"{i + column}", TextStyle.Cell, Align.Center));
        }
        var world = World.Current;
        var surface = new WidgetSurface();
        var frame = 0;
        return () =>
        {
            frame++;
            for (var i = 0; i < changes; i++)
                texts[i].Text = frame % 2 == 0 ? "A+" : "B-";
            world.Step();
            surface.Update(world, 1600, 900);
        };
    }
}

sealed class StillWidgetBenchmark() : WidgetBenchmark("widgets, unchanged", "under 4 ms, 0 bytes (1,900 texts)", 0);

sealed class BusyWidgetBenchmark() : WidgetBenchmark("widgets, one text changes", "under 4 ms", 1);

sealed class NewWidgetBenchmark() : WidgetBenchmark("widgets, all texts change", "", Lines * Columns);
