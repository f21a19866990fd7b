namespace ZentrikFootball.Desktop;

/// <summary>What a camera can see of the world.</summary>
readonly struct Frustum
{
    readonly Vector3 eye;
    readonly Matrix4x4 view;
    readonly float slopeAcross, slopeUp, widthLoss, heightLoss, scale, far;

    public Frustum(Matrix4x4 cameraPlace, Matrix4x4 projection)
    {
        eye = cameraPlace.Translation;
        view = Camera.CreateView(cameraPlace);
        scale = projection.M22;
        (slopeAcross, slopeUp) = (1 / projection.M11, 1 / projection.M22);
        (widthLoss, heightLoss) = (MathF.Sqrt(1 + slopeAcross * slopeAcross), MathF.Sqrt(1 + slopeUp * slopeUp));
        far = projection.M43 / (1 - projection.M33);
    }

    public float DistanceTo(Vector3 place) => Vector3.Distance(eye, place);

    /// <summary>Share of the picture's height that a ball of that radius fills.</summary>
    public float ScreenHeightOf(Vector3 place, float radius) => radius * scale / MathF.Max(DistanceTo(place), .01f);

    public bool Intersects(Vector3 middle, float radius)
    {
        var seen = Vector3.Transform(middle, view);
        return seen.Z > -radius && seen.Z < far + radius
            && MathF.Abs(seen.X) < seen.Z * slopeAcross + radius * widthLoss
            && MathF.Abs(seen.Y) < seen.Z * slopeUp + radius * heightLoss;
    }
}
