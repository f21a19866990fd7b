using System;
using System.Collections;

namespace ZentrikFootball;

// Getting to a ball in the air and reaching for it. Whether it is caught is decided when it touches him.
public sealed partial class PlayerAI
{
    /// <summary>Field units above the turf from which a player has to look up for the ball.</summary>
    const float HighBall = 2.3f;

    /// <summary>Nobody waits for the ball nearer to the sideline: he might come to rest beyond it.</summary>
    const float CatchSideLimit = SideLimit - .4f;

    /// <summary>A player this near to where a pass comes down is under it: the radius of the landing marker.</summary>
    const float UnderBall = .5f;

    /// <summary>Field units a second. Who is faster is on his way through.</summary>
    const float WaitingSpeed = 2;

    static readonly Wait catchPulse = GameTick.Wait(4), secureBallTime = Wait.Seconds(1), droppedPassTime = Wait.Seconds(.5f);

    bool isReachingForBall;

    /// <summary>A faster ball has to be met earlier: allowances for its distance and its height.</summary>
    float distAdj => ballScript.passVelocity / 10;

    float heightAdj => ballScript.passVelocity / 15;

    bool IsCatchingOnTheRun => anim.State(PlayerAnimatorRules.UpperBody) == PlayerState.RunningCatch;

    bool IsBallInReach => DistanceTo(BallLocation) < distAdj + 3.5f && BallLocation.Y < heightAdj + 2.5f;

    /// <summary>
    /// Above the waist anything catches a pass. But a defender who only runs by gets in its way with all except his hands.
    /// </summary>
    public bool CanCatchWith(BoneCollider part) => part.Layer == PhysicsLayer.Catching
        && (onOffense || part.Group == MuscleGroup.Hand || IsWaitingUnderBall);

    bool IsWaitingUnderBall =>
        DistanceTo(players.passDestination with { Y = 0 }) < UnderBall && rigidbd.Velocity.Length() < WaitingSpeed;

    /// <summary>
    /// Whether he runs with his eyes on the ball. A receiver knows where a flat pass is going, and only looks back for a high one.
    /// </summary>
    bool IsTrackingBall => match.ballState == BallState.InAirPass && isGoingForThrownBall && (!onOffense || BallLocation.Y > HighBall)
        || match.ballState == BallState.InAirToss && this == Game.HandoffTarget;

    public void GotoCatchPos(float x, float y, float z)
    {
        isGoingForThrownBall = true;
        reachedGoal = false;
        DisablePivot();
        speedMod = 0;
        var point = new Vector3(Math.Clamp(x, -CatchSideLimit, CatchSideLimit), y, MathF.Min(z, Field.DeepLimit));
        // Defenders misjudge the flight a little.
        if (!onOffense && play.playType == PlayType.Pass)
            point += ballScript.trans.Forward * random.Float(-.2f, .2f);
        else if (!onOffense && play.playType is PlayType.Punt or PlayType.Kickoff)
            point += ballScript.trans.Forward * .2f;
        target = point with { Y = 0 };
    }

    public IEnumerator GotoCatchPosDelay(float x, float y, float z)
    {
        // Farther than he gets until he reacts. A point beyond the field would turn him off his course.
        const float RunOnDistance = 10;
        if (!onOffense && IsInLocomotion())
            target = InsideField(Location + (coverageOn ? coverageOn : this).trans.Forward * RunOnDistance);
        var delay = play.playType == PlayType.Punt && !onOffense && !IsReturner ? random.Float(.75f, 1.25f)
            : z < match.ballOn ? 0 : ReactionTime();
        yield return Wait.Seconds(delay);
        // Somebody may have caught it meanwhile.
        if (!players.ballHolder)
            GotoCatchPos(x, y, z);
    }

    /// <summary>
    /// Seconds until he plays the ball: longer with his back to it, and when he is busy with another receiver. Whoever knows the pass
    /// expects it.
    /// </summary>
    float ReactionTime()
    {
        const float FacingDelayPerPoint = .005f, TurnedDelayPerPoint = .01f;
        const float HelpRange = 3, DelayPerUnit = .1f, MaxDistanceDelay = 2;
        var seconds = (100 - awareness) * (Alignment(BallLocation) >= 0 ? FacingDelayPerPoint : TurnedDelayPerPoint);
        if (players.passTargetScript is { } receiver && coverageOn && coverageOn != receiver && DistanceTo(receiver) > HelpRange)
            seconds += MathF.Min(DistanceTo(receiver) * DelayPerUnit, MaxDistanceDelay);
        return onOffense || players.passTargetScript is null ? seconds : seconds / (1 + TimesBeatenBy(players.passTargetScript));
    }

    /// <summary>The intended receiver's try.</summary>
    void AttemptCatch()
    {
        var isStanding = IsInIdle;
        if (!isStanding && !IsInLocomotion())
            return;
        if (IsBallInReach)
            SetCatchType(isStanding ? CatchAnimation.MidCatch : CatchAnimation.CatchType6);
        else if (target.Z == Field.DeepLimit && DistanceTo(target) < .5f && DistanceTo(BallLocation) < distAdj + 8)
            SetCatchType(CatchAnimation.JumpCatch);
        if (isStanding)
            FaceBall();
    }

    /// <summary>The try of a defender, or of a user's player.</summary>
    public void CheckForInt()
    {
        if (disableRotation)
        {
            GiveUpCatch();
            return;
        }
        if (DistanceTo(players.passDestination) >= 1.5f)
            return;
        var isStanding = IsInIdle || IsStrafing;
        if (IsBallInReach && (isStanding || IsInLocomotion() && !IsCatchingOnTheRun))
            TryToCatch(isStanding);
        if (!isStanding)
            return;
        // Turned back to the ball in every frame, whoever is steered aside would never set off.
        if (!IsUserControlled || DistanceTo(target) < DeadZone)
            FaceBall();
        StepInbounds();
    }

    /// <summary>A user can't stop his man to the inch either, and whoever stands on the line can't catch the ball.</summary>
    void StepInbounds()
    {
        const float LongestStep = .5f, StepSpeed = 1.5f;
        var inside = new Vector3(Math.Clamp(Location.X, -SideLimit, SideLimit), Location.Y, MathF.Min(Location.Z, Field.DeepLimit));
        var distance = DistanceTo(inside);
        if (distance is > 0 and < LongestStep)
            trans.Position += (inside - Location) * MathF.Min(StepSpeed * clock.Delta / distance, 1);
    }

    void TryToCatch(bool isStanding)
    {
        SetCatchType(isStanding ? CatchAnimation.MidCatch : CatchAnimation.CatchType6);
        if (!IsUserControlled)
            return;
        // He can't be steered to the inch, so his reach makes up for it.
        rigidbd.Parts = PlayerParts.All;
        // He goes on turning where he is steered, and once he stands, to the ball.
        SetDisableRotation(isStanding, TurnLock.Catch);
        // Nobody has sent him to the ball, which is what makes the others reach for it.
        if (!isReachingForBall && match.ballState == BallState.InAirPass)
            Run(_ReachForBall());
    }

    /// <summary>What his hands reach without a user's help.</summary>
    public void ResetReach() => rigidbd.Parts = onOffense ? PlayerParts.All : PlayerParts.Defender;

    /// <summary>Ends a catch whose ball has hit the ground, and says whether there was one.</summary>
    bool GiveUpCatch()
    {
        if (match.ballState != BallState.OnGround || anim.GetInteger(Parameter.CatchType) == 0)
            return false;
        anim.SetInteger(Parameter.CatchType, 0);
        reachedGoal = true;
        return true;
    }

    public void SetCatchType(CatchAnimation i)
    {
        if (anim.GetInteger(Parameter.CatchType) == 0 && i != CatchAnimation.NotCatching)
        {
            anim.SetInteger(Parameter.CatchType, (int)i);
            Run(ResetCatchType());
        }
        if (play.playType == PlayType.Run)
            return;
        SetDisableRotation(true, TurnLock.Catch);
        if (i == CatchAnimation.JumpCatch)
        {
            capCollider.Radius = .4f;
            reachedGoal = true;
            if (DistanceTo(target) < 1)
                trans.Position = target;
        }
        if (i >= CatchAnimation.CatchType5)
            anim.SetLayerWeight(PlayerAnimatorRules.UpperBody, 1);
        if (IsQB)
            return;
        if (i < CatchAnimation.KickerCatchSnap)
            Face(Quarterback.Location);
        else if (i >= CatchAnimation.CatchType5 && DistanceTo(target) > 1)
            Face(target);
    }

    IEnumerator ResetCatchType()
    {
        yield return catchPulse;
        anim.SetInteger(Parameter.CatchType, 0);
    }

    void IsGoingForBallChanged(bool goingForBall)
    {
        if (goingForBall && match.ballState == BallState.InAirPass)
            Run(_ReachForBall());
    }

    /// <summary>Hand IK towards a pass in front of him, and then towards one that was tipped close by.</summary>
    IEnumerator _ReachForBall()
    {
        const float ReachRange = 4, FullReachRange = 2, FadeRange = 5, TippedRange = 1.5f, FadeOutSpeed = 2;
        var weight = 0f;
        var isReaching = false;
        isReachingForBall = true;
        while (match.ballState == BallState.InAirPass)
        {
            var distance = DistanceTo(BallLocation);
            isReaching = distance < ReachRange && Vector3.Dot(BallLocation - Location, trans.Forward) > -.1f;
            if (!isReaching)
                weight = weight.MovedTowards(0, FadeOutSpeed * clock.Delta);
            else if (weight < 1)
                weight = distance < FullReachRange ? 1 : 1 - distance / FadeRange;
            ReachForBall(weight);
            rig.ShownIK.ReachFor(distance < FullReachRange ? ballScript.trans : null);
            yield return null;
        }
        rig.ShownIK.ReachFor(null);
        while (match.ballState == BallState.InAirDeflected)
        {
            isReaching = (isReaching || Alignment(BallLocation) > 0) && DistanceTo(BallLocation) < TippedRange;
            weight = weight.MovedTowards(isReaching ? 1 : 0, lookAtIKWeightSpeed * clock.Delta);
            ReachForBall(weight);
            yield return null;
        }
        isReachingForBall = false;
        if (weight > 0)
            ResetIK();
    }

    void ReachForBall(float weight)
    {
        bodyIK.LeftHand.Target = ballScript.trans;
        bodyIK.RightHand.Target = ballScript.trans;
        bodyIK.LeftHand.Weight = weight;
        bodyIK.RightHand.Weight = weight;
    }

    public static void NotifyAllPlayersOfDeflectedPass()
    {
        foreach (var player in PlayersManager.instance.Everyone)
            player.NotifyPlayerOfDeflectedPass();
    }

    void NotifyPlayerOfDeflectedPass()
    {
        if (isGoingForThrownBall && DistanceTo(BallLocation) <= 7 * FieldObjectsManager.ONE_YARD_LENGTH)
            Run(ReactToDeflectedPass(random.Between(0, 6)));
    }

    IEnumerator ReactToDeflectedPass(int ticksToWait)
    {
        for (var passed = 0f; passed < ticksToWait; passed += GameTick.Elapsed)
            yield return null;
        reachedGoal = false;
        SetDisableRotation(false, TurnLock.Catch);
        Run(TempIncreaseTurnSpeed(3));
        anim.SetFloat(Parameter.Speed, 1);
        DisablePivot();
    }

    public void RunPlayerCaughtPass()
    {
        justCaughtPass = true;
        Run(ResetJustCaughtPass());
    }

    static IEnumerator ResetJustCaughtPass()
    {
        yield return secureBallTime;
        justCaughtPass = false;
    }

    /// <summary>For a moment he can't touch the pass again.</summary>
    public IEnumerator SetDroppedPass()
    {
        droppedPass = true;
        yield return droppedPassTime;
        droppedPass = false;
    }
}
