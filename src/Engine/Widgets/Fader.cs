namespace Engine;

/// <summary>A share that runs from 0 to 1 or back in a short time. The switch itself takes effect at once; only the picture follows.</summary>
struct Fader
{
    /// <summary>Seconds for hover, press and focus.</summary>
    public const float Length = .08f;

    double since;

    public bool IsOn { get; private set; }

    /// <returns>False when it was so already.</returns>
    public bool Turn(bool on, double now)
    {
        if (IsOn == on)
            return false;
        // Turned back half-way, it starts from where it is.
        since = now - (1 - Passed(now)) * Length;
        IsOn = on;
        return true;
    }

    public readonly float At(double now) => IsOn ? Passed(now) : 1 - Passed(now);

    readonly float Passed(double now) => since == 0 ? 1 : (float)Math.Clamp((now - since) / Length, 0, 1);
}
