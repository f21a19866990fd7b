using ControllerSupport;

namespace ZentrikFootball.Playtest;

/// <summary>Starts the scene "Game" in a session without going through the menus, for what happens in its windows.</summary>
public static class MatchSetup
{
    /// <summary>Player one plays away, so he calls the toss. Flags and injuries are off, so that no window comes unasked.</summary>
    /// <param name="prepare">Changes the set-up before the scene is loaded.</param>
    public static void StartMatch(this GameSession session, QuickMatchType type, Action? prepare = null)
    {
        session.Step(2);
        var settings = SavedGameManager.self.gameSettings;
        settings.TutorialEnabled = false;
        settings.FalseStart = settings.Offsides = settings.OffensiveHolding = settings.Facemask = settings.DelayOfGame = false;
        settings.OffensivePassInterference = settings.DefensivePassInterference = false;
        PersistentData.quickMatchType = type;
        PersistentData.userIsHome = false;
        PersistentData.userTeamIndex = 0;
        PersistentData.compTeamIndex = 1;
        prepare?.Invoke();
        LoadingScreenManager.self.LoadScene(SceneNames.Game, false, "");
        session.StepUntil(static () => GUIManager.instance && !LoadingScreenManager.self.background.Enabled);
    }

    /// <summary>Plugs in a controller and presses a button on it, so that its player has joined before the match.</summary>
    public static void Join(this World world, Gamepad controller)
    {
        _ = UserManager.instance; // would only come with the scene
        SavedGameManager.self.gameSettings.ignoreControllers = false;
        world.Devices.PostAttached(controller);
        world.Devices.PostButton(controller, GamepadButton.LeftStick, true);
        world.Step();
        world.Devices.PostButton(controller, GamepadButton.LeftStick, false);
        world.Step();
    }

    /// <summary>
    /// Passes over the toss and the kickoff: a side has a first down at its own 25, and the play-calling screens are open.
    /// </summary>
    public static void SkipToFirstDown(this GameSession session, MatchSide offense)
    {
        var match = MatchManager.instance;
        if (GUIManager.instance.matchupWindow is { mainWindow.IsActive: true } matchup)
        {
            matchup.StopRoutines();
            matchup.SelectKickoff();
        }
        PlayersManager.instance.StopAISnapBallRoutine();
        match.ResetPlay();
        MatchUIManager.instance.SetRecieverButtons(false);
        PlayManager.instance.playType = PlayType.Run;
        match.PlaceBall(FieldObjectsManager.TWENTYFIVE_YARD_LINE, 0);
        FieldObjectsManager.instance.ballOnTee = false;
        FieldObjectsManager.instance.tee.SetActive(false);
        FieldObjectsManager.instance.lineOfScrimmage.SetActive(true);
        GUIManager.instance.formationInd.SetActive(false);
        match.SetFirstDown();
        match.ballScript.trans.Position = new(0, 0, match.ballOn);
        match.SetOffense(offense);
        PlayManager.instance.savedOffPlay = PlayManager.instance.GetOffPlay();
        match.ChooseNewPlay();
        session.Step(30);
    }

    /// <exception cref="ScriptException">It doesn't come true within two minutes.</exception>
    public static void StepUntil(this GameSession session, Func<bool> condition)
    {
        for (var frames = 0; !condition(); frames++)
        {
            if (frames > 120 * Clock.FramesPerSecond)
                throw new ScriptException($"The game never got there.\n{session.Describe()}\n{string.Join('\n', session.Errors)}");
            session.Step(1);
        }
    }
}
