namespace ZentrikFootball.Workbench;

/// <summary>The football, its length along z.</summary>
static class BallShape
{
    const float HalfLength = .142f;
    const float Radius = .086f;

    public static float Distance(Vector3 point)
    {
        var along = Math.Clamp(MathF.Abs(point.Z) / HalfLength, 0, 1);
        var radius = Radius * MathF.Pow(1 - along * along, .8f);

        // The real distance is shorter than the one across wherever the ball tapers.
        return (MathF.Sqrt(point.X * point.X + point.Y * point.Y) - radius) * .7f;
    }
}
