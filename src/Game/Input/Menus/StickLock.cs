namespace ZentrikFootball;

/// <summary>Blocks a player's stick for a moment after each menu step, so that a held stick repeats at a readable rate.</summary>
public sealed class StickLock
{
    /// <summary>Seconds of game time.</summary>
    public const float Duration = .2f;

    double lockedUntil;

    public bool AllowsMove => World.Current.Clock.Time >= lockedUntil;

    public void Lock() => lockedUntil = World.Current.Clock.Time + Duration;

    public void Release() => lockedUntil = 0;
}
