namespace ZentrikFootball;

/// <summary>The three instruction panels. Those that stop the play stand low, so that the field ahead can be read meanwhile.</summary>
static class TutorialLayout
{
    const float Width = 1240;
    const float Padding = 16;
    const float ControlsTop = 104;
    const int Columns = 2;

    public static void Build(Layout screen, Layout top)
    {
        var tutorial = screen.Add<MobileTutorialManager>();

        var running = AddPanel(screen, tutorial, "Running the ball", ControlPage.Running, out tutorial.runningInstructions);
        running.Text(24, 80, Width - 48, "You steer the man with the blue ring once he has the ball. Follow your blockers.");
        AddControls(running, ControlPage.Running);

        var passing = AddPanel(screen, tutorial, "Passing", ControlPage.ButtonPassing, out tutorial.passingInstructions);
        tutorial.passingText = passing.Text(24, 80, Width - 48, "", TextStyle.Label);
        tutorial.buttonPassingControls = AddControls(passing, ControlPage.ButtonPassing);
        tutorial.aimedPassingControls = AddControls(passing, ControlPage.AimedPassing);

        var defence = top.Slant(480, 20, 920, 40, Palette.DarkBlue).Inside().SlidingIn();
        defence.Text(16, 20, defence.Width - 32, "The blue name tag marks your man. Switch to the one nearest the ball and tackle.",
            TextStyle.Cell, Align.Center);
        tutorial.defenceInstructions = defence.Hidden();
    }

    static Layout AddPanel(Layout screen, MobileTutorialManager tutorial, string title, ControlPage page, out SceneObject root)
    {
        var window = screen.Window(title);
        window.Blocker(.15f);
        // Whoever follows the passing tip clicks a receiver.
        window.HitArea(0, 0, screen.Width, screen.Height, tutorial.HideOnceRead, "field").WithoutFocus().Look = ButtonLook.Invisible;
        var height = ControlsTop + CountRows(page) * ControlPagesLayout.RowHeight + Padding - 4;
        var bottom = ScoreBarLayout.Top - ScoreBarLayout.TabHeight - 8;
        var panel = window.Docked(atTop: false).Panel((screen.Width - Width) / 2, bottom - height, Width, height, title);
        panel.Text(Width - 756, 36, 240, "The play is paused", TextStyle.Label, Align.Right, Palette.Yellow);
        panel.Button(Width - 492, 12, 248, "Hide all hints", tutorial.DisableTutorial).WithShortcut(Glyphs.LeftTrigger, Key.Backspace);
        panel.Button(Width - 236, 12, 220, "Continue", tutorial.HideInstructions, ButtonLook.Main).WithShortcut(Glyphs.Action1, Key.Enter);
        root = window.SceneObject;
        return panel;
    }

    static int CountRows(ControlPage page) => (ControlSheet.Pages[(int)page].Entries.Length + Columns - 1) / Columns;

    static SceneObject AddControls(Layout panel, ControlPage page)
    {
        const float Gap = 4;
        const float ColumnWidth = (Width - 2 * Padding - Gap) / Columns;
        var area = panel.Area(Padding, ControlsTop, Width - 2 * Padding, 0, "controls");
        foreach (var (column, entries) in ControlSheet.Pages[(int)page].Entries.Chunk(CountRows(page)).Index())
            ControlPagesLayout.AddEntries(area.Area(column * (ColumnWidth + Gap), 0, ColumnWidth, 0), entries);
        return area.SceneObject;
    }
}
