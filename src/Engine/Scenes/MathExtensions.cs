namespace Engine;

/// <summary>Small helpers for moving values and vectors.</summary>
public static class MathExtensions
{
    /// <summary>The unit vector, or zero for a vector too short to have a direction.</summary>
    public static Vector3 Normalized(this Vector3 vector)
    {
        var length = vector.Length();
        return length > 1e-5f ? vector / length : Vector3.Zero;
    }

    /// <summary>Zero for a negligible vector. Exponential decay never gets there, and ends in denormal numbers, which are slow.</summary>
    public static Vector3 Flushed(this Vector3 vector) => vector.LengthSquared() < 1e-12f ? default : vector;

    public static Vector2 Flushed(this Vector2 vector) => vector.LengthSquared() < 1e-12f ? default : vector;

    public static float Flushed(this float value) => MathF.Abs(value) < 1e-6f ? 0 : value;

    /// <summary>Moves a value towards a target by at most a step, without overshooting.</summary>
    public static float MovedTowards(this float value, float target, float step) => value + Math.Clamp(target - value, -step, step);
}
