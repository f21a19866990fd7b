namespace ZentrikFootball.Playtest;

/// <summary>What must hold of a franchise at any moment, whatever its manager did.</summary>
public static class LeagueInvariants
{
    const int RosterSize = TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER;
    const int GamesPerTeam = 16, GamesPerSeason = 303, DraftPicks = 252;

    /// <summary>Points by which a starter may be weaker than a fit man on the bench: jobs change hands only when something happens.</summary>
    const int SlightlyWeaker = 5;

    const float TicketsPerHomeGame = 16_000_000, BestMoraleBonus = 1.0301f;

    /// <returns>A sentence for each that is broken.</returns>
    public static List<string> Check(FranchiseLeague league)
    {
        var rules = OfResults(league).Concat(OfPlayoffs(league)).Concat(OfMoney(league)).Concat(OfTiers(league)).Concat(OfRosters(league))
            .Concat(OfLineUps(league)).Concat(OfDraft(league));
        return [.. rules.Where(rule => !rule.Holds).Select(rule => rule.Text)];
    }

    public static double MeanStarterOverall(FranchiseLeague league) => league.Teams
        .SelectMany(team => RosterPlayer.AllOf(league.RosterOf(team))
            .Where(player => DepthChartManager.GetStartingPosition_Generic(league.DepthChartOf(team), player.Slot) != Position.None))
        .Average(player => player.Overall);

    public static List<Fixture> BookedGames(FranchiseLeague league) =>
    [
        .. Enumerable.Range(1, league.Calendar.Week)
            .SelectMany(week => league.Schedule.GetFixtures(week))
            .Where(game => game.Week < league.Calendar.Week || game.IsPlayed),
    ];

    static IEnumerable<(bool Holds, string Text)> OfResults(FranchiseLeague league)
    {
        var games = BookedGames(league);
        var regular = games.FindAll(game => game.Week <= league.Data.weeksInSeason);
        yield return (games.TrueForAll(game => game.HomeSummary is not null && game.AwaySummary is not null), "A past game has no result.");
        yield return (league.Teams.All(HasItsGames), "A team's record doesn't match its games.");
        var own = league.SeasonOf(league.UserTeam);
        yield return (own.wins == league.Data.seasonWins && own.losses == league.Data.seasonLosses, "The user's two records differ.");
        if (league.Calendar.InRegularSeason())
            yield break;
        yield return (league.Teams.All(team => regular.Count(game => game.Involves(team)) == GamesPerTeam),
            $"A team did not play {GamesPerTeam} games.");
        yield return (!league.Calendar.IsSeasonOver() || games.Count == GamesPerSeason, $"The season did not have {GamesPerSeason} games.");

        bool HasItsGames(int team) => league.SeasonOf(team).wins == games.Count(game => game.Involves(team) && game.IsWonBy(team))
            && league.SeasonOf(team).losses == games.Count(game => game.Involves(team) && !game.IsWonBy(team));
    }

    static IEnumerable<(bool Holds, string Text)> OfPlayoffs(FranchiseLeague league)
    {
        if (league.Calendar.InRegularSeason())
            yield break;
        var firstWeek = league.Data.weeksInSeason + 1;
        foreach (var tier in LeagueSchedule.Tiers)
        {
            // The home team of a game between tiers comes from the tier above.
            var advanced = Enumerable.Range(firstWeek + 1, SeasonCalendar.PlayoffRounds - 1)
                .SelectMany(week => league.Schedule.GetFixtures(tier, week))
                .SelectMany(game => new[] { (game.Week, Team: game.Home), (game.Week, Team: game.Away) })
                .Where(entry => league.Data.GetTeamsInTier(tier).Contains(entry.Team));
            yield return (advanced.All(entry => league.Schedule.FindFixture(entry.Team, entry.Week - 1) is { } game
                && game.ScoreOf(entry.Team) >= game.ScoreOf(game.OpponentOf(entry.Team))), "A loser stayed in the playoffs.");
            if (league.Calendar.Week > firstWeek)
                continue;
            var seeds = league.Schedule.GetFixtures(tier, firstWeek).SelectMany(game => new[] { game.Home, game.Away }).ToList();
            var others = league.Data.GetTeamsInTier(tier).Except(seeds);
            yield return (seeds.Min(WinsOf) >= others.Max(WinsOf), "A better team missed the playoffs.");
            yield return (tier == 1 || WinsOf(league.Playoffs.DefenderAgainst(tier)) == league.Data.GetTeamsInTier(tier - 1).Min(WinsOf),
                "The wrong team has to defend its place.");
        }

        int WinsOf(int team) => league.SeasonOf(team).wins;
    }

    static IEnumerable<(bool Holds, string Text)> OfMoney(FranchiseLeague league)
    {
        var finances = league.Finances;
        var yearsAgo = league.Calendar.IsSeasonOver() ? 1 : 0;
        var homeGames = BookedGames(league).Count(game => game.Home == league.UserTeam);
        var homeGamesPaid = finances.YearsOf(FinancialCategory.TicketSales)[yearsAgo] / TicketsPerHomeGame;
        yield return (homeGamesPaid >= homeGames && homeGamesPaid <= homeGames * BestMoraleBonus, "Tickets were not sold at home games.");
        yield return (Finances.Income.All(category => finances.YearsOf(category).Min() >= 0), "An income was paid by the club.");
        yield return (finances.Total(Finances.Expenses, yearsAgo: 0) <= 0, "The expenses were paid to the club.");
    }

    static IEnumerable<(bool Holds, string Text)> OfTiers(FranchiseLeague league)
    {
        var data = league.Data;
        var seasonsBegun = data.seasonNumber + (league.Calendar.IsSeasonOver() ? 0 : 1);
        yield return (LeagueSchedule.Tiers.SelectMany(data.GetTeamsInTier).Order().SequenceEqual(league.Teams), "The tiers lost a team.");
        yield return (data.GetTeamsInUsersTier().Contains(league.UserTeam), "The user's team is not in its tier.");
        yield return (data.seasonsInTier1 + data.seasonsInTier2 + data.seasonsInTier3 == seasonsBegun, "A season was in no tier.");
        yield return (data.teamMoraleValue is >= 0 and <= 1, "The morale is out of range.");
    }

    static IEnumerable<(bool Holds, string Text)> OfRosters(FranchiseLeague league)
    {
        var computerTeams = league.Teams.Where(team => team != league.UserTeam).Select(league.RosterOf).ToList();
        var clubs = computerTeams.Select(RosterPlayer.AllOf).Append(league.Moves.UserPlayers).Select(club => club.ToList()).ToList();
        yield return (computerTeams.TrueForAll(roster => roster.FindNumberOfFilledRosterSpots() == RosterSize),
            "A computer roster is not full.");
        yield return (clubs.TrueForAll(club => club.DistinctBy(player => player.Number).Count() == club.Count), "A number is worn twice.");
        yield return (clubs.SelectMany(club => club).All(HasValidRatings), "A rating is out of range.");
        yield return (league.PracticeSquad.FindNumberOfFilledRosterSpots() <= TeamAssetManager.NUMBER_OF_PLAYERS_ON_PRACTICE_SQUAD,
            "The practice squad is too large.");
        if (league.Calendar.IsSeasonOver())
            yield break;
        yield return (league.Contracts.IsContractSigningComplete(), "A player has no contract during the season.");
        yield return (league.Staff.GetNumberOfExpiredContracts() == 0, "A coach has no contract during the season.");

        static bool HasValidRatings(RosterPlayer player) =>
            Enumerable.Range(0, TeamAttributes.AttributeCount).All(rating =>
                player.Roster.GetAttributeArrayByIndex(rating)![player.Slot] is >= 0 and <= 99);
    }

    static IEnumerable<(bool Holds, string Text)> OfLineUps(FranchiseLeague league)
    {
        if (league.Calendar.IsSeasonOver())
            yield break; // The next season begins with new line-ups.
        foreach (var team in league.Teams.Where(team => team != league.UserTeam))
        {
            var chart = league.DepthChartOf(team);
            foreach (var group in RosterPlayer.AllOf(league.RosterOf(team)).Where(static player => !player.IsInjured)
                .GroupBy(static player => player.Position))
            {
                var weakestStarter = group.Where(player => JobOf(player) == group.Key).Min(static player => (int?)player.Overall);
                var bestReserve = group.Where(player => JobOf(player) == Position.None).Max(static player => (int?)player.Overall);
                var isSound = !(bestReserve > weakestStarter + SlightlyWeaker); // also without starters or reserves
                yield return (isSound, $"Team {team} lets {group.Key} {weakestStarter} play and {bestReserve} sit.");
            }

            Position JobOf(RosterPlayer player) => DepthChartManager.GetStartingPosition_Generic(chart, player.Slot);
        }
    }

    static IEnumerable<(bool Holds, string Text)> OfDraft(FranchiseLeague league)
    {
        var data = league.Data;
        var picks = data.draftPicks.Cast<int>().Where(pick => pick != Draft.None).ToList();
        var earlyComputerPicks =
            from pick in league.Teams
            from round in Enumerable.Range(0, 5)
            where data.draftOrder[pick, round] != league.UserTeam && data.draftPicks[pick, round] != Draft.None
            select league.DraftClass.pos[data.draftPicks[pick, round]];
        yield return (picks.Distinct().Count() == picks.Count, "A prospect was drafted twice.");
        yield return (!data.draftCompleted || picks.Count == DraftPicks, $"The draft did not have {DraftPicks} picks.");
        yield return (!league.Calendar.IsSeasonOver() || FindDrafted().All(static namesakes => namesakes.Any(static player => player.IsRookie)),
            "A man who was drafted this year is no rookie.");
        yield return (!earlyComputerPicks.Any(position => position is Position.K or Position.P), "A kicker or punter went early.");

        // A computer's pick moves to its roster at once. Only name, age and position show who he was.
        IEnumerable<List<RosterPlayer>> FindDrafted() =>
            from place in league.Teams
            from round in Enumerable.Range(0, data.draftPicks.GetLength(1))
            where data.draftOrder[place, round] != league.UserTeam && data.draftPicks[place, round] != Draft.None
            let prospect = data.draftPicks[place, round]
            let namesakes = RosterPlayer.AllOf(league.RosterOf(data.draftOrder[place, round])).Where(player =>
                player.FullName == league.DraftClass.fullName[prospect] && player.Age == league.DraftClass.age[prospect]
                && player.Position == league.DraftClass.pos[prospect]).ToList()
            where namesakes.Count > 0
            select namesakes;
    }
}
