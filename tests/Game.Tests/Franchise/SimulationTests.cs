using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class SimulationTests : FranchiseTest
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_simulated_game_adds_up_even_against_a_hopeless_team(bool isHopeless)
    {
        for (var rating = 0; isHopeless && rating < TeamAttributes.AttributeCount; rating++)
            Array.Fill(League.RosterOf(2).GetAttributeArrayByIndex(rating)!, 1);
        for (var i = 0; i < 500; i++)
        {
            var game = SimulationManager.SimulateGame(1, 2, League.RosterOf(1), League.RosterOf(2), League.DepthChartOf(1),
                League.DepthChartOf(2));
            Assert.NotEqual(game.HomeGameSummary.TeamGameStats!.score, game.AwayGameSummary.TeamGameStats!.score);
            Check(game.HomeGameSummary, game.AwayGameSummary);
            Check(game.AwayGameSummary, game.HomeGameSummary);
        }

        static void Check(GameSummary own, GameSummary other)
        {
            var (team, players) = (own.TeamGameStats!, own.PlayerStats!);
            Assert.Equal((team.passYards, team.passYards), (players.qbPassYards.Sum(), players.recYards.Sum()));
            Assert.Equal((team.rushYards, team.totalRunPlays), (players.rushYards.Sum(), players.rushes.Sum()));
            Assert.Equal((players.qbInts.Sum(), players.fumbles.Sum()), (other.PlayerStats!.ints.Sum(), other.PlayerStats.fumRec.Sum()));
            Assert.Equal(team.totalPassPlays, players.qbAtt.Sum() + other.TeamGameStats!.sacks);
            Assert.InRange(players.qbComp.Sum(), 0, players.qbAtt.Sum());
            Assert.Empty(StatLineAudit.Check($"Team {own.TeamIndex}", players, returned: 0));
        }
    }

    [Theory]
    [InlineData(1, Position.QB, Position.RB, Position.WR, Position.TE, Position.OL)]
    [InlineData(2, Position.QB, Position.RB, Position.WR, Position.TE, Position.OL)]
    [InlineData(1, Position.DL, Position.LB, Position.DB)]
    [InlineData(2, Position.DL, Position.LB, Position.DB)]
    public void A_club_with_a_better_unit_wins_most_games_home_and_away(int better, params Position[] unit)
    {
        const int Games = 300;
        foreach (var team in new[] { 1, 2 })
            foreach (var player in RosterPlayer.AllOf(League.RosterOf(team)))
                for (var rating = 0; rating < TeamAttributes.AttributeCount; rating++)
                    player.Roster.GetAttributeArrayByIndex(rating)![player.Slot] = team == better && unit.Contains(player.Position) ? 90 : 72;
        var wins = Enumerable.Range(0, Games).Count(_ => SimulationManager.SimulateGame(1, 2, League.RosterOf(1), League.RosterOf(2),
            League.DepthChartOf(1), League.DepthChartOf(2)).WinningTeam == better);
        Assert.InRange(wins, Games * 2 / 3, Games);
    }

    [Fact]
    public void An_injured_starter_sits_out_until_he_is_healthy()
    {
        var (roster, chart) = (League.RosterOf(1), League.DepthChartOf(1));
        while (roster.injury.All(static injury => injury is null))
            WeeklyInjuries.InjureStarters(League, 1);
        var slot = Array.FindIndex(roster.injury, static injury => injury is not null);
        roster.injury[slot]!.weeksRemaining = 2;
        Assert.Equal(Position.None, DepthChartManager.GetStartingPosition_Generic(chart, slot));
        WeeklyInjuries.UpdateInjuries(League, clearAllInjuries: false);
        Assert.Equal(Position.None, DepthChartManager.GetStartingPosition_Generic(chart, slot));
        WeeklyInjuries.UpdateInjuries(League, clearAllInjuries: false);
        Assert.NotEqual(Position.None, DepthChartManager.GetStartingPosition_Generic(chart, slot));
    }

    [Theory]
    [InlineData(0, 0)] // in a match that he has just watched
    [InlineData(1, 0)]
    [InlineData(2, .25f)]
    [InlineData(4, .75f)]
    public void An_injury_of_four_weeks_starts_to_heal_after_the_week_in_which_it_happened(int weeksAgo, float healed)
    {
        var injury = League.UserRoster.injury[0] = new(InjuryType.Broken_Arm, "", (int)StartingPosition.None, "", 4 + 1, 0);
        for (var week = 0; week < weeksAgo; week++)
            WeeklyInjuries.UpdateInjuries(League, clearAllInjuries: false);
        Assert.Equal(healed, injury.Healed);
    }

    [Theory]
    [InlineData(StartingPosition.QB, 0)]
    [InlineData(StartingPosition.RB, 1)]
    [InlineData(StartingPosition.K, 4)]
    public void A_star_of_the_defense_is_no_star_elsewhere(StartingPosition job, int unit)
    {
        var (roster, chart) = (League.RosterOf(1), League.DepthChartOf(1));
        var before = SimulationManager.GetTeamRating(roster, chart)[unit];
        var star = roster.FindBestPlayerAtPosition(Position.DL, null, isDraftClass: false);
        DepthChartManager.SubstitutePlayers(chart, DepthChartManager.GetPlayerIndexOfStarter(job, chart), star, isUser: false);

        Assert.InRange(SimulationManager.GetTeamRating(roster, chart)[unit], 0, before - 8);
    }

    [Fact]
    public void Players_recover_without_a_club_and_on_the_practice_squad()
    {
        League.PracticeSquad.injury[0] = new(InjuryType.Hamstring, "", (int)StartingPosition.None, "", weeksToRecover: 2, playsToRecover: 0);
        InjuryManager.CreateAndSetPlayerInjury(League.UserRoster, League.UserDepthChart, 0, allowMildGameInjures: false);
        League.UserRoster.injury[0]!.weeksRemaining = 2;
        Assert.Null(League.Contracts.ReleasePlayer(new(League.UserRoster, 0)));
        WeeklyInjuries.UpdateInjuries(League, clearAllInjuries: false);
        Assert.Single(RosterPlayer.AllOf(League.FreeAgents), static agent => agent.IsInjured);
        WeeklyInjuries.UpdateInjuries(League, clearAllInjuries: false);
        Assert.DoesNotContain(RosterPlayer.AllOf(League.FreeAgents), static agent => agent.IsInjured);
        Assert.Null(League.PracticeSquad.injury[0]);
    }

    [Fact]
    public void The_best_winners_of_all_games_are_the_players_of_the_week_whether_played_watched_or_simulated()
    {
        var (watched, played) = (Match(Data.teamsInTier1[0], 30, 7), Match(0, 7, 20));
        watched.First.Summary.PlayerStats!.qbTds[0] = 50;
        played.First.Summary.PlayerStats!.qbTds[0] = 90; // in a lost game
        played.Second.Summary.PlayerStats!.sacks[15] = 50;

        League.Week.ApplyWatchedMatch(watched);
        League.Week.SimulateWeek(played);

        Assert.Equal((watched.First.Summary.TeamIndex, played.Second.Summary.TeamIndex),
            (Data.offPlayersOfTheWeek[0]!.teamIndex, Data.defPlayersOfTheWeek[0]!.teamIndex));
    }

    [Fact]
    public void A_team_without_a_healthy_starter_gets_no_injury_and_a_healed_reserve_stays_on_the_bench()
    {
        var roster = League.UserRoster;
        for (var slot = 0; slot < TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER; slot++)
            InjuryManager.CreateAndSetPlayerInjury(roster, League.UserDepthChart, slot, allowMildGameInjures: false);
        Assert.Null(WeeklyInjuries.FindInjuredStarter(League.UserDepthChart, roster));

        WeeklyInjuries.UpdateInjuries(League, clearAllInjuries: true);

        Assert.All(roster.injury, Assert.Null);
        Assert.Equal(0, League.UserDepthChart.GetStartingQB());
    }
}
