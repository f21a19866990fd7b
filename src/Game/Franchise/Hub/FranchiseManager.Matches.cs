using System;

namespace ZentrikFootball;

// The week's game: playing, watching or simulating it, and taking a finished match back.
public sealed partial class FranchiseManager
{
    const int SimulationsPerAdvert = 5;
    const float LogoFadeSeconds = .25f;

    /// <summary>By franchise slot: what waits until the slot can be opened.</summary>
    static readonly WorldSlot<Dictionary<string, FinishedMatch>> finishedMatches = new();

    /// <summary>The league that booked the last match. The hub goes on with it, because only it knows which badges are new.</summary>
    static readonly WorldSlot<FranchiseLeague> bookedLeague = new();

    int consecutiveSimulations;

    /// <summary>A finished match waits for its slot, and is lost when the program ends.</summary>
    public static bool HasUnsavedMatch => Enumerable.Range(1, SavedGameManager.NumberOfSlots).Any(HasUnsavedMatchOf);

    static Dictionary<string, FinishedMatch> FinishedMatches => finishedMatches.Value ??= [];

    public static bool HasUnsavedMatchOf(int slot) =>
        FinishedMatches.ContainsKey($"{slot}") && SavedGameManager.self.FranchiseSlotExists(slot);

    public void PlayWeek_Normal() => PlayWeek(title.SelectPvAI);

    public void PlayWeek_CoachMode() => PlayWeek(title.SelectCoachMode);

    public void PlayWeek_Spectate() => PlayWeek(title.SelectAIvAI);

    public void PlayWeek_Simulate()
    {
        consecutiveSimulations++;
        if (consecutiveSimulations < SimulationsPerAdvert)
        {
            SimulateWeek();
            return;
        }
        ADManager.instance.ShowAd(_ =>
        {
            consecutiveSimulations = 0;
            SimulateWeek();
        });
    }

    /// <summary>A game of two other clubs in the current week. The home team takes the user's side of the match.</summary>
    public void WatchMatch(Fixture game)
    {
        PersistentData.watchingNonUserMatch = true;
        PersistentData.nonUserMatchTier = game.Tier;
        OpenTeamSelect(game, game.Home, title.SelectAIvAI);
        ShowTeams(0);
        title.teamSelect.SelectAwayTeam();
    }

    /// <summary>
    /// Moves the match that has just ended out of the match set-up and into its franchise. It needs no hub, so the match scene calls it at
    /// the final whistle. When the slot can't be opened or the booking fails, the match waits until the slot is opened again.
    /// </summary>
    public static void BookFinishedMatch()
    {
        var match = new PlayedMatch(
            new(PersistentData.userGameSummary!, PersistentData.userTeamAttributes, PersistentData.userTeamDepthChart),
            new(PersistentData.compGameSummary!, PersistentData.compTeamAttributes, PersistentData.compTeamDepthChart),
            PersistentData.QuarterSeconds);
        FinishedMatches[PersistentData.saveSlot] = new(match, PersistentData.seasonWeek, PersistentData.watchingNonUserMatch);
        ForgetMatch();
        if (FranchiseLeague.Load() is not { } league)
            return;
        if (TryBookWaitingMatch(league))
            bookedLeague.Value = league;
        else
            SavedGameManager.self.RevertFranchise(); // Nothing may save half a week.
    }

    /// <summary>Shows why the roster is not fit for a game, if it isn't.</summary>
    public bool AllowMatchToStart()
    {
        var problem = League.Week.FindRosterProblem();
        if (problem is not null)
            warningWindow.ShowWindow(problem);
        return problem is null;
    }

    /// <summary>Puts the user's own team back into the match set-up, after a match or after backing out of one.</summary>
    public void ResetMatchSetUp()
    {
        ForgetMatch();
        PersistentData.userTeamIndex = League.UserTeam;
        LineUp(League.UserTeam, isUserSide: true);
        PortraitManager.self.ClearTeamPlayerPortraits();
    }

    static void ForgetMatch()
    {
        PersistentData.simulateWeek = false;
        PersistentData.watchingNonUserMatch = false;
        PersistentData.userGameSummary = null;
        PersistentData.compGameSummary = null;
    }

    void SimulateWeek()
    {
        if (!AllowMatchToStart())
            return;
        RunBehindPopup("SIMULATING MATCHES", () =>
        {
            League.Week.SimulateWeek();
            SaveTeamInfo();
            ShowDashboardTab();
        });
    }

    void PlayWeek(Action selectMatchType)
    {
        if (League.Schedule.FindUserFixture() is not { } game || !AllowMatchToStart())
            return;
        RunBehindPopup("CREATING MATCH", () =>
        {
            PersistentData.simulateWeek = true;
            OpenTeamSelect(game, League.UserTeam, selectMatchType);
            ShowTeams(LogoFadeSeconds);
        });
    }

    void OpenTeamSelect(Fixture game, int userSide, Action selectMatchType)
    {
        var otherSide = game.OpponentOf(userSide);
        PersistentData.userTeamIndex = userSide;
        PersistentData.compTeamIndex = otherSide;
        PersistentData.userIsHome = game.Home == userSide;
        PersistentData.seasonWeek = game.Week;
        PersistentData.matchTitle = Bracket.NameOf(League, game);
        PersistentData.playoffRound = League.Calendar.PlayoffRound;
        PersistentData.matchStage = League.Playoffs.StageOf(game);
        PersistentData.homeRecord = League.SeasonOf(game.Home).GetRecordString();
        PersistentData.awayRecord = League.SeasonOf(game.Away).GetRecordString();
        LineUp(userSide, isUserSide: true);
        LineUp(otherSide, isUserSide: false);
        title.franchiseHome.SetActive(false);
        title.teamSelect.homeIndex = userSide;
        title.teamSelect.awayIndex = otherSide;
        selectMatchType();
    }

    /// <summary>Shows both teams and locks in the one on the user's side.</summary>
    void ShowTeams(float fadeSeconds)
    {
        var teamSelect = title.teamSelect;
        StartRoutine(teamSelect.FadeHomeLogo(fadeSeconds));
        StartRoutine(teamSelect.FadeAwayLogo(fadeSeconds));
        teamSelect.ShowHomeTeam();
        teamSelect.ShowAwayTeam();
        teamSelect.SelectHomeTeam();
    }

    void LineUp(int team, bool isUserSide)
    {
        DepthChartManager.self.SetGameDepthChart(League.DepthChartOf(team), isUserSide);
        Plays.self.SetPlayersInFormation(League.DepthChartOf(team), isUserSide);
    }

    static FranchiseLeague? TakeBookedLeague()
    {
        var league = bookedLeague.Value;
        bookedLeague.Value = null;
        return league;
    }

    /// <summary>
    /// Books the match that waits for the open slot, unless an older save has taken the place of the one it was played in. A second failure
    /// gives the match up, so that the slot can be opened.
    /// </summary>
    /// <returns>False when the booking failed. The league then holds half a week, and has to be loaded anew.</returns>
    static bool TryBookWaitingMatch(FranchiseLeague league)
    {
        var slot = PersistentData.saveSlot;
        if (!FinishedMatches.TryGetValue(slot, out var finished))
            return true;
        try
        {
            if (finished.Week == league.Calendar.Week)
                Book(finished, league);
            FinishedMatches.Remove(slot);
            return true;
        }
        catch (Exception fault)
        {
            Log.Fault("A finished match can't be booked", fault);
            if (finished.HasFailed)
            {
                FinishedMatches.Remove(slot);
                World.Current.System<SavedRecords>().Notify("The last match could not be booked and doesn't count.");
            }
            else
                FinishedMatches[slot] = finished with { HasFailed = true };
            return false;
        }
    }

    static void Book(FinishedMatch finished, FranchiseLeague league)
    {
        if (finished.IsWatched)
            league.Week.ApplyWatchedMatch(finished.Match);
        else
            league.Week.SimulateWeek(finished.Match);
        SavedGameManager.self.SaveFranchise();
    }

    /// <param name="IsWatched">It was a game of two other clubs.</param>
    /// <param name="HasFailed">It could not be booked once.</param>
    readonly record struct FinishedMatch(PlayedMatch Match, int Week, bool IsWatched, bool HasFailed = false);
}
