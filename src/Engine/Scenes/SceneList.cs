namespace Engine;

/// <summary>
/// Knows how each scene is built, and which are loaded. A scene is built whole before any of its components is created, so that
/// they find each other.
/// </summary>
public sealed class SceneList
{
    readonly World world;
    readonly Dictionary<string, Func<IEnumerable<float>>> builders = [];
    readonly List<Scene> loaded = [];
    readonly List<SceneLoadOperation> loading = [];
    Scene? building;

    internal SceneList(World world)
    {
        this.world = world;
        Active = new("");
        loaded.Add(Active);
    }

    /// <summary>New objects go here.</summary>
    public Scene Active { get; private set; }

    /// <summary>Holds the objects that outlive a change of scene.</summary>
    internal Scene Kept { get; } = new("kept across scenes");

    internal Scene ForNewObjects => building ?? Active;

    public IReadOnlyList<Scene> Loaded => loaded;

    /// <summary>Raised after a scene was built and activated.</summary>
    public event Action<Scene>? SceneLoaded;

    /// <summary>Registers a scene that is built in one step.</summary>
    public void Define(string name, Action build) => Define(name, () => BuildAtOnce(build));

    /// <summary>Registers a scene that is built one step a frame; each step yields the progress, 0 to 1.</summary>
    public void Define(string name, Func<IEnumerable<float>> build) => builders[name] = build;

    public bool IsDefined(string name) => builders.ContainsKey(name);

    public bool IsLoaded(string name) => loaded.Exists(scene => scene.Name == name);

    /// <summary>Loads a scene before it returns. False for an unknown name.</summary>
    public bool Load(string name, SceneMode mode = SceneMode.Single)
    {
        if (LoadInSteps(name, mode) is not { } load)
            return false;
        while (!load.IsDone)
            Advance(load);
        return true;
    }

    /// <summary>Loads a scene asynchronously. Null for an unknown name.</summary>
    public SceneLoadOperation? LoadInSteps(string name, SceneMode mode = SceneMode.Single)
    {
        if (!builders.TryGetValue(name, out var build))
        {
            Log.Error($"There is no scene \"{name}\".");
            return null;
        }
        var load = new SceneLoadOperation(name, mode, build(), world);
        loading.Add(load);
        return load;
    }

    public bool SetActive(string name)
    {
        if (loaded.Find(scene => scene.Name == name) is not { } found)
            return false;
        Active = found;
        return true;
    }

    /// <summary>Unloads a scene. The last one stays.</summary>
    public bool Unload(string name)
    {
        if (loaded.Count < 2 || loaded.Find(scene => scene.Name == name) is not { } scene)
            return false;
        loaded.Remove(scene);
        if (Active == scene)
            Active = loaded[^1];
        Clear(scene);
        return true;
    }

    /// <summary>Active components of a type, subclasses included: scene by scene, down the hierarchy, kept objects last.</summary>
    public List<T> FindAll<T>(bool activeOnly = true) where T : class
    {
        var found = new List<T>();
        foreach (var root in AllRoots())
            root.Collect(found, activeOnly);
        return found;
    }

    public T? FindFirst<T>(bool activeOnly = true) where T : class
    {
        foreach (var root in AllRoots())
            if (root.InChildren<T>(activeOnly) is { } found)
                return found;
        return null;
    }

    /// <summary>The first active object of that name.</summary>
    public SceneObject? FindObject(string name) =>
        FindAll<Transform>().Find(place => place.SceneObject.Name == name) is { } found ? found.SceneObject : null;

    /// <summary>Loads run in request order, or a single load would destroy the additive ones meant to follow it.</summary>
    internal void Advance()
    {
        if (loading.Count > 0)
            Advance(loading[0]);
    }

    internal void Clear()
    {
        foreach (var scene in loaded.Append(Kept).ToArray())
            Clear(scene);
    }

    static IEnumerable<float> BuildAtOnce(Action build)
    {
        build();
        yield return 1;
    }

    /// <summary>
    /// Hooks may leave something behind, which goes too. But managers that make each other when asked would go on for ever when the
    /// world ends, so there is a last round.
    /// </summary>
    static void Clear(Scene scene)
    {
        const int Rounds = 4;
        for (var round = 0; round < Rounds && scene.Roots.Count > 0; round++)
            for (var i = scene.Roots.Count - 1; i >= 0; i = Math.Min(i, scene.Roots.Count) - 1)
                scene.Roots[i].DestroyNow();
    }

    IEnumerable<SceneObject> AllRoots() => loaded.Append(Kept).SelectMany(static scene => scene.Roots).ToArray();

    void Advance(SceneLoadOperation load)
    {
        var hasMore = false;
        var outer = building;
        building = load.Scene;
        try
        {
            load.Deferred.Build(() => hasMore = load.Steps.MoveNext());
        }
        catch (Exception exception)
        {
            Log.Fault($"Scene \"{load.SceneName}\" was not built to its end", exception);
        }
        finally
        {
            building = outer;
        }
        if (hasMore && load.Steps.Current < 1)
        {
            load.Progress = load.Steps.Current;
            return;
        }
        loading.Remove(load);
        load.Steps.Dispose();
        Enter(load.Scene, load.Mode);
        load.Deferred.Activate();
        load.Progress = 1;
        load.IsDone = true;
        SceneLoaded?.Invoke(load.Scene);
    }

    void Enter(Scene scene, SceneMode mode)
    {
        if (mode == SceneMode.Additive)
        {
            loaded.Add(scene);
            return;
        }
        var former = loaded.ToArray();
        loaded.Clear();
        loaded.Add(scene);
        Active = scene;
        foreach (var old in former)
            Clear(old);
    }
}
