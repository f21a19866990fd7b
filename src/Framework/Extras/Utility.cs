/*
 * Offers version texts and string joining, and forwards camera sorting to CameraExtentions.
 */
namespace Vanta;

public static class Utility
{
    public static string version => typeof(Utility).Assembly.GetName().Version!.ToString(fieldCount: 3);

    /// <summary>
    /// Taken from the assembly that declares World, so it need not equal version.
    /// </summary>
    public static string engineVersion => typeof(World).Assembly.GetName().Version!.ToString(fieldCount: 3);

    /// <inheritdoc cref="CameraExtentions.CameraCompareDepth"/>
    public static int CameraCompareDepth(Camera c1, Camera c2) => CameraExtentions.CameraCompareDepth(c1, c2);

    /// <inheritdoc cref="CameraExtentions.GetAllCameraDepthSorted"/>
    public static Camera[] GetAllCameraDepthSorted() => CameraExtentions.GetAllCameraDepthSorted();

    /// <summary>Absent texts add nothing.</summary>
    public static string BuildString(params string?[] strings) => string.Concat(strings);
}
