namespace ZentrikFootball.Playtest;

/// <summary>Brings up every window of a match in each of its states, with the league's longest club and player names.</summary>
/// <param name="visit">Called with the name of each state while it is on the screen.</param>
public sealed class WindowTour(SessionOptions options, Action<string, GameSession> visit)
{
    GameSession session = null!;

    static GUIManager Gui => GUIManager.instance;

    public List<string> Errors { get; } = [];

    public void Run()
    {
        Play(QuickMatchType.PlayerVsAI, () =>
        {
            VisitTossAndKickoff();
            VisitOffense();
            VisitDefense();
            VisitMenus();
            VisitPopups();
        });
        Play(QuickMatchType.PlayerVsPlayer, VisitTwoPlayers);
        Play(QuickMatchType.PlayerVsAI, VisitTouch);
        Play(QuickMatchType.CoachMode, () =>
        {
            session.SkipToFirstDown(MatchSide.User);
            Show("coach", "key G\nwait 1\nkey Tab");
        });
        Play(QuickMatchType.AIVsAI, () =>
        {
            Show("spectator-start");
            Show("spectator", "click Start game\nwait 1\nkey Tab");
        });
    }

    static void ChooseLongestNames()
    {
        var clubs = Enumerable.Range(0, TeamAssetManager.NUMBER_OF_BASE_TEAMS).Select(SavedGameManager.self.LoadTeamCharacteristics)
            .ToList();
        var longestCity = clubs.MaxBy(static club => TextStyle.Heading.WidthOf(club.GetCity()))!;
        PersistentData.userTeamIndex = clubs.IndexOf(longestCity);
        PersistentData.compTeamIndex =
            clubs.IndexOf(clubs.Where(club => club != longestCity).MaxBy(static club => TextStyle.Heading.WidthOf(club.GetName()))!);
    }

    /// <summary>Every player of player one's team takes the longest name in the league.</summary>
    static void RenamePlayers()
    {
        var longest = Enumerable.Range(0, TeamAssetManager.NUMBER_OF_BASE_TEAMS).Select(SavedGameManager.self.LoadTeamCharacteristics)
            .SelectMany(static club => Enumerable.Range(0, club.CountOfPlayersOnTeam()).Select(club.GetPlayerAt))
            .MaxBy(static player => TextStyle.Cell.WidthOf($"{player.FIRSTNAME} {player.LASTNAME}".ToUpperInvariant()))!;
        var roster = MatchSide.User.Roster;
        Array.Fill(roster.fullName, $"{longest.FIRSTNAME} {longest.LASTNAME}".ToUpperInvariant());
        Array.Fill(roster.lastName, longest.LASTNAME!.ToUpperInvariant());
    }

    void Play(QuickMatchType type, Action tour)
    {
        using var opened = new GameSession(options with { AllowsControllers = type == QuickMatchType.PlayerVsPlayer });
        session = opened;
        session.StartMatch(type, ChooseLongestNames);
        RenamePlayers();
        tour();
        Errors.AddRange(session.Errors);
    }

    void Do(string script) => new ScriptRunner(session).Run(script);

    void Show(string name, string script = "")
    {
        Do(script + "\nwait .3");
        visit(name, session);
    }

    void VisitTossAndKickoff()
    {
        Show("toss", "wait 2");
        Show("toss-won", "click Heads\nuntil selects");
        Gui.matchupWindow.StopRoutines();
        Gui.matchupWindow.HideMatchupWindow();
        MatchManager.instance.cameraScript.SetCameraType(CameraType.Normal);
        PlayManager.instance.ShowKickoffPlays();
        Show("kickoff-plays");
        Show("kick", "key 1\nwait 2");
    }

    void VisitOffense()
    {
        session.SkipToFirstDown(MatchSide.User);
        Show("offense-formations", "key Down Down Right");
        Show("offense-plays", "key Enter");
        SavedGameManager.self.gameSettings.TutorialEnabled = PopupTutorialManager.instance.tutorialEnabled = true;
        var playbook = MatchSide.User.PlayCalling;
        var pass = playbook.formation!.GetPlays().FindIndex(static play =>
            play is PlayDataOff { playTypeSpecific: PlayTypeSpecific.NormalPass });
        Do(string.Concat(Enumerable.Repeat("key Down\n", pass / PlaybookManager.PlaysPerPage)));
        Show("offense-tutorial", $"key {pass % PlaybookManager.PlaysPerPage + 1}");
        Show("offense-lined-up", "key Enter\nwait 2");
        Show("offense-play-art", "hold LeftShift\nwait 1");
        Show("offense-adjust", "release LeftShift\nkey Tab");
        Show("hot-route-receivers", "key H\nwait .7");
        Show("hot-route", "key 2");
        Show("strategy", "key Escape G Right");
        Show("audible", "key Escape V");
        Show("passing-tip", "key Escape Tab\nwait 1\nkey Space\nuntil tap on the icon");
        Show("passing", "key Enter\nwait .6");
        session.StepUntil(static () => Game.IsPlaybookVisible);
    }

    void VisitDefense()
    {
        session.SkipToFirstDown(MatchSide.Comp);
        Show("defense-formations");
        Show("defense-plays", "key Enter Down");
        Show("defense-tutorial", "key 1");
        Do("key Enter");
        SavedGameManager.self.gameSettings.TutorialEnabled = PopupTutorialManager.instance.tutorialEnabled = false;
        Show("defense-adjust", "key Tab");
        Show("shift", "key X");
        Show("assignment-groups", "key Escape H");
        Show("assignment-players", "key 3");
        Show("assignment", "key 1");
        Show("defense-play-art", "key Escape Tab\nclick Play art");
    }

    void VisitMenus()
    {
        Show("pause", "key Escape");
        Show("game-statistics", "click Game statistics");
        Show("player-statistics", "key Escape\nclick Player statistics\nclick Defense");
        Show("options-audio", "key Escape\nclick Options");
        foreach (var page in (string[])["Video", "Game", "Penalties"])
            Show($"options-{page.ToLowerInvariant()}", $"click {page}");
        Do("key Escape\nclick Controls\nkey Left Left Left Left Left Left");
        foreach (var page in Enum.GetValues<ControlPage>())
            Show($"controls-{(int)page + 1}", page == 0 ? "" : "key Right");
        Show("feedback", "key Escape\nclick Send feedback\nclick What would you like\ntype More snow, please.\nclick Send");
        Show("confirm-exit", "click Cancel\nclick Exit game");
        Do("key Escape");
        session.SkipToFirstDown(MatchSide.User);
        InjuryManager.CreateAndSetPlayerInjury(MatchSide.User.Roster, MatchSide.User.DepthChart, 1, true);
        Show("depth-chart", "key B Enter Down");
        Do("key Escape");
    }

    void VisitPopups()
    {
        Gui.injuryPopup.ShowInjuredPlayer(MatchSide.User.Roster, 1, true);
        Gui.injuryPopup.ShowReturningPlayer(MatchSide.User.Roster, 2, true);
        Gui.qbIndexReference = Gui.offPlayerReference = Gui.defPlayerReference = 0;
        Do("key G\nwait 3");
        foreach (var card in Enum.GetValues<PopupWindow>())
        {
            MatchManager.instance.lastPlayYardsGained = card == PopupWindow.DEF ? -1 : 1;
            PlayManager.instance.playType = card == PopupWindow.QB ? PlayType.Pass : PlayType.Run;
            for (var tries = 0; tries == 0 || PopupStats.self.popWindowChoice != card && tries < 100; tries++)
                PopupStats.self.UpdateStats();
            PopupStats.self.ShowWindow();
            Show($"stats-{card.ToString().ToLowerInvariant()}");
        }
        ShowMessageScript.self.ShowMessage("WE'LL BE RIGHT BACK AFTER THIS ...", 30);
        Show("banner");

        var defense = MatchSide.Comp;
        PenaltyManager.instance.CallPenalty(PenaltyType.Encroachment, defense.TeamIndex, defense.RecordOf(20));
        PenaltyManager.instance.StopPlayBeforeSnap(0);
        Show("penalty");
        Do("click Accept\nuntil select a formation");
        PlayCallingScreens.Hide();
        Gui.quarterWindow.ShowWindow(24, 17, "End of the first quarter", 2);
        Show("quarter");
        Gui.quarterWindow.HideWindow();
        Gui.ShowHalftime();
        Show("halftime");
        Gui.gsw_halftimeButton.SetActive(false);
        Gui.ShowEndOfGame();
        Show("final");
    }

    void VisitTouch()
    {
        session.SkipToFirstDown(MatchSide.User);
        Tap("Suggested");
        Show("touch-lined-up", "wait 2");
        Tap("Snap");
        Show("touch-live", "wait 1");

        void Tap(string caption)
        {
            var button = session.ReadTexts().First(visible => visible.Control is not null && visible.Text == caption);
            foreach (var phase in (TouchPhase[])[TouchPhase.Began, TouchPhase.Ended])
            {
                session.World.Devices.PostTouch(1, phase, button.Position);
                session.Step(2);
            }
        }
    }

    void VisitTwoPlayers()
    {
        Show("two-players-notice");
        Show("controller-assignment", "pad 1 North\nwait .3\npad 2 North\nwait .3\npad 1 Left South");
        Do("pad 2 Right\npad 1 South\npad 1 East");
        session.SkipToFirstDown(MatchSide.User);
        Show("two-players-formations", "pad 1 Down Down");
        Show("two-players-plays", "pad 1 South\npad 2 South");
        Show("two-players-adjust", "pad 1 North\npad 2 North\nwait 2\npad 1 RightStick\npad 2 RightStick");
        Show("two-players-options", "pad 1 Start\nclick Options\npad 1 RightShoulder RightShoulder");
    }
}
