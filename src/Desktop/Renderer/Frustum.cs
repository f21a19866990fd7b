namespace ZentrikFootball.Desktop;

/// <summary>A camera's view frustum, for culling.</summary>
readonly struct Frustum
{
    readonly Vector3 eye;
    readonly Matrix4x4 view;
    readonly float slopeAcross, slopeUp, slopeShift, widthLoss, heightLoss, scale, far;

    public Frustum(Matrix4x4 cameraPlace, Matrix4x4 projection)
    {
        eye = cameraPlace.Translation;
        view = Camera.CreateView(cameraPlace);
        scale = projection.M22;
        slopeAcross = 1 / projection.M11;
        slopeUp = 1 / projection.M22;
        widthLoss = MathF.Sqrt(1 + slopeAcross * slopeAcross);
        slopeShift = projection.M32 * slopeUp;
        heightLoss = float.Hypot(1, slopeUp + MathF.Abs(slopeShift));
        far = projection.M43 / (1 - projection.M33);
    }

    public float DistanceTo(Vector3 place) => Vector3.Distance(eye, place);

    /// <summary>The fraction of the screen height that a sphere covers.</summary>
    public float ScreenHeightOf(Vector3 place, float radius) => radius * scale / MathF.Max(DistanceTo(place), .01f);

    public bool Intersects(Vector3 middle, float radius)
    {
        var seen = Vector3.Transform(middle, view);
        return seen.Z > -radius && seen.Z < far + radius
            && MathF.Abs(seen.X) < seen.Z * slopeAcross + radius * widthLoss
            && MathF.Abs(seen.Y + seen.Z * slopeShift) < seen.Z * slopeUp + radius * heightLoss;
    }
}
