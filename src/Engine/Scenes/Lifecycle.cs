namespace Engine;

/// <summary>
/// Enables and disables components and calls their hooks. A hook may switch, add and destroy whatever it likes, itself included; one
/// that throws is logged and stops nothing else.
/// </summary>
static class Lifecycle
{
    public static void Activate(SceneObject root) => Activate(root.World, [root]);

    /// <summary>Activates whole trees together: every component is created before any is enabled.</summary>
    public static void Activate(World world, ReadOnlySpan<SceneObject> roots)
    {
        // The list is a stack: hooks that activate other objects push theirs above these and pop them again.
        var switching = world.Switching;
        var first = switching.Count;
        foreach (var root in roots)
            if (root)
                root.MarkActive(switching);
        var end = switching.Count;
        for (var i = first; i < end; i++)
            Create(switching[i]);
        for (var i = first; i < end; i++)
            Enable(switching[i]);
        switching.RemoveRange(first, end - first);
    }

    public static void Deactivate(SceneObject root)
    {
        var switching = root.World.Switching;
        var first = switching.Count;
        root.MarkInactive(switching);
        var end = switching.Count;
        for (var i = first; i < end; i++)
            Disable(switching[i]);
        switching.RemoveRange(first, end - first);
    }

    public static void Create(Component component)
    {
        if (component.IsCreated || component.IsDestroyed || !component.SceneObject.IsActive)
            return;
        component.IsCreated = true;
        Call(component, static component => component.OnCreated(), "when created");
    }

    public static void Enable(Component component)
    {
        if (component.IsOn || component.IsDestroyed || !component.Enabled || !component.IsCreated || !component.SceneObject.IsActive)
            return;
        component.IsOn = true;
        component.SceneObject.World.Hooks.Add(component);
        Call(component, static component => component.OnEnabled(), "when enabled");
    }

    public static void Disable(Component component)
    {
        component.StopRoutines(); // OnCreated may have started some before it was enabled
        if (!component.IsOn)
            return;
        component.IsOn = false;
        component.SceneObject.World.Hooks.Remove(component);
        Call(component, static component => component.OnDisabled(), "when disabled");
    }

    public static void Destroy(Component component)
    {
        Disable(component);
        if (component.IsCreated)
        {
            component.IsCreated = false; // it may destroy itself once more in the hook
            Call(component, static component => component.OnDestroyed(), "when destroyed");
        }
        component.MarkDestroyed();
    }

    public static void Call(Component component, Action<Component> hook, string when)
    {
        try
        {
            hook(component);
        }
        catch (Exception exception)
        {
            Log.Fault($"{component} failed {when}", exception);
        }
    }
}
