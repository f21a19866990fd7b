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
    public void A_match_is_played_from_the_toss_to_the_final_screen(string name)
    {
        using var session = new GameSession(new() { AllowsControllers = name.EndsWith("-pad", StringComparison.Ordinal) });
        session.Stepped += static () =>
        {
            // Overtime keeps its length: one play at a time could leave the score tied for ever.
            if (GUIManager.instance && TimeManager.ClockTimer() == 0)
                TimeManager.SetClockTimer(MatchManager.instance.gameLength - QuarterSeconds);
        };
        session.Play(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Scripts", "Matches", $"{name}.script")));
    }
}
