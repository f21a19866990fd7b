using System;
using System.Collections;

namespace ZentrikFootball;

// Whom a free blocker goes for, and where he stands when there is nobody.
public sealed partial class PlayerAI
{
    /// <summary>The <see cref="distanceToBlocker"/> of a defender whom no blocker has picked.</summary>
    const float Unclaimed = 100;

    const int NoSlot = -1;

    /// <summary>Field units between the line and a man who may rush.</summary>
    const float AtTheLine = 1;

    const float BlockZoneRadius = 7, KickoffBlockRange = 12;

    /// <summary>For so many ticks the linemen hold a fan, each turned so many degrees further out than his neighbour.</summary>
    const int FanTicks = 50, FanStep = 15;

    /// <summary>The block zone is centered this far ahead of the ball carrier.</summary>
    static readonly Vector3 blockZoneOffset = new(0, 0, 2);

    /// <summary>On a defender: how far away the blocker was who picked him.</summary>
    float distanceToBlocker = Unclaimed;

    int posInBlockForm = NoSlot;
    bool inBlockZone = true;

    public void CheckBlockZone(float x, float y, float z) =>
        inBlockZone = !isEngagedInBlock && DistanceTo(new Vector3(x, y, z) + blockZoneOffset) < BlockZoneRadius;

    /// <summary>A person is running through the gap beside him while he still drops into his pass set.</summary>
    bool IsPassedInSet
    {
        get
        {
            const float GapWidth = 1.7f;
            return blockType == BlockType.PassBlockBegin && Side.Opponent.Control.Current is { isEngagedInBlock: false } rusher
                && rusher.IsUserControlled && rusher.Location.Z < match.ballOn && DistanceTo(rusher) < GapWidth;
        }
    }

    /// <summary>On a run somebody comes through the gap beside him while he still takes his step ahead.</summary>
    bool IsPassedInGap
    {
        get
        {
            const float GapWidth = .8f;
            if (!IsLineman || !Game.IsRun || lookForBlockers || Route.IsPull(path))
                return false;
            // Everybody asks in every decision, and a query would allocate.
            foreach (var rusher in Opponents)
                if (DistanceTo(rusher) is var distance and < GapWidth && NeedsBlocking(rusher, distance))
                    return true;
            return false;
        }
    }

    void FinishPassSet()
    {
        SetBlockType(BlockType.PassBlockNormal);
        SetDisableRotation(true, TurnLock.PassSet);
        target = Location;
        Run(EnableNormalBlocking());
    }

    IEnumerator EnableNormalBlocking()
    {
        yield return null;
        SetBlockType(BlockType.MoveToBallHolder);
    }

    void SearchForBlock()
    {
        const float BesideRange = 1;
        // While nobody has the ball, the zone is parked off the field.
        if (!inBlockZone && Carrier)
        {
            reachedGoal = false;
            target = players.blockZone.Position + blockZoneOffset;
            return;
        }
        SetDisableRotation(false);
        if (FindBlockTarget() is not { } point)
        {
            WaitForWork();
            return;
        }
        target = point;
        reachedGoal = false;
        // Who comes through the gap meets a runner at once, and after a faked handoff the passer has his back to him.
        var isNeededBeside = (Game.IsRun || Game.IsPlayAction) && DistanceTo(blockTarget!) < BesideRange;
        if (match.playTimer >= FanTicks || !IsLineman || isNeededBeside || MathF.Abs(Alignment(point)) >= .75f)
            return;
        // Early on a lineman doesn't chase sideways: the five hold a fan.
        SetDisableRotation(true, TurnLock.Fan);
        SetRotation(new Vector3(0, (indexInFormation - Slot.Center) * FanStep * flipVal, 0));
        target = Location;
    }

    void WaitForWork()
    {
        switch (blockType)
        {
            case BlockType.PassBlockNormal:
                Arrive();
                SetRotation(offenseTowardsLoS);
                break;
            case BlockType.StayWhereYouAre:
                Arrive();
                break;
            case BlockType.MoveToBallHolder when Carrier is { } carrier:
                Escort(carrier);
                break;
            case BlockType.MoveToBallHolder:
                reachedGoal = false;
                target = BallLocation;
                break;
            default:
                target = Location;
                break;
        }
    }

    void Escort(PlayerAI carrier)
    {
        if (posInBlockForm == NoSlot)
        {
            reachedGoal = false;
            target = carrier.Location + new Vector3(0, 0, 2.5f);
            posInBlockForm = players.blockScript.FindBlockPosition(Location);
            return;
        }
        target = players.blockScript.blockPos[posInBlockForm].Position;
        var distance = DistanceTo(target);
        if (distance <= radiusOfSatisfaction && !reachedGoal)
        {
            Arrive();
            ResetSpeedFloat();
            anim.SetFloat(Parameter.Angle, 0);
            SetRotation(offenseTowardsLoS);
        }
        else if (distance > 1)
        {
            reachedGoal = false;
        }
    }

    /// <summary>A defender's decision after a teammate has won the ball.</summary>
    void BlockForReturn()
    {
        reachedGoal = false;
        if (FindBlockTarget() is { } point)
        {
            target = point;
        }
        else if (Carrier is not { } carrier)
        {
            target = BallLocation;
        }
        else if (posInBlockForm == NoSlot)
        {
            target = carrier.Location - new Vector3(0, 0, 3);
            posInBlockForm = players.blockScript.FindBlockPosition(Location);
        }
        else
        {
            var slot = players.blockScript.blockPos[posInBlockForm];
            target = slot.Position + slot.Forward * 2;
        }
    }

    void LeaveBlockFormation()
    {
        if (posInBlockForm != NoSlot)
            players.blockScript.blockPosFilled[posInBlockForm] = false;
        posInBlockForm = NoSlot;
    }

    /// <summary>Claims the nearest opponent who needs blocking, and returns the point at which to meet him.</summary>
    Vector3? FindBlockTarget()
    {
        var nearest = play.playType == PlayType.Kickoff ? KickoffBlockRange : Unclaimed;
        // A person gets past him sooner than a computer's man, and then he has to go after him.
        if (blockTarget is { IsUserControlled: true })
            blockTarget.distanceToBlocker = Unclaimed;
        blockTarget = null;
        foreach (var opponent in Opponents)
        {
            var distance = DistanceTo(opponent);
            if (distance >= nearest || !NeedsBlocking(opponent, distance))
                continue;
            blockTarget = opponent;
            nearest = distance;
        }
        if (!blockTarget)
            return null;
        blockTarget.distanceToBlocker = nearest;
        return blockTarget.Location + blockTarget.trans.Forward * (nearest * LeadOn(blockTarget));
    }

    /// <summary>How far ahead of an opponent he aims, for each unit of distance.</summary>
    float LeadOn(PlayerAI opponent)
    {
        const float ReturnLead = .5f, PassRushLead = .6f, RunLead = .8f, ShuffleSpeed = .1f;
        if (match.turnover)
            return ReturnLead;
        if (IsPassBeforeThrow)
            return PassRushLead;
        var isShuffling = MathF.Max(opponent.anim.GetFloat(Parameter.Right), opponent.anim.GetFloat(Parameter.Forward)) > ShuffleSpeed;
        return opponent.IsInLocomotion() || isShuffling ? RunLead : 0;
    }

    bool NeedsBlocking(PlayerAI opponent, float distance) =>
        !opponent.isEngagedInBlock && !opponent.IsDown && opponent.mainGO != inBlockWith && opponent.tackleType == TackleType.NoTackleType
        && (match.turnover || opponent.inBlockZone && distance < opponent.distanceToBlocker)
        && (players.convergeOnBall || opponent.IsRushing);

    /// <summary>Whatever a person's man was called to do: at the line, or past it, he is after the ball.</summary>
    bool IsRushing => defType == DefenseType.Blitz || IsUserControlled && Location.Z < match.ballOn + AtTheLine;
}
