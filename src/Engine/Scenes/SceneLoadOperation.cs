namespace Engine;

/// <summary>An asynchronous scene load. A routine can yield it to wait for it.</summary>
public sealed class SceneLoadOperation : IWaitable
{
    internal SceneLoadOperation(string sceneName, SceneMode mode, IEnumerable<float> build, World world)
    {
        Scene = new(sceneName);
        Mode = mode;
        Steps = build.GetEnumerator();
        Deferred = new(world);
    }

    public string SceneName => Scene.Name;

    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }

    public bool IsDone { get; internal set; }

    bool IWaitable.IsOver => IsDone;

    internal Scene Scene { get; }
    internal SceneMode Mode { get; }

    /// <summary>Each step builds a part and returns the progress.</summary>
    internal IEnumerator<float> Steps { get; }

    /// <summary>Keeps its objects inactive until all are built.</summary>
    internal DeferredActivation Deferred { get; }
}
