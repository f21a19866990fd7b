using System.Collections;

namespace Engine;

/// <summary>Steps all routines of a world, in the order in which they were started.</summary>
public sealed class Scheduler
{
    readonly Clock clock;
    readonly List<Routine> routines = [];

    internal Scheduler(Clock clock) => this.clock = clock;

    /// <summary>Runs a routine that belongs to no component. Its first step is done before this returns.</summary>
    public Routine Run(IEnumerator steps, Phase phase = Phase.Frame) => Start(new(steps, null, phase));

    /// <summary>Stops every routine that belongs to no component.</summary>
    public void StopAll()
    {
        foreach (var routine in routines)
            if (!routine.IsBound)
                routine.Stop();
    }

    internal Routine Start(Routine routine)
    {
        routines.Add(routine);
        routine.Advance(clock);
        return routine;
    }

    internal void Advance(Phase phase)
    {
        // Routines started meanwhile have had their first step and go on with the next turn.
        var end = routines.Count;
        var hasEnded = false;
        for (var i = 0; i < end; i++)
        {
            var routine = routines[i];
            if (routine.Phase == phase)
                routine.Advance(clock);
            hasEnded |= !routine.IsRunning;
        }
        if (hasEnded)
            routines.RemoveAll(static routine => !routine.IsRunning);
    }
}
