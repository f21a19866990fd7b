namespace Vanta;

/// <summary>Loads, unloads and switches scenes by name. Requests are queued, and refused while a switch runs.</summary>
public sealed partial class SceneManager : SerializedSingletonBehaviour<SceneManager>
{
    public enum SceneActionType { Load, SwitchTo, SwitchToLoaded, Unload, UnloadLoaded, UnloadAllLoaded }

    const string Methods = "SceneManager Methods";
    const string Actions = "SceneManager Actions";
    const string Errors = "SceneManager Errors";

    public static string activeSceneName => World.Current.Scenes.Active.Name;

    public Scene currentScene => SceneObject.World.Scenes.Active;

    /// <summary>The scene that was active before the last activation. It may have been unloaded since.</summary>
    public Scene? previousScene { get; private set; }

    /// <summary>A switch is running.</summary>
    public bool isLoading
    {
        get;
        private set
        {
            field = value;
            DebugManager.Info("SceneManager Messages", $"{nameof(SceneManager)} isLoading = {value}");
        }
    }

    /// <summary>The mode of every load and switch.</summary>
    public SceneMode loadSceneMode
    {
        get;
        set
        {
            if (isLoading)
                DebugManager.Error(Errors, "Current scene is still loading, can't set mode.");
            else
                field = value;
        }
    } = SceneMode.Additive;

    public static void LoadScene(string sceneName) => instance.SceneAction(sceneName, SceneActionType.Load);

    public static void SwitchToScene(string sceneName) => instance.SceneAction(sceneName, SceneActionType.SwitchTo);

    /// <summary>Does nothing for a scene that did not come through the load queue.</summary>
    public static void SwitchToLoadedScene(string sceneName) => instance.SceneAction(sceneName, SceneActionType.SwitchToLoaded);

    public static void UnloadScene(string sceneName) => instance.SceneAction(sceneName, SceneActionType.Unload);

    /// <summary>Also forgets the scene and cancels its queued loads.</summary>
    public static void UnloadLoadedScene(string sceneName) => instance.SceneAction(sceneName, SceneActionType.UnloadLoaded);

    public static void UnloadLoadedScenes() => instance.SceneAction("", SceneActionType.UnloadAllLoaded);

    public static void Reload()
    {
        DebugManager.Trace(Methods, instance);
        if (activeSceneName != "")
            LoadScene(activeSceneName);
    }

    /// <summary>Makes a loaded scene the active one, also during a switch.</summary>
    public static bool AcitvateScene(string sceneName) => instance._ActivateScene(sceneName, instance.currentScene);

    public bool IsSceneLoaded(string sceneName) => SceneObject.World.Scenes.IsLoaded(sceneName);

    public void SceneAction(string sceneName, SceneActionType sceneAction)
    {
        if (isLoading && sceneAction != SceneActionType.UnloadAllLoaded)
        {
            var prefix = $"{nameof(SceneManager)} at {nameof(SceneAction)} {sceneAction}";
            Log.Error($"{prefix} : Current scene is still loading, can't load: {sceneName}");
            return;
        }
        switch (sceneAction)
        {
            case SceneActionType.Load: LoadSceneAction(sceneName); break;
            case SceneActionType.SwitchTo: SwtichToAppropiateScene(sceneName); break;
            case SceneActionType.SwitchToLoaded: SwtichToLoadedSceneAction(sceneName); break;
            case SceneActionType.Unload: UnloadSceneAction(sceneName); break;
            case SceneActionType.UnloadLoaded: UnloadLoadedSceneAction(sceneName); break;
            case SceneActionType.UnloadAllLoaded: UnloadLoadedScenesAction(); break;
        }
    }

    /// <summary>Its routines run on through every change of scene.</summary>
    protected override void OnInstanceInit() => Transform.Root.SceneObject.KeepAcrossScenes();

    bool _ActivateScene(string sceneName, Scene previous)
    {
        if (SceneObject.World.Scenes.SetActive(sceneName))
        {
            previousScene = previous;
            return true;
        }
        var prefix = $"{nameof(SceneManager)} at {nameof(_ActivateScene)}";
        DebugManager.Error(Errors, $"{prefix}: Can activate {sceneName} because it is not loaded yet!");
        return false;
    }
}
