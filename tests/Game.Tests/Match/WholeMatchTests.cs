using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

public sealed class WholeMatchTests
{
    static List<PlayRecord> PlayOut(MatchOptions options)
    {
        using var match = new HeadlessMatch(options);
        match.PlayToEnd();
        Assert.Empty(match.Errors);
        Assert.Empty(Referee.Check(match.Plays));
        Assert.Empty(BoxScoreAudit.Check(match.Plays));
        return [.. match.Plays];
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
    public void A_person_gets_through_a_match_with_keyboard_and_mouse() =>
        Assert.Contains(PlayOut(new() { Type = QuickMatchType.PlayerVsAI, QuarterSeconds = 60 }),
            static play => play is { Offense: "home", Yards: > 0, Type: PlayKind.Run or PlayKind.Pass });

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

        Assert.Equal(objects, Referee.Check([run, next]).Any(static fault => !fault.Contains("undecided")));
    }
}
