namespace ZentrikFootball;

/// <summary>The states of a player's animator.</summary>
public static class PlayerState
{
    const string Base = "Base Layer";

    public static readonly AnimatorState
        Idle = Of("Idle"), Locomotion = Of("Locomotion"), DefenderStrafe = Of("Defender Strafe"), Backpedal = Of("Backpedal"),
        Block = Of("Block"), AfterPlay = Of("After Play"), GetUp = Of("Get Up");

    /// <summary>Before the snap: one for each value of "Stance" from 0.</summary>
    public static readonly AnimatorState[] Stances =
    [
        Of("LinemanBeforePlay"), Of("QB Under Center"), Of("WRBeforePlay"), Of("LBBeforePlay"), Of("KickerBeforePlay"),
        Of("DBBeforePlay"), Of("HolderBeforePlay"), Of("QBBeforePlay"), Of("RBBeforePlay"),
    ];

    public static readonly AnimatorState NoStance = Of("NoStance"), ShiftStep = Of("Shift"), ShiftRun = Of("Shift Run");

    public static readonly AnimatorState
        CenterSnap = Of("Snap"), DropBack = Of("QBDropBack"), Pocket = Of("QBHasBallIdle"), Throw = Of("QBThrow"),
        ThrowEnd = Of("QBThrowEnd"),
        QBPivotLeft = Of("QB Pivot Left"), QBPivotRight = Of("QB Pivot Right"),
        Handoff = Of("Handoff"), Fake = Of("Fake"), Toss = Of("Toss"), Kneel = Of("Kneel"), Spike = Of("Spike"),
        Kick = Of("Kick"), KickEnd = Of("KickBallEnd"), Hold = Of("Hold");

    public static readonly AnimatorState
        LowCatch = Of("LowCatch"), MidCatch = Of("MidCatch"), HighCatch = Of("HighCatch"),
        DivingCatch = Of("DivingCatch"), RunningHighCatch = Of("RunningHighCatch");

    public static readonly AnimatorState RunnerMove = Of("Runner Move"), Tackle = Of("Tackle");

    public static readonly AnimatorState
        TackledFromLeft = Of("TackledFromLeft"), TackledFromRight = Of("TackledFromRight"),
        TackledFromBehind = Of("TackledFromBehind"), TackledFromFront = Of("TackledFromFront"), TackledLow = Of("TackledLow");

    public static readonly AnimatorState
        StartLeft = Of("Idle To Run Left"), StartRight = Of("Idle To Run Right"), StartBack = Of("Idle To Run Back");

    /// <summary>Turns on the run by 45, 90, 135 and 180 degrees.</summary>
    public static readonly AnimatorState[]
        PivotsLeft = [Of("Pivot Left 45"), Of("Pivot Left 90"), Of("Pivot Left 135"), Of("Pivot Left 180")],
        PivotsRight = [Of("Pivot Right 45"), Of("Pivot Right 90"), Of("Pivot Right 135"), Of("Pivot Right 180")];

    public static readonly AnimatorState
        NoGesture = new("Upper Body", "Empty"), TakeHandoff = new("Upper Body", "Take Handoff"),
        RunningCatch = new("Upper Body", "Running Catch"), Gesture = new("Upper Body", "Gesture"),
        NoBall = new("Ball Carry", "Empty"), BallInArm = new("Ball Carry", "Ball In Arm"),
        BallAtBelt = new("Ball Carry", "Ball At Belt");

    static AnimatorState Of(string name) => new(Base, name);
}
