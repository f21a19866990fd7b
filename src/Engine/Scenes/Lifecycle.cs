namespace Engine;

/// <summary>
/// Switches components on and off and calls their hooks. A hook may switch, add and destroy whatever it likes, itself included; one
/// that throws is logged and stops nothing else.
/// </summary>
static class Lifecycle
{
    public static void Activate(SceneObject root) => Activate(root.World, [root]);

    /// <summary>Wakes whole trees together: every component is created before any is enabled.</summary>
    public static void Activate(World world, ReadOnlySpan<SceneObject> roots)
    {
        // Hooks that switch others put them behind these and take them off again.
        var switching = world.Switching;
        var first = switching.Count;
        foreach (var root in roots)
            if (root)
                root.CollectWaking(switching);
        var end = switching.Count;
        for (var i = first; i < end; i++)
            Create(switching[i]);
        for (var i = first; i < end; i++)
            SwitchOn(switching[i]);
        switching.RemoveRange(first, end - first);
    }

    public static void Deactivate(SceneObject root)
    {
        var switching = root.World.Switching;
        var first = switching.Count;
        root.CollectSleeping(switching);
        var end = switching.Count;
        for (var i = first; i < end; i++)
            SwitchOff(switching[i]);
        switching.RemoveRange(first, end - first);
    }

    public static void Create(Component component)
    {
        if (component.IsCreated || component.IsDestroyed || !component.SceneObject.IsActive)
            return;
        component.IsCreated = true;
        Call(component, static component => component.OnCreated(), "when created");
    }

    public static void SwitchOn(Component component)
    {
        if (component.IsOn || component.IsDestroyed || !component.Enabled || !component.IsCreated || !component.SceneObject.IsActive)
            return;
        component.IsOn = true;
        component.SceneObject.World.Hooks.Add(component);
        Call(component, static component => component.OnEnabled(), "when enabled");
    }

    public static void SwitchOff(Component component)
    {
        component.StopRoutines(); // some begin before it is on, when it is created
        if (!component.IsOn)
            return;
        component.IsOn = false;
        component.SceneObject.World.Hooks.Remove(component);
        Call(component, static component => component.OnDisabled(), "when disabled");
    }

    public static void Destroy(Component component)
    {
        SwitchOff(component);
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
        catch (Exception fault)
        {
            Log.Fault($"{component} failed {when}", fault);
        }
    }
}
