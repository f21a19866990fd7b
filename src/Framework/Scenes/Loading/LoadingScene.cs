/*
 * Works as a chain of notifications: sceneToLoad has the old scene unloaded, sceneUnloaded reveals
 * the loading scene, sceneLoaded asks for the switch to the target, and sceneChanged has the
 * target's controller set up its pools. That controller reports back through
 * LoadedSceneSetUpComplete, which plays the out-transition and ends in ActivateScene. The names in
 * sceneToLoad and sceneSwitchedFrom decide which broadcasts belong to this switch.
 */
using System.Collections;

namespace Vanta;

/// <summary>
/// Carries out a switch through the loading scene: unloads the old scene, loads the target behind an indicator and hands over to the
/// target's <see cref="SceneController"/>, which destroys it.
/// </summary>
public class LoadingScene : SingletonBehaviour<LoadingScene>
{
    internal const string Callbacks = "LoadingSceneController Callbacks";

    string sceneToLoad = "";
    string sceneSwitchedFrom = "";
    string originalSceneName = "";
    /// <summary>
    /// Stays null when no animation claims the role, so both uses test it first.
    /// </summary>
    AnimationController? indicator;

    /// <summary>The loading scene's own name, also after this component has left it.</summary>
    public static string sceneName => instance.originalSceneName;

    public static void ClaimAsLoadingAnimation(AnimationController indicator) => instance.indicator = indicator;

    /// <summary>The target's pools are ready. While <see cref="CanSwitchScenes"/> refuses, it has to be called again.</summary>
    public static void LoadedSceneSetUpComplete()
    {
        if (instance.CanSwitchScenes())
            instance.ActivateLoadedScene();
    }

    public static void DestroyLoadingSceneIfExists()
    {
        // KeepAcrossScenes has taken the object out of its scene's lifetime, so unloading the
        // loading scene doesn't remove it and this call has to.
        if (Exists())
            instance.SceneObject.DestroyNow();
    }

    /// <summary>
    /// Override to hold a prepared target back; the base lets it through at once.
    /// </summary>
    protected virtual bool CanSwitchScenes() => true;

    protected override void OnCreated()
    {
        if (!EnforceSingleton())
            return;
        // Read now, because the object's scene is a different one after KeepAcrossScenes.
        originalSceneName = SceneObject.Scene.Name;
        NotificationCenter<GenericParams>.AddListener(NotificationIDs.sceneToLoad, SceneToLoadCallback);
        NotificationCenter<string>.AddListener(NotificationIDs.sceneUnloaded, SceneUnloadedCallback);
        NotificationCenter<string>.AddListener(NotificationIDs.sceneLoaded, SceneLoadedCallback);
        NotificationCenter<string>.AddListener(NotificationIDs.sceneChanged, SceneChangedCallback);
    }

    protected override void OnDestroyed()
    {
        // Still empty if OnCreated left early, in which case no listener was added.
        if (originalSceneName == "")
            return;
        NotificationCenter<GenericParams>.RemoveListener(NotificationIDs.sceneToLoad, SceneToLoadCallback);
        NotificationCenter<string>.RemoveListener(NotificationIDs.sceneUnloaded, SceneUnloadedCallback);
        NotificationCenter<string>.RemoveListener(NotificationIDs.sceneLoaded, SceneLoadedCallback);
        NotificationCenter<string>.RemoveListener(NotificationIDs.sceneChanged, SceneChangedCallback);
    }

    void SceneToLoadCallback(GenericParams parameters)
    {
        DebugManager.Trace(Callbacks, this);
        sceneToLoad = parameters.GetValue<string>(SceneManager.ToLoadKey) ?? "";
        sceneSwitchedFrom = parameters.GetValue<string>(SceneManager.SwitchedFromKey) ?? "";
        // While the old scene is still loaded, the reveal has to wait for its sceneUnloaded.
        if (SceneManager.instance.IsSceneLoaded(sceneSwitchedFrom))
            SceneManager.UnloadScene(sceneSwitchedFrom);
        else
            RevealScene(); // a load in Single mode has removed it
    }

    void SceneUnloadedCallback(string sceneUnloaded)
    {
        DebugManager.Trace(Callbacks, this, sceneUnloaded);
        if (SceneRegistry.AreSame(sceneUnloaded, sceneSwitchedFrom))
            RevealScene();
    }

    void RevealScene()
    {
        // Announced before the transition plays, so that listeners such as CameraHolder have
        // switched to this scene by the time it is uncovered.
        NotificationCenter<string>.Broadcast(NotificationIDs.activateScene, originalSceneName);
        Task.NewTask(DoPlayInTransition(), autoStart: true);
    }

    IEnumerator DoPlayInTransition()
    {
        DebugManager.Trace(Callbacks, this, method: $"{nameof(DoPlayInTransition)} BEGIN");
        yield return SceneTransitionPlayer.PlayInAndDestroy();
        DebugManager.Trace(Callbacks, this, method: $"{nameof(DoPlayInTransition)} FINISH");
        if (indicator)
            indicator.StartAnimating();
        SceneObject.KeepAcrossScenes(); // before the load, which in Single mode removes the loading scene
        SceneManager.LoadScene(sceneToLoad);
    }

    void SceneLoadedCallback(string sceneLoaded)
    {
        DebugManager.Trace(Callbacks, this, sceneLoaded);
        if (SceneRegistry.AreSame(sceneLoaded, sceneToLoad))
            SceneManager.SwitchToLoadedScene(sceneToLoad);
    }

    void SceneChangedCallback(string newActiveScene)
    {
        DebugManager.Trace(Callbacks, this, newActiveScene);
        // The target's own controller skips its set-up while usingLoadingScene holds and leaves it
        // to this call. The name is compared because sceneChanged is broadcast for the loading
        // scene too.
        if (SceneRegistry.AreSame(newActiveScene, sceneToLoad))
            SceneController.SetUpScene(SceneManager.activeSceneName);
    }

    void ActivateLoadedScene()
    {
        if (indicator)
            indicator.StopAnimating();
        Task.NewTask(DoPlayOutTransition(), autoStart: true);
    }

    IEnumerator DoPlayOutTransition()
    {
        DebugManager.Trace(Callbacks, this, method: $"{nameof(DoPlayOutTransition)} BEGIN");
        // Asked again each frame until it returns false; only then may the target be activated.
        while (SceneTransitionPlayer.PlayOutLoadingTransition())
            yield return null;
        DebugManager.Trace(Callbacks, this, method: $"{nameof(DoPlayOutTransition)} FINISH");
        // This object outlives the call: the target's controller destroys it after its own
        // in-transition.
        SceneController.InstanceOfScene(SceneManager.activeSceneName).ActivateScene();
    }
}
