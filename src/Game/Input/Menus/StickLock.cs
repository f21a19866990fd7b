namespace ZentrikFootball;

/// <summary>Blocks a player's stick for a moment after each menu step, so that a held stick repeats at a readable rate.</summary>
public sealed class StickLock
{
    /// <summary>Seconds of game time.</summary>
    public const float Duration = .2f;

    double lockedUntil;

    /// <summary>To be asked in every frame. Letting go of the stick ends the pause, so that quick taps are not lost.</summary>
    public bool AllowsStep(MenuInput input)
    {
        if (input is { X: 0, Y: 0 })
            Release();
        return World.Current.Clock.Time >= lockedUntil || input.IsKeystroke;
    }

    public void Lock() => lockedUntil = World.Current.Clock.Time + Duration;

    public void Release() => lockedUntil = 0;
}
