namespace ZentrikFootball;

/// <summary>
/// What a play came to. The match writes it once, when it has ruled that the play stands; the voices, banners and popups that speak of the
/// play afterwards read it. Depths are measured from the goal line of the offense that ran the play.
/// </summary>
public sealed record PlayOutcome
{
    /// <summary>A roster slot that stands for no player.</summary>
    public const int Nobody = -1;

    /// <summary>Yards.</summary>
    const float FairGain = 4;

    public PlayType Type { get; init; }
    public PlayEndType End { get; init; }
    public int Down { get; init; }

    /// <summary>A kneel-down or a spike: it was only played for the clock.</summary>
    public bool IsForClock { get; init; }

    /// <summary>After a touchdown, by a kick or for two points.</summary>
    public bool IsTry { get; init; }

    public float LineOfScrimmage { get; init; }
    public float LineToGain { get; init; }

    /// <summary>As far as the offense got with the ball. After an incomplete pass or a turnover that is the line of scrimmage.</summary>
    public float Spot { get; init; }

    /// <summary>The quarterback has passed.</summary>
    public bool WasThrown { get; init; }

    public bool WasFumbled { get; init; }

    /// <summary>The side that defended at the snap, or received the kick, has the ball.</summary>
    public bool IsTurnover { get; init; }

    /// <summary>Roster slots of the quarterback, of the runner or receiver, and of the defender who figured in the play.</summary>
    public int Passer { get; init; } = Nobody;
    public int Attacker { get; init; } = Nobody;
    public int Defender { get; init; } = Nobody;

    public bool IsRun => Type == PlayType.Run;
    public bool IsRunOrPass => Type is PlayType.Run or PlayType.Pass;

    /// <summary>Not rounded.</summary>
    public float Yards => (Spot - LineOfScrimmage) / Field.Yard;

    /// <summary>Before the play, to the line to gain or to the goal line when that is nearer.</summary>
    public float YardsToGo => (Math.Min(LineToGain, Field.Length) - LineOfScrimmage) / Field.Yard;

    /// <summary>Also of a two-point conversion.</summary>
    public bool IsTouchdown => End == PlayEndType.Touchdown;

    public bool IsCompletion => WasThrown && !IsTurnover && End != PlayEndType.Incomplete;

    public bool IsSack => Type == PlayType.Pass && !WasThrown && !WasFumbled && End == PlayEndType.Tackle && !IsTurnover && Yards <= 0;

    /// <summary>The offense has gained what a defense doesn't want to give up.</summary>
    public bool HasBeatenDefense => IsRunOrPass && !IsTurnover && (IsTouchdown || Yards >= FairGain);

    /// <summary>The offense kept the ball, and its carrier went down or out of bounds short of the goal line.</summary>
    public bool IsCarrierStopped => !IsTurnover && End is PlayEndType.Tackle or PlayEndType.OOB or PlayEndType.QBSlide;

    /// <summary>A touchdown is a first down as well, though near the goal the line to gain lies beyond it.</summary>
    public bool IsFirstDown =>
        (FieldObjectsManager.ReachesLineToGain(Spot, LineToGain) || IsTouchdown) && !IsTurnover && IsRunOrPass && !IsTry;

    /// <summary>The offense has to hand over the ball because it has used its last down, and for no other reason.</summary>
    public bool IsStoppedOnDowns => Down == DownText.LastDown && IsRunOrPass && !IsTurnover && !IsFirstDown;

    public bool IsSafety => Spot < 0 && !IsTurnover;

    /// <summary>Either side has scored.</summary>
    public bool IsScore => IsTouchdown || IsSafety || End == PlayEndType.MadeFG;

    /// <summary>The offense has lost the ball and recovered it, and plays on.</summary>
    public bool IsFumbleRecovered =>
        WasFumbled && IsRunOrPass && !IsTurnover && !IsTouchdown && !IsSafety && !IsTry && !IsStoppedOnDowns;
}
