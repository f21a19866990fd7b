using System;

namespace ZentrikFootball;

/// <summary>What a player does before the snap, at it, with the ball in his hands, and when the whistle has gone.</summary>
public sealed partial class PlayerAnimatorRules
{
    void WaitForSnap(Animator man)
    {
        var shift = man.GetInteger(Parameter.Shift);
        var stance = man.GetInteger(Parameter.Stance);
        if (shift is > 0 and < 5)
            Keep(man, PlayerState.ShiftStep, shifts[shift]);
        else if (shift > 0 && man.State() != PlayerState.ShiftRun)
            Start(man, PlayerState.ShiftRun, shifts[shift]);
        else if (man.GetBool(Parameter.ControlledByUser) && man.GetFloat(Parameter.Speed) > .05f)
            Run(man, man.GetBool(Parameter.IsStrafing) ? PlayerState.DefenderStrafe : PlayerState.Locomotion);
        else if (stance >= 0)
            Keep(man, PlayerState.Stances[stance], stances[stance], .35f);
        else
            Keep(man, PlayerState.NoStance, Waiting(man), .35f);
    }

    /// <summary>The first movement of a play comes out of a stance, and only there.</summary>
    bool StartsPlay(Animator man)
    {
        if (!IsOneOf(man, PlayerState.Stances) && man.State() != PlayerState.NoStance && man.State() != PlayerState.ShiftStep)
            return false;
        var (stance, type, drop) = (man.GetInteger(Parameter.Stance), man.GetInteger(Parameter.PlayType), man.GetInteger(Parameter.DropbackType));
        if (!man.GetBool(Parameter.OnOffense))
            return false;
        if (stance == 4 && type is 3 or 4 or 5)
            return Start(man, PlayerState.Kick, type switch { 3 => "field-goal", 4 => "punt", _ => "kickoff" });
        if (stance == 6 && type == 3)
            return Start(man, PlayerState.Hold, "hold");
        if (man.GetInteger(Parameter.IndexInFormation) == 2 && stance == 0)
            return Start(man, PlayerState.CenterSnap, "snap", .08f);
        if (!IsPasser(man))
            return false;
        if (drop is 6 or 7)
            return Start(man, drop == 6 ? PlayerState.Kneel : PlayerState.Spike, drop == 6 ? "kneel" : "spike", .1f);
        if (type == 2)
            return Start(man, PlayerState.DropBack, dropBacks[Math.Clamp(drop, 1, 3)], .1f);
        var direction = man.GetInteger(Parameter.HandoffDirection);
        if (type != 1 || direction == 0)
            return false;
        var isFake = man.GetInteger(Parameter.PlayTypeSpecific) == 4;
        if (!isFake && tosses.TryGetValue(direction, out var toss))
            return Start(man, PlayerState.Toss, toss, .1f);
        // From under the centre he has to come round to meet the back; in the gun he faces him already.
        return stance == 1 && Start(man, direction > 0 ? PlayerState.QBPivotRight : PlayerState.QBPivotLeft, direction > 0 ? "open-right" : "open-left", .1f);
    }

    bool GivesBall(Animator man)
    {
        if (HasChanged(man, Parameter.HandBall, Parameter.LastHandBall) == 0 || !handoffs.TryGetValue(man.GetInteger(Parameter.HandoffDirection), out var way))
            return false;
        var isFake = man.GetInteger(Parameter.PlayTypeSpecific) == 4;
        return Start(man, isFake ? PlayerState.Fake : PlayerState.Handoff, (isFake ? "fake-" : "handoff-") + way, .12f);
    }

    /// <summary>Slows down, then stands until the next play is set up.</summary>
    void EndPlay(Animator man)
    {
        if (man.State() != PlayerState.AfterPlay)
            Start(man, PlayerState.AfterPlay, "slow-down", .3f);
    }
}
