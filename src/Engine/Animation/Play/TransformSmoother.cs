namespace Engine;

/// <summary>
/// How the visible body catches up with its object. Rules and physics move a man in steps: they push him on, put him on a spot, turn
/// him round to face somebody. What one sees of him makes up for it bit by bit.
/// </summary>
sealed class TransformSmoother(Transform man)
{
    /// <summary>Field units. From further away he was put somewhere, and is there at once.</summary>
    const float TeleportDistance = 1;

    /// <summary>Seconds until a third is left of what the rules did to him at once.</summary>
    const float SmoothTime = .05f;

    /// <summary>Degrees that a body hangs behind at most; from half a turn on it would come round the other way.</summary>
    const float MaxTwist = 170;

    // Where he was when everybody had had his say, what the last physics step did to him, and what is left of all else.
    Vector3 settled, pushed, moved;
    float settledYaw, twisted;

    /// <summary>He is where he is, whatever was about to happen to him.</summary>
    public void Reset()
    {
        (pushed, moved, twisted) = (default, default, 0);
        RecordFrameEnd();
    }

    public void RecordPhysicsStep()
    {
        pushed = UnlessTeleport(man.Position - settled);
        settled = man.Position;
    }

    /// <summary>Before his own movement takes him on: all that has happened until now others have done.</summary>
    public void RecordGameMoves(float seconds)
    {
        // While time stands still he is where he is put.
        if (seconds <= 0)
            return;
        moved = UnlessTeleport(moved - (man.Position - settled));
        twisted = Math.Clamp(twisted - Angles.Between(settledYaw, man.EulerAngles.Y), -MaxTwist, MaxTwist);
    }

    public void RecordFrameEnd() => (settled, settledYaw) = (man.Position, man.EulerAngles.Y);

    /// <param name="sincePhysics">How much of the last physics step has gone by.</param>
    /// <returns>How far the body is off its object, in the world, and how many degrees it is turned away to his right.</returns>
    public (Vector3 Direction, float Yaw) Advance(float seconds, float sincePhysics)
    {
        var left = MathF.Exp(-seconds / SmoothTime);
        (moved, twisted) = (moved * left, twisted * left);
        return (pushed * (sincePhysics - 1) + moved, twisted);
    }

    static Vector3 UnlessTeleport(Vector3 way) => way.LengthSquared() < TeleportDistance * TeleportDistance ? way : default;
}
