namespace ZentrikFootball.Playtest;

/// <summary>What kind of match is played without the title screen.</summary>
public sealed record MatchOptions
{
    public ulong Seed { get; init; } = 1;

    /// <summary>Team indexes; drawn from the seed when not given.</summary>
    public int? Home { get; init; }
    public int? Away { get; init; }

    public int QuarterSeconds { get; init; } = 300;

    /// <summary>A person against the computer always has the home team.</summary>
    public QuickMatchType Type { get; init; } = QuickMatchType.AIVsAI;

    /// <summary>From 10, the easiest that the set-up screen offers, to 1. It starts at 7.</summary>
    public int Difficulty { get; init; } = 7;

    /// <summary>Player one passes with the pass circle instead of the receiver buttons.</summary>
    public bool AimsPasses { get; init; }

    /// <summary>The person holds the ball until a rusher is near him, and then throws to the receiver farthest downfield.</summary>
    public bool IsPatient { get; init; }

    public bool WithScenery { get; init; }
}
