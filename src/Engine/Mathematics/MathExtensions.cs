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

    /// <summary>Without its shorter component.</summary>
    public static Vector2 AlongLongerAxis(this Vector2 vector) =>
        MathF.Abs(vector.X) > MathF.Abs(vector.Y) ? vector with { Y = 0 } : vector with { X = 0 };

    /// <summary>Zero for a negligible vector. Exponential decay never gets there, and ends in denormal numbers, which are slow.</summary>
    public static Vector3 Flushed(this Vector3 vector) => vector.LengthSquared() < 1e-12f ? default : vector;

    public static Vector2 Flushed(this Vector2 vector) => vector.LengthSquared() < 1e-12f ? default : vector;

    public static float Flushed(this float value) => MathF.Abs(value) < 1e-6f ? 0 : value;

    /// <summary>Moves a value towards a target by at most a step, without overshooting.</summary>
    public static float MovedTowards(this float value, float target, float step) => value + Math.Clamp(target - value, -step, step);

    /// <summary>One step of a critically damped spring that takes about <paramref name="smoothTime"/> to reach its target.</summary>
    public static Vector3 SmoothDamped(this Vector3 value, Vector3 target, ref Vector3 velocity, float smoothTime, float seconds) => new(
        value.X.SmoothDamped(target.X, ref velocity.X, smoothTime, seconds),
        value.Y.SmoothDamped(target.Y, ref velocity.Y, smoothTime, seconds),
        value.Z.SmoothDamped(target.Z, ref velocity.Z, smoothTime, seconds));

    public static float SmoothDamped(this float value, float target, ref float velocity, float smoothTime, float seconds)
    {
        var frequency = 2 / smoothTime;
        var offset = value - target;
        var change = (velocity + frequency * offset) * seconds;
        var decay = MathF.Exp(-frequency * seconds);
        velocity = (velocity - frequency * change) * decay;
        return target + (offset + change) * decay;
    }
}
