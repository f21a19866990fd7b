namespace Vanta;

/// <summary>Claims the controller of a game-play scene, also while it is disabled.</summary>
public sealed class GamePlayScene : SceneSpecificComponent
{
    protected override void OnCreated() => Subscribe();

    protected override void OnDestroyed() => Unsubscribe();
}
