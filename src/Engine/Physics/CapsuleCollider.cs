namespace Engine;

/// <summary>An upright capsule round an object, from the ground up. Switched off, it is as if it weren't there.</summary>
public sealed class CapsuleCollider : Component
{
    public float Radius { get; set; } = .1f;

    public float Height { get; set; } = 1.2f;

    /// <summary>Which kind of thing this is, 0 to 31. The object itself may be of another.</summary>
    public int Layer { get; set; }

    public bool IsIn(int layerMask) => (layerMask & 1 << Layer) != 0;

    /// <returns>How far away a ray enters the capsule; none when it misses or starts inside.</returns>
    internal float? Meet(Vector3 from, Vector3 way)
    {
        var foot = Transform.Position;
        var (low, high) = (foot.Y + Radius, foot.Y + MathF.Max(Height - Radius, Radius));
        var (x, z) = (from.X - foot.X, from.Z - foot.Z);
        var flat = way.X * way.X + way.Z * way.Z;
        if (flat > 1e-9f)
        {
            var (toward, gap) = (x * way.X + z * way.Z, x * x + z * z - Radius * Radius);
            var root = toward * toward - flat * gap;
            if (root < 0)
                return null;
            var side = (-toward - MathF.Sqrt(root)) / flat;
            var height = from.Y + way.Y * side;
            if (height >= low && height <= high)
                return side >= 0 ? side : null;
        }
        var (below, above) = (Ball(low), Ball(high));
        return below is null || above < below ? above : below;

        float? Ball(float height)
        {
            var off = new Vector3(x, from.Y - height, z);
            var toward = Vector3.Dot(off, way);
            var root = toward * toward - off.LengthSquared() + Radius * Radius;
            var distance = -toward - MathF.Sqrt(MathF.Max(root, 0));
            return root >= 0 && distance >= 0 ? distance : null;
        }
    }
}
