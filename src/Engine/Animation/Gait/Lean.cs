namespace Engine;

/// <summary>A body balances along the sum of gravity and push: into a start, against a stop, to the inside of a turn.</summary>
sealed class Lean
{
    const float Steepest = 27, Backwards = 0.65f;

    public readonly Quaternion Turned = Quaternion.Identity;

    /// <summary>Where the head end of an upright line points now; 1 long.</summary>
    public readonly Vector3 Up = Vector3.UnitY;

    /// <param name="push">Acceleration to his right and ahead.</param>
    /// <param name="speedAhead">He leans back to brake, and only while he still has speed to lose.</param>
    public Lean(Vector2 push, float speedAhead)
    {
        if (push.Y < 0)
            push.Y *= Math.Clamp(speedAhead / 3, 0, 1) * Backwards;
        var strength = push.Length();
        if (strength < 0.01f)
            return;
        var angle = MathF.Min(MathF.Atan2(strength, 9.81f) * 180 / MathF.PI, Steepest);
        Turned = Turn.Of(angle * push.Y / strength, 0, angle * push.X / strength);
        Up = Vector3.Transform(Vector3.UnitY, Turned);
    }
}
