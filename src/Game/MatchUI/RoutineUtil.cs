using System.Collections;

namespace ZentrikFootball;

public static class RoutineUtil
{
    /// <summary>Waits in unscaled time, so that menu routines keep running while the match is paused. 0 or less doesn't wait.</summary>
    public static IEnumerator WaitForRealSeconds(float time)
    {
        if (time > 0)
            yield return Wait.RealSeconds(time);
    }

    /// <summary>Waits for real seconds, whatever the game speed, but stands still while the match is paused.</summary>
    public static IEnumerator WaitUnpaused(float seconds)
    {
        for (var clock = World.Current.Clock; seconds > 0; seconds -= clock.UnpausedDelta)
            yield return null;
    }
}
