using System.Collections;

namespace ZentrikFootball;

// Steering round other players without path finding.
public sealed partial class PlayerAI
{
    /// <summary>A fan of feelers: offset of the origin sideways and back, sideways slant, and length. A later hit wins.</summary>
    static readonly (float Aside, float Back, float Slant, float Length)[] feelers =
        [(0, 0, 0, 1), (-.2f, .1f, -.8f, .6f), (-.1f, 0, -.2f, 1), (.1f, 0, .2f, 1), (.2f, .1f, .8f, .6f)];

    /// <summary>No feeler reaches a player who stands further away than this.</summary>
    const float FeelerRange = 1.7f;

    static readonly Wait firstNudgeDelay = GameTick.Wait(10), nextNudgeDelay = GameTick.Wait(5);

    bool RunsThroughTraffic =>
        anim.GetBool(Parameter.ControlledByUser) || IsQB || (onOffense
            ? anim.GetInteger(Parameter.PlayType) == (int)PlayType.Run || blockType != BlockType.None && IsPassBeforeThrow
            : defType == DefenseType.Blitz);

    /// <summary>Bends the direction hard to one side when somebody is in the way, and says whether it did.</summary>
    public bool LocalAvoidance(ref Vector3 lookDir)
    {
        const float Swerve = 30;
        if (RunsThroughTraffic || !physics.IsAnyBodyWithin(rigidbd, Location, FeelerRange))
            return false;
        var direction = lookDir.Normalized();
        var origin = Location + Vector3.UnitY + direction * .2f;
        var side = IsStrafing ? trans.Forward : trans.Right;
        PlayerAI? obstacle = null;
        foreach (var (aside, back, slant, length) in feelers)
        {
            var hit = PlayerOnRay(origin + side * aside - direction * back, (direction + side * slant).Normalized(), length);
            if (hit && NeedToAvoid(hit))
                obstacle = hit;
        }
        if (!obstacle)
            return false;
        var isToTheRight = Vector3.Dot(trans.Right, obstacle.Location + obstacle.trans.Forward * .6f - Location) > 0;
        lookDir += side * (isToTheRight ? -Swerve : Swerve);
        // His side turns with him, so without a limit he would go round in a circle: he dodges at a right angle at most.
        if (!IsStrafing && Vector3.Dot(lookDir, direction) < 0)
            lookDir = trans.Forward - direction * Vector3.Dot(trans.Forward, direction);
        if (AllowPivot)
            Run(TempDisablePivoting());
        return true;
    }

    PlayerAI? PlayerOnRay(Vector3 origin, Vector3 direction, float length) =>
        physics.RayCast(origin, direction, length, layerMask, out var hit) ? hit.Collider!.Get<PlayerAI>() : null;

    bool NeedToAvoid(PlayerAI defender)
    {
        if (defender == this)
            return false;
        if (IsStrafing)
            return true;
        if (defender == Carrier)
            return onOffense && defender.IsQBInPocket; // his drop may cross a back's route
        if (defender.isLocalAvoiding || onOffense && blockType != BlockType.None && defender == blockTarget)
            return false;
        return defender.Alignment(Location) > .6f;
    }

    /// <summary>Keeps pushing two players apart for as long as they are stuck on each other.</summary>
    IEnumerator LocalAvoidanceFailSafe(PlayerAI collidingPlayer)
    {
        yield return firstNudgeDelay;
        while (!play.playOver && DistanceTo(collidingPlayer) < radiusOfSatisfaction)
        {
            NudgeCollidingPlayerAway(collidingPlayer);
            yield return nextNudgeDelay;
        }
    }

    void NudgeCollidingPlayerAway(PlayerAI collidingPlayer)
    {
        const float Nudge = .03f;
        var towards = collidingPlayer.Location == Location ? trans.Right : DirectionTo(collidingPlayer.Location);
        var slide = trans.Right * (Vector3.Dot(trans.Right, towards) < 0 ? -Nudge : Nudge);
        trans.Position += slide - towards * Nudge;
        collidingPlayer.trans.Position += slide + towards * Nudge;
    }
}
