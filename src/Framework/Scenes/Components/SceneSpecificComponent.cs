/*
 * Answers the claimSceneController broadcast by handing itself to its scene's controller, which
 * then calls StartScene and EndScene. Subclasses decide when to listen, and have to pair Subscribe
 * with Unsubscribe.
 */
namespace Vanta;

/// <summary>A scene's own component: it claims the scene's controller when that asks for one.</summary>
public abstract class SceneSpecificComponent : Component, ISceneSpecific
{
    public string sceneName => field ??= SceneObject.Scene.Name;

    public virtual void StartScene() { }

    public virtual void EndScene() { }

    protected void Subscribe() =>
        NotificationCenter<string>.AddListener(NotificationIDs.claimSceneController, ClaimSceneControllerCallback);

    protected void Unsubscribe() =>
        NotificationCenter<string>.RemoveListener(NotificationIDs.claimSceneController, ClaimSceneControllerCallback);

    void ClaimSceneControllerCallback(string claimedScene)
    {
        // The broadcast isn't limited to one scene, so components of other loaded scenes get it
        // too.
        if (claimedScene != sceneName)
            return;
        DebugManager.Trace(LoadingScene.Callbacks, this, sceneName);
        SceneController.InstanceOfScene(sceneName).Claim(this);
    }
}
