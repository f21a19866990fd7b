namespace ZentrikFootball;

/// <summary>The three instruction panels. They stand at the top left, clear of the players that they talk about.</summary>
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

        var defence = screen.Panel(HudLayout.EdgeMargin, 112, 400, 200, "Playing defense").SlidingIn();
        defence.Paragraph(24, 52, defence.Width - 48, 84,
            "You steer the man with the ring. After the snap, switch to the defender nearest the ball and run into the carrier.",
            TextStyle.Cell);
        defence.Button(24, 138, 160, "Got it", tutorial.HideInstructions);
        tutorial.defenceInstructions = defence.Hidden();
    }

    static Layout AddPanel(Layout screen, MobileTutorialManager tutorial, string title, float height, out SceneObject root)
    {
        var window = screen.Window(title);
        window.Blocker(.35f);
        var panel = window.Panel((screen.Width - Width) / 2, 72, Width, height, title);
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
