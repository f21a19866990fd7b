namespace Vanta;

/// <summary>Makes its camera the main one while its scene is the activated one, and takes it off the screen otherwise.</summary>
public sealed class CameraHolder : SceneActivationListener
{
    const int HiddenDisplay = 1;

    /// <summary>When false, the camera is off the screen from its creation until its scene is activated.</summary>
    public bool enableCameraOnActive;

    /// <summary>The camera of the first child that has one.</summary>
    public Camera? cameraComponent => Transform.Children.Select(static child => child.Get<Camera>()).FirstOrDefault(static found => found);

    public void AcivateScene() => SetMain(true);

    public void DeacivateScene() => SetMain(false);

    protected override void OnCreated()
    {
        if (!enableCameraOnActive)
            DeacivateScene();
    }

    protected override void OnSceneActivated(bool isOwnScene)
    {
        if (isOwnScene)
            AcivateScene();
        else
            DeacivateScene();
    }

    void SetMain(bool isMain)
    {
        if (cameraComponent is not { } camera)
            return;
        camera.TargetDisplay = isMain ? 0 : HiddenDisplay;
        camera.SceneObject.Tag = isMain ? Camera.MainTag : "";
    }
}
