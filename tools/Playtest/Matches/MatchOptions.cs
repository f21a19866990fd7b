namespace ZentrikFootball.Playtest;

/// <summary>What kind of match is played without the title screen.</summary>
public sealed record MatchOptions
{
    public ulong Seed { get; init; } = 1;

    /// <summary>Team indexes; drawn from the seed when not given.</summary>
    public int? Home { get; init; }
    public int? Away { get; init; }

    public int QuarterSeconds { get; init; } = 300;
    public QuickMatchType Type { get; init; } = QuickMatchType.AIVsAI;

    /// <summary>The default option's when not given.</summary>
    public int? Difficulty { get; init; }

    public bool WithScenery { get; init; }
}
