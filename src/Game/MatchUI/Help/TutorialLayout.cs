namespace ZentrikFootball;

/// <summary>The three instruction panels. They stand at the top, clear of the player that they talk about.</summary>
static class TutorialLayout
{
    const float Width = 800;

    public static void Build(Layout screen)
    {
        var tutorial = screen.Add<MobileTutorialManager>();

        var running = AddPanel(screen, tutorial, "Running the ball", 496, out tutorial.runningInstructions);
        running.Text(24, 72, Width - 48, "You steer the man with the ring once he has the ball. Follow your blockers.");
        AddControls(running, ControlPage.Running);

        var passing = AddPanel(screen, tutorial, "Passing", 392, out tutorial.passingInstructions);
        tutorial.passingText = passing.Text(24, 72, Width - 48, "", TextStyle.Label);
        tutorial.buttonPassingControls = AddControls(passing, ControlPage.ButtonPassing);
        tutorial.aimedPassingControls = AddControls(passing, ControlPage.AimedPassing);

        var defence = screen.Docked(atTop: true).Slant(280, 20, screen.Width - 560, 40, Palette.DarkBlue).Inside().SlidingIn();
        defence.Text(16, 20, defence.Width - 32, "You steer the man with the ring. After the snap, switch to the defender nearest the ball "
            + "and run into the carrier.", TextStyle.Cell, Align.Center);
        tutorial.defenceInstructions = defence.Hidden();
    }

    static Layout AddPanel(Layout screen, MobileTutorialManager tutorial, string title, float height, out SceneObject root)
    {
        var window = screen.Window(title);
        window.Blocker(.35f);
        var panel = window.Panel((screen.Width - Width) / 2, 72, Width, height, title);
        panel.Text(Width - 324, 30, 300, "The play is paused", TextStyle.Label, Align.Right, Palette.Yellow);
        panel.Button(24, height - 68, 260, "Turn tips off", tutorial.DisableTutorial).WithShortcut(Glyphs.Action4, Key.Backspace);
        panel.Button(Width - 264, height - 68, 240, "Continue", tutorial.HideInstructions, ButtonLook.Main)
            .WithShortcut(Glyphs.Action1, Key.Enter);
        root = window.SceneObject;
        return panel;
    }

    static SceneObject AddControls(Layout panel, ControlPage page)
    {
        var area = panel.Area(24, 104, Width - 48, 0, "controls");
        ControlPagesLayout.AddEntries(area, ControlSheet.Pages[(int)page].Entries);
        return area.SceneObject;
    }
}
