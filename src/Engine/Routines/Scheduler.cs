using System.Collections;

namespace Engine;

/// <summary>Steps all routines of a world, in the order in which they were started.</summary>
public sealed class Scheduler
{
    readonly Clock clock;
    readonly List<Routine> routines = [];
    readonly HashSet<Routine> unbound = [];

    internal Scheduler(Clock clock) => this.clock = clock;

    /// <summary>Runs a routine that belongs to no component. Its first step is done before this returns.</summary>
    public Routine Run(IEnumerator steps, Phase phase = Phase.Frame)
    {
        var routine = new Routine(steps, null, phase);
        unbound.Add(routine);
        Start(routine);
        return routine;
    }

    /// <summary>Stops every routine that belongs to no component.</summary>
    public void StopAll()
    {
        foreach (var routine in unbound)
            routine.Stop();
        unbound.Clear();
    }

    internal void Start(Routine routine)
    {
        routine.Advance(clock);
        if (routine.IsRunning)
            routines.Add(routine);
        else
            unbound.Remove(routine);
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
        if (!hasEnded)
            return;
        routines.RemoveAll(static routine => !routine.IsRunning);
        unbound.RemoveWhere(static routine => !routine.IsRunning);
    }
}
