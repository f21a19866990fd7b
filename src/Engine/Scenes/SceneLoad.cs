namespace Engine;

/// <summary>A scene on its way in. It can be waited for in a routine.</summary>
public sealed class SceneLoad : IWaitable
{
    internal SceneLoad(string sceneName, SceneMode mode, IEnumerable<float> build, World world) =>
        (Scene, Mode, Steps, Nursery) = (new(sceneName), mode, build.GetEnumerator(), new(world));

    public string SceneName => Scene.Name;

    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }

    public bool IsDone { get; internal set; }

    bool IWaitable.IsOver => IsDone;

    internal Scene Scene { get; }
    internal SceneMode Mode { get; }

    /// <summary>Each builds a part and answers how much is done.</summary>
    internal IEnumerator<float> Steps { get; }

    /// <summary>Where its objects sleep until all are there.</summary>
    internal Nursery Nursery { get; }
}
