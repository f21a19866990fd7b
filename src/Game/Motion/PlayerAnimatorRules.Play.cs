namespace ZentrikFootball;

/// <summary>Transitions before the snap, at the snap, for handoffs and after the whistle.</summary>
public sealed partial class PlayerAnimatorRules
{
    void WaitForSnap(Animator animator)
    {
        var shift = (DefensiveShift)animator.GetInteger(Parameter.Shift);
        var stance = animator.Stance;
        if (shift is > DefensiveShift.None and < DefensiveShift.DBDrop)
            Keep(animator, PlayerState.ShiftStep, shifts[(int)shift]);
        else if (shift > DefensiveShift.None)
            Keep(animator, PlayerState.ShiftRun, shifts[(int)shift]);
        else if (animator.GetBool(Parameter.ControlledByUser) && animator.GetFloat(Parameter.Speed) > IdleSpeed)
            Run(animator, animator.GetBool(Parameter.IsStrafing) ? PlayerState.DefenderStrafe : PlayerState.Locomotion);
        else if (stance > StanceAnimation.NoStance)
            Keep(animator, PlayerState.Stances[(int)stance], ClipOf(stance), .35f, StopTime);
        else
            Keep(animator, PlayerState.NoStance, IdleClip(animator), .35f);
    }

    /// <summary>A play's opening clip starts only from a stance.</summary>
    bool TryStartPlay(Animator animator)
    {
        if (!IsOneOf(animator, PlayerState.Stances) && animator.State() != PlayerState.NoStance
            && animator.State() != PlayerState.ShiftStep)
            return false;
        if (!animator.GetBool(Parameter.OnOffense))
            return false;
        var isCenter = animator.GetInteger(Parameter.IndexInFormation) == Slot.Center;
        return (animator.Stance, animator.PlayType) switch
        {
            (StanceAnimation.KickerBeforePlay, PlayType.FG) => Start(animator, PlayerState.Kick, "field-goal"),
            (StanceAnimation.KickerBeforePlay, PlayType.Punt) => Start(animator, PlayerState.Kick, "punt"),
            (StanceAnimation.KickerBeforePlay, PlayType.Kickoff) => Start(animator, PlayerState.Kick, "kickoff"),
            (StanceAnimation.HolderBeforePlay, PlayType.FG) => Start(animator, PlayerState.Hold, "hold"),
            (StanceAnimation.LinemanBeforePlay, _) when isCenter => Start(animator, PlayerState.CenterSnap, "snap", .08f),
            _ => IsPasser(animator) && TryStartQuarterback(animator),
        };
    }

    bool TryStartQuarterback(Animator animator) => (animator.DropbackType, animator.PlayType) switch
    {
        (DropbackType.Kneel, _) => Start(animator, PlayerState.Kneel, "kneel", .1f),
        (DropbackType.Spike, _) => Start(animator, PlayerState.Spike, "spike", .1f),
        ( <= DropbackType.ThreeStep, PlayType.Pass) => Start(animator, PlayerState.DropBack, "drop-three", .1f),
        (DropbackType.FiveStep, PlayType.Pass) => Start(animator, PlayerState.DropBack, "drop-five", .1f),
        (_, PlayType.Pass) => Start(animator, PlayerState.DropBack, "gun-set", .1f),
        (_, PlayType.Run) when !animator.IsPlayAction && tosses.TryGetValue(animator.HandoffType, out var toss) =>
            Start(animator, PlayerState.Toss, toss, .1f),
        _ => false,
    };

    bool TryHandOff(Animator animator)
    {
        if (ConsumeChange(animator, Parameter.HandBall, Parameter.LastHandBall) == 0
            || !handoffs.TryGetValue(animator.HandoffType, out var names))
            return false;
        var isFake = animator.IsPlayAction;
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
