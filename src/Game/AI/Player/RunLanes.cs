using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The holes in the line of scrimmage. It is probed in narrow lanes, with the ball in the middle one.</summary>
static class RunLanes
{
    const int Lanes = 75, MiddleLane = Lanes / 2;
    const float LaneWidth = .3f;

    /// <summary>What stands in a lane; the value is what the lane adds to its neighbours' score.</summary>
    enum Lane { Defender, Blocker, Teammate, Open }

    /// <summary>The point that a runner behind the line aims at.</summary>
    public static Vector3 FindHole(PlayerAI runner)
    {
        var position = runner.trans.Position;
        var ownLane = (int)MathF.Floor((position.X - LaneX(0)) / LaneWidth) + 1;
        var designed = Play.runnerHoleOffset == 0 ? ownLane : MiddleLane + Play.runnerHoleOffset * PlayerAI.flipVal;
        var lane = BestLaneAround(Math.Clamp(designed, 0, Lanes - 1), runner);
        // For a hole far to the side he moves along the line first.
        var lanesAway = Math.Abs(ownLane - lane);
        var depthAllowance = lanesAway < 3 ? 0 : lanesAway * LaneWidth;
        return new(LaneX(lane), 0, MathF.Max(Match.ballOn - depthAllowance + .1f, position.Z));
    }

    static int BestLaneAround(int center, PlayerAI runner)
    {
        const int Window = 4, GoodHole = 10, Bounce = 3;
        var first = Math.Max(center - Window, 0);
        var last = Math.Min(center + Window, Lanes - 1);
        // Only the window and its neighbours can decide, so only they are probed.
        Span<Lane> lanes = stackalloc Lane[Lanes];
        for (var lane = Math.Max(first - 2, 0); lane <= Math.Min(last + 2, Lanes - 1); lane++)
            lanes[lane] = Probe(lane, runner);

        var best = 0;
        var bestScore = int.MinValue;
        for (var lane = first; lane <= last; lane++)
        {
            var score = HoleScore(lanes, lane);
            if (score == 0 && lane > center)
                break;
            // Without a designed hole the window moves with him: always taking the leftmost would lead him along the whole line.
            var winsTie = score == bestScore && Play.runnerHoleOffset == 0 && lane <= center;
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

    static Lane Probe(int lane, PlayerAI runner)
    {
        if (FirstInLane(LaneX(lane)) is not { } player || player == runner)
            return Lane.Open;
        return !player.onOffense ? Lane.Defender : player.isEngagedInBlock ? Lane.Blocker : Lane.Teammate;
    }

    /// <summary>
    /// Only the middle of a body closes a lane. At its full width there is never a gap between two linemen, and every inside run would
    /// bounce outside.
    /// </summary>
    static PlayerAI? FirstInLane(float x)
    {
        const float SetBack = 1.5f, Length = 2.75f, ClosingPart = .4f;
        var start = Match.ballOn - SetBack;
        var nearest = Length;
        PlayerAI? first = null;
        foreach (var player in Players.Everyone)
        {
            var depth = player.trans.Position.Z - start;
            var isInLane = MathF.Abs(player.trans.Position.X - x) < player.capCollider.Radius * ClosingPart;
            if (isInLane && player.capCollider.IsActiveAndEnabled && depth >= 0 && depth < nearest)
                (first, nearest) = (player, depth);
        }
        return first;
    }

    static float LaneX(int lane) => Match.ballOnHash + (lane - MiddleLane) * LaneWidth;
}
