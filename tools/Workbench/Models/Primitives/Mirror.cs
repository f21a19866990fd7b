namespace ZentrikFootball.Workbench;

/// <summary>Bodies are symmetrical, so shapes are written for the left half only.</summary>
static class Mirror
{
    public static Vector3 Other(Vector3 point) => new(-point.X, point.Y, point.Z);

    public static Vector3 ToLeft(Vector3 point) => new(MathF.Abs(point.X), point.Y, point.Z);
}
