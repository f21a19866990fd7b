namespace Vanta;

/// <summary>Shows the screen layer on its object from the start of its scene to the end.</summary>
public sealed class MainMenuScene : SceneSpecificComponent
{
    public ScreenLayer canvas => Get<ScreenLayer>()!;

    public override void StartScene() => canvas.Enabled = true;

    public override void EndScene() => canvas.Enabled = false;

    protected override void OnEnabled() => Subscribe();

    protected override void OnDisabled() => Unsubscribe();
}
