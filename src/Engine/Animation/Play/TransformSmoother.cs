namespace Engine;

/// <summary>
/// Lets the visible body trail its object. Game code and physics move and turn the object in steps;
/// the body covers them smoothly.
/// </summary>
sealed class TransformSmoother(Transform root)
{
    /// <summary>Field units. Longer moves are not smoothed.</summary>
    const float TeleportDistance = 1;

    /// <summary>Time constant in seconds of each of two filters in a row. A single one would start every step with a jerk.</summary>
    const float SmoothTime = .033f;

    /// <summary>Largest yaw offset in degrees.</summary>
    const float MaxTwist = 360 - AboutFace;

    /// <summary>A sudden turn of more degrees than this can be shown either way round.</summary>
    const float AboutFace = 130;

    /// <summary>Seconds for which earlier turns are remembered, and the degrees from which they count.</summary>
    const float TurnMemory = .8f, RecentTurnThreshold = 60;

    /// <summary>Degrees a second. Any faster and turning round looks like a pirouette.</summary>
    const float MaxTurnRate = 900;

    // The position at the end of the last frame, the last physics step's displacement, and the remaining offset.
    Vector3 settled, pushed, moved;
    float settledYaw, twisted, recentTurn;

    // The offsets after the first filter.
    Vector3 leadOffset;
    float leadTwist;

    /// <summary>Drops all offsets.</summary>
    public void Reset()
    {
        pushed = default;
        moved = default;
        twisted = 0;
        recentTurn = 0;
        leadOffset = default;
        leadTwist = 0;
        Settle();
    }

    public void RecordPhysicsStep()
    {
        pushed = UnlessTeleport(root.Position - settled);
        settled = root.Position;
    }

    /// <summary>Takes all movement since <see cref="Settle"/> as a step made by game code.</summary>
    /// <returns>The degrees by which the object was turned.</returns>
    public float RecordGameMoves(float seconds)
    {
        // Nothing is smoothed while time is paused.
        if (seconds <= 0)
            return 0;
        var step = root.Position - settled;
        moved = UnlessTeleport(moved - step);
        leadOffset = moved == default ? default : leadOffset - step;
        var turn = Angles.Delta(settledYaw, root.EulerAngles.Y);
        // An about-face that would complete a pirouette turns back instead.
        if (MathF.Abs(turn) > AboutFace && recentTurn * MathF.Sign(turn) > RecentTurnThreshold)
            turn -= MathF.CopySign(360, turn);
        recentTurn += turn;
        twisted = Math.Clamp(twisted - turn, -MaxTwist, MaxTwist);
        leadTwist = Math.Clamp(leadTwist - turn, -MaxTwist, MaxTwist);
        return turn;
    }

    /// <summary>Movement up to here needs no smoothing.</summary>
    public void Settle()
    {
        SettlePosition();
        settledYaw = root.EulerAngles.Y;
    }

    public void SettlePosition() => settled = root.Position;

    /// <param name="sincePhysics">Fraction of a physics step since the last one.</param>
    /// <returns>The body's world offset from its object, and its yaw offset in degrees.</returns>
    public (Vector3 Offset, float Yaw) Advance(float seconds, float sincePhysics)
    {
        var left = MathF.Exp(-seconds / SmoothTime);
        recentTurn = (recentTurn * MathF.Exp(-seconds / TurnMemory)).Flushed();
        leadOffset = (leadOffset * left).Flushed();
        leadTwist = (leadTwist * left).Flushed();
        moved = Vector3.Lerp(leadOffset, moved, left).Flushed();
        twisted = twisted.MovedTowards(float.Lerp(leadTwist, twisted, left), MaxTurnRate * seconds).Flushed();
        return (pushed * (sincePhysics - 1) + moved, twisted);
    }

    static Vector3 UnlessTeleport(Vector3 offset) => offset.LengthSquared() < TeleportDistance * TeleportDistance ? offset : default;
}
