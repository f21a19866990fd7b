namespace ZentrikFootball.Playtest;

/// <summary>One line of a match's log. Distances are yards, spots are counted from the offense's own goal line.</summary>
public sealed record PlayRecord
{
    public int Quarter { get; init; }

    /// <summary>Seconds left at the snap.</summary>
    public int Clock { get; init; }

    /// <summary>"home" or "away".</summary>
    public string Offense { get; init; } = "";

    public int Down { get; init; }
    public float ToGo { get; init; }
    public float Spot { get; init; }
    public PlayKind Type { get; init; }
    public string Formation { get; init; } = "";
    public string Call { get; init; } = "";
    public PlayEndType End { get; init; }

    /// <summary>Gained; for kicks their length.</summary>
    public int Yards { get; init; }

    /// <summary>The same, but only up to a fumble: so far its men are credited.</summary>
    public int CarriedYards { get; init; }

    /// <summary>Where the ball was at the whistle, or a returner who was still in his end zone.</summary>
    public float DeadBall { get; init; }

    /// <summary>Where the offense's progress was marked, a fall after the whistle included.</summary>
    public float GainedTo { get; init; }

    public bool Thrown { get; init; }

    /// <summary>How far past the line of scrimmage a pass was aimed.</summary>
    public int AirYards { get; init; }

    public bool Caught { get; init; }
    public bool Intercepted { get; init; }

    /// <summary>A run on which the quarterback kept the ball. Its yards count for the drive only.</summary>
    public bool Keeper { get; init; }

    public bool Sack { get; init; }
    public bool Fumble { get; init; }
    public bool Turnover { get; init; }

    /// <summary>From where the defense took the ball, a kick included, to the whistle.</summary>
    public int ReturnYards { get; init; }

    /// <summary>The name of an accepted penalty.</summary>
    public string? Penalty { get; init; }

    public int PenaltyYards { get; init; }

    /// <summary>The penalty was added to the gain, which counts.</summary>
    public bool KeptGain { get; init; }

    /// <summary>No penalty has wiped it out.</summary>
    public bool Counts => Penalty is null || KeptGain;
    public int HomeScore { get; init; }
    public int AwayScore { get; init; }

    /// <summary>What the statistics say of the drive once the play has been ruled on.</summary>
    public int DrivePlays { get; init; }
    public int DriveSeconds { get; init; }

    /// <summary>From snap to whistle; 0 for a foul before the snap.</summary>
    public int Frames { get; init; }

    /// <summary>From snap to throw, or to the whistle when nobody threw.</summary>
    public int HoldFrames { get; init; }

    /// <summary>How long a pass was in the air, deflections included.</summary>
    public int FlightFrames { get; init; }

    /// <summary>The longest that a man who was free to move stood next to a loose ball or an opposing runner.</summary>
    public int StandFrames { get; init; }

    /// <summary>How far a tackled carrier moved between the whistle and the ruling.</summary>
    public float Slide { get; init; }
}
