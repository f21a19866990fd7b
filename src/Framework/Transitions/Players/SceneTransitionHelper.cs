/*
 * Offers the transition on the same object to the scene player, and makes each kind of offer once
 * at most. Creation offers an in-transition whichever scene is active; the two broadcasts, heard
 * only while enabled, count only when the object's own scene is the active one.
 */
namespace Vanta;

/// <summary>Offers its transition to the player: an in-transition when it is created, an out-transition when a switch begins.</summary>
public sealed class SceneTransitionHelper : TransitionHelper
{
    public TransitionType transitionType;

    string sceneName = "";
    bool addedIn;
    bool addedOut;

    bool IsInActiveScene => SceneRegistry.AreSame(sceneName, SceneManager.activeSceneName);

    protected override void OnCreated()
    {
        // Read now, because preparing the transition later moves the object under the player.
        sceneName = SceneObject.Scene.Name;
        OfferAsIn();
    }

    protected override void OnEnabled()
    {
        NotificationCenter.AddListener(NotificationIDs.addOutSceneTransitions, AddOutSceneTransitions);
        NotificationCenter.AddListener(NotificationIDs.addInSceneTransitions, AddInSceneTransitions);
    }

    protected override void OnDisabled()
    {
        NotificationCenter.RemoveListener(NotificationIDs.addOutSceneTransitions, AddOutSceneTransitions);
        NotificationCenter.RemoveListener(NotificationIDs.addInSceneTransitions, AddInSceneTransitions);
    }

    void AddOutSceneTransitions()
    {
        if (!transition || transitionType != TransitionType.Out || addedOut || !IsInActiveScene)
            return;
        SceneTransitionPlayer.AddAsOutSceneTransition(transition);
        addedOut = true;
    }

    void AddInSceneTransitions()
    {
        if (IsInActiveScene)
            OfferAsIn();
    }

    void OfferAsIn()
    {
        if (!transition || transitionType != TransitionType.In || addedIn)
            return;
        // The add has to come before the wait: it creates the player when there is none, and
        // without a player WaitInSceneTransition does nothing.
        transition.ActivateRender(true);
        SceneTransitionPlayer.AddAsInSceneTransition(transition);
        SceneTransitionPlayer.WaitInSceneTransition();
        addedIn = true;
    }
}
