using System;

namespace ZentrikFootball;

// An offensive player without the ball: his set-up and his route.
public sealed partial class PlayerAI
{
    /// <summary>Well beyond a sideline: where a receiver heads once his route has run out.</summary>
    const float FarSide = 18;

    const float PassSetTurnSpeed = 10, PullTurnSpeed = 3, FreeBlockerTurnSpeed = 14;

    public Route Route { get; private set; } = new([0], 0, isMirrored: false);

    bool IsLineman => indexInFormation < Slot.Quarterback;

    float OppositeSide => Location.X < 0 ? FarSide : -FarSide;

    public void SetupOffPlay(short[] route, int flip, int index, Position formPosition)
    {
        SetUp(flip, index, formPosition, isOffense: true);
        reachedGoal = false;
        // The play would send three of them upfield, and leave the kicker to the rush.
        if (Game.IsFG && index > Slot.Kicker)
            route = Plays.self.passBlockTE.route;
        SetRecPath(index == Slot.Center && Game.IsRun && !Route.IsPull(route) ? BlockBack(route) : route);
        anim.SetBool(Parameter.AllowPivot, blockType == BlockType.None && Game.IsPass);
        anim.SetFloat(Parameter.MovementType, blockType == BlockType.None ? 0 : 1);
        anim.SetBool(Parameter.TakeHandoff, false);
        if (blockType == BlockType.PassBlockBegin)
        {
            turnSpeed = PassSetTurnSpeed;
            // The tackles give most ground and the center least, which shapes the pocket.
            passBlockSpeed = index switch { 1 or 3 => .017f, Slot.Center => .015f, _ => .025f };
        }
        if (IsLineman && Route.IsPull(route))
        {
            FatigueManager.PullLineman(this);
            turnSpeed = PullTurnSpeed;
        }
        if (IsQB)
            SetUpQuarterback();
    }

    /// <summary>
    /// The center steps into the gap that a pulling guard leaves, or the man in front of it would be first to the runner.
    /// </summary>
    short[] BlockBack(short[] route)
    {
        const short GuardSpot = 2;
        bool Pulls(int slot) => Route.IsPull(play.savedOffPlay!.GetRoute(slot));
        return Pulls(Slot.Center - 1) ? [route[0], -GuardSpot, 0, 0] : Pulls(Slot.Center + 1) ? [route[0], GuardSpot, 0, 0] : route;
    }

    void SetUpQuarterback()
    {
        var drops = Game.IsQBKneel || Game.IsQBSpike || Game.IsPass;
        anim.SetInteger(Parameter.DropbackType, drops ? (int)play.savedOffPlay!.GetDropbackType() : 0);
        if (!Game.IsRun && !Game.IsPlayAction)
            return;
        blockType = BlockType.QBOnRunPlay;
        speed = runPlaySpeed;
        turnSpeed = qbRunPlayTurnSpeed;
    }

    /// <summary>Half units from the ball; 0 for somebody behind it.</summary>
    float RouteStart => (Location.X - match.ballOnHash) / Field.HalfUnit is var x && x is > -.75f and <= .75f ? 0 : x;

    /// <summary>Routes are drawn for the left side, and mirrored for a player right of the ball.</summary>
    public bool RunsMirrored => RouteStart > 0 || RouteStart == 0 && flipVal == -1;

    public void SetRecPath(short[] route)
    {
        SetBlockType((BlockType)route[0]);
        Route = new(route, RouteStart, RunsMirrored);
        path = Route.Path;
        HeadForNextPoint();
    }

    /// <summary>A tight end kept in by a hot route has furthest to backpedal.</summary>
    public void SetTEPassBlock() => passBlockSpeed = .035f;

    void SetBlockType(BlockType type)
    {
        blockType = type;
        anim.SetInteger(Parameter.BlockType, (int)type);
    }

    public void RunOffense()
    {
        if (match.turnover)
        {
            ChaseAfterTurnover();
            return;
        }
        if (match.ballState == BallState.InAirDeflected && isGoingForThrownBall)
            target = BallLocation with { Y = 0 };
        else if (match.ballState == BallState.InAirToss && Game.IsPitchPlay && this == Game.HandoffTarget)
            SetCatchType(Location.X < match.ballOnHash ? CatchAnimation.CatchType7 : CatchAnimation.CatchType8);
        else if (isGoingForThrownBall && !disableRotation && match.ballState != BallState.OnGround)
            AttemptCatch();
        else
            PlayAwayFromBall();
        // Or he would take a loose ball at his feet for a point of his route that he has reached.
        if (match.ballState == BallState.KickHitGround)
            return;
        FollowRoute();
        if (play.playType == PlayType.Pass && !isGoingForThrownBall)
            StayInBounds();
    }

    void PlayAwayFromBall()
    {
        if (GiveUpCatch())
        {
            ResetIK();
        }
        else if (isEngagedInBlock)
        {
            block!.Hold();
        }
        else if (match.ballState == BallState.KickHitGround || players.ballThrown && match.onsideKick)
        {
            ChaseBall();
        }
        else if (players.ballThrown && play.playType == PlayType.Punt)
        {
            CoverPunt();
        }
        // A back who had stayed in to block may be thrown to, and then stays under the ball. A passer may lie where he was hit.
        else if (lookForBlockers && !isGoingForThrownBall && !IsDown)
        {
            SearchForBlock();
        }
    }

    /// <summary>He keeps his lane until he is near, or the returner would run round all of them.</summary>
    void CoverPunt()
    {
        const float Near = 5;
        ChaseBall();
        if (DistanceTo(players.passDestination) > Near)
            target = new(startingPos.X, 0, players.passDestination.Z);
    }

    /// <summary>Whatever had made him stop, a loose ball gets him going again.</summary>
    void ChaseBall()
    {
        target = match.ballState == BallState.Kick && !match.onsideKick ? players.passDestination : BallLocation;
        reachedGoal = false;
        if (!isTackled && tackleType == TackleType.NoTackleType)
            SetDisableRotation(false);
    }

    void FollowRoute()
    {
        if (reachedGoal)
        {
            if (!isGoingForThrownBall)
                target = Location;
        }
        else if (isGoingForThrownBall)
        {
            if (DistanceTo(target) <= radiusOfSatisfaction)
                WaitForPass();
        }
        else if (HasReachedPoint() || IsPassedInSet || IsPassedInGap)
        {
            AdvanceOnRoute();
        }
    }

    /// <summary>He doesn't turn back for a point that he has just run past, nor insist on one while he dodges somebody.</summary>
    bool HasReachedPoint()
    {
        const float Near = 1.5f, NearToPull = .55f;
        var distance = DistanceTo(target);
        // The first step of a pull leads back. If it counted as behind him already, he would run into his teammates.
        if (IsLineman && Route.IsPull(path))
            return distance <= NearToPull;
        return distance <= (isLocalAvoiding ? Near : radiusOfSatisfaction)
            || distance < Near && blockType != BlockType.PassBlockBegin && Alignment(target) < 0;
    }

    void WaitForPass()
    {
        reachedGoal = true;
        Face(Quarterback.Location);
        if (match.ballState != BallState.InAirDeflected)
            target = Location;
        ResetSpeedFloat();
    }

    void AdvanceOnRoute()
    {
        const float RunOnDistance = 2;
        Route.Advance();
        var runsPassRoute = blockType == BlockType.None && play.playType == PlayType.Pass;
        if (runsPassRoute)
            anim.SetBool(Parameter.AllowPivot, true);
        if (!Route.HasEnded)
        {
            if (coveringPlayerScript && Location.Z > match.ballOn)
                coveringPlayerScript.stunDur = GetStunDuration(coveringPlayerScript.agility);
            HeadForNextPoint();
            return;
        }
        if (Game.IsPitchPlay && this == Game.HandoffTarget)
        {
            // The ball is still on its way, and has to find him running.
            target = Location + trans.Forward * RunOnDistance;
            return;
        }
        speedMod = 0;
        if (runsPassRoute)
        {
            target = new(OppositeSide, 0, Location.Z + random.Float(0, 3));
        }
        else if (blockType == BlockType.QBOnRunPlay)
        {
            Arrive();
            SetDisableRotation(true, TurnLock.Handoff);
            lookForBlockers = false;
        }
        else
        {
            if (blockType == BlockType.PassBlockBegin)
                FinishPassSet();
            turnSpeed = FreeBlockerTurnSpeed;
            lookForBlockers = true;
        }
    }

    void HeadForNextPoint()
    {
        target = Route.NextPoint;
        speedMod = Route.SpeedMod;
    }

    /// <summary>Of a receiver's route. Null until he is near his last cut.</summary>
    public (Vector3 Start, Vector3 Direction)? FindLastLeg() =>
        blockType == BlockType.None && Game.IsPass ? Route.FindLastLeg(trans) : null;

    /// <summary>The scramble drill: a receiver who is about to run out of field crosses back over it.</summary>
    void StayInBounds()
    {
        const float TurningTime = .2f;
        var next = Location + rigidbd.Velocity * TurningTime;
        if (next.Z > Field.DeepLimit)
            target = new(OppositeSide, 0, Field.DeepestRun - random.Float(0, 4.3f));
        else if (MathF.Abs(next.X) > SideLimit)
            target = new(OppositeSide, 0, MathF.Max(match.ballOn, Location.Z + random.Float(0, 10)));
    }

    void ChaseAfterTurnover()
    {
        if (isEngagedInBlock && Move == RunnerAction.None)
            block!.FightOff(this);
        else if (IsShocked)
            target = Location;
        else if (!CheckForBeginTackle() && !CheckForApplyTackle())
            target = Carrier is { } carrier
                ? PursuitPoint(carrier, -Vector3.UnitZ, Field.DeepLimit, leads: carrier.anim.GetFloat(Parameter.Speed) != 0)
                : BallLocation;
        if (DistanceTo(target) <= radiusOfSatisfaction)
            target = Location;
    }
}
