using System;

namespace ZentrikFootball;

// A defender's decision: pursuit, kick returns, and playing the ball in the air.
public sealed partial class PlayerAI
{
    /// <summary>How near a returner has to be to settle under a kick.</summary>
    const float KickArrivalRadius = radiusOfSatisfaction + .4f;

    /// <summary>How often a screen takes the defense by surprise. After that it would win on every down.</summary>
    const int MostSurprises = 5;

    bool IsReturner => defType == DefenseType.PuntKickReceive;

    /// <summary>A returner lets a punt bounce that comes down deeper than he can reach: it may still run into the end zone.</summary>
    bool IsPuntOutOfReach => play.playType == PlayType.Punt && players.passDestination.Z >= Field.DeepestPuntReturn + .4f;

    /// <summary>What goes on in a player while a user steers him, so that he isn't left behind when the user goes on to another.</summary>
    public void RunSteered()
    {
        if (!onOffense)
            CountReaction();
        else if (match.turnover && isEngagedInBlock && Move == RunnerAction.None)
            block!.FightOff(this);
    }

    public void RunDefense()
    {
        var isBeaten = stunDur >= 0;
        CountReaction();
        if (isBeaten)
            return;
        ChooseDefensiveTarget();
        if (isEngagedInBlock && Move == RunnerAction.None)
        {
            target = inBlockWithScript!.Location;
            Face(target);
        }
        reachedGoal = DistanceTo(target) <= radiusOfSatisfaction;
        if (reachedGoal)
            target = Location;
    }

    void ChooseDefensiveTarget()
    {
        if (match.turnover && Carrier == this)
            RunInOpenField(ReturnerGoal);
        else if (match.turnover)
            BlockForReturn();
        else if (match.ballState == BallState.InAirDeflected && isGoingForThrownBall)
            target = BallLocation with { Y = 0 };
        else if (IsReturner && play.playType == PlayType.Punt && !players.ballThrown)
            Arrive();
        // The kickers may take a kickoff as well, so nobody leaves one that has come down to the returner alone.
        else if (match.ballState == BallState.KickHitGround
            && (IsReturner && !IsPuntOutOfReach || play.playType == PlayType.Kickoff || match.fumbleOccured))
            ChaseBall();
        else if (!CheckForBeginTackle() && !CheckForApplyTackle())
            PlayAssignment();
    }

    void PlayAssignment()
    {
        if (killBH && Carrier is { } carrier && !isEngagedInBlock)
            Pursue(carrier);
        else if (match.ballState == BallState.Kick && play.playType == PlayType.Kickoff)
            FieldKickoff();
        else if (match.ballState == BallState.Kick && play.playType == PlayType.Punt)
            FieldPunt();
        else if (match.ballState == BallState.InAirPass)
            DefendPass();
        // A handoff counts as thrown too, but who comes through his gap then goes after the runner.
        else if (players.ballThrown && !(Game.IsRun && defType == DefenseType.Blitz))
            return;
        else if (FindKnownPass() is { } landing)
            target = landing;
        else if (defType == DefenseType.ZoneCoverage)
            RunZoneDefense();
        else if (defType == DefenseType.ManCoverage)
            RunManDefense();
        else if (defType == DefenseType.Blitz)
            Rush();
    }

    void Rush()
    {
        if (DistanceTo(target) > radiusOfSatisfaction)
            return;
        killBH = true;
        target = BallLocation;
    }

    void Pursue(PlayerAI carrier)
    {
        const int DropBackTicks = 50;
        var isStanding = carrier.IsInIdle || carrier.IsQBInPocket && !players.isPasserOnTheRun
            || play.playType == PlayType.Pass && match.playTimer < DropBackTicks;
        target = PursuitPoint(carrier, Vector3.UnitZ, FieldObjectsManager.GOAL_LINE - .5f, leads: !isStanding);
    }

    /// <summary>The pursuit angle: from behind he aims far ahead of the carrier, from in front straight at him.</summary>
    /// <param name="downfield">The direction in which the carrier wants to go.</param>
    Vector3 PursuitPoint(PlayerAI carrier, Vector3 downfield, float deepLimit, bool leads)
    {
        // For each unit of distance: along his facing, and downfield for a pursuer who is level with him.
        const float FacingLead = .5f, DownfieldLead = 1.5f;
        if (carrier.isTackled)
            return Location;
        var point = carrier.Location;
        if (leads)
        {
            var inFront = Vector3.Dot(downfield, carrier.DirectionTo(Location));
            point += (carrier.trans.Forward * FacingLead + downfield * ((1 - inFront) * DownfieldLead)) * DistanceTo(carrier);
        }
        return InsideField(point, deepLimit);
    }

    void FieldKickoff()
    {
        const float Deepest = FieldObjectsManager.BACK_OF_ENDZONE_NORTH - 3 * FieldObjectsManager.ONE_YARD_LENGTH;
        var distance = DistanceTo(target);
        var landing = players.passDestination;
        var lane = IsReturner || match.onsideKick ? 0 : path[1];
        target = InsideSidelines(new(landing.X + lane, 0, Math.Clamp(landing.Z, 0, Deepest)));
        // The distance is to last decision's target; only who is near the new one too may be put on it.
        if (MathF.Max(distance, DistanceTo(target)) < KickArrivalRadius)
            SettleUnderBall();
        CheckForInt();
    }

    void FieldPunt()
    {
        const float Deepest = Field.DeepestPuntReturn;
        if (!hasReactedToPass)
        {
            ReactToBallInAir();
        }
        else if (isGoingForThrownBall)
        {
            target = target.Z > Deepest ? new(target.X, 0, Deepest) : InsideSidelines(target);
            if (DistanceTo(target) < KickArrivalRadius)
                SettleUnderBall();
        }
        if (!IsPuntOutOfReach)
            CheckForInt();
    }

    /// <summary>
    /// Until a screen is caught, only the receiver's own man goes for it. The others keep to what they were doing, or they would all be at
    /// the receiver before his blockers. Once it has beaten them a few times, they expect it.
    /// </summary>
    bool IsFooledByScreen => play.savedOffPlay.playConcept == PlayConcept.Screen_Pass && players.passDestination.Z < match.ballOn
        && players.passTargetScript is { } receiver && coverageOn != receiver && TimesBeatenBy(receiver) < MostSurprises;

    void DefendPass()
    {
        if (IsFooledByScreen)
            return;
        if (!hasReactedToPass)
        {
            ReactToBallInAir();
        }
        else if (isGoingForThrownBall)
        {
            if (DistanceTo(target) <= radiusOfSatisfaction)
                SettleUnderBall();
            CheckForInt();
        }
    }

    void ReactToBallInAir()
    {
        hasReactedToPass = true;
        var isShield = play.playType == PlayType.Punt && indexInFormation != Slot.Returner;
        var spot = isShield ? SpotAheadOfReturner() : players.passDestination;
        Run(GotoCatchPosDelay(spot.X, spot.Y, spot.Z));
    }

    /// <summary>His place in the line that shields the returner of a punt. They stand in it in the order in which they lined up.</summary>
    Vector3 SpotAheadOfReturner()
    {
        const float Lead = 8 * FieldObjectsManager.ONE_YARD_LENGTH, Spacing = 1, LineCenterLimit = SideLimit - Slot.Count / 2 * Spacing;
        var landing = players.passDestination;
        var place = Teammates.Count(teammate => teammate.startingPos.X < startingPos.X) - Slot.Count / 2;
        return new(Math.Clamp(landing.X, -LineCenterLimit, LineCenterLimit) + place * Spacing, 0, landing.Z - Lead);
    }

    void SettleUnderBall()
    {
        ResetSpeedFloat();
        if (!physics.IsAnyBodyWithin(rigidbd, target, 2 * ShoulderHalfWidth))
            trans.Position = target with { Y = 0 };
        Arrive();
        FaceBall();
    }

    static Vector3 InsideSidelines(Vector3 point)
    {
        const float Sideline = FieldObjectsManager.RIGHT_OUT_OF_BOUNDS;
        return MathF.Abs(point.X) > Sideline - .5f ? point with { X = MathF.CopySign(Sideline - 1, point.X) } : point;
    }
}
