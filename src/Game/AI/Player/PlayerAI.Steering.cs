using System;
using System.Collections;

namespace ZentrikFootball;

// Every frame: from the target to the animator's parameters.
public sealed partial class PlayerAI
{
    /// <summary>Seconds.</summary>
    const float speedDampTime = .2f, directionDampTime = .4f, strafeSpeedDampTime = .2f;

    /// <summary>How fast the parameters fall, per second, once he has arrived.</summary>
    const float speedDecay = 6, directionDecay = .6f;

    const float savedTurnSpeed = 7, qbRunPlayTurnSpeed = 10;

    /// <summary>Lerp factor per tick by which a strafing player squares up to the line.</summary>
    const float SquareUpRate = .2f;

    /// <summary>Parameters this close to 0 count as 0.</summary>
    const float DeadZone = .01f;

    static readonly Wait turnBoostTime = Wait.Seconds(.5f), pivotBanTime = Wait.Seconds(1), knockedAsideTime = Wait.Seconds(.5f);

    TurnLock turnLocks;

    /// <summary>While set, steering does not turn him.</summary>
    public bool disableRotation => turnLocks != TurnLock.None;

    /// <summary>Field units a tick that a pass blocker backpedals.</summary>
    float passBlockSpeed;

    /// <summary>The target that he last stood on. Momentum carries him past it, and he must not turn back for it.</summary>
    Vector3? stoppedAt;

    /// <summary>Without a reason, false lifts all locks: something new begins for him. True needs a reason.</summary>
    public void SetDisableRotation(bool value, TurnLock reason = TurnLock.Any) =>
        turnLocks = value ? turnLocks | reason : turnLocks & ~reason;

    public void MovementManagement()
    {
        if (tutorial.passingInstructions.IsActive || tutorial.runningInstructions.IsActive)
            return;
        if (!anim.GetBool(Parameter.ControlledByUser))
            SetIsStrafing(ShouldStrafe());
        if (play.playActive)
        {
            ManageLookAtTarget();
            ManageLookAtIKWeight();
        }
        SquareUp();

        if ((turnLocks & TurnLock.PullBack) != 0) // until he gets the ball
            target = Location;
        var offset = (target - Location) with { Y = 0 };
        if (offset == Vector3.Zero)
            stoppedAt = target;
        else if (target != stoppedAt)
            stoppedAt = null; // he has left, and may come back to it
        var wasSideStepping = anim.GetBool(Parameter.SideSteps);
        anim.SetBool(Parameter.SideSteps, false);
        if (IsQB && anim.GetBool(Parameter.HandBall))
            MeetBack();
        else if (anim.State() == PlayerState.Throw || anim.State() == PlayerState.ThrowEnd)
            StepIntoThrow();
        else if (anim.State() == PlayerState.Kick && !Game.IsKickoff)
            StepIntoKick();
        else if (target == stoppedAt)
            SlowDown();
        else if (blockType == BlockType.PassBlockBegin && !isEngagedInBlock)
            Backpedal(offset);
        else if (IsStrafing || IsQBInPocket && !IsSprinting)
            Strafe(offset);
        else if (ShouldSideStep(offset, wasSideStepping))
            SideStep(offset);
        else
            RunTowards(offset.Normalized());

        anim.PlaybackSpeed = NextPlaybackSpeed();
        anim.SetBool(Parameter.TracksBall, IsTrackingBall);
        anim.SetFloat(Parameter.Effort, FindEffort(), speedDampTime, clock.Delta);
        if (Location.Y > 0)
            trans.Position = Location with { Y = 0 };
    }

    /// <summary>
    /// Strafing defenders and the quarterback in the pocket keep facing the line. Who has still to read a run watches the runner, and so
    /// does a quarterback who has handed off.
    /// </summary>
    void SquareUp()
    {
        const float LookBackRate = 4;
        if (IsStrafing && !isTackling && !isEngagedInBlock)
        {
            var direction = target - Location;
            isLocalAvoiding = LocalAvoidance(ref direction);
            if (isLocalAvoiding)
                trans.Position += direction.Normalized() * (-2 * clock.Delta);
            else
                TurnTowards(onOffense ? offenseTowardsLoS : defenseTowardsLoS, SquareUpRate * GameTick.Elapsed);
        }
        else if (IsInQBIdle && (!IsSprinting || anim.GetFloat(Parameter.Speed) < .1f))
        {
            TurnTowards(offenseTowardsLoS, SquareUpRate * GameTick.Elapsed);
        }
        else if ((reactionTimer > 0 && reachedGoal || HasHandedOff) && !isEngagedInBlock && !IsInTackle && !IsUserControlled
            && Carrier is { } runner)
        {
            TurnTowards(runner.Location - Location, (IsQB ? LookBackRate : turnSpeed) * clock.Delta);
        }
    }

    bool HasHandedOff => IsQB && play.playType == PlayType.Run && players.ballThrown && !match.turnover;

    /// <summary>He turns to his receiver as he winds up, and stays so while he follows through.</summary>
    void StepIntoThrow()
    {
        const float TurnRate = 10;
        if (!players.ballThrown && Carrier == this)
            TurnTowards((players.recTarget?.Location ?? players.passDestination) - Location, TurnRate * clock.Delta);
    }

    /// <summary>The clip does the walking: a punter steps straight ahead, and a place kicker aims his run-up at the hold.</summary>
    void StepIntoKick()
    {
        const float LastStride = .8f;
        ResetSpeedFloat();
        if (Game.IsFG && Carrier && DistanceTo(BallLocation) > LastStride)
            TurnTowards(BallLocation - Location, turnSpeed * clock.Delta);
    }

    void SlowDown()
    {
        var current = anim.GetFloat(Parameter.Speed);
        anim.SetFloat(Parameter.Speed, current > 0 ? current - speedDecay * clock.Delta : 0);
        var isShuffling = IsStrafing || IsQBInPocket;
        anim.SetFloat(Parameter.Right, isShuffling ? Decayed(Parameter.Right, speedDecay) : 0);
        anim.SetFloat(Parameter.Forward, isShuffling ? Decayed(Parameter.Forward, speedDecay) : 0);
        var isTurning = MathF.Abs(anim.GetFloat(Parameter.Direction)) > DeadZone;
        anim.SetFloat(Parameter.Direction, isTurning ? Decayed(Parameter.Direction, directionDecay) : 0);
        anim.SetFloat(Parameter.Angle, 0);
    }

    float Decayed(int parameter, float rate)
    {
        var value = anim.GetFloat(parameter);
        return MathF.Abs(value) <= DeadZone ? value : value.MovedTowards(0, rate * clock.Delta);
    }

    void Backpedal(Vector3 offset)
    {
        TurnTowards(-offset, 1);
        trans.Position -= trans.Forward * (passBlockSpeed * GameTick.Elapsed);
        ResetSpeedFloat();
    }

    /// <summary>"Right" and "Forward" are along the field, whichever way he faces.</summary>
    void Strafe(Vector3 offset)
    {
        var overshoots = MathF.Abs(anim.GetFloat(Parameter.Right)) - MathF.Abs(offset.X) > .5f;
        anim.SetFloat(Parameter.Right, overshoots ? offset.X * .4f : offset.X, strafeSpeedDampTime, clock.Delta);
        anim.SetFloat(Parameter.Forward, offset.Z, strafeSpeedDampTime, clock.Delta);
        anim.SetFloat(Parameter.Speed, 1);
    }

    void RunTowards(Vector3 direction)
    {
        var ahead = Vector3.Dot(trans.Forward, direction);
        var aside = Vector3.Dot(trans.Right, direction);
        if (IsInQBIdle && anim.GetFloat(Parameter.Speed) < .1f)
        {
            // In the pocket his chest points to his right.
            (ahead, aside) = (aside, -ahead);
            anim.SetFloat(Parameter.Speed, 1);
            Run(TempIncreaseTurnSpeed(2));
        }
        var angle = float.RadiansToDegrees(MathF.Acos(Math.Clamp(ahead, -1, 1))) * (aside < 0 ? -1 : 1);
        if (MathF.Abs(anim.GetFloat(Parameter.Direction) - aside) > .5f)
            aside *= .35f;
        if (IsInPivot || IsInIdle)
            anim.SetFloat(Parameter.Direction, 0);
        else
            anim.SetFloat(Parameter.Direction, aside, directionDampTime, clock.Delta);
        // No pivot just before the break of a route. A person's defender always has his target that near, and could never turn to it.
        if (IsPassBeforeThrow && blockType == BlockType.None && DistanceTo(target) < 2 && (onOffense || !IsUserControlled))
            angle = 0;
        if (reachedGoal)
            return;

        const float StandingTurnAngle = 60;
        var pace = IsQBInPocket ? 1 : ahead;
        if (!disableRotation && !IsInTackle && !isTackled && !isEngagedInBlock)
        {
            var waitsForSnap = IsQB && match.ballState == BallState.InAirSnap;
            if (waitsForSnap)
                pace = 0;
            var mayTurn = IsQB
                ? !waitsForSnap && play.playType != PlayType.FG && !IsInQBIdle
                : !IsInIdle || MathF.Abs(angle) > StandingTurnAngle;
            if (mayTurn)
                FaceTarget();
        }
        anim.SetFloat(Parameter.Angle, angle);
        anim.SetFloat(Parameter.Speed, MathF.Abs(pace), speedDampTime, clock.Delta);
    }

    void FaceTarget()
    {
        var direction = target with { Y = 0 } - Location;
        if (!isGoingForThrownBall)
            isLocalAvoiding = LocalAvoidance(ref direction);
        TurnTowards(direction, turnSpeed * clock.Delta);
    }

    public void FaceBall() => Face(BallLocation);

    /// <summary>Defenders in coverage keep their eyes on the line until a pass is out, and then run to it.</summary>
    bool ShouldStrafe()
    {
        const float MinDepthGap = 2, MinLateralGap = 3;
        var hasPassed = play.playType == PlayType.Pass && players.ballThrown;
        if (onOffense || match.turnover || hasPassed || killBH && players.isPasserOnTheRun)
            return false;
        var covered = defType == DefenseType.ManCoverage && !killBH ? coverageOn : null;
        var hasPlayInFront = covered ? covered.Location.Z < Location.Z : defType == DefenseType.ZoneCoverage && !coverageOn && !killBH;
        if (!players.ballThrown && hasPlayInFront)
            return true;
        var reference = covered && covered.Location.Z < match.ballOn ? covered.Location : target;
        return Location.Z - reference.Z >= MinDepthGap && MathF.Abs(Location.X - reference.X) >= MinLateralGap;
    }

    /// <summary>Nobody does while the ball is loose: he couldn't pick it up.</summary>
    public void SetIsStrafing(bool isStrafing)
    {
        isStrafing = isStrafing && match.ballState != BallState.KickHitGround;
        if (isTackling || IsStrafing == isStrafing)
            return;
        if (isStrafing)
        {
            anim.SetFloat(Parameter.Direction, 0);
            anim.SetFloat(Parameter.Angle, 0);
        }
        anim.SetBool(Parameter.IsStrafing, isStrafing);
    }

    /// <summary>A quarterback who breaks from the pocket turns to his target. He may still be shuffling the other way.</summary>
    public void SetIsSprinting(bool start)
    {
        anim.SetBool(Parameter.IsSprinting, start);
        qbDropback &= !start;
        if (!IsQBInPocket || start && !IsQBMovingInPocket)
            return;
        if (start)
        {
            var direction = DirectionTo(target);
            var angle = Rotations.AngleBetween(trans.Forward, direction);
            Run(TurnBy(Vector3.Dot(trans.Right, direction) < 0 ? -angle : angle));
            anim.SetFloat(Parameter.Speed, 1);
        }
        else
        {
            Run(TempIncreaseTurnSpeed(2));
        }
        ClearSteering();
    }

    void ClearSteering()
    {
        anim.SetFloat(Parameter.Right, 0);
        anim.SetFloat(Parameter.Forward, 0);
        anim.SetFloat(Parameter.Direction, 0);
        anim.SetFloat(Parameter.Angle, 0);
    }

    /// <summary>Overlapping boosts multiply, and the first to end takes all of them back.</summary>
    public IEnumerator TempIncreaseTurnSpeed(float multiplier)
    {
        turnSpeed *= multiplier;
        yield return turnBoostTime;
        turnSpeed = savedTurnSpeed;
    }

    IEnumerator TempDisablePivoting()
    {
        DisablePivot();
        yield return pivotBanTime;
        anim.SetBool(Parameter.AllowPivot, true);
    }

    IEnumerator TurnBy(float degrees)
    {
        const int Ticks = 10;
        SetDisableRotation(true, TurnLock.Rollout);
        for (var passed = 0f; passed < Ticks; passed += GameTick.Elapsed)
        {
            SetRotationAdditive(Angles.ToRotation(0, degrees / Ticks * GameTick.Elapsed, 0));
            yield return null;
        }
        SetDisableRotation(false, TurnLock.Rollout);
    }

    /// <summary>Who pulls back from a block can't turn for a while, and until then he has to stand.</summary>
    public IEnumerator TurnOutOfBlock()
    {
        const int Ticks = 50;
        SetDisableRotation(true, TurnLock.PullBack);
        yield return GameTick.Wait(Ticks);
        SetDisableRotation(false, TurnLock.PullBack);
    }

    public IEnumerator SetAffectedByMove()
    {
        affectedByMove = true;
        yield return knockedAsideTime;
        affectedByMove = false;
    }
}
