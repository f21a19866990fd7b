namespace Engine;

/// <summary>An ease-out interpolation. The target changes at once; only the drawn value follows.</summary>
struct Tween(float value)
{
    float from = value;
    double start;
    float length;

    public float Target { get; private set; } = value;

    public void To(float target, float seconds, double now)
    {
        from = At(now);
        Target = target;
        start = now;
        length = seconds;
    }

    public readonly float At(double now)
    {
        if (now >= start + length)
            return Target;
        var rest = 1 - (float)((now - start) / length);
        return Target + (from - Target) * rest * rest;
    }
}
