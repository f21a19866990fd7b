using System;

namespace ZentrikFootball;

// The ball carrier: finding the hole, and cutting away from tacklers.
public sealed partial class PlayerAI
{
    /// <summary>The line of scrimmage is probed in narrow lanes, with the ball in the middle one.</summary>
    const int Lanes = 75, MiddleLane = Lanes / 2;

    const float LaneWidth = .3f;

    /// <summary>Where a runner heads in the open field, and a returner: well inside the end zones.</summary>
    const float RunnerGoal = 52, ReturnerGoal = -2;

    /// <summary>What stands in a lane; the value is what the lane adds to its neighbours' score.</summary>
    enum Lane { Defender, Blocker, Teammate, Open }

    /// <summary>A quarterback who picks up a fumble leaves his pocket, and the slow steps of a handoff.</summary>
    public void ForgetPlay()
    {
        speed = savedSpeed;
        SetStance(StanceAnimation.NoStance);
    }

    public void RunOffenseBH()
    {
        const float PocketDepth = .4f, BackfieldDepth = .2f;
        if (IsQB && !match.forceQBScamble && !match.fumbleOccured)
        {
            if (play.playType == PlayType.Pass && Location.Z < match.ballOn - PocketDepth)
            {
                PlayInPocket();
                return;
            }
        }
        // Whoever has caught a pass there is far outside, and would run back along the line to the holes.
        else if (Location.Z < match.ballOn - BackfieldDepth && !(play.playType == PlayType.Pass && players.ballThrown))
        {
            target = FindHole();
            if (IsQB)
                anim.SetInteger(Parameter.Stance, 0);
            return;
        }
        if (IsQB && Location.Z < match.ballOn && !match.fumbleOccured)
            return;
        speedMod = 0;
        RunInOpenField(RunnerGoal);
    }

    /// <summary>Straight for the goal, or almost at a right angle away from a tackler ahead.</summary>
    void RunInOpenField(float goalZ)
    {
        const float CutAngle = 80;
        if (FindPotTacklers() is not { IsOnBothSides: false, First: { } tackler } || tackler.Location == Location)
        {
            target = new(Location.X, 0, goalZ);
            return;
        }
        var cutsClockwise = tackler.Location.X < Location.X != match.turnover;
        pivotTrans.LookAt(tackler.Location);
        pivotTrans.Rotation = Angles.ToRotation(0, cutsClockwise ? CutAngle : -CutAngle, 0) * pivotTrans.Rotation;
        target = (Location + pivotTrans.Forward) with { Y = 0 };
    }

    Threat FindPotTacklers()
    {
        const float RunRange = 3, ReturnRange = 5;
        var threat = default(Threat);
        foreach (var opponent in Opponents)
        {
            var isThreat = match.turnover
                ? opponent.Location.Z < Location.Z && DistanceTo(opponent) < ReturnRange
                : opponent.Location.Z > Location.Z && DistanceTo(opponent) < RunRange && !opponent.isEngagedInBlock;
            if (isThreat)
                threat = threat.With(opponent, Location.X);
        }
        return threat;
    }

    /// <summary>The point that a runner behind the line aims at.</summary>
    Vector3 FindHole()
    {
        var ownLane = (int)MathF.Floor((Location.X - LaneX(0)) / LaneWidth) + 1;
        var designed = play.runnerHoleOffset == 0 ? ownLane : MiddleLane + play.runnerHoleOffset * flipVal;
        var lane = BestLaneAround(Math.Clamp(designed, 0, Lanes - 1));
        // For a hole far to the side he moves along the line first.
        var lanesAway = Math.Abs(ownLane - lane);
        var depthAllowance = lanesAway < 3 ? 0 : lanesAway * LaneWidth;
        return new(LaneX(lane), 0, MathF.Max(match.ballOn - depthAllowance + .1f, Location.Z));
    }

    int BestLaneAround(int center)
    {
        const int Window = 4, GoodHole = 10, Bounce = 3;
        var first = Math.Max(center - Window, 0);
        var last = Math.Min(center + Window, Lanes - 1);
        // Only the window and its neighbours can decide, so only they are probed.
        Span<Lane> lanes = stackalloc Lane[Lanes];
        for (var lane = Math.Max(first - 2, 0); lane <= Math.Min(last + 2, Lanes - 1); lane++)
            lanes[lane] = Probe(lane);

        var best = 0;
        var bestScore = int.MinValue;
        for (var lane = first; lane <= last; lane++)
        {
            var score = HoleScore(lanes, lane);
            if (score == 0 && lane > center)
                break;
            // Without a designed hole the window moves with him: always taking the leftmost would lead him along the whole line.
            var winsTie = score == bestScore && play.runnerHoleOffset == 0 && lane <= center;
            if (score > 0 && (score > bestScore || winsTie))
                bestScore = score;
            else if (score > 0 || lane == center)
                continue;
            best = lane;
        }
        if (bestScore >= GoodHole)
            return best;
        return center < MiddleLane ? Math.Max(first - Bounce, 0) : Math.Min(last + Bounce, Lanes - 1);
    }

    static int HoleScore(ReadOnlySpan<Lane> lanes, int lane) => lane is >= 2 and <= Lanes - 4 && lanes[lane] == Lane.Open
        ? (int)lanes[lane - 2] + (int)lanes[lane - 1] + (int)lanes[lane + 1] + (int)lanes[lane + 2]
        : 0;

    Lane Probe(int lane)
    {
        if (FirstInLane(LaneX(lane)) is not { } player || player == this)
            return Lane.Open;
        return !player.onOffense ? Lane.Defender : player.isEngagedInBlock ? Lane.Blocker : Lane.Teammate;
    }

    /// <summary>
    /// Only the middle of a body closes a lane. At its full width there is never a gap between two linemen, and every inside run would
    /// bounce outside.
    /// </summary>
    PlayerAI? FirstInLane(float x)
    {
        const float SetBack = 1.5f, Length = 2.75f, ClosingPart = .4f;
        var nearest = Length;
        PlayerAI? first = null;
        foreach (var player in players.Everyone)
        {
            var depth = player.Location.Z - (match.ballOn - SetBack);
            var isInLane = MathF.Abs(player.Location.X - x) < player.capCollider.Radius * ClosingPart;
            if (isInLane && player.capCollider.IsActiveAndEnabled && depth >= 0 && depth < nearest)
                (first, nearest) = (player, depth);
        }
        return first;
    }

    float LaneX(int lane) => match.ballOnHash + (lane - MiddleLane) * LaneWidth;
}
