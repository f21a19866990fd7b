namespace ZentrikFootball.Playtest;

/// <summary>Brings up every window of a match in each of its states, with the longest names of clubs and players.</summary>
/// <param name="visit">Called with the name of each state while it is on the screen.</param>
public sealed partial class WindowTour(SessionOptions options, Action<string, GameSession> visit)
{
    GameSession session = null!;

    static GUIManager Gui => GUIManager.instance;

    static SGD_GameSettings Settings => SavedGameManager.self.gameSettings;

    public List<string> Errors { get; } = [];

    public void Run()
    {
        Play(QuickMatchType.PlayerVsAI, () =>
        {
            VisitTossAndKickoff();
            VisitOffense();
            VisitRunAndAimedPass();
            VisitFieldGoal();
            VisitDefense();
            VisitMenus();
            VisitPopups();
            VisitBreaks();
        });
        Play(QuickMatchType.PlayerVsAI, VisitHomeMatch, static () => PersistentData.userIsHome = true);
        Play(QuickMatchType.PlayerVsPlayer, VisitTwoPlayers);
        Play(QuickMatchType.PlayerVsAI, VisitTouch);
        Play(QuickMatchType.CoachMode, VisitCoach);
        Play(QuickMatchType.AIVsAI, VisitSpectator);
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

    void Play(QuickMatchType type, Action tour, Action? prepare = null)
    {
        using var opened = new GameSession(options with { AllowsControllers = type == QuickMatchType.PlayerVsPlayer });
        session = opened;
        session.StartMatch(type, LongNames.GiveToClubs + prepare);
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

    /// <summary>
    /// Starts a first down for player one, and calls the first play of a kind from the set that comes up with these keys.
    /// </summary>
    void CallPlay(string formationKeys, Predicate<PlayData> isWanted)
    {
        session.SkipToFirstDown(MatchSide.User);
        Do($"key {formationKeys} Enter");
        PickCard(isWanted);
    }

    void PickCard(Predicate<PlayData> isWanted)
    {
        var index = MatchSide.User.PlayCalling.formation!.GetPlays().FindIndex(isWanted);
        Do(string.Concat(Enumerable.Repeat("key Down\n", index / PlaybookManager.PlaysPerPage)));
        Do($"key {index % PlaybookManager.PlaysPerPage + 1}");
    }

    static bool IsPlainPass(PlayData play) => play is PlayDataOff { playTypeSpecific: PlayTypeSpecific.NormalPass };

    static void SetTutorial(bool isOn) => Settings.TutorialEnabled = PopupTutorialManager.instance.tutorialEnabled = isOn;

    void FinishPlay() => session.StepUntil(static () => Game.IsPlaybookVisible);
}
