namespace ZentrikFootball;

/// <summary>
/// What a match does step by step it does in ticks of game time, so that the football is the same at every game speed. At the speed that
/// the options start with, a tick is a frame.
/// </summary>
static class GameTick
{
    /// <summary>Game seconds.</summary>
    public const float Length = Clock.FrameLength * SGD_GameSettings.DefaultGameSpeed;

    /// <summary>Ticks in this frame; none while the game stands still.</summary>
    public static float Elapsed => World.Current.Clock.Delta / Length;

    public static Wait Wait(int ticks) => Engine.Wait.Seconds(ticks * Length);

    /// <summary>Moves a count on by this frame, and says how many whole ticks it has passed.</summary>
    public static int Advance(ref float count)
    {
        // Without it, rounding would hold a tick back until the next frame.
        const float Tolerance = .001f;
        var before = (int)(count + Tolerance);
        count += Elapsed;
        return (int)(count + Tolerance) - before;
    }
}
