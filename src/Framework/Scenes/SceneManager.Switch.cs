using System.Collections;

namespace Vanta;

/// <summary>Switching the active scene, directly or through the loading scene.</summary>
public sealed partial class SceneManager
{
    /// <summary>The keys of the parameters of <see cref="NotificationIDs.sceneToLoad"/>.</summary>
    public const string SwitchedFromKey = "sceneSwitchedFrom", ToLoadKey = "sceneToLoad";

    public string loadingSceneName = "Loading";

    bool useLoadingScene;
    bool loadingSceneIsActive;

    public static bool usingLoadingScene => instance.useLoadingScene;

    /// <summary>The next switch goes to the loading scene first.</summary>
    public bool loadLoadingScene => useLoadingScene && !loadingSceneIsActive;

    /// <summary>Holds for one switch: the target's controller clears it when its scene starts.</summary>
    public static void StartUseLoadingScene() => instance.useLoadingScene = true;

    public static void StopUseLoadingScene() => instance.useLoadingScene = false;

    public static void LoadingSceneUnloaded() => instance.loadingSceneIsActive = false;

    void SwtichToLoadedSceneAction(string sceneName)
    {
        DebugManager.Trace(Methods, this, sceneName);
        if (scenesLoaded.Contains(sceneName))
            SwtichToAppropiateScene(sceneName);
    }

    void SwtichToAppropiateScene(string sceneName)
    {
        DebugManager.Trace(Methods, this, sceneName);
        // The loading scene would unload the present scene and then wait for ever for one that doesn't exist.
        var viaLoadingScene = loadLoadingScene && SceneObject.World.Scenes.IsDefined(sceneName);
        StartRoutine(viaLoadingScene ? DoLoadLoadingScene(sceneName) : DoSwitchScene(sceneName));
    }

    IEnumerator DoLoadLoadingScene(string sceneToLoad)
    {
        DebugManager.Trace(Actions, this);
        var sceneLoadedFrom = activeSceneName;
        yield return StartRoutine(DoSwitchScene(loadingSceneName));
        // Without a loading scene, the target of the next switch would wait for it for ever.
        useLoadingScene &= IsSceneLoaded(loadingSceneName);
        loadingSceneIsActive = useLoadingScene && !loadingSceneIsActive;
        if (!loadingSceneIsActive)
            yield break;
        var parameters = new GenericParams(new(SwitchedFromKey, sceneLoadedFrom), new(ToLoadKey, sceneToLoad));
        NotificationCenter<GenericParams>.Broadcast(NotificationIDs.sceneToLoad, parameters);
    }

    IEnumerator DoSwitchScene(string sceneName)
    {
        DebugManager.Trace(Actions, this, method: $"{nameof(DoSwitchScene)} {sceneName}");
        isLoading = true;
        NotificationCenter<string>.Broadcast(NotificationIDs.sceneLoadBegin, sceneName);

        // Noted now, because in Single mode the load itself makes the target active.
        var previous = currentScene;
        var scenes = SceneObject.World.Scenes;
        if (scenes.IsDefined(sceneName))
            yield return LeaveActiveScene();
        if (IsSceneLoaded(sceneName))
        {
            yield return null;
        }
        else if (scenes.LoadInSteps(sceneName, loadSceneMode) is { } load)
        {
            yield return load;
        }
        else
        {
            isLoading = false;
            yield break;
        }
        _ActivateScene(sceneName, previous);
        isLoading = false;
        NotificationCenter<string>.Broadcast(NotificationIDs.sceneChanged, sceneName);
    }

    IEnumerator LeaveActiveScene()
    {
        while (SceneTransitionPlayer.PlayOutSceneTransition())
            yield return null;
        while (!canSwitchScene)
            yield return null;
        if (loadSceneMode != SceneMode.Single)
            yield break;
        SceneUnload.UnloadScene(activeSceneName);
        while (SceneUnload.IsUnloadingScene)
            yield return null;
    }
}
