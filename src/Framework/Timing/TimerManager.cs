using System;

namespace Vanta;

/// <summary>Steps all timers.</summary>
public sealed class TimerManager : Component
{
    List<Timer> timers = [];
    List<Timer> timersToAdd = [];

    public void RegisterTimer(Timer timer) => timersToAdd.Add(timer);

    /// <summary>Timers that were never stepped are dropped without being cancelled.</summary>
    public void CancelAllTimers()
    {
        foreach (var timer in timers)
            timer.Cancel();
        timers = [];
        timersToAdd = [];
    }

    /// <summary>One registered by a callback waits for the next frame.</summary>
    protected override void OnFrame()
    {
        timers.AddRange(timersToAdd);
        timersToAdd.Clear();
        for (var i = 0; i < timers.Count; i++)
            Step(timers[i]);
        timers.RemoveAll(static timer => timer.isDone);
    }

    /// <summary>A timer that throws is ended, or it would throw in every frame and hold up all others.</summary>
    static void Step(Timer timer)
    {
        try
        {
            timer.Update();
        }
        catch (Exception fault)
        {
            Log.Fault("A timer failed and is cancelled", fault);
            timer.Cancel();
        }
    }
}
