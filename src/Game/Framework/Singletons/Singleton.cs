namespace Vanta;

/// <summary>
/// Finds the one copy of a manager class in the current world, or makes it.
/// </summary>
sealed class Singleton<T, P> where T : Component, ISingleton where P : Component
{
    sealed class Place
    {
        public T? Instance;
        public bool IsInitialized;
    }

    static readonly bool isSerialized = typeof(T).IsAssignableTo(typeof(ISerializedSingleton));

    readonly WorldSlot<Place> slot = new();

    Place Here => slot.Value ??= new();

    public bool Exists => Here.Instance;

    /// <summary>Null only when no live component of the host kind can carry it.</summary>
    public T? Get()
    {
        var here = Here;
        return here.IsInitialized && here.Instance ? here.Instance : FindOrMake(here);
    }

    public bool IsElsewhere(Component copy) => Here.IsInitialized && Exists && copy != Here.Instance;

    /// <summary>Takes a copy without initialising it; the next read does that.</summary>
    public void Suggest(T? copy)
    {
        if (!Exists)
            (Here.Instance, Here.IsInitialized) = (copy, false);
    }

    public void DestroyOthers()
    {
        if (!Here.IsInitialized || !Exists)
            return;
        foreach (var copy in World.Current.Scenes.FindAll<T>())
            if (copy != Here.Instance)
                copy.SceneObject.DestroyNow();
    }

    T? FindOrMake(Place here)
    {
        here.IsInitialized = false;
        var copies = World.Current.Scenes.FindAll<T>();
        if (copies.Count == 0)
            return Make(here);
        Adopt(here, copies[0]);
        if (copies.Count > 1)
            Report(LogLevel.Warning, "Singleton Errors",
                $"Multiple instances of singleton {typeof(T).FullName} found; destroying all but the first.");
        for (var i = 1; i < copies.Count; i++)
            copies[i].SceneObject.DestroyNow();
        return here.Instance;
    }

    T? Make(Place here)
    {
        if (ManagerMaker.CopyTemplate<T>(text => Report(LogLevel.Error, "Singleton Errors", text)) is { } copy)
        {
            if (copy.Get<T>() is null)
                Report(isSerialized ? LogLevel.Warning : LogLevel.Error, "Singleton Warnings", ManagerMaker.DescribeEmptyTemplate<T>(copy));
            return Adopt(here, copy.Get<T>() ?? (T)copy.Add(typeof(T)));
        }
        if (ManagerMaker.FindPlace<T, P>() is not { } place)
        {
            Report(LogLevel.Error, "Singleton Errors", $"Could not find object with required component {typeof(P).Name}");
            return null;
        }
        if (isSerialized)
            Report(LogLevel.Info, "Singleton Messages", $"Creating instance of singleton component {typeof(T).Name}");
        return Adopt(here, (T)place.Add(typeof(T)));
    }

    /// <summary>A manager that was read from its own creation hook has been adopted by then and is not initialised again.</summary>
    static T? Adopt(Place here, T copy)
    {
        if (here.IsInitialized && here.Instance)
            return here.Instance;
        here.Instance = copy;
        here.IsInitialized = true;
        copy.Initialize();
        return here.Instance;
    }

    void Report(LogLevel level, string category, string text)
    {
        if (!isSerialized || DebugManager.IsOn<T>(category))
            World.Current.Log.Write(level, text);
    }
}
