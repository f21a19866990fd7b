namespace ZentrikFootball.Workbench;

/// <summary>The lump that most of a body is made of: muscle, pad or skull.</summary>
readonly record struct Ellipsoid(Vector3 Center, Vector3 Radii)
{
    /// <summary>An estimate that is right only near the surface. Nothing else is ever asked for.</summary>
    public float Distance(Vector3 point)
    {
        point -= Center;
        var reach = (point / Radii).Length();
        var slope = (point / (Radii * Radii)).Length();
        return slope < 1e-6f ? -MathF.Min(Radii.X, MathF.Min(Radii.Y, Radii.Z)) : reach * (reach - 1) / slope;
    }
}
