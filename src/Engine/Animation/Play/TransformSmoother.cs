namespace Engine;

/// <summary>
/// Lets the visible body trail its object. Game code and physics move and turn the object in steps;
/// the body covers them smoothly.
/// </summary>
sealed class TransformSmoother(Transform root)
{
    /// <summary>Field units. Longer moves are not smoothed.</summary>
    const float TeleportDistance = 1;

    /// <summary>Time constant of the smoothing, in seconds.</summary>
    const float SmoothTime = .05f;

    /// <summary>Largest yaw offset in degrees; from 180 on the body would turn the other way.</summary>
    const float MaxTwist = 170;

    // The position at the end of the last frame, the last physics step's displacement, and the remaining offset.
    Vector3 settled, pushed, moved;
    float settledYaw, twisted;

    /// <summary>Drops all offsets.</summary>
    public void Reset()
    {
        pushed = default;
        moved = default;
        twisted = 0;
        RecordFrameEnd();
    }

    public void RecordPhysicsStep()
    {
        pushed = UnlessTeleport(root.Position - settled);
        settled = root.Position;
    }

    /// <summary>Call before root motion: any movement up to here came from game code.</summary>
    public void RecordGameMoves(float seconds)
    {
        // Nothing is smoothed while time is paused.
        if (seconds <= 0)
            return;
        moved = UnlessTeleport(moved - (root.Position - settled));
        twisted = Math.Clamp(twisted - Angles.Delta(settledYaw, root.EulerAngles.Y), -MaxTwist, MaxTwist);
    }

    public void RecordFrameEnd()
    {
        settled = root.Position;
        settledYaw = root.EulerAngles.Y;
    }

    /// <param name="sincePhysics">Fraction of a physics step since the last one.</param>
    /// <returns>The body's world offset from its object, and its yaw offset in degrees.</returns>
    public (Vector3 Offset, float Yaw) Advance(float seconds, float sincePhysics)
    {
        var left = MathF.Exp(-seconds / SmoothTime);
        moved = (moved * left).Flushed();
        twisted = (twisted * left).Flushed();
        return (pushed * (sincePhysics - 1) + moved, twisted);
    }

    static Vector3 UnlessTeleport(Vector3 offset) => offset.LengthSquared() < TeleportDistance * TeleportDistance ? offset : default;
}
