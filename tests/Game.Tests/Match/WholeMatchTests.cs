using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class WholeMatchTests
{
    static List<PlayRecord> PlayOut(MatchOptions options, Action? prepare = null)
    {
        using var match = new HeadlessMatch(options);
        prepare?.Invoke();
        var commentary = new CommentaryAudit(match);
        match.PlayToEnd();
        Assert.Empty(match.Errors);
        Assert.Empty(Referee.Check(match.Plays));
        Assert.Empty(BoxScoreAudit.Check(match.Plays));
        Assert.Empty(commentary.Check());
        Assert.Empty(commentary.FindUnheard());
        Assert.Empty(match.Complaints);
        return [.. match.Plays];
    }

    static Task<List<PlayRecord>[]> PlayAll(MatchOptions options, Action? prepare = null) =>
        Task.WhenAll(Enumerable.Range(1, 6).Select(seed => Task.Run(() => PlayOut(options with { Seed = (ulong)seed }, prepare))));

    static void SetRatings(MatchSide side, int rating)
    {
        for (var i = 0; i < TeamAttributes.AttributeCount; i++)
            Array.Fill(side.Roster.GetAttributeArrayByIndex(i)!, rating);
    }

    [Fact]
    public async Task A_computer_match_follows_the_rules_and_is_the_same_with_a_stadium()
    {
        var options = new MatchOptions { Seed = 3, QuarterSeconds = 30 };
        var logs = await Task.WhenAll(Task.Run(() => PlayOut(options)), Task.Run(() => PlayOut(options with { WithScenery = true })));

        Assert.Equal(logs[0], logs[1]);
        Assert.Equal([1, 2, 3, 4], logs[0].Select(static play => play.Quarter).Distinct());
    }

    [Fact]
    public async Task The_stronger_club_wins()
    {
        var matches = await PlayAll(new() { Home = 1, Away = 2, QuarterSeconds = 60 }, static () =>
        {
            SetRatings(MatchSide.Home, 90);
            SetRatings(MatchSide.Away, 60);
        });

        var margins = matches.Select(static plays => plays[^1].HomeScore - plays[^1].AwayScore).ToList();
        Assert.True(margins.Sum() > 20, string.Join(' ', margins));
    }

    [Fact]
    public async Task The_figures_are_those_of_football()
    {
        var matches = await PlayAll(new() { QuarterSeconds = 90 });
        var passes = matches.SelectMany(static plays => plays).Where(static play => play.Thrown).ToList();
        var runs = matches.SelectMany(static plays => plays).Where(static play => play.Type == PlayKind.Run).ToList();

        // So wide that only a fault leaves them.
        Assert.InRange(passes.Average(static pass => pass.Caught ? 1 : 0), .35, .85);
        Assert.InRange(passes.Average(static pass => pass.Intercepted ? 1 : 0), 0, .15);
        Assert.InRange(runs.Average(static run => run.Yards), 1.5, 8);
        Assert.InRange(matches.Average(static plays => plays[^1].HomeScore + plays[^1].AwayScore), 3, 40);
    }

    [Fact]
    public void A_person_gets_through_a_match_with_keyboard_and_mouse()
    {
        var plays = PlayOut(new() { Seed = 3, Type = QuickMatchType.PlayerVsAI, Home = 19, Away = 17, Difficulty = 1, QuarterSeconds = 60 });

        Assert.Contains(plays, static play => play is { Offense: "home", Yards: > 0, Type: PlayKind.Run or PlayKind.Pass });
        // With these clubs the same touchdown used to come back at most kickoffs. A single long return may happen.
        Assert.InRange(plays.Count(static play => play is { Type: PlayKind.Kickoff, ReturnYards: > 40 }), 0, 1);
    }

    [Theory]
    [InlineData("home", 2, 34, 6, 0, false)]
    [InlineData("away", 2, 34, 6, 0, true)]
    [InlineData("home", 3, 34, 6, 0, true)]
    [InlineData("home", 2, 36, 4, 0, true)]
    [InlineData("home", 2, 34, 10, 0, true)]
    [InlineData("home", 2, 34, 6, 3, true)]
    [InlineData("home", 2, 34, 6, 0, true, 30)]
    [InlineData("home", 2, 9, 31, 0, true, 9)]
    public void The_referee_objects_to_a_wrong_log(
        string offense, int down, float spot, float toGo, int points, bool objects, float deadBall = 33)
    {
        var gainedTo = Math.Min(spot, 34);
        var run = new PlayRecord
        {
            Quarter = 4,
            Offense = "home",
            Down = 1,
            ToGo = 10,
            Spot = 30,
            End = PlayEndType.Tackle,
            Yards = (int)gainedTo - 30,
            DeadBall = deadBall,
            GainedTo = gainedTo,
            Frames = 99,
        };
        var next = run with { Offense = offense, Down = down, Spot = spot, ToGo = toGo, HomeScore = points };

        Assert.Equal(objects, HasFault(run, next));
    }

    [Theory]
    [InlineData(12, 7, false)]
    [InlineData(12, 6, true)]
    [InlineData(8, 4, false)]
    [InlineData(8, 3, true)]
    public void The_referee_allows_half_the_distance_at_most(float from, float to, bool objects)
    {
        var foul = new PlayRecord
        {
            Quarter = 4,
            Offense = "home",
            Down = 1,
            ToGo = 10,
            Spot = from,
            End = PlayEndType.Penalty,
            Penalty = "False Start",
            PenaltyYards = -5,
        };

        Assert.Equal(objects, HasFault(foul, foul with { Spot = to, ToGo = from + 10 - to }));
    }

    [Theory]
    [InlineData(PlayEndType.OOB, 100, .21f, false)]
    [InlineData(PlayEndType.OOB, 100, 20, true)]
    [InlineData(PlayEndType.OOB_In_Endzone, 100, 20, false)]
    [InlineData(PlayEndType.OOB_In_Endzone, 100.06f, .21f, true)]
    public void The_referee_knows_a_touchback_from_a_punt_out_at_the_corner(PlayEndType end, float deadBall, float spot, bool objects)
    {
        var punt = new PlayRecord
        {
            Quarter = 4,
            Offense = "home",
            Down = 4,
            ToGo = 10,
            Spot = 50,
            Type = PlayKind.Punt,
            End = end,
            DeadBall = deadBall,
            Turnover = true,
            Frames = 99,
        };
        var next = new PlayRecord { Quarter = 4, Offense = "away", Down = 1, ToGo = 10, Spot = spot, Type = PlayKind.Run, Frames = 99 };

        Assert.Equal(objects, HasFault(punt, next));
    }

    static bool HasFault(params PlayRecord[] plays) => Referee.Check(plays).Any(static fault => !fault.Contains("undecided"));
}
