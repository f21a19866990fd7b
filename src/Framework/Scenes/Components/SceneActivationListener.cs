/*
 * Listens to activateScene between enabling and disabling, and reduces the broadcast name to
 * whether it is the scene of its own object.
 */
namespace Vanta;

/// <summary>Is notified of every scene activation while it is enabled.</summary>
public abstract class SceneActivationListener : Component
{
    /// <summary>
    /// Gets false when another scene is activated, which lets a subclass switch itself off.
    /// </summary>
    protected abstract void OnSceneActivated(bool isOwnScene);

    protected override void OnEnabled() => NotificationCenter<string>.AddListener(NotificationIDs.activateScene, SceneActivatedCallback);

    protected override void OnDisabled() =>
        NotificationCenter<string>.RemoveListener(NotificationIDs.activateScene, SceneActivatedCallback);

    void SceneActivatedCallback(string activatedSceneName) => OnSceneActivated(activatedSceneName == SceneObject.Scene.Name);
}
