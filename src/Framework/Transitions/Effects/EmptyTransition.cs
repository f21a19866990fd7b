namespace Vanta;

/// <summary>A dissolve whose source picture is also its mask and its glow, and which waits on a snapshot of the main camera.</summary>
public sealed class EmptyTransition : MaskedTransition
{
    protected override void OnPrepare()
    {
        emissionTexture = CameraSnapshot(Camera.Main);
        SetUpMaterials(sourceTexture, sourceTexture);
    }
}
