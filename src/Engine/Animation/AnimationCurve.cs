namespace Engine;

/// <summary>A value over time, interpolated between keys and constant beyond the first and the last.</summary>
/// <param name="isEased">The curve is flat at every key instead of piecewise linear.</param>
/// <param name="keys">At least one, in ascending order of time.</param>
public sealed class AnimationCurve(bool isEased, params (float Time, float Value)[] keys)
{
    public static AnimationCurve Constant(float value) => new(isEased: false, (0, value));

    /// <summary>Over the time from 0 to 1.</summary>
    public static AnimationCurve Linear(float from, float to) => new(isEased: false, (0, from), (1, to));

    /// <inheritdoc cref="Linear"/>
    public static AnimationCurve EaseInOut(float from, float to) => new(isEased: true, (0, from), (1, to));

    public float Evaluate(float time)
    {
        var next = Array.FindIndex(keys, key => key.Time > time);
        if (next <= 0)
            return next == 0 ? keys[0].Value : keys[^1].Value;
        var from = keys[next - 1];
        var to = keys[next];
        var t = (time - from.Time) / (to.Time - from.Time);
        return float.Lerp(from.Value, to.Value, isEased ? t * t * (3 - 2 * t) : t);
    }
}
