namespace ZentrikFootball.Desktop;

/// <summary>The size in which the window opens.</summary>
static class WindowSize
{
    /// <summary>Part of the screen that the first window may take, so that title bar and frame fit too.</summary>
    const float LargestPart = .9f;

    public static readonly Vector2 Default = new(1280, 720);

    /// <param name="stored">The size at the end of the last game; 0 when there was none.</param>
    /// <param name="usable">What task bar and menu leave of the screen.</param>
    /// <param name="contentScale">How much larger than usual the player wants things on this screen. 0 when that isn't known.</param>
    public static Vector2 Find(Vector2 stored, Vector2 usable, float contentScale)
    {
        if (stored.X > 0 && stored.Y > 0 && stored.X <= usable.X && stored.Y <= usable.Y)
            return stored;
        var wanted = Default * MathF.Max(1, contentScale);
        var largest = usable * LargestPart;
        var size = wanted * MathF.Min(1, MathF.Min(largest.X / wanted.X, largest.Y / wanted.Y));
        return new(MathF.Round(size.X), MathF.Round(size.Y));
    }
}
