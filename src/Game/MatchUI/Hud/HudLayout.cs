namespace ZentrikFootball;

/// <summary>What lies over the field during a down: player markers, control hints, and player one's buttons.</summary>
static class HudLayout
{
    public const float EdgeMargin = 24;
    public const float CornerWidth = 228;

    const float PauseWidth = 160;
    const float ButtonStep = Measures.ControlHeight + 8;

    public static void Build(Layout screen, MatchUIManager hud)
    {
        hud.playerStatus = PlayerStatusManager.Build(screen, "player one");
        hud.playerStatusP2 = PlayerStatusManager.Build(screen, "player two");
        hud.receiverButtons = ReceiverButton.BuildAll();
        hud.downAndDistMarker = DownAndDistanceMarker.Build();

        // In a two-player match the right corner belongs to player two, so player one's buttons stand beside his own window.
        var left = screen.Width - EdgeMargin - CornerWidth;
        var bottom = ScoreBarLayout.Top;
        if (Game.IsPlayerVsPlayer)
        {
            left = EdgeMargin + PrePlayLayout.PanelWidth + Measures.Gap;
            bottom -= ScoreBarLayout.Height + PrePlayLayout.PanelLift;
        }
        // While it is gray, the button has no fill of its own.
        var plate = screen.Fill(left, bottom, CornerWidth, ScoreBarLayout.Height, Palette.DarkBlue, Measures.Radius).Inside();
        hud.snapPlate = plate.SceneObject;
        hud.snapButton = plate.Button(0, 0, CornerWidth, "Snap", () => MatchManager.instance.SnapBallWithButton(), ButtonLook.Main,
            height: ScoreBarLayout.Height).WithHint(Glyphs.Action1, Key.Space);
        hud.ins1 = AddDefenderSwitch(screen.Area(left, bottom, CornerWidth, ScoreBarLayout.Height, "defender switch"));

        var artTop = bottom - ButtonStep;
        CalledPlayTag.Build(screen.Area(left, artTop - CalledPlayTag.Height - 8, CornerWidth, CalledPlayTag.Height, "called play"));
        hud.showOffensivePlayArtButton = screen.Button(left, artTop, CornerWidth, "Play art",
                () => PlayArtManager.self.ToggleOffensiveLines())
            .WithHint(Glyphs.LeftTrigger, Key.LeftShift).SceneObject;
        hud.showDefensivePlayArtButton = screen.Button(left, artTop, CornerWidth, "Play art",
                () => PlayArtManager.self.ToggleDefensiveLines())
            .WithHint(Glyphs.LeftTrigger, Key.LeftShift).SceneObject;
    }

    public static Button AddPauseButton(Layout screen) =>
        screen.Button(screen.Width - EdgeMargin - PauseWidth, 16, PauseWidth, "Pause",
                static () => GUIManager.instance.pauseWindow.TogglePauseWindow())
            .WithHint(Glyphs.Start, Key.Escape).WithoutFocus();

    static SceneObject AddDefenderSwitch(Layout area)
    {
        var width = (area.Width - 8) / 2;
        area.Button(0, 0, width, "Prev", () => PlayersManager.instance.CycleDefensePlayerLeft(), height: area.Height)
            .WithShortcut(Glyphs.Action2, Key.Q);
        area.Button(width + 8, 0, width, "Next", () => PlayersManager.instance.CycleDefensePlayerRight(), height: area.Height)
            .WithShortcut(Glyphs.Action1, Key.E);
        return area.SceneObject;
    }
}
