namespace ZentrikFootball.Workbench;

/// <summary>A box with round edges: palms, thigh pads, the opening of the helmet.</summary>
readonly record struct RoundedBox(Vector3 Center, Vector3 HalfSize, float EdgeRadius)
{
    public float Distance(Vector3 point)
    {
        var beyond = Vector3.Abs(point - Center) - HalfSize + new Vector3(EdgeRadius);
        var inside = MathF.Min(MathF.Max(beyond.X, MathF.Max(beyond.Y, beyond.Z)), 0);
        return Vector3.Max(beyond, Vector3.Zero).Length() + inside - EdgeRadius;
    }
}
