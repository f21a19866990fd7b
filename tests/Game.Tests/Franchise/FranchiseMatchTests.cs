using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

/// <summary>From the hub into the real match, and back.</summary>
public sealed class FranchiseMatchTests : IDisposable
{
    const int QuarterSeconds = 5, UnbeatableYards = 3000, LongestMatch = 30 * 60 * Clock.FramesPerSecond;

    const string ControllerTurn = """
        if Select a formation: pad 1 West
        if Punt: pad 1 North
        wait .5
        if Pause: pad 1 South
        if Continue: pad 1 South
        if Start second half: pad 1 South
        """;

    /// <summary>How the final screen of a match is left.</summary>
    public enum Ending { Usual, SlotIsLocked, WindowIsClosed, SystemShutsDown, DiskIsFull, ProgramCrashes, BookingFails }

    HubUser user = null!;

    static FranchiseLeague League => FranchiseManager.self.League;

    public void Dispose() => user.Dispose();

    [Theory]
    [InlineData("Play", false)]
    [InlineData("Play", true)]
    [InlineData("Coach", false)]
    [InlineData("Coach", true)]
    [InlineData("Watch", true)]
    [InlineData("Watch", false, Ending.SlotIsLocked)]
    [InlineData("Watch", false, Ending.WindowIsClosed)]
    [InlineData("Watch", false, Ending.SystemShutsDown)]
    [InlineData("Watch", false, Ending.DiskIsFull)]
    [InlineData("Watch", false, Ending.ProgramCrashes)]
    [InlineData("Watch", false, Ending.BookingFails)]
    public void A_finished_match_is_the_result_of_the_week(string mode, bool usesPad, Ending ending = Ending.Usual)
    {
        CreateFranchise(usesPad);
        var morale = League.Data.teamMoraleValue;
        League.UserRoster.lastName[0] = "NEWCOMER";
        user.Press(mode);
        StartMatch();
        user.Session.World.Random = new LuckyWeek(faults: ending == Ending.BookingFails ? 1 : 0);
        Assert.Equal("NEWCOMER", MatchSide.User.RecordOf(0).LASTNAME);
        var reserve = TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER - 1;
        InjuryManager.CreateAndSetPlayerInjury(MatchSide.User.Roster, MatchSide.User.DepthChart, reserve, allowMildGameInjures: false);
        MatchSide.User.Roster.injury[reserve]!.weeksRemaining = 5;
        foreach (var side in new[] { MatchSide.User, MatchSide.Comp })
            side.PlayerStats.qbPassYards[side.DepthChart.GetStartingQB()] = UnbeatableYards;
        var (home, away) = PlayToEnd(ending);

        var game = League.Schedule.FindFixture(League.UserTeam, 1)!;
        Assert.Equal((2, home, away), (League.Calendar.Week, game.HomeScore, game.AwayScore));
        Assert.Equal(game.IsWonBy(League.UserTeam) ? 1 : 0, League.Data.seasonWins);
        Assert.Equal(game.SummaryOf(League.UserTeam)!.PlayerStats!.rushYards, League.PlayerStatsOf(League.UserTeam).rushYards);
        Assert.NotNull(League.UserRoster.injury[reserve]);
        Assert.True(game.Involves(League.Data.offPlayersOfTheWeek[0]!.teamIndex));
        Assert.NotEqual(morale, League.Data.teamMoraleValue);
        if (ending == Ending.Usual)
            user.AssertShows("Badges earned");
        user.Restart();
    }

    [Fact]
    public void The_last_match_of_a_season_ends_it_but_makes_nobody_older_on_its_final_screen()
    {
        CreateFranchise();
        for (var rating = 0; rating < TeamAttributes.AttributeCount; rating++)
            Array.Fill(League.UserRoster.GetAttributeArrayByIndex(rating)!, 99); // so that they get that far
        while (!League.Calendar.IsThirdRoundOfPlayoffs())
            League.Week.SimulateWeek();
        SavedGameManager.self.SaveFranchise();
        FranchiseManager.self.Show<DashboardTabManager>();
        user.Session.Play("until Watch\nclick Watch\nwait 1");
        StartMatch("Start game");
        TeamAttributes[] rosters = [MatchSide.User.Roster, MatchSide.Comp.Roster];
        var ages = rosters.SelectMany(static roster => roster.age).ToList();
        PlayToEnd();

        Assert.Equal(ages, rosters.SelectMany(static roster => roster.age));
        Assert.True(League.Calendar.IsSeasonOver());
        user.Restart();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_watched_match_of_other_clubs_counts_once_and_leaves_the_week(bool usesPad)
    {
        CreateFranchise(usesPad);
        user.Press("Schedule");
        user.Use("League", "RightTrigger");
        user.Press("Watch");
        user.Back();
        user.Press("Watch");
        StartMatch();
        var score = PlayToEnd();
        Assert.Equal(1, League.Calendar.Week);
        var watched = Assert.Single(League.Schedule.GetFixtures(1), game => game.HomeSummary is not null);
        Assert.Equal(score, (watched.HomeScore, watched.AwayScore));
        user.Restart();
        user.Press("Simulate");
        Assert.Empty(LeagueInvariants.Check(League));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_match_that_is_left_changes_nothing(bool usesPad)
    {
        CreateFranchise(usesPad);
        var before = SeasonRun.HashOf(League);
        user.Press("Play");
        user.Back();
        user.Press("Watch");
        StartMatch();
        user.Session.Play("wait 30");
        user.Session.StepUntil(static () => Game.IsPlayInactive); // no controller pauses a live play
        user.Use("Pause", "Start");
        user.Press("Exit game", "Leave");
        user.Session.Play("until Front Office");
        Assert.Equal(before, SeasonRun.HashOf(League));
    }

    [Fact]
    public void Leaving_in_the_middle_of_a_play_saves_a_substitution_but_no_preset_and_no_stand_in()
    {
        CreateFranchise();
        var before = Ratings();
        user.Press("Play");
        StartMatch();
        MatchManager.instance.gameLength = 60;
        user.Session.SkipToFirstDown(MatchSide.User);
        var (roster, chart) = (MatchSide.User.Roster, MatchSide.User.DepthChart);
        var (starter, injured) = (chart.GetStartingQB(), chart.GetStartingRB());
        InjuryManager.CreateAndSetPlayerInjury(roster, chart, injured, allowMildGameInjures: true);
        DepthChartManager.SubInNextPlayerOnDepthChartForThisStarter(chart, roster, injured, isUser: true);
        var (standIn, fullback) = (chart.GetStartingRB(), chart.GetStartingFB());
        SavedGameManager.self.SaveSubstitution(MatchSide.User.TeamIndex, chart, standIn, fullback);
        user.Session.Play("key Enter 1\nwait 3\nkey Tab\nclick Strategy\nclick next strategy\nclick Apply");
        Assert.NotEqual(before, Ratings());
        user.Session.Play("click Substitutions\nmove 8 8\nkey Up Enter Down Enter Escape\nclick Resume\nwait 3\nkey Space");
        Assert.True(Game.IsPlayActive);

        user.Session.Play("key Escape\nclick Exit game\nclick Leave\nuntil Front Office");
        Assert.Equal(before, Ratings());
        Assert.NotEqual(starter, League.UserDepthChart.GetStartingQB());
        Assert.Equal((injured, fullback), (League.UserDepthChart.GetStartingRB(), League.UserDepthChart.GetStartingFB()));

        int[] Ratings()
        {
            var roster = GUIManager.instance ? MatchSide.User.Roster : FranchiseManager.self.userTeamAtt;
            return [.. Enumerable.Range(0, PlayerListWindow.Lines).Select(slot => roster.GetOverall(slot, Position.WR))];
        }
    }

    [Theory]
    [InlineData("key Escape\nclick Exit game\nuntil Front Office")]
    [InlineData("close")]
    public void Leaving_a_match_after_its_last_play_keeps_the_result(string leave)
    {
        CreateFranchise();
        user.Press("Watch");
        StartMatch();
        user.Session.SkipToFirstDown(MatchSide.User);
        TimeManager.quarter = 4;
        MatchSide.User.TeamStats.score = 90;
        user.Session.StepUntil(static () => MatchManager.instance.IsDecided);

        new ScriptRunner(user.Session).Run(leave);
        if (leave == "close")
        {
            user.Session.StepUntil(() => user.Session.World.Display.WantsToQuit);
            user.Session.Restart();
            ContinueFranchise();
        }
        Assert.Equal((2, 1), (League.Calendar.Week, League.Data.seasonWins));
    }

    [Fact]
    public void A_match_that_can_never_be_booked_keeps_nobody_out_of_his_franchise()
    {
        CreateFranchise();
        var before = SeasonRun.HashOf(League);
        user.Press("Watch");
        StartMatch();
        user.Session.SkipToFirstDown(MatchSide.User);
        TimeManager.quarter = 4;
        MatchSide.User.TeamStats.score = 90;
        user.Session.World.Random = new LuckyWeek(faults: int.MaxValue);
        user.Session.StepUntil(static () => MatchManager.instance.IsDecided);

        new ScriptRunner(user.Session).Run("key Escape\nclick Exit game\nuntil Front Office\nuntil doesn't count");
        Assert.Equal(before, SeasonRun.HashOf(League));
        Assert.All(user.Session.Errors, static error => Assert.Contains("can't be booked", error));
        user.Session.Errors.Clear();
    }

    /// <summary>With a controller the first match is away, else at home.</summary>
    void CreateFranchise(bool usesPad = false)
    {
        user = new(usesPad);
        user.CreateFranchise();
        SavedGameManager.self.gameSettings.TutorialEnabled = false;
        var game = League.Schedule.FindUserFixture()!;
        var (home, away) = (League.UserTeam, game.OpponentOf(League.UserTeam));
        var schedule = League.Data.GetScheduleByTier(game.Tier);
        (schedule[0, 2 * game.Game], schedule[0, 2 * game.Game + 1]) = usesPad ? (away, home) : (home, away);
        Array.Fill(League.Data.practiceStrategy_Current, PracticePlan.MaxPointsPerDrill); // earns badges in any match
        SavedGameManager.self.SaveFranchise();
    }

    void StartMatch(string opening = "WEEK 1")
    {
        for (var presses = 0; presses < 4 && !user.Session.Shows("Start match"); presses++)
            user.Use("Confirm", "South");
        user.Use("Start match", "South");
        user.Session.Play($"until {opening}\nwait 2");
        Assert.Equal("HOME", WornBy(MatchSide.Home));
        Assert.Equal("AWAY", WornBy(MatchSide.Away));
        MatchManager.instance.gameLength = QuarterSeconds;
        if (Game.IsAIvsAI)
            user.Use("Start game", "South");
    }

    static string WornBy(MatchSide side) => side.Uniform.GetUniformNameByIndex(side.Uniform.GetLockedInUniform());

    (int Home, int Away) PlayToEnd(Ending ending = Ending.Usual)
    {
        var save = SavedGameManager.self.GetFranchiseDataPath(1);
        using var locked = ending == Ending.SlotIsLocked ? File.Open(save, FileMode.Open, FileAccess.Read, FileShare.None) : null;
        var obstacle = ending == Ending.DiskIsFull ? Directory.CreateDirectory(save + ".new") : null; // where the new file has to go
        var person = Game.IsAIvsAI ? null : new KeyboardPlayer(user.Session.World);
        for (var end = user.Session.Frames + LongestMatch; !Game.GameIsOver;)
        {
            if (user.Session.Frames >= end)
                Assert.Fail($"The match doesn't end:\n{user.Session.Describe()}");
            if (user.UsesPad && person is not null)
                user.Session.Play(ControllerTurn);
            else
                person?.Act();
            user.Session.Step(1);
        }
        var score = (MatchSide.Home.TeamStats.score, MatchSide.Away.TeamStats.score);
        new ScriptRunner(user.Session).Run("until End game\nwait 1");
        switch (ending)
        {
            case Ending.BookingFails:
                Assert.Contains("can't be booked", Assert.Single(user.Session.Errors));
                user.Session.Errors.Clear();
                goto case Ending.Usual;
            case Ending.Usual:
                user.Use("End game", "South");
                break;
            case Ending.SlotIsLocked:
                EndGameWithLockedSlot(locked!);
                break;
            case Ending.DiskIsFull:
                CloseWithFullDisk(obstacle!);
                goto case Ending.WindowIsClosed;
            case Ending.SystemShutsDown:
                user.Session.World.Display.Terminate();
                user.Session.StepUntil(() => user.Session.World.Display.WantsToQuit);
                goto case Ending.WindowIsClosed;
            case Ending.WindowIsClosed:
                user.Session.Restart();
                ContinueFranchise();
                break;
            case Ending.ProgramCrashes:
                user.Session.StartAnew();
                ContinueFranchise();
                break;
        }
        user.Session.Play("until Select");
        user.Session.Step(Clock.FramesPerSecond);
        return score;
    }

    void ContinueFranchise()
    {
        user.OpenSlots();
        user.Press("Continue");
    }

    /// <summary>The booked match is not lost without a question, which leaves time to make room.</summary>
    void CloseWithFullDisk(DirectoryInfo obstacle)
    {
        new ScriptRunner(user.Session).Run("close\nuntil could not be saved\nwait 1");
        Assert.False(user.Session.World.Display.WantsToQuit);
        obstacle.Delete();
        user.Session.Errors.Clear();
    }

    /// <summary>
    /// A program that makes backups may hold a file just then. Meanwhile the player tries to quit from a quick match and from editors, and
    /// opens another franchise.
    /// </summary>
    void EndGameWithLockedSlot(FileStream locked)
    {
        const string VisitSecondSlot = """
            close
            until A finished match
            click Stay
            until UNAVAILABLE
            until A finished match waits
            wait 4
            key Escape
            click Quick match
            click Watch
            repeat until Start match
            click Confirm
            wait .5
            end
            click Start match
            until Start game
            wait 1
            close
            until A finished match
            click Stay
            click Customize
            click Uniforms
            until Uniform editor
            wait 1
            close
            until A finished match
            click Stay
            click Customize
            click Teams
            click Off
            wait 1
            close
            until Leave the editor?
            wait 1
            click Leave
            wait 1
            until A finished match
            click Stay
            click Play
            click Franchise
            wait 1
            click Start
            wait 1
            click Start franchise
            until WEEK 1 OF 16
            wait 1
            click Leave franchise
            wait 1
            click Franchise
            wait 1
            """;
        new ScriptRunner(user.Session).Run(VisitSecondSlot);
        locked.Dispose();
        // Each attempt to open the slot has logged one.
        Assert.All(user.Session.Errors, static error => Assert.Contains("can't be opened", error));
        user.Session.Errors.Clear();
        user.Press("Try again");
    }

    /// <summary>After the final whistle every chance comes true, so that coaches earn badges.</summary>
    /// <param name="faults">So many bookings fail.</param>
    sealed class LuckyWeek(int faults) : Rng(1)
    {
        int faultsLeft = faults;

        public override int Int(int from, int to)
        {
            if ((from, to) != (0, 100) || GUIManager.instance && !Game.GameIsOver)
                return base.Int(from, to);
            if (faultsLeft-- > 0)
                throw new InvalidOperationException("a fault in the week's rules");
            return GUIManager.instance ? from : base.Int(from, to);
        }
    }
}
