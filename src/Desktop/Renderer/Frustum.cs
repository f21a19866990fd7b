namespace ZentrikFootball.Desktop;

/// <summary>A camera's view frustum, for culling.</summary>
readonly struct Frustum
{
    readonly Vector3 eye;
    readonly Matrix4x4 view;
    readonly float slopeX, slopeY, slopeShift, radiusScaleX, radiusScaleY, scale, far;

    public Frustum(Matrix4x4 cameraPlace, Matrix4x4 projection)
    {
        eye = cameraPlace.Translation;
        view = Camera.CreateView(cameraPlace);
        scale = projection.M22;
        slopeX = 1 / projection.M11;
        slopeY = 1 / projection.M22;
        radiusScaleX = MathF.Sqrt(1 + slopeX * slopeX);
        slopeShift = projection.M32 * slopeY;
        radiusScaleY = float.Hypot(1, slopeY + MathF.Abs(slopeShift));
        far = projection.M43 / (1 - projection.M33);
    }

    public float DistanceTo(Vector3 place) => Vector3.Distance(eye, place);

    /// <summary>The fraction of the screen height that a sphere covers.</summary>
    public float ScreenHeightOf(Vector3 place, float radius) => radius * scale / MathF.Max(DistanceTo(place), .01f);

    public bool Intersects(Vector3 middle, float radius)
    {
        var local = Vector3.Transform(middle, view);
        return local.Z > -radius && local.Z < far + radius
            && MathF.Abs(local.X) < local.Z * slopeX + radius * radiusScaleX
            && MathF.Abs(local.Y + local.Z * slopeShift) < local.Z * slopeY + radius * radiusScaleY;
    }
}
