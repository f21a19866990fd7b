namespace ZentrikFootball;

/// <summary>Moves the league on by one week: all of its games, then the club's weekly business.</summary>
public sealed class WeekStep(FranchiseLeague league)
{
    SGD_FranchiseData Data => league.Data;

    /// <summary>Why the user's team can neither play nor simulate; null when it can.</summary>
    public string? FindRosterProblem()
    {
        const int RosterSize = TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER;
        const int SquadSize = TeamAssetManager.NUMBER_OF_PLAYERS_ON_PRACTICE_SQUAD;
        if (league.UserRoster.FindNumberOfFilledRosterSpots() < RosterSize)
            return $"YOU MUST HAVE {RosterSize} PLAYERS ON YOUR ACTIVE ROSTER TO START OR SIMULATE A MATCH.";
        return league.PracticeSquad.FindNumberOfFilledRosterSpots() > SquadSize
            ? $"YOU MAY NOT HAVE MORE THAN {SquadSize} PLAYERS ON YOUR PRACTICE SQUAD."
            : null;
    }

    /// <param name="userMatch">The user's game when he played it; without it, it is simulated like the others.</param>
    public void SimulateWeek(PlayedMatch? userMatch = null)
    {
        var calendar = league.Calendar;
        PlayGames(userMatch);
        var userGame = league.Schedule.FindUserFixture();
        if (calendar.InRegularSeason())
            FinishRegularWeek(userGame!);
        else if (!calendar.IsSeasonOver())
            league.Playoffs.FinishRound();

        if (userGame is not null)
            league.Badges.CheckForCoachBadgesEarned(userGame, userMatch);
        league.Practice.AddPracticeDrillsToTotal();
        league.Morale.UpdateTeamMorale();
        if (calendar.IsSeasonOver())
            return;
        WeeklyInjuries.UpdateInjuries(league, clearAllInjuries: false);
        calendar.SetCurrentWeek(calendar.Week + 1);
    }

    /// <summary>Plays the rest of the playoffs, the user's games included, up to the offseason.</summary>
    public void SimulateRemainingPlayoffGames()
    {
        while (!league.Calendar.InRegularSeason() && !league.Calendar.IsSeasonOver())
            SimulateWeek();
    }

    /// <summary>Plays the playoffs, the user's games included, up to the last round.</summary>
    public void SimulateUntilChampionship()
    {
        while (league.Calendar.IsFirstRoundOfPlayoffs() || league.Calendar.IsSecondRoundOfPlayoffs())
            SimulateWeek();
    }

    /// <summary>Books a game of two other clubs that the user watched. The week stays where it is.</summary>
    public void ApplyWatchedMatch(PlayedMatch match)
    {
        var fixture = TakeBack(match);
        // A game without points is simulated with the rest of the week, and must not count twice.
        if (fixture.IsPlayed)
            GameBooking.Book(league, fixture);
    }

    void PlayGames(PlayedMatch? userMatch)
    {
        if (userMatch is not null)
            GameBooking.Book(league, TakeBack(userMatch));
        foreach (var fixture in league.Schedule.GetFixtures(Data.currentWeek))
            if (!fixture.IsPlayed && (userMatch is null || !fixture.Involves(league.UserTeam)))
                SimulateFranchiseGame(fixture);
    }

    void SimulateFranchiseGame(Fixture fixture)
    {
        var results = new SimulatedGame(SideOf(fixture.Home), SideOf(fixture.Away), Data.quarterPref).Play();
        GameBooking.Book(league, fixture with { HomeSummary = results.HomeGameSummary, AwaySummary = results.AwayGameSummary });
        WeeklyInjuries.InjureStarters(league, fixture.Home);
        WeeklyInjuries.InjureStarters(league, fixture.Away);

        SimulatedTeam SideOf(int team) => new(team, league.RosterOf(team), league.DepthChartOf(team));
    }

    /// <summary>Takes over both rosters and depth charts, and answers the match's fixture with its result.</summary>
    Fixture TakeBack(PlayedMatch match)
    {
        var fixture = league.Schedule.FindFixture(match.First.Summary.TeamIndex, Data.currentWeek)!;
        foreach (var side in new[] { match.First, match.Second })
        {
            var team = side.Summary.TeamIndex;
            var roster = side.Roster.Copy(); // The week changes it, and a booking that fails begins again.
            // The match has no use for coaches, and may have built its roster without them.
            roster.coachingStaff = league.RosterOf(team).coachingStaff;
            league.Records.Rosters.SaveTeamRoster(roster, team);
            league.Records.DepthCharts.SetDepthChartForTeam(side.DepthChart, team);
            fixture = team == fixture.Home ? fixture with { HomeSummary = side.Summary } : fixture with { AwaySummary = side.Summary };
        }
        return fixture;
    }

    void FinishRegularWeek(Fixture userGame)
    {
        if (Data.currentWeek == Data.weeksInSeason)
        {
            league.Playoffs.SetPlayoffBrackets();
            SeasonAwards.SetYearAwards(league);
        }
        league.Finances.CalculateWeeklyFinancialData(userGame.Home == league.UserTeam, matchWasPlayoffGame: false);
    }
}
