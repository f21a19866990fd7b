using System;

namespace Vanta;

public static class CameraExtentions
{
    /// <summary>Depths less than half a unit apart count as equal.</summary>
    public static int CameraCompareDepth(Camera c1, Camera c2) => (int)MathF.Round(c1.Depth - c2.Depth);

    /// <summary>All cameras that are on, the lowest depth first.</summary>
    public static Camera[] GetAllCameraDepthSorted() =>
        [.. World.Current.Scenes.FindAll<Camera>().Where(static camera => camera.Enabled).OrderBy(static camera => camera.Depth)];
}
