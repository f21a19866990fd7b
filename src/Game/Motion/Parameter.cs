namespace ZentrikFootball;

/// <summary>The parameters of a player's animator, written by the match and the AI.</summary>
public static class Parameter
{
    static readonly List<(string Name, float Default)> all = [];

    public static readonly int Speed = Of("Speed");
    public static readonly int Direction = Of("Direction");
    public static readonly int Angle = Of("Angle");
    public static readonly int Right = Of("Right");
    public static readonly int Forward = Of("Forward");
    public static readonly int MovementType = Of("MovementType");
    public static readonly int Effort = Of("Effort", 1);
    public static readonly int ColliderHeight = Of("ColliderHeight", 1.2f);

    public static readonly int Stance = Of("Stance", (int)StanceAnimation.NoStance);
    public static readonly int CatchType = Of("CatchType");
    public static readonly int PlayType = Of("PlayType");
    public static readonly int PlayTypeSpecific = Of("PlayTypeSpecific");
    public static readonly int Shift = Of("Shift");
    public static readonly int TackleType = Of("TackleType");
    public static readonly int DefenseType = Of("DefenseType");
    public static readonly int RunnerAction = Of("RunnerAction");
    public static readonly int HeldMove = Of("HeldMove");
    public static readonly int BlockType = Of("BlockType");
    public static readonly int Audible = Of("Audible");
    public static readonly int BallState = Of("BallState");
    public static readonly int Action = Of("Action");
    public static readonly int IndexInFormation = Of("IndexInFormation");
    public static readonly int HandoffDirection = Of("HandoffDirection");
    public static readonly int DropbackType = Of("DropbackType");
    public static readonly int RandomNumber = Of("RandomNumber");

    public static readonly int PlayActive = Of("PlayActive");
    public static readonly int HasBall = Of("HasBall");
    public static readonly int IsBallThrown = Of("IsBallThrown");
    public static readonly int HandBall = Of("HandBall");
    public static readonly int IsBlocking = Of("IsBlocking");
    public static readonly int PlayOver = Of("PlayOver");
    public static readonly int TakeHandoff = Of("TakeHandoff");
    public static readonly int IsStrafing = Of("IsStrafing");
    public static readonly int AllowPivot = Of("AllowPivot");
    public static readonly int IsSprinting = Of("IsSprinting");
    public static readonly int OnOffense = Of("OnOffense");
    public static readonly int FacesComputer = Of("FacesComputer");
    public static readonly int LeftSideOfBall = Of("LeftSideOfBall");
    public static readonly int LeftSideOfBlocker = Of("LeftSideOfBlocker");
    public static readonly int ControlledByUser = Of("ControlledByUser");
    public static readonly int LungesAtReturner = Of("LungesAtReturner");
    public static readonly int ForceIdle = Of("ForceIdle");
    public static readonly int TracksBall = Of("TracksBall");
    public static readonly int SideSteps = Of("SideSteps");

    public static readonly int GetUpProne = Of("GetUpProne");
    public static readonly int GetUpSupine = Of("GetUpSupine");

    // Internal state of the transition rules.
    internal static readonly int LastRunnerAction = Of("last RunnerAction");
    internal static readonly int LastTackleType = Of("last TackleType");
    internal static readonly int LastCatchType = Of("last CatchType");
    internal static readonly int LastAudible = Of("last Audible");
    internal static readonly int LastHandBall = Of("last HandBall");
    internal static readonly int HasGrip = Of("has hold");
    internal static readonly int HoldsInBothHands = Of("holds in both hands");
    internal static readonly int HasThrown = Of("has thrown");

    /// <summary>Every parameter with its default value.</summary>
    internal static IReadOnlyList<(string Name, float Default)> All => all;

    static int Of(string name, float defaultValue = 0)
    {
        all.Add((name, defaultValue));
        return Animator.Hash(name);
    }
}
