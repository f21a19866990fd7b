namespace Engine;

/// <summary>A scene on its way in. It can be waited for in a routine.</summary>
public sealed class SceneLoad : IWaitable
{
    public string SceneName { get; }

    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }

    public bool IsDone { get; internal set; }

    bool IWaitable.IsOver => IsDone;

    internal SceneLoad(string sceneName) => SceneName = sceneName;
}
