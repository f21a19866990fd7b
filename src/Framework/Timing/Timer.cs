/*
 * Measures elapsed time as the clock's reading minus startTime, without a counter. Register
 * creates a timer and hands it to a TimerManager, found or made on demand. Update then reports the
 * elapsed time, checks for the end and completes or restarts, so callbacks come only from within
 * Update. Pause and Cancel freeze the elapsed time in a nullable field that doubles as the flag.
 */
using System;

namespace Vanta;

/// <summary>
/// Calls an action after a time, once or repeatedly, on the game's clock or the real one. A timer with an owner is cancelled when the owner
/// is destroyed.
/// </summary>
public sealed class Timer
{
    static readonly WorldSlot<TimerManager> manager = new();

    readonly Action? onComplete;
    readonly Action<float>? onUpdate;
    readonly Component? autoDestroyOwner;
    /// <summary>
    /// Tells a timer whose owner was destroyed from one that never had an owner; both owners test
    /// false, but only the first timer is done.
    /// </summary>
    readonly bool hasAutoDestroyOwner;
    double startTime;
    double lastUpdateTime;
    float? timeElapsedBeforeCancel;
    float? timeElapsedBeforePause;

    Timer(float duration, Action? onComplete, Action<float>? onUpdate, bool isLooped, bool usesRealTime, Component? owner)
    {
        this.duration = duration;
        this.onComplete = onComplete;
        this.onUpdate = onUpdate;
        this.isLooped = isLooped;
        this.usesRealTime = usesRealTime;
        autoDestroyOwner = owner;
        hasAutoDestroyOwner = owner;
        // Must follow usesRealTime, which picks the clock that Now reads.
        startTime = lastUpdateTime = Now;
    }

    /// <summary>Seconds from the start to the call.</summary>
    public float duration { get; set; }
    public bool isLooped { get; set; }
    public bool isCompleted { get; set; }

    /// <summary>Can change while the timer runs. The clocks show different times, so it takes its elapsed time along.</summary>
    public bool usesRealTime
    {
        get;
        set
        {
            // Both spans are taken on the old clock before the switch. With a start of 90 and a
            // time of 100, 10 have elapsed; on a clock showing 500 the start becomes 490.
            var (elapsed, sinceUpdate) = (Now - startTime, Now - lastUpdateTime);
            field = value;
            (startTime, lastUpdateTime) = (Now - elapsed, Now - sinceUpdate);
        }
    }

    public bool isPaused => timeElapsedBeforePause is not null;
    public bool isCancelled => timeElapsedBeforeCancel is not null;
    public bool isDone => isCompleted || isCancelled || hasAutoDestroyOwner && !autoDestroyOwner;

    double Now => usesRealTime ? World.Current.Clock.RealTime : World.Current.Clock.Time;

    public static Timer Register(
        float duration, Action? onComplete, Action<float>? onUpdate = null, bool isLooped = false, bool useRealTime = false,
        Component? owner = null)
    {
        // A destroyed manager tests false and is replaced.
        if (!manager.Value)
            manager.Value = World.Current.Scenes.FindFirst<TimerManager>() ?? new SceneObject(nameof(TimerManager)).Add<TimerManager>();
        var timer = new Timer(duration, onComplete, onUpdate, isLooped, useRealTime, owner);
        manager.Value!.RegisterTimer(timer);
        return timer;
    }

    public static void CancelAllRegisteredTimers()
    {
        if (manager.Value is { } live && live)
            live.CancelAllTimers();
    }

    public void Cancel()
    {
        if (isDone)
            return;
        timeElapsedBeforeCancel = GetTimeElapsed();
        timeElapsedBeforePause = null;
    }

    public void Pause()
    {
        if (!isPaused && !isDone)
            timeElapsedBeforePause = GetTimeElapsed();
    }

    public void Resume()
    {
        if (!isDone)
            timeElapsedBeforePause = null;
    }

    public float GetTimeElapsed() => isCompleted || Now >= startTime + duration ? duration
        : timeElapsedBeforeCancel ?? timeElapsedBeforePause ?? (float)(Now - startTime);

    public float GetTimeRemaining() => duration - GetTimeElapsed();

    public float GetRatioComplete() => GetTimeElapsed() / duration;

    public float GetRatioRemaining() => GetTimeRemaining() / duration;

    internal void Update()
    {
        if (isDone)
            return;
        if (isPaused)
        {
            // Shifts the start by the time since the last Update, so that the pause does not
            // count: with start 4, last update 10 and now 12, the start becomes 6 and 6 seconds
            // remain elapsed.
            startTime += Now - lastUpdateTime;
            lastUpdateTime = Now;
            return;
        }
        lastUpdateTime = Now;
        onUpdate?.Invoke(GetTimeElapsed());
        if (Now < startTime + duration)
            return;
        onComplete?.Invoke();
        // A loop restarts from the current time, not from when it was due: with a duration of 1
        // and a start of 0, an Update at 1.2 puts the next end at 2.2.
        if (isLooped)
            startTime = Now;
        else
            isCompleted = true;
    }
}
