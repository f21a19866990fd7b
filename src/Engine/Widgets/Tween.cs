namespace Engine;

/// <summary>A number on its way to another, fast at first. The new one counts at once; only the picture follows.</summary>
struct Tween(float value)
{
    float from = value;
    double start;
    float length;

    public float Target { get; private set; } = value;

    public void To(float target, float seconds, double now) => (from, Target, start, length) = (At(now), target, now, seconds);

    public readonly float At(double now)
    {
        if (now >= start + length)
            return Target;
        var rest = 1 - (float)((now - start) / length);
        return Target + (from - Target) * rest * rest;
    }
}
