namespace Engine;

/// <summary>
/// Calls one hook on many components. Components may be added and removed while it runs: a removed one is skipped at once,
/// an added one starts with the next run.
/// </summary>
sealed class HookList(string when, Action<Component> hook)
{
    readonly Dictionary<Component, int> indices = [];
    Component?[] components = new Component?[64];
    int count;
    int gaps;

    public void Add(Component component)
    {
        if (count == components.Length)
            Array.Resize(ref components, count * 2);
        indices[component] = count;
        components[count++] = component;
    }

    public void Remove(Component component)
    {
        if (!indices.Remove(component, out var index))
            return;
        components[index] = null;
        gaps++;
    }

    public void Run()
    {
        if (gaps > 0)
            CloseGaps();
        var end = count;
        for (var i = 0; i < end; i++)
            if (components[i] is { IsStarted: true } component)
                Lifecycle.Call(component, hook, when);
    }

    void CloseGaps()
    {
        var next = 0;
        for (var i = 0; i < count; i++)
        {
            if (components[i] is not { } component)
                continue;
            indices[component] = next;
            components[next++] = component;
        }
        Array.Clear(components, next, count - next);
        count = next;
        gaps = 0;
    }
}
