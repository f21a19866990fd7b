namespace Vanta;

/// <summary>Offers its transition as the one that covers the loading scene when the target is ready.</summary>
public sealed class LoadingOutTransitionHelper : TransitionHelper
{
    protected override void OnEnabled() =>
        NotificationCenter.AddListener(NotificationIDs.addOutLoadingTransitions, AddOutLoadingTransitions);

    protected override void OnDisabled() =>
        NotificationCenter.RemoveListener(NotificationIDs.addOutLoadingTransitions, AddOutLoadingTransitions);

    void AddOutLoadingTransitions()
    {
        if (transition)
            SceneTransitionPlayer.AddAsOutSceneTransition(transition);
    }
}
