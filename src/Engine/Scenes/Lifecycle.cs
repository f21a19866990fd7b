namespace Engine;

/// <summary>Switches components on and off and calls their hooks. A hook that throws is logged and stops nothing else.</summary>
static class Lifecycle
{
    /// <summary>Wakes whole trees together: every component is created before any is enabled.</summary>
    public static void Activate(IReadOnlyList<SceneObject> roots)
    {
        var woken = new List<Component>();
        foreach (var root in roots)
            if (root)
                root.CollectWaking(woken);
        foreach (var component in woken)
            Create(component);
        foreach (var component in woken)
            SwitchOn(component);
    }

    public static void Create(Component component)
    {
        if (component.IsCreated || component.IsDestroyed || !component.SceneObject.IsActive)
            return;
        component.IsCreated = true;
        try
        {
            component.OnCreated();
        }
        catch (Exception fault)
        {
            Log.Fault($"{component} failed when created", fault);
        }
    }

    public static void SwitchOn(Component component)
    {
        if (component.IsOn || component.IsDestroyed || !component.Enabled || !component.IsCreated || !component.SceneObject.IsActive)
            return;
        component.IsOn = true;
        component.SceneObject.World.Hooks.Add(component);
        try
        {
            component.OnEnabled();
        }
        catch (Exception fault)
        {
            Log.Fault($"{component} failed when enabled", fault);
        }
    }

    public static void SwitchOff(Component component)
    {
        component.StopRoutines(); // some begin before it is on, when it is created
        if (!component.IsOn)
            return;
        component.IsOn = false;
        component.SceneObject.World.Hooks.Remove(component);
        try
        {
            component.OnDisabled();
        }
        catch (Exception fault)
        {
            Log.Fault($"{component} failed when disabled", fault);
        }
    }

    public static void Destroy(Component component)
    {
        if (component.IsDestroyed)
            return;
        SwitchOff(component);
        if (component.IsCreated)
        {
            try
            {
                component.OnDestroyed();
            }
            catch (Exception fault)
            {
                Log.Fault($"{component} failed when destroyed", fault);
            }
        }
        component.MarkDestroyed();
    }
}
