namespace ZentrikFootball.Playtest;

/// <summary>Opens every window and dialog of the hub with the mouse, the lists both empty and filled.</summary>
/// <param name="session">Has the saved games of <see cref="Prepare"/>.</param>
/// <param name="visit">Gets the name of each stop.</param>
public sealed partial class HubTour(GameSession session, Action<string> visit)
{
    const int Team = 12, DamagedSlot = 3, CertainRetirementAge = 70;

    static FranchiseManager Franchise => FranchiseManager.self;

    static FranchiseLeague League => Franchise.League;

    /// <summary>The whole tour through a franchise that has come to the given week.</summary>
    /// <returns>The errors that the game logged.</returns>
    public static List<string> Run(SessionOptions options, int season, int week, Action<string, GameSession> visit)
    {
        using var folder = Prepare(options.Seed, season, week);
        using var session = new GameSession(options with { DataFolder = folder.Path });
        var tour = new HubTour(session, name => visit(name, session));
        tour.OpenMainMenu();
        tour.VisitWindows();
        return session.Errors;
    }

    /// <summary>Saved games with a franchise in the first slot and a damaged one in the last.</summary>
    /// <param name="season">Counted from 1.</param>
    public static TemporaryFolder Prepare(ulong seed, int season, int week)
    {
        var folder = new TemporaryFolder();
        using var run = new SeasonRun(new() { Seed = seed, DataFolder = folder.Path }, Team);
        for (var played = 1; played < season; played++)
            run.PlaySeason();
        run.PlayUntil(week);
        LongNames.GiveToClubs();
        File.WriteAllText(SavedGameManager.self.GetFranchiseDataPath(DamagedSlot), "damaged");
        return folder;
    }

    public void OpenMainMenu() => Play("until press any\nkey Space\nwait 1");

    public void VisitWindows()
    {
        Play(Start);
        var isOffseason = League.Calendar.IsSeasonOver();
        Play(isOffseason ? OffseasonCards : SeasonCards, Schedule, Statistics, Personnel, Trades, FrontOffice, Staff, Draft);
        if (isOffseason)
            FinishOffseason();
        else
            Play(TradedPicks, ShortRoster);
        VisitRareLists();
    }

    void FinishOffseason()
    {
        Play(FirstPick);
        while (League.Draft.IsUsersTurn)
            Play(NextPick);
        Play(Signings);
    }

    /// <summary>Injuries, retirements and badges are too rare to wait for.</summary>
    void VisitRareLists()
    {
        var players = RosterPlayer.AllOf(League.UserRoster).Take(4).ToList();
        foreach (var player in players)
            InjuryManager.CreateAndSetPlayerInjury(League.UserRoster, League.UserDepthChart, player.Slot, allowMildGameInjures: false);
        Franchise.Show<InjuryReportManager>();
        Stop("injury-report-filled");
        foreach (var player in players)
            League.UserRoster.age[player.Slot] = CertainRetirementAge;
        Retirements.DetermineRetirees(League);
        Franchise.Show<RetiringPlayerManager>();
        Stop("retirements-filled");
        League.Badges.Unannounced.Add((League.Staff.Members.First(), CoachBadgeName.Drill_Master));
        Franchise.ShowDashboardTab();
        Stop("badges");
    }

    void Play(params string[] scripts) =>
        new ScriptRunner(session) { SavePicture = (_, name) => Stop(name) }.Run(string.Join('\n', scripts));

    /// <summary>Waits until the window has slid in and its bars have filled.</summary>
    void Stop(string name)
    {
        session.MovePointer(Vector2.Zero);
        session.Step(Clock.FramesPerSecond / 2);
        visit(name);
    }
}
