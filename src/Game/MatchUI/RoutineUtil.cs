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
}
