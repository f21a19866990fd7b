using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class SeasonTests : FranchiseTest
{
    [Fact]
    public void A_played_tie_is_a_loss_and_a_watched_game_is_not_played_again()
    {
        var other = Data.teamsInTier1[0];
        League.Week.ApplyWatchedMatch(Match(other, 99, 2));
        League.Week.ApplyWatchedMatch(Match(Data.teamsInTier2[0], 0, 0));
        Assert.Equal(1, Data.currentWeek);

        var tie = Match(0, 17, 17);
        tie.Second.Summary.TeamGameStats!.rushYards = 70;
        League.Week.SimulateWeek(tie);

        Assert.Equal((2, 0, 1), (Data.currentWeek, Data.seasonWins, Data.seasonLosses));
        Assert.Equal((0, 70), (Data.mostRushYards, Data.lowestRushYards));
        Assert.Equal((17, 99), (League.Schedule.FindFixture(0, 1)!.ScoreOf(0), League.SeasonOf(other).pointsScored));
        Assert.Equal(Data.practiceStrategy_Current, Data.practiceStrategy_Total);
        AssertInvariants();
    }

    /// <summary>After a fault in the very last step the match is booked again, in the league as it was saved before.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(19)]
    public void A_week_that_has_to_be_booked_again_comes_out_the_same(int week)
    {
        while (Data.currentWeek < week)
            League.Week.SimulateWeek(Match(0, 30, 0));
        var match = Match(0, 30, 0);
        match.First.Roster.injury[50] = new(InjuryType.Hamstring, "", (int)StartingPosition.None, "", weeksToRecover: 5, playsToRecover: 0);
        SavedGameManager.self.SaveFranchise();

        Assert.Equal(Book(), Book());

        string Book()
        {
            var league = FranchiseLeague.Load()!;
            World.Current.Random = new(1);
            league.Week.SimulateWeek(match);
            return SeasonRun.HashOf(league);
        }
    }

    [Fact]
    public void A_champion_of_tier_3_plays_its_way_into_tier_2()
    {
        var coach = League.Staff[CoachPositions.Head_Coach]!;
        var (wins, losses, playoffWins) = (coach.CareerWins, coach.CareerLosses, coach.PlayoffWins);
        while (!League.Calendar.IsSeasonOver())
            League.Week.SimulateWeek(Match(0, 30, 0));
        Assert.Equal("TIER 3 CHAMPIONS\nWON TIER PROMOTION GAME\n PROMOTED TO TIER 2 ", Data.endOfSeasonText);
        Assert.Equal((1, 19, 2019, 2020),
            (Data.tier3Championships, Data.bestSeason_Wins, League.Calendar.SeasonYear, League.Calendar.FinancialYear));
        Assert.Equal((wins + 19, losses, playoffWins + 3, 1f),
            (coach.CareerWins, coach.CareerLosses, coach.PlayoffWins, Data.teamMoraleValue));
        var funds = Data.availableFunds;
        League.Week.SimulateWeek();
        Assert.Equal((20, funds), (Data.currentWeek, Data.availableFunds));
        var relegated = League.Playoffs.DefenderAgainst(3);
        Array.Clear(League.UserRoster.coachingStaff!);
        Array.Clear(Data.scoutingPointsAvailable);
        var computer = League.RosterOf(1);
        foreach (var team in new[] { computer, League.UserRoster })
            foreach (var passer in team.FilledSlots.Where(slot => team.pos[slot] == Position.QB))
                team.throwingAccuracy[passer] = team.throwingPower[passer] = 1;
        List<string> OwnPlayers() => [.. RosterPlayer.AllOf(League.UserRoster).Select(static player => player.ShortName)];
        var own = OwnPlayers();

        League.Seasons.StartNextSeason();

        Assert.Equal(own, OwnPlayers());
        Assert.True(computer.GetOverall(League.DepthChartOf(1).GetStartingQB()) > 75, "The best free agent is far better.");
        Assert.Equal((2, true, 1), (Data.currentTier, League.Standings.IsTeamInTier(relegated, 3), Data.currentWeek));
        Assert.All(Data.practiceStrategy_Total, total => Assert.Equal(0, total));
        Assert.All(Data.scoutingPointsAvailable, points => Assert.Equal(3, points));
    }

    [Theory]
    [InlineData(1, 0, "\nLOST TIER DEMOTION GAME\n DEMOTED TO TIER 2 ", 2)]
    [InlineData(2, 40, "\nWON TIER DEMOTION GAME\n WILL REMAIN IN TIER 2 ", 2)]
    public void The_last_of_a_tier_waits_two_rounds_and_defends_its_place_at_home(int tier, int score, string text, int nextTier)
    {
        Data.currentTier = tier;
        Data.AssignTeamsToTiers();
        League.Schedule.SetSchedule();
        while (League.Calendar.InRegularSeason())
            League.Week.SimulateWeek(Match(0, 0, 50));
        Assert.True(Data.waitingOnDemotionGame && Data.seasonOverForUser && League.Schedule.FindUserFixture() is null);
        var qualifiers = League.Standings.GetSortedTeamInTier(1)[..8];
        SimulateUntil(19);
        Assert.Equal(qualifiers.Order(), League.Playoffs.FindQualifiers(1).Order()); // whatever the playoffs do to the table
        Assert.Equal(0, League.Playoffs.FindDefender(tier));
        Assert.Equal((false, tier + 1, 0),
            (Data.seasonOverForUser, League.Schedule.FindUserFixture()!.Tier, League.Schedule.FindUserFixture()!.Home));

        (Data.teamMoraleValue, Data.practiceStrategy_Index) = (.5f, 0);
        League.Week.SimulateWeek(Match(0, score, 20));
        AssertInvariants();
        Assert.True(score > 20 || MathF.Abs(Data.teamMoraleValue - .35f) < .001f, "Only the relegation costs morale.");
        for (var i = 0; i < 1000; i++)
            League.Badges.CheckForCoachBadgesEarned(League.Schedule.FindFixture(0, 19)!);
        Assert.DoesNotContain(League.Badges.Unannounced, static earned => earned.Badge
            is CoachBadgeName.Champion or CoachBadgeName.Players_Coach or CoachBadgeName.Inspirational_Leader);
        League.Seasons.StartNextSeason();

        Assert.Equal((text, nextTier), (Data.endOfSeasonText, Data.currentTier));
    }

    [Fact]
    public void The_last_of_tier_3_just_misses_the_playoffs_and_picks_first()
    {
        while (League.Calendar.InRegularSeason())
            League.Week.SimulateWeek(Match(0, 0, 50));
        SimulateUntil(20);
        Assert.Equal(("DID NOT REACH THE PLAYOFFS", SeasonState.DidNotMakePlayoffs), (Data.endOfSeasonText, Data.seasonState));
        Assert.Equal((0, 0, 0), (Data.draftOrder[0, 6], Data.draftRound, Data.currentPickIndexInRound));
        Assert.Equal("THE DRAFT IS NOT DONE", League.Seasons.FindUnfinishedBusiness());
        Assert.True(Data.mvp!.statScore >= Data.quarterbackOfTheYear!.statScore && Data.quarterbackOfTheYear.position == Position.QB);
    }

    [Fact]
    public void The_best_of_a_tier_opens_at_home_against_the_last_qualifier_and_meets_the_second_best_in_the_final()
    {
        SimulateUntil(17);
        foreach (var tier in LeagueSchedule.Tiers)
        {
            var qualifiers = League.Playoffs.FindQualifiers(tier).Length;
            var table = League.Standings.GetSortedTeamInTier(tier);
            var games = League.Schedule.GetFixtures(tier, 17);
            Assert.Equal((table[0], table[qualifiers - 1]), (games[0].Home, games[0].Away));
            Assert.Contains(games[(games.Count / 2)..], game => game.Home == table[1]);
        }
    }

    [Theory]
    [InlineData(18, "Playoffs Championship Championship")]
    [InlineData(19, "Championship RegularSeason RegularSeason")] // a place in a tier is at stake, and no title
    public void Each_tier_has_its_own_final(int week, string stages)
    {
        SimulateUntil(week);
        var games = LeagueSchedule.Tiers.Select(tier => League.Schedule.GetFixtures(tier, week)[0]);
        Assert.Equal(stages, string.Join(' ', games.Select(League.Playoffs.StageOf)));
    }

    [Fact]
    public void The_playoffs_can_be_simulated_to_their_last_round_and_to_their_end()
    {
        SimulateUntil(17);
        League.Week.SimulateUntilChampionship();
        Assert.Equal(19, Data.currentWeek);
        League.Week.SimulateRemainingPlayoffGames();
        Assert.Equal((20, true), (Data.currentWeek, Data.playerProgressionDone));
        AssertInvariants();
    }

    [Theory]
    [InlineData(Position.QB)]
    [InlineData(Position.CB)]
    public void Performance_ranks_a_club_from_the_worst_of_the_league_to_the_best(Position position)
    {
        SimulateUntil(3);
        var clubs = League.Teams.OrderBy(team => PlayerProgressionManager.GetPlayerPerformance(League, team, position)).ToArray();
        var yards = Array.ConvertAll(
            clubs, team => position == Position.QB ? League.SeasonOf(team).passYards : -League.SeasonOf(team).passYardsAllowed);
        Assert.Equal(yards.Order(), yards);
        Assert.Equal((0, 1), (PlayerProgressionManager.GetPlayerPerformance(League, clubs[0], position),
            PlayerProgressionManager.GetPlayerPerformance(League, clubs[^1], position)));
    }

    [Fact]
    public void Strong_clubs_win_the_young_improve_the_old_decline_and_the_best_are_drafted_first()
    {
        var byStrength = League.Teams.OrderByDescending(team => RosterPlayer.AllOf(League.RosterOf(team)).Average(Overall)).ToList();
        SimulateUntil(17);
        Assert.True(byStrength[..12].Sum(WinsOf) > byStrength[^12..].Sum(WinsOf) + 12);
        Assert.Equal(League.Teams.Max(BestPasserScore), Data.quarterbackOfTheYear!.statScore);

        SimulateUntil(19);
        var before = ComputerPlayers().Select(static player => (Player: player, player.FullName, player.Age, player.Overall)).ToList();
        SimulateUntil(20);
        before.RemoveAll(static player => player.Player.FullName != player.FullName); // a prospect has taken his place
        Assert.True(before.Where(static player => player.Age < 25).Average(static player => player.Player.Overall - player.Overall) > .4);
        Assert.True(before.Where(static player => player.Age > 32).Average(static player => player.Player.Overall - player.Overall) < -1);

        new AutoManager(League).RunOffseason();
        Assert.True(MeanOfRound(1) > MeanOfRound(2) + 2 && MeanOfRound(2) > MeanOfRound(7) + 4);

        static int Overall(RosterPlayer player) => player.Overall;

        int WinsOf(int team) => League.SeasonOf(team).wins;

        float BestPasserScore(int team) =>
            League.RosterOf(team).FilledSlots.Where(slot => League.RosterOf(team).pos[slot] == Position.QB)
                .Max(League.PlayerStatsOf(team).GetOffensiveStatScore);

        IEnumerable<RosterPlayer> ComputerPlayers() => League.Teams.Skip(1).SelectMany(team => RosterPlayer.AllOf(League.RosterOf(team)));

        double MeanOfRound(int round) =>
            Enumerable.Range(0, Data.teamsInFranchise).Average(pick => League.DraftClass.GetOverall(Data.draftPicks[pick, round - 1]));
    }

    [Fact]
    public void Nobody_ages_before_his_first_season_and_free_agents_age_like_everybody_else()
    {
        SimulateUntil(19);
        var agents = League.FreeAgents.age.ToArray();
        var prospects = League.DraftClass.age.ToArray();
        SimulateUntil(20);

        var drafted = Data.draftPicks.Cast<int>().Where(static pick => pick != Draft.None).ToList();
        Assert.NotEmpty(drafted);
        var rookies = League.Teams.SelectMany(team => RosterPlayer.AllOf(League.RosterOf(team))).ToLookup(static player => player.FullName);
        Assert.All(drafted, pick => Assert.Contains(rookies[League.DraftClass.fullName[pick]!],
            player => player.IsRookie && player.Age == prospects[pick] && player.Overall == League.DraftClass.GetOverall(pick)));
        Assert.Equal(agents.Select(static age => age + 1), League.FreeAgents.age);
    }

    [Fact]
    public void The_best_lead_every_table()
    {
        foreach (var (team, plusMinus, allowed) in new[] { (3, 10, 60), (4, 20, 50) })
            (League.SeasonOf(team).wins, League.SeasonOf(team).teamPlusMinus, League.SeasonOf(team).pointsAllowed) = (5, plusMinus, allowed);
        foreach (var team in League.Teams.Except([3, 4]))
            League.SeasonOf(team).pointsAllowed = 90;
        League.SeasonOf(3).pointsScored = 80;
        Assert.Equal([4, 3], League.Standings.SortTeams()[..2]);
        Assert.Equal((0, 0), (League.Standings.GetTeamRankInCategory(4, TeamStatCategory.Points_Allowed),
            League.Standings.GetTeamRankInCategory(3, TeamStatCategory.Points_Scored)));

        foreach (var (team, yards, interceptions) in new[] { (3, 900, 2), (4, 950, 7) })
        {
            var stats = League.PlayerStatsOf(team);
            (stats.qbAtt[0], stats.qbPassYards[0], stats.qbInts[0]) = (100, yards, interceptions);
        }
        var fewest = LeaderCategory.In(StatCategory.Passing).Single(static category => category.Title.StartsWith("INTERCEPTIONS"));
        Assert.Equal([4, 3], LeaderCategory.PassYards.FindTop(League, 5).Select(static leader => leader.Team));
        Assert.Equal([3, 4], fewest.FindTop(League, 5).Select(static leader => leader.Team));
    }

    [Theory]
    [InlineData(24, 75, 70, 80, 3)]
    [InlineData(24, 85, 70, 50, 4)]
    [InlineData(27, 60, 85, 10, -7)]
    [InlineData(33, 99, 70, 99, -7)]
    public void Age_potential_and_morale_bound_a_years_change(int age, int potential, int overall, int morale, int expected) =>
        Assert.Equal(expected, PlayerProgressionManager.GetMaxChange(age, potential, overall, morale, 0));

    [Theory]
    [InlineData(25, 40, false)]
    [InlineData(50, 60, true)]
    public void Only_the_old_retire(int age, int overall, bool retires) =>
        Assert.All(Enumerable.Range(0, 100), _ => Assert.Equal(retires, Retirements.WillPlayerRetire(age, overall)));

    [Theory]
    [InlineData(26, 70, 7)]
    [InlineData(35, 78, -4)]
    [InlineData(45, 60, 81)]
    public void Old_and_weak_players_retire_first(int age, int overall, int chance) =>
        Assert.Equal(chance, Retirements.GetRetirementChance(age, overall));

    [Fact]
    public void Free_agents_take_the_places_of_the_computer_teams_oldest()
    {
        SimulateUntil(20);
        var rivals = League.RosterOf(3);
        var positions = rivals.pos.ToArray();
        Array.Fill(rivals.age, 40);
        Array.Fill(League.UserRoster.age, 40);

        League.Seasons.StartNextSeason();

        Assert.Equal(positions, rivals.pos);
        Assert.All(rivals.age, static age => Assert.InRange(age, 20, 39));
        Assert.All(League.UserRoster.age, static age => Assert.Equal(40, age));
    }

    [Fact]
    public void The_rookie_of_the_year_is_a_rookie_however_well_others_play()
    {
        foreach (var team in League.Teams)
        {
            Array.Fill(League.RosterOf(team).yearsPro, 1);
            League.PlayerStatsOf(team).tds[0] = 20;
        }
        League.RosterOf(3).yearsPro[20] = 0;
        League.PlayerStatsOf(3).tds[20] = 5;

        SeasonAwards.SetYearAwards(League);

        Assert.Equal((3, 20), (Data.rookieOfTheYear!.teamIndex, Data.rookieOfTheYear.playerIndex));
    }

    [Theory]
    [InlineData(0, 12, 5, 12, 6, 12, 6)] // the first season, whatever stood there
    [InlineData(1, 12, 5, 12, 6, 12, 5)]
    [InlineData(1, 12, 6, 12, 5, 12, 5)]
    [InlineData(1, 12, 5, 13, 6, 13, 6)]
    [InlineData(1, 12, 3, 12, 5, 12, 5)] // noted in week 15 of a season that ended 12-5
    [InlineData(1, 12, 5, 12, 6, 12, 6, true)] // noted before the last defeat
    public void The_best_season_is_a_finished_one(
        int season, int bestWins, int bestLosses, int wins, int losses, int expectedWins, int expectedLosses, bool isOlderSave = false)
    {
        SimulateUntil(19);
        if (isOlderSave)
            League.Records.Rosters.SetPreviousYearAttributes(new(League.UserRoster.playersOnRoster));
        (Data.bestSeason_Wins, Data.bestSeason_Losses, Data.seasonNumber) = (bestWins, bestLosses, season);
        (Data.seasonWins, Data.seasonLosses) = (wins, losses - 1);

        GameBooking.Book(League, Lost(League.Schedule.FindFixture(0, 1)!));
        if (season > 0)
            Assert.Equal((bestWins, bestLosses), (Data.bestSeason_Wins, Data.bestSeason_Losses));
        League.Week.SimulateRemainingPlayoffGames();

        Assert.Equal((expectedWins, expectedLosses), (Data.bestSeason_Wins, Data.bestSeason_Losses));
    }

    [Fact]
    public void Nobody_leads_by_the_weeks_in_which_his_club_rests_or_by_one_lucky_play()
    {
        foreach (var (team, wins, yards) in new[] { (3, 16, 1600), (4, 19, 1700) })
            (League.SeasonOf(team).wins, League.PlayerStatsOf(team).rushYards[1], League.PlayerStatsOf(team).rushes[1]) = (wins, yards, 300);
        (League.PlayerStatsOf(5).rushYards[1], League.PlayerStatsOf(5).rushes[1]) = (90, 1);

        Assert.Equal((3, 100), Leader("YARDS PER GAME"));
        Assert.Equal(4, Leader("YARDS PER CARRY").Team);

        (int Team, float Value) Leader(string title)
        {
            var category = LeaderCategory.In(StatCategory.Rushing).Single(category => category.Title.StartsWith(title));
            var leader = category.FindTop(League, 1)[0];
            return (leader.Team, leader.Value);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(35)]
    public void The_three_main_awards_go_to_three_clubs_wherever_they_stand_in_the_list(int first)
    {
        var (mvp, attacker, defender) = (first, Math.Abs(first - 1), Math.Abs(first - 2));
        League.PlayerStatsOf(mvp).tds[1] = 90;
        League.PlayerStatsOf(mvp).sacks[15] = 80;
        League.PlayerStatsOf(attacker).tds[1] = 80;
        League.PlayerStatsOf(attacker).sacks[15] = 70;
        League.PlayerStatsOf(defender).tds[1] = 10;
        League.PlayerStatsOf(defender).sacks[15] = 60;

        SeasonAwards.SetYearAwards(League);

        Assert.Equal((mvp, attacker, defender),
            (Data.mvp!.teamIndex, Data.offPlayerOfTheYear!.teamIndex, Data.defPlayerOfTheYear!.teamIndex));
    }

    [Fact]
    public void Playoff_games_move_neither_the_table_nor_a_clubs_rank()
    {
        SimulateUntil(17);
        var tables = LeagueSchedule.Tiers.Select(Table).ToList();
        Assert.All(LeagueSchedule.Tiers, tier =>
            Assert.Equal(League.Standings.GetSortedTeamInTier(tier), Table(tier).Select(static line => line.Team)));
        SimulateUntil(20);
        Assert.Equal(tables, LeagueSchedule.Tiers.Select(Table));

        var champion = League.Playoffs.ChampionOf(3);
        foreach (var team in League.Teams)
            League.SeasonOf(team).pointsAllowed = League.SeasonOf(team).Games * (team == champion ? 10 : 11);
        Assert.Equal(0, League.Standings.GetTeamRankInCategory(champion, TeamStatCategory.Points_Allowed));

        List<(int Team, int Wins, int PlusMinus)> Table(int tier) => League.Standings.GetRegularSeasonTable(tier)
            .ConvertAll(static line => (line.Team, line.Season.wins, line.Season.teamPlusMinus));
    }

    [Fact]
    public void Last_years_ratings_are_those_of_the_same_man()
    {
        SimulateUntil(20);
        var players = RosterPlayer.AllOf(League.UserRoster).ToList();
        var (moved, replaced) = (players[^1], players[^2]);
        var (name, before) = (moved.FullName, League.Records.Rosters.GetPreviousYearAttributes()!.speed[moved.Slot]);
        Assert.Null(League.Moves.SendPlayerToPracticeSquad(moved.Slot));
        replaced.Roster.AddPlayerToRoster(replaced.Slot, League.FreeAgents, 0, null);

        var (copy, slot) = LastYearOf(League.Moves.UserPlayers.Single(player => player.FullName == name))!.Value;
        Assert.Equal(before, copy.speed[slot]);
        Assert.Null(LastYearOf(replaced));
        Array.Clear(League.Records.Rosters.GetPreviousYearAttributes()!.fullName); // as in older saves
        Assert.Equal(replaced.Slot, LastYearOf(replaced)?.Slot);

        RosterPlayer? LastYearOf(RosterPlayer player) => PlayerProgressionManager.FindLastYear(League, player);
    }

    Fixture Lost(Fixture game) => game with
    {
        HomeSummary = GameSummary.Create(game.Home, League.RosterOf(game.Home), new() { score = game.Home == 0 ? 0 : 7 }, new(53)),
        AwaySummary = GameSummary.Create(game.Away, League.RosterOf(game.Away), new() { score = game.Away == 0 ? 0 : 7 }, new(53)),
    };
}
