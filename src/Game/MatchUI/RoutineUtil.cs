using System.Collections;

namespace ZentrikFootball;

public static class RoutineUtil
{
    /// <summary>
    /// Game seconds of this frame at the default game speed. Menus and cards count these, so that they take as long at every speed and
    /// stand still while the match is paused.
    /// </summary>
    public static float DefaultSpeedDelta => World.Current.Clock.Delta > 0 ? GameTick.Length : 0;

    /// <summary>Waits in unscaled time, so that menu routines keep running while the match is paused. 0 or less doesn't wait.</summary>
    public static IEnumerator WaitForRealSeconds(float time)
    {
        if (time > 0)
            yield return Wait.RealSeconds(time);
    }

    /// <param name="seconds">Game seconds at the default game speed.</param>
    public static IEnumerator WaitAtDefaultSpeed(float seconds)
    {
        for (; seconds > 0; seconds -= DefaultSpeedDelta)
            yield return null;
    }
}
