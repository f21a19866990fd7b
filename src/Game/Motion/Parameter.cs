namespace ZentrikFootball;

/// <summary>The parameters of a player's animator. Rules and steering write them; some are read back by the rules.</summary>
public static class Parameter
{
    public static readonly int Speed = Animator.Hash("Speed");
    public static readonly int Direction = Animator.Hash("Direction");
    public static readonly int Angle = Animator.Hash("Angle");
    public static readonly int Right = Animator.Hash("Right");
    public static readonly int Forward = Animator.Hash("Forward");
    public static readonly int ColliderHeight = Animator.Hash("ColliderHeight");

    public static readonly int Stance = Animator.Hash("Stance");
    public static readonly int CatchType = Animator.Hash("CatchType");
    public static readonly int PlayType = Animator.Hash("PlayType");
    public static readonly int PlayTypeSpecific = Animator.Hash("PlayTypeSpecific");
    public static readonly int Shift = Animator.Hash("Shift");
    public static readonly int TackleType = Animator.Hash("TackleType");
    public static readonly int RunnerAction = Animator.Hash("RunnerAction");
    public static readonly int BlockType = Animator.Hash("BlockType");
    public static readonly int Audible = Animator.Hash("Audible");
    public static readonly int IndexInFormation = Animator.Hash("IndexInFormation");
    public static readonly int HandoffDirection = Animator.Hash("HandoffDirection");
    public static readonly int DropbackType = Animator.Hash("DropbackType");
    public static readonly int RandomNumber = Animator.Hash("RandomNumber");

    public static readonly int PlayActive = Animator.Hash("PlayActive");
    public static readonly int HasBall = Animator.Hash("HasBall");
    public static readonly int IsBallThrown = Animator.Hash("IsBallThrown");
    public static readonly int HandBall = Animator.Hash("HandBall");
    public static readonly int IsBlocking = Animator.Hash("IsBlocking");
    public static readonly int PlayOver = Animator.Hash("PlayOver");
    public static readonly int TakeHandoff = Animator.Hash("TakeHandoff");
    public static readonly int IsStrafing = Animator.Hash("IsStrafing");
    public static readonly int AllowPivot = Animator.Hash("AllowPivot");
    public static readonly int IsSprinting = Animator.Hash("IsSprinting");
    public static readonly int OnOffense = Animator.Hash("OnOffense");
    public static readonly int LeftSideOfBlocker = Animator.Hash("LeftSideOfBlocker");
    public static readonly int ControlledByUser = Animator.Hash("ControlledByUser");
    public static readonly int ForceIdle = Animator.Hash("ForceIdle");

    public static readonly int GetUpProne = Animator.Hash("GetUpProne");
    public static readonly int GetUpSupine = Animator.Hash("GetUpSupine");

    // What the rules of movement remember for themselves from frame to frame.
    internal static readonly int LastRunnerAction = Animator.Hash("last RunnerAction");
    internal static readonly int LastTackleType = Animator.Hash("last TackleType");
    internal static readonly int LastCatchType = Animator.Hash("last CatchType");
    internal static readonly int LastAudible = Animator.Hash("last Audible");
    internal static readonly int LastHandBall = Animator.Hash("last HandBall");
    internal static readonly int HasHold = Animator.Hash("has hold");
    internal static readonly int HasThrown = Animator.Hash("has thrown");

    /// <summary>Every name with its value for a player who has just come onto the field.</summary>
    internal static readonly (string Name, float AtFirst)[] All =
    [
        ("Speed", 0), ("Direction", 0), ("Angle", 0), ("Right", 0), ("Forward", 0), ("MovementType", 0), ("ColliderHeight", 1.2f),
        ("Stance", -1), ("CatchType", 0), ("PlayType", 0), ("PlayTypeSpecific", 0), ("Shift", 0), ("TackleType", 0), ("DefenseType", 0),
        ("RunnerAction", 0), ("BlockType", 0), ("Audible", 0), ("BallState", 0), ("Action", 0), ("IndexInFormation", 0),
        ("HandoffDirection", 0), ("DropbackType", 0), ("RandomNumber", 0),
        ("PlayActive", 0), ("HasBall", 0), ("IsBallThrown", 0), ("HandBall", 0), ("IsBlocking", 0), ("PlayOver", 0), ("TakeHandoff", 0),
        ("IsStrafing", 0), ("AllowPivot", 0), ("IsSprinting", 0), ("OnOffense", 0), ("LeftSideOfBall", 0), ("LeftSideOfBlocker", 0),
        ("ControlledByUser", 0), ("ForceIdle", 0),
        ("GetUpProne", 0), ("GetUpSupine", 0),
        ("last RunnerAction", 0), ("last TackleType", 0), ("last CatchType", 0), ("last Audible", 0), ("last HandBall", 0), ("has hold", 0), ("has thrown", 0),
    ];
}
