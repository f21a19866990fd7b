using System.Collections;

namespace Engine;

/// <summary>
/// Behaviour of a scene object. Hooks run in this order: created, enabled, first frame, then every physics step, frame and late
/// frame, disabled, destroyed. Components of an object that starts inactive are created when it is first activated.
/// </summary>
public abstract class Component : LiveObject
{
    List<Routine>? routines;
    bool enabled = true;

    /// <summary>Created, and its hooks are running.</summary>
    internal bool IsOn { get; set; }
    internal bool IsCreated { get; set; }
    internal bool IsStarted { get; set; }

    public SceneObject SceneObject { get; internal set; } = null!;

    public Transform Transform => SceneObject.Transform;

    public string Name => SceneObject.Name;

    public bool IsActiveAndEnabled => IsOn;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (value)
                Lifecycle.Enable(this);
            else
                Lifecycle.Disable(this);
        }
    }

    public T? Get<T>() where T : class => SceneObject.Get<T>();

    public T Add<T>() where T : Component, new() => SceneObject.Add<T>();

    /// <summary>
    /// Runs the routine up to its first wait at once, then on in the frame phase. It ends when this component is disabled or
    /// destroyed.
    /// </summary>
    public Routine StartRoutine(IEnumerator steps)
    {
        var routine = new Routine(steps, this, Phase.Frame);
        if (!Enabled || !SceneObject.IsActive)
        {
            Log.Error($"A routine can't start on {this}: it is not active.");
            routine.Stop();
            return routine;
        }
        (routines ??= []).RemoveAll(static old => !old.IsRunning);
        routines.Add(routine);
        return SceneObject.World.Scheduler.Start(routine);
    }

    public void StopRoutines()
    {
        if (routines is null)
            return;
        foreach (var routine in routines)
            routine.Stop();
        routines.Clear();
    }

    /// <summary>Removes this component alone; its object stays.</summary>
    public void DestroyNow() => SceneObject.Remove(this);

    /// <summary>Runs inside <c>Add</c>; in a loading scene, after all objects are built.</summary>
    protected internal virtual void OnCreated() { }
    protected internal virtual void OnEnabled() { }
    protected internal virtual void OnFirstFrame() { }
    protected internal virtual void OnPhysicsStep() { }
    protected internal virtual void OnFrame() { }
    protected internal virtual void OnLateFrame() { }
    protected internal virtual void OnDisabled() { }
    protected internal virtual void OnDestroyed() { }

    internal void MarkDestroyed() => IsDestroyed = true;

    public override string ToString() => SceneObject is null ? GetType().Name : $"{GetType().Name} on \"{SceneObject.Path}\"";
}
