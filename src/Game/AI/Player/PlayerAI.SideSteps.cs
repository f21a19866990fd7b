using System;

namespace ZentrikFootball;

// Short adjustments without turning. A runner can't reach a point inside his turning circle and would orbit it.
public sealed partial class PlayerAI
{
    /// <summary>Field units within which a target is stepped to: by anybody, and by a blocker who has nobody to block.</summary>
    const float SideStepRange = 1, FreeBlockerSideStepRange = 3;

    /// <summary>Cosines of the angle to the target below which he starts to side-step, and above which he runs again.</summary>
    const float SideStepStartAlignment = .3f, SideStepEndAlignment = .8f;

    /// <summary>Field units from the target at which he starts to slow down.</summary>
    const float SideStepBrakingDistance = .4f;

    bool IsFreeBlocker => lookForBlockers && !blockTarget && match.ballState != BallState.KickHitGround;

    bool ShouldSideStep(Vector3 offset, bool wasSideStepping)
    {
        if (Carrier == this || reachedGoal || disableRotation || IsInTackle || isEngagedInBlock
            || anim.GetBool(Parameter.ControlledByUser))
            return false;
        if (onOffense && !match.turnover && !lookForBlockers && !isGoingForThrownBall)
            return false;
        if (Vector3.Dot(trans.Forward, offset.Normalized()) > (wasSideStepping ? SideStepEndAlignment : SideStepStartAlignment))
            return false;
        if (!IsFreeBlocker || Vector3.Dot(trans.Forward, Upfield) < 0)
            return offset.Length() < SideStepRange;
        // A ball in the air is about to pass over him.
        return offset.Length() < FreeBlockerSideStepRange || !Carrier && Vector3.Dot(offset, Upfield) < 0;
    }

    Vector3 Upfield => match.turnover ? -Vector3.UnitZ : Vector3.UnitZ;

    void SideStep(Vector3 offset)
    {
        var step = offset / MathF.Max(offset.Length(), SideStepBrakingDistance);
        anim.SetBool(Parameter.SideSteps, true);
        anim.SetFloat(Parameter.Right, step.X);
        anim.SetFloat(Parameter.Forward, step.Z);
        anim.SetFloat(Parameter.Angle, 0);
        anim.SetFloat(Parameter.Speed, .6f, speedDampTime, clock.Delta);
        if (blockTarget)
            TurnTowards(blockTarget.Location - Location, savedTurnSpeed * clock.Delta);
        else if (IsFreeBlocker && Vector3.Dot(trans.Forward, Upfield) > 0)
            TurnTowards(Upfield, savedTurnSpeed * clock.Delta);
    }
}
