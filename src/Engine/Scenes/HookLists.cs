/*
 * Lifecycle adds a component here when it is enabled and removes it when it is disabled, and the
 * hooks its type overrides decide which lists it joins. A component that has not started also
 * waits in a queue. HookList.Run passes over it until RunFirstFrames has marked it started, so
 * OnFirstFrame comes before its other frame and physics hooks.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>The enabled components that have a per-frame, late or physics hook, in the order in which they were enabled.</summary>
sealed class HookLists
{
    [Flags]
    enum Has { None = 0, Frame = 1, LateFrame = 2, PhysicsStep = 4 }

    // What a type overrides never changes, so all worlds share what reflection found.
    static readonly ConcurrentDictionary<Type, Has> hooksByType = new();

    readonly HookList frames = new("every frame", static component => component.OnFrame());
    readonly HookList lateFrames = new("late in the frame", static component => component.OnLateFrame());
    readonly HookList physicsSteps = new("in the physics step", static component => component.OnPhysicsStep());
    readonly Queue<Component> starting = new();

    public void Add(Component component)
    {
        // Switched off and on again before its first frame, a component is queued twice;
        // RunFirstFrames skips the second entry.
        if (!component.IsStarted)
            starting.Enqueue(component);
        var has = hooksByType.GetOrAdd(component.GetType(), Find);
        if ((has & Has.Frame) != 0)
            frames.Add(component);
        if ((has & Has.LateFrame) != 0)
            lateFrames.Add(component);
        if ((has & Has.PhysicsStep) != 0)
            physicsSteps.Add(component);
    }

    public void Remove(Component component)
    {
        var has = hooksByType.GetOrAdd(component.GetType(), Find);
        if ((has & Has.Frame) != 0)
            frames.Remove(component);
        if ((has & Has.LateFrame) != 0)
            lateFrames.Remove(component);
        if ((has & Has.PhysicsStep) != 0)
            physicsSteps.Remove(component);
    }

    public void RunFirstFrames()
    {
        // Components that a hook enables here join the same queue and start in this same call.
        while (starting.TryDequeue(out var component))
        {
            // One disabled while waiting is dropped unstarted, so enabling it queues it again.
            if (!component.IsOn || component.IsStarted)
                continue;
            // Set before the call, so a hook that throws is not tried again.
            component.IsStarted = true;
            Lifecycle.Call(component, static component => component.OnFirstFrame(), "in its first frame");
        }
    }

    public void RunFrames() => frames.Run();

    public void RunLateFrames() => lateFrames.Run();

    public void RunPhysicsSteps() => physicsSteps.Run();

    static Has Find(Type type) =>
        (Overrides(type, nameof(Component.OnFrame)) ? Has.Frame : 0)
        | (Overrides(type, nameof(Component.OnLateFrame)) ? Has.LateFrame : 0)
        | (Overrides(type, nameof(Component.OnPhysicsStep)) ? Has.PhysicsStep : 0);

    /// <summary>
    /// Reflection finds the most derived version, so an override inherited from a class between
    /// Component and the type counts too.
    /// </summary>
    static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, Type.EmptyTypes)!.DeclaringType
            != typeof(Component);
}
