namespace Vanta;

/// <summary>The one registered component of a class in each scene of the current world, by the scene's name.</summary>
sealed class SceneSingletons<T> where T : Component, ISceneSingleton
{
    readonly WorldSlot<Dictionary<string, T>> slot = new();

    public Dictionary<string, T> All => slot.Value ??= [];

    /// <summary>The scene's component, else a new one in the active scene.</summary>
    public T OfScene(string scene) => Find(scene) ?? Make();

    /// <returns>False when the scene has another one already. One that was destroyed counts as none.</returns>
    public bool Register(T newcomer, string scene, string method)
    {
        if (Find(scene) is not null)
            return false;
        if (DebugManager.StateForKey("SceneSingleton Methods"))
            Log.Info($"{typeof(T).Name} at {method}: Creating instance for scene {scene}");
        All[scene] = newcomer;
        newcomer.Initialize();
        return true;
    }

    /// <returns>False when another component stands for the scene, or none.</returns>
    public bool Unregister(T leaver, string scene)
    {
        if (!All.TryGetValue(scene, out var known) || !ReferenceEquals(known, leaver))
            return false;
        if (DebugManager.StateForKey("SceneSingleton Methods"))
            Log.Info($"{typeof(T).Name} at InstanceDeinit: Removing instance for scene {scene}");
        All.Remove(scene);
        return true;
    }

    T? Find(string scene) => All.TryGetValue(scene, out var known) && known ? known : null;

    /// <summary>On an object of its own in the active scene, so that it goes with the scene. Such components register themselves.</summary>
    static T Make()
    {
        var place = SingletonFactory.CopyTemplate<T>(Log.Error);
        if (place is null)
            place = new(typeof(T).Name);
        else if (place.Get<T>() is { } own)
            return own;
        else
            DebugManager.Warn("SceneSingleton Warnings", SingletonFactory.DescribeEmptyTemplate<T>(place));
        var made = (T)place.Add(typeof(T));
        made.Register();
        return made;
    }
}
