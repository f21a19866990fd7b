namespace ZentrikFootball.Playtest;

/// <summary>Takes a franchise to a given week, then opens every window and dialog of the hub with the mouse.</summary>
/// <param name="visit">Gets the name of each stop.</param>
public sealed class HubTour(SessionOptions options, Action<string, GameSession> visit)
{
    const string Start = """
        until press any
        key Space
        click Franchise
        picture slots
        click Start
        picture choose-club
        click Back
        click Continue
        until Front Office
        picture dashboard
        """;

    const string SeasonCards = """
        click Schedule
        click My team
        picture schedule-team
        click League
        picture schedule-league
        click Playoffs
        picture schedule-playoffs
        click Change tier
        click Change tier
        picture schedule-playoffs-other-tier
        click Back
        click Standings
        picture standings
        click Back
        """;

    const string OffseasonCards = """
        click Player progression
        picture progression
        click Back
        click Retired players
        picture retirements
        click Back
        click Champions
        picture schedule-playoffs
        click Summary
        picture game-summary
        click Close
        click Back
        """;

    const string Statistics = """
        click Awards
        click Weekly
        picture awards-weekly
        click Yearly
        picture awards-yearly
        click Back
        click Statistics
        picture statistics
        click Franchise records
        picture franchise-records
        click Back
        click Team statistics
        picture team-statistics
        click Back
        click League leaders
        picture league-leaders
        click QB RATING
        picture league-leaders-list
        click Close
        click Back
        click Team leaders
        picture player-statistics
        click Back
        """;

    const string Personnel = """
        click Personnel
        picture personnel
        click Depth chart
        picture depth-chart
        click Back
        click Contracts
        picture contracts
        click Release
        picture contracts-release
        click Cancel
        click Sign all unsigned
        picture contracts-sign-all
        click Cancel
        click Release all unsigned
        picture contracts-release-all
        click Cancel
        click Back
        click Free agency
        click OL
        picture free-agency
        click Offer contract
        picture free-agency-offer
        click Cancel
        click Back
        click Practice squad
        picture practice-squad
        click Back
        click Injury report
        picture injury-report
        click Back
        click Team morale
        picture team-morale
        click Back
        click Trades
        click ADD TRADE ITEM
        picture trades-item
        click Player
        click K
        picture trades-players
        click Add to trade
        point 1250 290
        click Player
        click Add to trade
        click Offer trade
        picture trades
        click ADD TRADE ITEM
        click Draft pick
        picture trades-picks
        click Back
        click Back
        """;

    const string FrontOffice = """
        click Front Office
        picture front-office
        click Practice
        picture practice
        click Back
        click Facilities
        click Rehab facilities
        picture facilities
        click Back
        click Finances
        picture finances
        click Back
        click Front Office
        click Scouting
        picture scouting
        click Change focus
        picture scouting-focus
        click Done
        click National report
        picture scouting-report
        click Back
        click Back
        click Coaching staff
        picture coaching-staff
        click Hire new
        picture coaching-staff-hire
        click Back
        click Release
        click Release coach
        click Assign new
        picture coaching-staff-promote
        click Back
        click Back
        click Draft
        until Team guide
        picture draft-players
        click Team guide
        picture draft-guide
        click Team summary
        picture draft-picks
        click Draft summary
        picture draft-summary
        """;

    /// <param name="season">Counted from 1.</param>
    /// <returns>The errors that the game logged.</returns>
    public List<string> Run(int season, int week)
    {
        var folder = Directory.CreateTempSubdirectory("hub-");
        try
        {
            var isOffseason = Prepare(folder.FullName, season, week);
            using var session = new GameSession(options with { DataFolder = folder.FullName });
            var runner = new ScriptRunner(session) { SavePicture = (_, name) => Stop(name, session) };
            runner.Run(string.Join('\n', Start, isOffseason ? OffseasonCards : SeasonCards, Statistics, Personnel, FrontOffice));
            AnnounceBadge();
            runner.Run("picture badges");
            return session.Errors;
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>Badges are too rare to wait for one.</summary>
    static void AnnounceBadge()
    {
        var franchise = FranchiseManager.self;
        var coach = franchise.League.Staff.Members.First();
        franchise.League.Badges.Unannounced.Add((coach, CoachBadgeName.Mentor));
        franchise.ShowDashboardTab();
    }

    /// <returns>Whether that week is the offseason.</returns>
    bool Prepare(string folder, int season, int week)
    {
        using var run = new SeasonRun(new() { Seed = options.Seed, DataFolder = folder }, team: 12);
        for (var played = 1; played < season; played++)
            run.PlaySeason();
        run.PlayUntil(week);
        return run.League.Calendar.IsSeasonOver();
    }

    /// <summary>Waits until the window has slid in and its bars have filled.</summary>
    void Stop(string name, GameSession session)
    {
        session.Step(Clock.FramesPerSecond / 2);
        visit(name, session);
    }
}
