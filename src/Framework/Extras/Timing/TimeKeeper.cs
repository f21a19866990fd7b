/*
 * Stores only the clock time of the mark and subtracts it on each read, so nothing runs per frame.
 */
namespace Vanta;

/// <summary>Measures game time since a mark.</summary>
public sealed class TimeKeeper : SingletonBehaviour<TimeKeeper>
{
    double startTime;

    public bool resetTimeOnEnable { get; set; }

    public float lifeTime => (float)(Now - startTime);

    static double Now => World.Current.Clock.Time;

    /// <summary>
    /// Moves the mark into the past: at clock time 100, 30 seconds puts it at 70, so lifeTime reads
    /// 30.
    /// </summary>
    public static void SetTimeTo(float seconds) => instance.startTime = Now - seconds;

    public static void ResetTime() => SetTimeTo(0);

    protected override void OnFirstFrame() => startTime = Now;

    protected override void OnEnabled()
    {
        if (resetTimeOnEnable)
            startTime = Now;
    }
}
