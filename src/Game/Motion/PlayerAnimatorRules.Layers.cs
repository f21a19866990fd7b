namespace ZentrikFootball;

/// <summary>What arms do while the legs go on: catching on the run, reaching for a handoff, signals, carrying the ball.</summary>
public sealed partial class PlayerAnimatorRules
{
    void DecideLayers(Animator man)
    {
        var caught = man.GetInteger(Parameter.CatchType);
        if (caught >= 6 && caught != man.GetInteger(Parameter.LastCatchType))
            man.Enter(UpperBody, PlayerState.RunningCatch, clips[caught switch { 7 => "catch-pitch-right", 8 => "catch-pitch-left", _ => "catch-running" }], .1f);
        else if (HasChanged(man, Parameter.Audible, Parameter.LastAudible) is > 0 and var call)
            man.Enter(UpperBody, PlayerState.Gesture, clips[call switch { 7 => "call", > 3 => "point-right", _ => "point-left" }], .25f);
        else if (man.Clip(UpperBody) is { Loops: false } && !man.IsFinished(UpperBody))
            return;
        else if (man.GetBool(Parameter.TakeHandoff))
            Over(man, UpperBody, PlayerState.TakeHandoff, "take-handoff");
        else
            Over(man, UpperBody, PlayerState.NoGesture, null);

        var isCarrying = man.GetBool(Parameter.HasBall) && man.GetFloat(Parameter.Speed) > .1f && RunsWithBall(man);
        Over(man, BallCarry, isCarrying ? PlayerState.BallInArm : PlayerState.NoBall, isCarrying ? "ball-in-arm" : null);
    }

    /// <summary>Cuts, turns and even a fall leave the arm to the ball; whoever dives with it stretches it out.</summary>
    static bool RunsWithBall(Animator man) =>
        man.State() == PlayerState.Locomotion || man.State() == PlayerState.RunnerMove && man.Clip()?.Name != "dive" || IsOneOf(man, turns) || IsTackled(man);

    void Over(Animator man, int layer, AnimatorState state, string? clip)
    {
        if (man.State(layer) != state)
            man.Enter(layer, state, clip is null ? null : clips[clip], .2f);
    }

    static (AnimatorState State, string? Clip) CatchOf(Animator man, int kind) => kind switch
    {
        1 => (PlayerState.LowCatch, "catch-low"),
        2 => (PlayerState.MidCatch, "catch"),
        3 => (PlayerState.HighCatch, "catch-high"),
        // The desperate one: on the run he leaps for it, else he throws himself.
        5 => man.GetFloat(Parameter.Speed) > .5f ? (PlayerState.RunningHighCatch, "catch-leap") : (PlayerState.DivingCatch, "catch-dive"),
        _ => (man.State(), null),
    };
}
