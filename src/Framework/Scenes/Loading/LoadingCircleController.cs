/*
 * Offers itself to the loading scene as its indicator, then turns about the z axis while
 * isAnimating holds.
 */
namespace Vanta;

/// <summary>The loading scene's spinner.</summary>
public sealed class LoadingCircleController : AnimationController
{
    /// <summary>Degrees a second.</summary>
    public float rotateSpeed = 200;

    protected override void CreatedAction()
    {
        if (LoadingScene.Exists())
            LoadingScene.ClaimAsLoadingAnimation(this);
    }

    protected override void OnFrame()
    {
        // Scaled by frame time: 200 degrees a second over 0.02 seconds gives 4 degrees.
        if (isAnimating)
            Transform.LocalRotation *= Angles.ToRotation(0, 0, rotateSpeed * SceneObject.World.Clock.Delta);
    }
}
