using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

/// <summary>Plays the scripts that go from the title through a match and back, with quarters of a play or two.</summary>
public sealed class MatchScriptTests
{
    const float QuarterSeconds = 3;

    [Theory]
    [InlineData("keys")]
    [InlineData("coach")]
    [InlineData("spectator")]
    [InlineData("one-pad")]
    [InlineData("two-pad")]
    [InlineData("keys-and-pad")]
    [InlineData("finger")]
    public void A_match_is_played_from_the_toss_to_the_final_screen(string name)
    {
        using var session = new GameSession(new()
        {
            AllowsControllers = name.EndsWith("-pad", StringComparison.Ordinal),
            UsesFinger = name == "finger",
        });
        session.Stepped += static () =>
        {
            if (!GUIManager.instance || TimeManager.ClockTimer() > 0)
                return;
            TimeManager.SetClockTimer(MatchManager.instance.gameLength - QuarterSeconds);
            // Such a short match is mostly scoreless, and overtime could then outlast the script's patience.
            if (TimeManager.isFourthQuarter && MatchSide.User.Lead == 0)
                MatchSide.User.TeamStats.score++;
        };
        session.Play(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Scripts", "Matches", $"{name}.script")));
    }
}
