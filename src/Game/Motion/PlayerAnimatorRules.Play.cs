namespace ZentrikFootball;

/// <summary>Transitions before the snap, at the snap, for handoffs and after the whistle.</summary>
public sealed partial class PlayerAnimatorRules
{
    void WaitForSnap(Animator animator)
    {
        var shift = animator.GetInteger(Parameter.Shift);
        var stance = animator.GetInteger(Parameter.Stance);
        if (shift is > 0 and < 5)
            Keep(animator, PlayerState.ShiftStep, shifts[shift]);
        else if (shift > 0 && animator.State() != PlayerState.ShiftRun)
            Start(animator, PlayerState.ShiftRun, shifts[shift]);
        else if (animator.GetBool(Parameter.ControlledByUser) && animator.GetFloat(Parameter.Speed) > .05f)
            Run(animator, animator.GetBool(Parameter.IsStrafing) ? PlayerState.DefenderStrafe : PlayerState.Locomotion);
        else if (stance >= 0)
            Keep(animator, PlayerState.Stances[stance], stances[stance], .35f);
        else
            Keep(animator, PlayerState.NoStance, IdleClip(animator), .35f);
    }

    /// <summary>A play's opening clip starts only from a stance.</summary>
    bool TryStartPlay(Animator animator)
    {
        if (!IsOneOf(animator, PlayerState.Stances) && animator.State() != PlayerState.NoStance
            && animator.State() != PlayerState.ShiftStep)
            return false;
        var stance = animator.GetInteger(Parameter.Stance);
        var type = animator.GetInteger(Parameter.PlayType);
        var drop = animator.GetInteger(Parameter.DropbackType);
        if (!animator.GetBool(Parameter.OnOffense))
            return false;
        if (stance == 4 && type is 3 or 4 or 5)
            return Start(animator, PlayerState.Kick, type switch { 3 => "field-goal", 4 => "punt", _ => "kickoff" });
        if (stance == 6 && type == 3)
            return Start(animator, PlayerState.Hold, "hold");
        if (animator.GetInteger(Parameter.IndexInFormation) == 2 && stance == 0)
            return Start(animator, PlayerState.CenterSnap, "snap", .08f);
        if (!IsPasser(animator))
            return false;
        if (drop is 6 or 7)
            return Start(animator, drop == 6 ? PlayerState.Kneel : PlayerState.Spike, drop == 6 ? "kneel" : "spike", .1f);
        if (type == 2)
            return Start(animator, PlayerState.DropBack, dropBacks[Math.Clamp(drop, 1, 3)], .1f);
        var direction = animator.GetInteger(Parameter.HandoffDirection);
        if (type != 1 || direction == 0)
            return false;
        var isFake = animator.GetInteger(Parameter.PlayTypeSpecific) == 4;
        return !isFake && tosses.TryGetValue(direction, out var toss) && Start(animator, PlayerState.Toss, toss, .1f);
    }

    bool TryHandOff(Animator animator)
    {
        if (ConsumeChange(animator, Parameter.HandBall, Parameter.LastHandBall) == 0
            || !handoffs.TryGetValue(animator.GetInteger(Parameter.HandoffDirection), out var names))
            return false;
        var isFake = animator.GetInteger(Parameter.PlayTypeSpecific) == 4;
        return Start(animator, isFake ? PlayerState.Fake : PlayerState.Handoff, isFake ? names.Fake : names.Give, .12f, StopTime);
    }

    /// <summary>Slows down or steps back out of a block, then stands until the next play is set up.</summary>
    void EndPlay(Animator animator)
    {
        const float StepBackSpeed = 1.2f;
        if (animator.State() == PlayerState.Block)
            animator.LocomotionVelocity = new(0, -StepBackSpeed);
        if (animator.State() != PlayerState.AfterPlay)
            Start(animator, PlayerState.AfterPlay, "slow-down", .3f);
    }
}
