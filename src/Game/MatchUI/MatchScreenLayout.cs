namespace ZentrikFootball;

/// <summary>Builds the whole interface of the scene "Game" on its layers, from the field's markers up to the full-screen menus.</summary>
static class MatchScreenLayout
{
    /// <returns>The windows that the match director holds itself.</returns>
    public static (PlaybookManager PlayerOne, PlaybookManager PlayerTwo, GUI_OptionsMenu Options) Build()
    {
        // The input bridge comes first, so that the match hears a button before any window acts on it.
        _ = ActionListenerManager.instance;
        _ = MobileControllerManager.instance;
        var root = new SceneObject("Match Screen");
        var gui = root.Add<GUIManager>();
        var hud = root.Add<MatchUIManager>();
        root.Add<ControllerManagerGame>();
        root.Add<ADManager>();
        root.Add<GUI_Localization>();
        PlayArtManager.Build();

        var field = Layout.Screen("Field Overlay", 10, takesFocus: false);
        gui.fieldOverlay = field.Add<Group>();
        var bottom = field.Docked(atTop: false);
        HudLayout.Build(bottom, hud);
        PrePlayLayout.Build(bottom, gui, hud);
        TouchControls.Build(bottom);
        SituationHints.Build(bottom);
        var playbook = PlaybookLayout.Build(bottom, Player.One);
        var playbookP2 = PlaybookLayout.Build(bottom, Player.Two);
        var top = field.Docked(atTop: true);
        gui.topOverlay = top.Add<Group>();
        PopupStatsLayout.Build(top);
        gui.injuryPopup = InjuryPopupLayout.Build(top);
        gui.quarterWindow = QuarterCardLayout.Build(field);
        gui.penaltyGUI = PenaltyLayout.Build(field);
        ShowMessageScript.Build(field.Docked(atTop: true));
        TutorialLayout.Build(field, top);

        var overlays = Layout.Screen("Match Overlays", 20);
        gui.matchupWindow = MatchupLayout.Build(overlays);
        GameStatsLayout.Build(overlays, gui);
        gui.pauseWindow = PauseLayout.Build(overlays, gui);

        gui.pauseButton = HudLayout.AddPauseButton(Layout.Screen("Pause Button", 25, takesFocus: false).Docked(atTop: true));
        ScoreBarLayout.Build(Layout.Screen("Score Bar", 25, takesFocus: false).Docked(atTop: false), gui);

        var menus = Layout.Screen("Match Menus", 30);
        ControlPagesLayout.Build(menus, gui.pauseWindow);
        gui.pauseWindow.optionsScript = OptionsLayout.Build(menus, inGameScene: true);
        gui.depthChartWindow = DepthChartLayout.Build(menus, "Pick two players to swap them from the next play on.");
        gui.playerStatsWindow = PlayerStatsLayout.Build(menus);
        gui.feedback = FeedbackLayout.Build(menus);
        ControllerAssignmentLayout.Build(menus);
        ControllerNotice.BuildForMatch(menus);
        return (playbook, playbookP2, gui.pauseWindow.optionsScript);
    }
}
