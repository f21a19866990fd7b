namespace ZentrikFootball;

public sealed partial class CameraMovement : Component
{
    public Transform trans => Transform;
    public int cameraDirection = 1;
    public CameraType cameraType;
    public static CameraMovement Build() => new SceneObject("Main Camera").Add<Camera>().Add<CameraMovement>();
    public void init() { }
    public void SetCameraType(CameraType type) { }
    public void ToggleCameraType() { }
    public void SetCameraTypeFromBefore() { }
    public void SetCameraPanPath(IReadOnlyList<Vector3> points, IReadOnlyList<Vector3> angles) { }
    public void BeginIntroPan() { }
    public void BeginHalfTimePan() { }
    public void BeginCameraFlip() { }
    public void ForceUnflip() { }
    public void SetNewCamPos(float ballOnPos) { }
    public void resetCamera() { }
    public void shakeOnce(float magnitude, float duration, float smoothing) { }
    public float GetXRotation() => default;
    public float GetYRotation() => default;
    public void ChangeCameraHeight(float zoom) { }
    public void ChangeCameraDepth(float zoom) { }
}
