namespace Vanta;

/// <summary>Shows the screen layer on its object when its scene is activated.</summary>
public sealed class CanvasHolder : SceneActivationListener
{
    /// <summary>Hides the layer until then, if the scene is loaded behind a transition.</summary>
    public bool enableCanvasOnActive;

    public ScreenLayer? canvasComponent => Get<ScreenLayer>();

    public void AcivateScene()
    {
        DebugManager.Trace("Canvas Holder Methods", this, SceneObject.Scene.Name);
        if (canvasComponent is { } canvas)
            canvas.Enabled = true;
    }

    protected override void OnCreated()
    {
        if (SceneTransitionPlayer.Exists && enableCanvasOnActive && canvasComponent is { } canvas)
            canvas.Enabled = false;
    }

    protected override void OnSceneActivated(bool isOwnScene)
    {
        if (isOwnScene)
            AcivateScene();
    }
}
