/*
 * Takes one scene from set-up to start. SetUpScene fills the pools, sceneSetup brings control
 * back, ActivateScene gets rid of the previous scene, and RevealScene plays the in-transition and
 * ends in SceneStart. When the loading scene is in use, LoadingScene makes the calls to SetUpScene
 * and ActivateScene that the callbacks here make otherwise. Notifications also arrive for other
 * scenes, so the callbacks compare ids from SceneRegistry before they act.
 */
using System.Collections;

namespace Vanta;

/// <summary>
/// A scene's part in a switch: once its pools are set up, it unloads the previous scene, plays the in-transition and starts the scene.
/// </summary>
public class SceneController : SerializedSceneSingletonBehaviour<SceneController>
{
    const string Callbacks = "SceneController Callbacks";

    /// <summary>
    /// Called in the order of registration. An object added twice is called twice, and one removal
    /// takes out one entry.
    /// </summary>
    readonly List<ISceneObject> sceneObjects = [];
    /// <summary>
    /// Set by the answer to claimSceneController just before SceneStart, and null if no component
    /// answers. A later claim replaces an earlier one.
    /// </summary>
    ISceneSpecific? sceneSpecific;

    /// <summary>The scene whose unloading it waits for.</summary>
    string previousSceneName = "";

    public int sceneID => SceneRegistry.ValueForKey(sceneName);

    /// <param name="go">Any object of the scene.</param>
    public static void RegisterToScene(ISceneObject sceneObject, SceneObject go) =>
        InstanceOfScene(go.Scene.Name).RegisterToScene(sceneObject);

    public static void UnregisterFromScene(ISceneObject sceneObject, SceneObject go) =>
        InstanceOfScene(go.Scene.Name).UnregisterFromScene(sceneObject);

    public static void SetUpScene(string sceneName) => InstanceOfScene(sceneName).SetUpScene();

    public void RegisterToScene(ISceneObject sceneObject) => sceneObjects.Add(sceneObject);

    public void UnregisterFromScene(ISceneObject sceneObject) => sceneObjects.Remove(sceneObject);

    /// <summary>Creates the start-up pools of the active scene; "sceneSetup" follows when they are ready.</summary>
    public void SetUpScene() => ScenePoolManager.CreateStartupPools();

    public void Claim(ISceneSpecific sceneSpecific) => this.sceneSpecific = sceneSpecific;

    public void ActivateScene()
    {
        var manager = SceneManager.instance;
        var previous = manager.previousScene?.Name;
        // On a switch through the loading scene, LoadingScene has already dealt with the scene the
        // player left, so the one to unload now is the loading scene.
        if (!previous.IsEmptyOrWhiteSpaceOrNull() && SceneManager.usingLoadingScene)
            previous = LoadingScene.sceneName;
        // A load in Single mode has removed the previous scene already, and no "sceneUnloaded" would come.
        if (previous.IsEmptyOrWhiteSpaceOrNull() || previous == sceneName || !manager.IsSceneLoaded(previous))
        {
            RevealScene();
            return;
        }
        // Stored before the unload is asked for, because SceneUnloadedCallback continues only for
        // this name.
        previousSceneName = previous;
        SceneManager.UnloadScene(previous);
    }

    public void SceneStart()
    {
        // The scene's own component starts first, then the registered objects, then the subclass.
        sceneSpecific?.StartScene();
        // By index, because a scene object may register another.
        for (var i = 0; i < sceneObjects.Count; i++)
            sceneObjects[i].OnSceneStart();
        OnSceneStart();
        // Cleared after the start calls, which therefore still see usingLoadingScene as it was
        // during the switch.
        SceneManager.LoadingSceneUnloaded();
        SceneManager.StopUseLoadingScene();
    }

    public void SceneEnd()
    {
        sceneSpecific?.EndScene();
        // Loops over a copy, so an object may unregister in OnSceneEnd without breaking the loop;
        // one removed meanwhile is still called.
        foreach (var sceneObject in sceneObjects.ToArray())
            sceneObject.OnSceneEnd();
        OnSceneEnd();
    }

    protected virtual void OnSceneStart() { }

    protected virtual void OnSceneEnd() { }

    protected override void OnInstanceInit() => SceneRegistry.Register(sceneName);

    protected override void OnCreated() => InstanciateIfNeeded();

    protected override void OnDestroyed() => InstanceDeinit();

    protected override void OnEnabled()
    {
        foreach (var (id, callback) in Subscriptions)
            NotificationCenter<string>.AddListener(id, callback);
    }

    protected override void OnDisabled()
    {
        // Each read of Subscriptions makes new delegates, but they equal the added ones, since
        // delegates compare by target and method.
        foreach (var (id, callback) in Subscriptions)
            NotificationCenter<string>.RemoveListener(id, callback);
    }

    (string Id, Callback<string> Callback)[] Subscriptions =>
    [
        (NotificationIDs.sceneUnloaded, SceneUnloadedCallback),
        (NotificationIDs.sceneLoaded, SceneLoadedCallback),
        (NotificationIDs.sceneChanged, SceneChangedCallback),
        (NotificationIDs.sceneSetup, SceneSetupCallback),
    ];

    bool IsOwnScene(string name) => SceneRegistry.ValueForKey(name) == sceneID;

    void SceneLoadedCallback(string sceneLoaded)
    {
        if (IsOwnScene(sceneLoaded))
            DebugManager.Trace(Callbacks, this);
    }

    void SceneChangedCallback(string newActiveScene)
    {
        if (!IsOwnScene(newActiveScene))
            return;
        DebugManager.Trace(Callbacks, this);
        // With the loading scene in use, LoadingScene calls SetUpScene from its own sceneChanged
        // handler, and a call here would make it two.
        if (!SceneManager.usingLoadingScene)
            SetUpScene();
    }

    void SceneSetupCallback(string sceneSetupName)
    {
        if (!IsOwnScene(sceneSetupName))
            return;
        DebugManager.Trace(Callbacks, this, sceneSetupName);
        // The detour lets LoadingScene stop its indicator and play its out-transition before it
        // calls ActivateScene on this controller.
        if (SceneManager.usingLoadingScene)
            LoadingScene.LoadedSceneSetUpComplete();
        else
            ActivateScene();
    }

    void SceneUnloadedCallback(string sceneUnloaded)
    {
        if (IsOwnScene(sceneUnloaded))
            DebugManager.Trace(Callbacks, this);
        // Other unloads end here; only the one that ActivateScene waits for leads on to the
        // reveal.
        if (!SceneRegistry.AreSame(sceneUnloaded, previousSceneName))
            return;
        previousSceneName = ""; // or another unload of that scene would start this one again
        RevealScene();
    }

    void RevealScene()
    {
        // Sent before the transition, so that cameras and canvases that listen are switched over
        // before the scene is uncovered.
        NotificationCenter<string>.Broadcast(NotificationIDs.activateScene, sceneName);
        StartRoutine(DoPlayInTransition());
    }

    IEnumerator DoPlayInTransition()
    {
        DebugManager.Trace(Callbacks, this, method: $"{nameof(DoPlayInTransition)} BEGIN");
        yield return SceneTransitionPlayer.PlayInAndDestroy();
        DebugManager.Trace(LoadingScene.Callbacks, this, method: $"{nameof(DoPlayInTransition)} FINISH");
        // Left until the transition is over, as the loading object was kept across scenes and is
        // still there.
        LoadingScene.DestroyLoadingSceneIfExists();
        // Has to come before SceneStart: the component that answers becomes sceneSpecific, whose
        // StartScene is called first.
        NotificationCenter<string>.Broadcast(NotificationIDs.claimSceneController, sceneName);
        SceneStart();
    }
}
