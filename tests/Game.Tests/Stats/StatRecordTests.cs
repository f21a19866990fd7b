namespace ZentrikFootball.Tests;

public sealed class StatRecordTests : IDisposable
{
    readonly World world = new();
    readonly PlayerStats stats = new(53);
    readonly TeamAttributes roster = new(53);

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(0, 0, 0, 0, 0, 0)]
    [InlineData(10, 10, 100, 3, 148, 110)]
    [InlineData(5, 5, 0, 0, 79, 0)]
    [InlineData(6, 6, 0, 0, 79, 10)]
    public void A_passer_is_rated_and_scored(int completions, int attempts, int yards, int touchdowns, int rating, float score)
    {
        (stats.qbComp[3], stats.qbAtt[3], stats.qbPassYards[3], stats.qbTds[3]) = (completions, attempts, yards, touchdowns);
        Assert.Equal((rating, score), (stats.GetQBRating(3), stats.GetOffensiveStatScore(3)));
    }

    [Fact]
    public void Ties_go_to_the_lower_slot_except_among_rookies()
    {
        Assert.Equal(0, stats.GetOffensiveMVP(-1));
        stats.tds[4] = stats.tds[9] = 1;
        Assert.Equal((4, 9, 9), (stats.GetOverallMVP(-1), stats.GetOverallMVP(4), stats.GetRookieMVP(roster, -1)));
    }

    [Fact]
    public void A_season_adds_games_and_follows_a_player_to_another_roster()
    {
        var game = new PlayerStats(53);
        (game.rushes[2], game.longestRun[2], game.penalties[2]) = (3, 20, 1);
        stats.RemovePlayerFromTeam(2);
        stats.AddNewPlayer(2);
        stats.AddStatsFromGame(game);
        stats.AddStatsFromGame(game);
        stats.SendPlayerToAnotherRoster(2, game, 7);
        Assert.Equal((6, 20, 0, -1), (game.rushes[7], game.longestRun[7], game.penalties[7], stats.rushes[2]));
    }

    [Fact]
    public void Every_counter_stands_under_its_heading_and_counts_for_the_season()
    {
        var counters = typeof(PlayerStats).GetFields().Where(static field => field.FieldType == typeof(int[])).ToList();
        foreach (var (i, counter) in counters.Index())
            ((int[])counter.GetValue(stats)!)[3] = 10 + i;
        string[] tables =
        [
            "RAT 79  COM 10  ATT 11  PER 91%  YDS 12  TDS 13  INT 14  AVG 1.2  LNG 15",
            "ATT 16  YDS 17  AVG 1.1  LNG 18  TDS 24  FUM 25",
            "REC 19  TAR 23  YDS 20  AVG 1.1  LNG 21  TDS 24  DRP 22  FUM 25",
            "TKL 26  SCK 27  INT 28  DP 29  FF 30  REC 31  TDS 24",
        ];
        Assert.Equal(tables, Enum.GetValues<StatCategory>().Select(category => string.Join("  ",
            PlayerStats.GetStatOrder(category).Select(PlayerStats.GetStatAbbreviation)
                .Zip(PlayerStatLine.GetValues(stats, 3, category), static (heading, value) => $"{heading} {value}"))));

        var season = new PlayerStats(53);
        season.AddStatsFromGame(stats);
        season.AddStatsFromGame(stats);
        foreach (var (i, counter) in counters.Index())
        {
            var games = counter.Name.StartsWith("penalt") ? 0 : counter.Name.Contains("ongest") ? 1 : 2;
            Assert.Equal((counter.Name, games * (10 + i)), (counter.Name, ((int[])counter.GetValue(season)!)[3]));
        }
    }

    [Fact]
    public void An_award_shows_four_highlights_and_nothing_of_its_former_holder()
    {
        var award = new Award(AwardType.League_MVP);
        (roster.pos[1], roster.firstName[1], roster.lastName[1]) = (Position.LB, "AL", "KING");
        (stats.tds[1], stats.ints[1], stats.sacks[1], stats.tackles[1], stats.forcedFumbles[1]) = (2, 1, 3, 8, 1);
        award.SetAwardData(roster, stats, 0, 1, 1, AwardType.League_MVP);
        Assert.Equal(("A. KING", "2 TD  1 INT  3 SCK  8 TLK  "), (award.playerName, award.statHighlights));

        award.SetAwardData(roster, stats, 0, 0, 1, AwardType.League_MVP);
        Assert.Equal((". ", ""), (award.playerName, award.statHighlights));
    }

    [Theory]
    [InlineData(Position.RB, 0, "9 RUS  40 YDS  1 TD")]
    [InlineData(Position.RB, 2, "9 RUS  2 CAT  55 YDS  1 TD")]
    [InlineData(Position.WR, 2, "9 RUS  2 CAT  55 YDS  1 TD")]
    public void An_award_shows_runs_and_catches_beside_the_touchdowns_of_both(Position position, int catches, string highlights)
    {
        var award = new Award(AwardType.League_MVP);
        roster.pos[1] = position;
        (stats.rushes[1], stats.rushYards[1], stats.tds[1]) = (9, 40, 1);
        (stats.receptions[1], stats.recYards[1]) = (catches, catches > 0 ? 15 : 0);

        award.SetAwardData(roster, stats, 0, 1, 1, AwardType.League_MVP);

        Assert.Equal(highlights, award.statHighlights);
    }

    [Fact]
    public void A_tie_is_a_loss_and_a_win_ends_a_losing_streak()
    {
        var season = new TeamSeasonStats { streak = -2 };
        season.AddStatsFromGame(new() { score = 17 }, new() { score = 17, turnovers = 2 });
        Assert.Equal(("(0-1)", -3, 2), (season.GetRecordString(), season.streak, season.turnoverMargin));
        season.AddStatsFromGame(new() { score = 20, passYards = 200, rushYards = 90 }, new() { score = 17, passYards = 150, rushYards = 70 });
        Assert.Equal((1, 3), (season.streak, season.teamPlusMinus));
        Assert.Equal((200, 90, 290, 37), (season.passYards, season.rushYards, season.totalYards, season.pointsScored));
        Assert.Equal((150, 70, 220, 34), (season.passYardsAllowed, season.rushYardsAllowed, season.totalYardsAllowed, season.pointsAllowed));
    }

    [Theory]
    [InlineData(3, false, InjuryType.Mild_Concussion)]
    [InlineData(4, false, InjuryType.Severe_Concussion)]
    [InlineData(99, false, InjuryType.Turf_Toe)]
    [InlineData(64, true, InjuryType.Leg_Injury)]
    [InlineData(65, true, InjuryType.Knee_Injury)]
    [InlineData(99, true, InjuryType.Foot_Injury)]
    public void A_draw_picks_its_injury(int draw, bool isGameInjury, InjuryType expected) =>
        Assert.Equal(expected, InjuryManager.DetermineInjuryType(draw, isGameInjury));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_injury_lasts_either_plays_or_weeks(bool allowsMild)
    {
        var mild = 0;
        for (var i = 0; i < 200; i++)
        {
            InjuryManager.CreateAndSetPlayerInjury(roster, new(), 1, allowsMild);
            var injury = roster.injury[1]!;
            Assert.True((injury.weeksRemaining, injury.playsRemaining) is (0, >= 5 and <= 19) or ( >= 2 and <= 13 or 41, 10_000));
            Assert.Equal((int)StartingPosition.RB, injury.startingPosition);
            mild += injury.weeksRemaining == 0 ? 1 : 0;
        }
        Assert.InRange(mild, allowsMild ? 70 : 0, allowsMild ? 130 : 0);
    }
}
