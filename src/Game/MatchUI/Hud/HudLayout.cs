using System;

namespace ZentrikFootball;

/// <summary>What lies over the field during a down: player markers, control hints, and the players' buttons.</summary>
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

        // In a two-player match the right corner belongs to player two, so player one's buttons stand beside his own window. They leave as
        // much room as player two's, which stand beside the kick meter.
        var left = screen.Width - EdgeMargin - CornerWidth;
        var bottom = ScoreBarLayout.Top;
        if (Game.IsPlayerVsPlayer)
        {
            left = EdgeMargin + KickMeterLayout.Width + Measures.Gap;
            bottom -= ScoreBarLayout.Height + PrePlayLayout.PanelLift;
        }
        (hud.snapPlate, hud.snapButton) = AddSnap(screen, left, bottom, static () => MatchManager.instance.SnapBallWithButton(), Key.Space);
        hud.ins1 = AddDefenderSwitch(screen, left, bottom, Player.One);

        var artTop = bottom - ButtonStep;
        CalledPlayTag.Build(screen.Area(left, artTop - CalledPlayTag.Height - 8, CornerWidth, CalledPlayTag.Height, "called play"));
        hud.showOffensivePlayArtButton = screen.Button(left, artTop, CornerWidth, "Play art",
                () => PlayArtManager.self.ToggleOffensiveLines())
            .WithHint(Glyphs.LeftTrigger, Key.LeftShift).SceneObject;
        hud.showDefensivePlayArtButton = screen.Button(left, artTop, CornerWidth, "Play art",
                () => PlayArtManager.self.ToggleDefensiveLines())
            .WithHint(Glyphs.LeftTrigger, Key.LeftShift).SceneObject;
        foreach (var part in (SceneObject[])[hud.snapPlate, hud.ins1, hud.showOffensivePlayArtButton, hud.showDefensivePlayArtButton])
            part.ShowHintsTo(static () => Player.One);
        if (Game.IsPlayerVsPlayer)
            AddPlayerTwo(screen, screen.Width - left - CornerWidth, bottom);
    }

    public static Button AddPauseButton(Layout screen)
    {
        var button = screen.Button(screen.Width - EdgeMargin - PauseWidth, 16, PauseWidth, "Pause",
            static () => GUIManager.instance.pauseWindow.TogglePauseWindow()).WithHint(Glyphs.Start, Key.Escape);
        button.SceneObject.ShowHintsTo(static () => Player.One);
        return button;
    }

    /// <summary>Opposite player one's, and without keys.</summary>
    static void AddPlayerTwo(Layout screen, float left, float bottom)
    {
        var section = screen.Section("player two's buttons");
        var buttons = section.Add<PlayerTwoButtons>();
        (buttons.snapPlate, buttons.snapButton) =
            AddSnap(section, left, bottom, static () => MatchManager.instance.SnapOrKick(MatchSide.Comp));
        buttons.defenderSwitch = AddDefenderSwitch(section, left, bottom, Player.Two);
        buttons.playArtButton = section.Button(left, bottom - ButtonStep, CornerWidth, "Play art", static () =>
        {
            if (Game.IsPlayerTwoOnOffense)
                PlayArtManager.self.ToggleOffensiveLines();
            else
                PlayArtManager.self.ToggleDefensiveLines();
        }).WithHint(Glyphs.LeftTrigger).SceneObject;
        section.SceneObject.ShowHintsTo(static () => Player.Two);
    }

    static (SceneObject Plate, Button Button) AddSnap(Layout screen, float left, float top, Action snap, Key key = Key.None)
    {
        // While it is gray, the button has no fill of its own.
        var plate = screen.Fill(left, top, CornerWidth, ScoreBarLayout.Height, Palette.DarkBlue, Measures.Radius).Inside();
        var button = plate.Button(0, 0, CornerWidth, "Snap", snap, ButtonLook.Main, height: ScoreBarLayout.Height)
            .WithHint(Glyphs.Action1, key);
        return (plate.SceneObject, button);
    }

    static SceneObject AddDefenderSwitch(Layout screen, float left, float top, Player player)
    {
        var area = screen.Area(left, top, CornerWidth, ScoreBarLayout.Height, "defender switch");
        var width = (area.Width - 8) / 2;
        area.Button(0, 0, width, "Prev", () => PlayersManager.instance.CycleDefender(player, -1), height: area.Height)
            .WithShortcut(Glyphs.Action2, player == Player.One ? Key.Q : Key.None);
        area.Button(width + 8, 0, width, "Next", () => PlayersManager.instance.CycleDefender(player, 1), height: area.Height)
            .WithShortcut(Glyphs.Action1, player == Player.One ? Key.E : Key.None);
        return area.SceneObject;
    }
}
