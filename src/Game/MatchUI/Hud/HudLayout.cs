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

        // In a two-player match the right corner belongs to player two, so player one's buttons stand beside his own window. Those of either
        // leave room for the kick meter.
        var left = screen.Width - EdgeMargin - CornerWidth;
        var bottom = ScoreBarLayout.Top;
        if (Game.IsPlayerVsPlayer)
        {
            left = EdgeMargin + KickMeterLayout.Width + Measures.Gap;
            bottom -= ScoreBarLayout.Height + PrePlayLayout.PanelLift;
        }
        hud.snapPlate = AddSnap(screen, left, bottom, MatchSide.User, static () => MatchManager.instance.SnapBallWithButton(), Key.Space);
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
        buttons.snapPlate = AddSnap(section, left, bottom, MatchSide.Comp, static () => MatchManager.instance.SnapOrKick(MatchSide.Comp));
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

    /// <returns>The button's plate.</returns>
    static SceneObject AddSnap(Layout screen, float left, float top, MatchSide side, Action snap, Key key = Key.None) =>
        AddOnPlate(screen, left, top, CornerWidth, "Snap", snap, ButtonLook.Main)
            // The players need a moment to line up, or to hear of a change.
            .EnabledWhile(() => Game.AllowSnap && !side.PrePlayWindow.UsesSnapButton)
            .WithHint(Glyphs.Action1, key)
            .Transform.Parent!.SceneObject;

    static SceneObject AddDefenderSwitch(Layout screen, float left, float top, Player player)
    {
        const float Gap = 8, Width = (CornerWidth - Gap) / 2;
        var area = screen.Area(left, top, CornerWidth, ScoreBarLayout.Height, "defender switch");
        AddStep("Prev", -1, 0, Glyphs.Action2, Key.Q);
        AddStep("Next", 1, Width + Gap, Glyphs.Action1, Key.E);
        return area.SceneObject;

        // The buttons are off while their keys work a panel.
        void AddStep(string text, int step, float x, ControlGlyph pad, Key key) =>
            AddOnPlate(area, x, 0, Width, text, () => PlayersManager.instance.CycleDefender(player, step))
                .EnabledWhile(static () => PlayersManager.instance.allowPlayerCycle)
                .WithShortcut(pad, player == Player.One ? key : Key.None);
    }

    /// <summary>While it is gray, a button has no fill of its own.</summary>
    static Button AddOnPlate(Layout place, float x, float y, float width, string text, Action action, ButtonLook look = ButtonLook.Plain) =>
        place.Fill(x, y, width, ScoreBarLayout.Height, Palette.DarkBlue, Measures.Radius).Inside()
            .Button(0, 0, width, text, action, look, height: ScoreBarLayout.Height);
}
