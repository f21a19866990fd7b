using System.Collections;

namespace Engine;

/// <summary>A coroutine. Keep it to ask whether it still runs, to move it to another phase, or to stop it.</summary>
public sealed class Routine : IWaitable
{
    readonly Stack<IEnumerator> steps = new();
    readonly Component? owner;
    object? waitingFor;
    double wakeAt;
    (long Frame, Phase Phase) lastTurn = (-1, default);

    internal Routine(IEnumerator first, Component? owner, Phase phase)
    {
        steps.Push(first);
        this.owner = owner;
        Phase = phase;
    }

    public bool IsRunning { get; private set; } = true;

    public Phase Phase { get; set; }

    /// <summary>It belongs to a component and ends with it.</summary>
    internal bool IsBound => owner is not null;

    bool IWaitable.IsOver => !IsRunning;

    public void Stop() => IsRunning = false;

    /// <summary>Runs until its next wait: at most once a frame and once a late frame, counting the start.</summary>
    internal void Advance(Clock clock)
    {
        if (!IsRunning || lastTurn == (clock.Frame, Phase) && Phase != Phase.PhysicsStep)
            return;
        try
        {
            if (IsWaiting(clock))
                return;
            waitingFor = null;
            lastTurn = (clock.Frame, Phase);
            while (IsRunning && steps.TryPeek(out var current))
            {
                if (!current.MoveNext())
                {
                    steps.Pop();
                    continue;
                }
                if (current.Current is IEnumerator inner)
                {
                    steps.Push(inner);
                    continue;
                }
                StartWaiting(current.Current, clock);
                return;
            }
        }
        catch (Exception exception)
        {
            Log.Fault($"A routine of {(owner is null ? "the scheduler" : owner.ToString())} failed", exception);
        }
        IsRunning = false;
    }

    void StartWaiting(object? reason, Clock clock)
    {
        waitingFor = reason;
        if (reason is Wait wait)
            wakeAt = wait.Amount + wait.Of switch
            {
                Wait.Kind.GameTime => clock.Time,
                Wait.Kind.RealTime => clock.RealTime,
                _ => clock.Frame,
            };
        else if (reason is Phase phase)
            Phase = phase;
        else if (reason is not (null or IWaitable))
            Log.Warning($"A routine waits for {reason.GetType().Name}, which means nothing here; it goes on with the next frame.");
    }

    bool IsWaiting(Clock clock) => waitingFor switch
    {
        // Without the tolerance, rounding makes one wait in a hundred a frame too long.
        Wait { Of: Wait.Kind.GameTime } => clock.Time < wakeAt - 1e-6,
        Wait { Of: Wait.Kind.RealTime } => clock.RealTime < wakeAt - 1e-6,
        Wait { Of: Wait.Kind.Frames } => clock.Frame < wakeAt,
        Wait { Condition: { } condition } => !condition(),
        IWaitable other => !other.IsOver,
        _ => false,
    };
}
