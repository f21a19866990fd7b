using System.Collections;

namespace Vanta;

/// <summary>Dissolves the image through a mask, with a glowing edge.</summary>
public sealed class DissolveTransition : MaskedTransition
{
    /// <summary>The emission image is the one that the last transition left, else a screenshot.</summary>
    public bool useFromCameraForEmissionTexture;

    public bool saveEmissionTextureForNextScene;

    protected override void OnPrepare()
    {
        if (useFromCameraForEmissionTexture)
        {
            if (previousTexture is null)
            {
                StartRoutine(TakeScreenShot());
                return;
            }
            emissionTexture = previousTexture;
            previousTexture = null;
        }
        SetupTransition();
    }

    IEnumerator TakeScreenShot()
    {
        var screenshot = CreateScreenTexture();
        if (Camera.Main is { } main)
            main.RenderOnce(screenshot);
        yield return Phase.LateFrame;
        emissionTexture = screenshot;
        previousTexture = screenshot;
        SetupTransition();
    }

    void SetupTransition()
    {
        if (saveEmissionTextureForNextScene)
            previousTexture = emissionTexture;
        SetUpMaterials(dissolveTexture, emissionTexture);
    }
}
