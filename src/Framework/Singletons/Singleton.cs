/*
 * Resolves a manager in steps: the stored copy, else the first one found in the scenes, else a new
 * one from the class's template or on a host object. Get starts the search, and Adopt ends it by
 * storing the copy and initialising it. Suggest only stores a copy and leaves IsInitialized false,
 * so the next Get still searches and may settle on another one.
 */
namespace Vanta;

/// <summary>
/// Finds the one copy of a manager class in the current world, or makes it.
/// </summary>
sealed class Singleton<T, P> where T : Component, ISingleton where P : Component
{
    sealed class State
    {
        public T? Instance;
        public bool IsInitialized;
    }

    static readonly bool isSerialized = typeof(T).IsAssignableTo(typeof(ISerializedSingleton));

    readonly WorldSlot<State> slot = new();

    State Current => slot.Value ??= new();

    public bool Exists => Current.Instance;

    /// <summary>Null only when no live component of the host kind can carry it.</summary>
    public T? Get()
    {
        var state = Current;
        return state.IsInitialized && state.Instance ? state.Instance : FindOrMake(state);
    }

    /// <summary>
    /// False until an initialised, live instance exists, so a caller does not give up its copy
    /// before there is another to take its place.
    /// </summary>
    public bool IsElsewhere(Component copy) => Current.IsInitialized && Exists && copy != Current.Instance;

    /// <summary>Takes a copy without initialising it; the next read does that.</summary>
    public void Suggest(T? copy)
    {
        if (!Exists)
            (Current.Instance, Current.IsInitialized) = (copy, false);
    }

    public void DestroyOthers()
    {
        // Does not search for an instance: without an adopted one there is no copy to spare, so
        // nothing is destroyed.
        if (!Current.IsInitialized || !Exists)
            return;
        foreach (var copy in World.Current.Scenes.FindAll<T>())
            if (copy != Current.Instance)
                copy.SceneObject.DestroyNow();
    }

    T? FindOrMake(State state)
    {
        state.IsInitialized = false;
        var copies = World.Current.Scenes.FindAll<T>();
        if (copies.Count == 0)
            return Make(state);
        Adopt(state, copies[0]);
        if (copies.Count > 1)
            Report(LogLevel.Warning, "Singleton Errors",
                $"Multiple instances of singleton {typeof(T).FullName} found; destroying all but the first.");
        // Copy 0 has been adopted. Of three copies, 1 and 2 go with their whole objects, including
        // other components on them.
        for (var i = 1; i < copies.Count; i++)
            copies[i].SceneObject.DestroyNow();
        return state.Instance;
    }

    T? Make(State state)
    {
        if (SingletonFactory.CopyTemplate<T>(text => Report(LogLevel.Error, "Singleton Errors", text)) is { } copy)
        {
            if (copy.Get<T>() is null)
                Report(isSerialized ? LogLevel.Warning : LogLevel.Error, "Singleton Warnings",
                    SingletonFactory.DescribeEmptyTemplate<T>(copy));
            return Adopt(state, copy.Get<T>() ?? (T)copy.Add(typeof(T)));
        }
        if (SingletonFactory.FindHost<T, P>() is not { } place)
        {
            Report(LogLevel.Error, "Singleton Errors", $"Could not find object with required component {typeof(P).Name}");
            return null;
        }
        if (isSerialized)
            Report(LogLevel.Info, "Singleton Messages", $"Creating instance of singleton component {typeof(T).Name}");
        return Adopt(state, (T)place.Add(typeof(T)));
    }

    /// <summary>A manager that was read from its own creation hook has been adopted by then and is not initialised again.</summary>
    static T? Adopt(State state, T copy)
    {
        if (state.IsInitialized && state.Instance)
            return state.Instance;
        state.Instance = copy;
        // Set before Initialize, so that reading the instance from within OnInstanceInit returns
        // this copy instead of starting another search.
        state.IsInitialized = true;
        copy.Initialize();
        return state.Instance;
    }

    /// <summary>
    /// Managers without the ISerializedSingleton mark log unconditionally; marked ones only when
    /// the category is on for T.
    /// </summary>
    void Report(LogLevel level, string category, string text)
    {
        if (!isSerialized || DebugManager.IsOn<T>(category))
            World.Current.Log.Write(level, text);
    }
}
