namespace ZentrikFootball;

/// <summary>Overlay layers: running catches, taking a handoff, gestures, carrying the ball.</summary>
public sealed partial class PlayerAnimatorRules
{
    const int FirstRunningCatch = (int)CatchAnimation.CatchType6;

    void DecideLayers(Animator animator)
    {
        var caught = animator.GetInteger(Parameter.CatchType);
        if (caught >= FirstRunningCatch && caught != animator.GetInteger(Parameter.LastCatchType))
            animator.Enter(UpperBody, PlayerState.RunningCatch,
                clips[caught switch { 7 => "catch-pitch-right", 8 => "catch-pitch-left", _ => "catch-running" }], .1f);
        else if (ConsumeChange(animator, Parameter.Audible, Parameter.LastAudible) is > 0 and var call)
            animator.Enter(UpperBody, PlayerState.Gesture, clips[call switch { 7 => "call", > 3 => "point-right", _ => "point-left" }],
                .25f);
        else if (animator.Clip(UpperBody) is { Loops: false } && !animator.IsFinished(UpperBody))
            return;
        else if (animator.GetBool(Parameter.TakeHandoff))
            KeepOverlay(animator, UpperBody, PlayerState.TakeHandoff, "take-handoff");
        else
            KeepOverlay(animator, UpperBody, PlayerState.NoGesture, null);

        if (animator.GetBool(Parameter.HasBall) && animator.GetFloat(Parameter.Speed) > .1f && RunsWithBall(animator))
            KeepOverlay(animator, BallCarry, PlayerState.BallInArm, "ball-in-arm");
        else if (animator.GetBool(Parameter.HoldsInBothHands) && (animator.Clip() is null || animator.State() == PlayerState.Idle))
            KeepOverlay(animator, BallCarry, PlayerState.BallAtBelt, "ball-at-belt");
        else
            KeepOverlay(animator, BallCarry, PlayerState.NoBall, null);
    }

    /// <summary>The carry overlay stays on through cuts, pivots and falls, but not in a dive, which stretches the ball out.</summary>
    static bool RunsWithBall(Animator animator) =>
        animator.State() == PlayerState.Locomotion || animator.State() == PlayerState.RunnerMove && animator.Clip()?.Name != "dive"
            || IsOneOf(animator, turns) || IsTackled(animator);

    void KeepOverlay(Animator animator, int layer, AnimatorState state, string? clip)
    {
        if (animator.State(layer) != state)
            animator.Enter(layer, state, clip is null ? null : clips[clip], .2f);
    }

    static (AnimatorState State, string? Clip) CatchOf(Animator animator, CatchAnimation kind) => kind switch
    {
        CatchAnimation.LowCatch => (PlayerState.LowCatch, "catch-low"),
        CatchAnimation.MidCatch => (PlayerState.MidCatch, "catch"),
        CatchAnimation.JumpCatch => (PlayerState.HighCatch, "catch-high"),
        // A catch at full stretch: a leap on the run, otherwise a dive.
        CatchAnimation.CatchType5 => animator.GetFloat(Parameter.Speed) > .5f
            ? (PlayerState.RunningHighCatch, "catch-leap") : (PlayerState.DivingCatch, "catch-dive"),
        _ => (animator.State(), null),
    };
}
