using System;

namespace ZentrikFootball;

// Questions about the animator's state.
public sealed partial class PlayerAI
{
    public bool IsStrafing => anim.GetBool(Parameter.IsStrafing);

    public bool IsSprinting => anim.GetBool(Parameter.IsSprinting);

    public bool AllowPivot => anim.GetBool(Parameter.AllowPivot);

    /// <summary>Also the holder. On a kickoff the slot is one like any other.</summary>
    public bool IsQB => indexInFormation == Slot.Quarterback && onOffense && play.playType != PlayType.Kickoff;

    public bool IsQBInPocket =>
        anim.GetInteger(Parameter.Stance) == (int)StanceAnimation.QBUnderCenter && anim.GetInteger(Parameter.PlayType) == (int)PlayType.Pass
        && !players.ballThrown && (play.playTypeSpecific != PlayTypeSpecific.PlayAction || finishPAHandoff);

    public bool IsQBMovingInPocket => anim.GetFloat(Parameter.Right) != 0 || anim.GetFloat(Parameter.Forward) != 0;

    public bool IsInIdle => anim.State() == PlayerState.Idle;

    public bool IsInQBIdle => anim.State() == PlayerState.Pocket;

    public bool IsInQBUnderCenter => anim.State() == PlayerState.Stances[(int)StanceAnimation.QBUnderCenter];

    public bool IsInQBPivot => anim.State() == PlayerState.QBPivotLeft || anim.State() == PlayerState.QBPivotRight;

    /// <summary>A turn of less than half a circle.</summary>
    public bool IsInPivot => Array.IndexOf(pivots, anim.State()) >= 0;

    public bool IsInDefenderStrafeIdle => anim.State() == PlayerState.DefenderStrafe && IsHardlyShuffling;

    public bool IsQBInPocketIdle() => IsInQBIdle && IsHardlyShuffling;

    /// <summary>His arm is coming forward. While he still winds up, he can be sacked.</summary>
    bool IsReleasing => anim.State() == PlayerState.Throw && anim.StateTime() >= WindUpTime;

    public bool IsInLocomotion() => anim.State() == PlayerState.Locomotion;

    /// <summary>The end of a catch clip frees his rotation even when he has dived meanwhile and lies on the turf.</summary>
    bool IsInTackle => anim.State() == PlayerState.Tackle;

    /// <summary>He lies on the turf or is getting up, and neither tackles nor needs to be blocked.</summary>
    bool IsDown => isTackled || rig.Fall.IsFallen || anim.State() == PlayerState.GetUp;

    /// <summary>Able to run: not even on his way to the turf.</summary>
    public bool IsOnHisFeet => !IsDown && !IsInTackle;

    bool IsHardlyShuffling => MathF.Abs(anim.GetFloat(Parameter.Right)) < .1f && MathF.Abs(anim.GetFloat(Parameter.Forward)) < .1f;

    static readonly AnimatorState[] pivots =
        [.. PlayerState.PivotsLeft[..^1], .. PlayerState.PivotsRight[..^1], PlayerState.StartLeft, PlayerState.StartRight];
}
