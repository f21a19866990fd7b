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

    /// <summary>Whether a person against the computer, or a coach, has the home team. Otherwise the seed decides who player one is.</summary>
    public bool PersonIsHome { get; init; } = true;

    public DifficultyRows Difficulty { get; init; } = 7;

    /// <summary>Player one passes with the pass circle instead of the receiver buttons.</summary>
    public bool AimsPasses { get; init; }

    /// <summary>The person holds the ball until a rusher is near him, and then throws to the receiver farthest downfield.</summary>
    public bool IsPatient { get; init; }

    /// <summary>
    /// Other options than the usual ones: names of <see cref="SGD_GameSettings"/> or <see cref="SGD_ExhibitionSettings"/> with their values.
    /// </summary>
    public IReadOnlyDictionary<string, object> Settings { get; init; } = new Dictionary<string, object>();

    /// <summary>All but the clubs and <see cref="Settings"/> is drawn from the seed.</summary>
    public bool IsDrawn { get; init; }

    public bool WithScenery { get; init; }
}
