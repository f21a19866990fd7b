namespace Engine;

/// <summary>A vertical capsule standing on its object's position. Ignored while disabled.</summary>
public sealed class CapsuleCollider : Component
{
    public float Radius { get; set; } = .1f;

    public float Height { get; set; } = 1.2f;

    /// <summary>Collision layer, 0 to 31.</summary>
    public int Layer { get; set; }

    public bool IsIn(int layerMask) => (layerMask & 1 << Layer) != 0;

    /// <returns>The distance at which the ray enters the capsule; null when it misses or starts inside.</returns>
    internal float? Intersect(Vector3 origin, Vector3 direction)
    {
        var foot = Transform.Position;
        var low = foot.Y + Radius;
        var high = foot.Y + MathF.Max(Height - Radius, Radius);
        var x = origin.X - foot.X;
        var z = origin.Z - foot.Z;
        var flat = direction.X * direction.X + direction.Z * direction.Z;
        if (flat > 1e-9f)
        {
            var toward = x * direction.X + z * direction.Z;
            var gap = x * x + z * z - Radius * Radius;
            var discriminant = toward * toward - flat * gap;
            if (discriminant < 0)
                return null;
            var side = (-toward - MathF.Sqrt(discriminant)) / flat;
            var height = origin.Y + direction.Y * side;
            if (height >= low && height <= high)
                return side >= 0 ? side : null;
        }
        var below = HitSphere(low);
        var above = HitSphere(high);
        return below is null || above < below ? above : below;

        float? HitSphere(float height)
        {
            var offset = new Vector3(x, origin.Y - height, z);
            var toward = Vector3.Dot(offset, direction);
            var discriminant = toward * toward - offset.LengthSquared() + Radius * Radius;
            var distance = -toward - MathF.Sqrt(MathF.Max(discriminant, 0));
            return discriminant >= 0 && distance >= 0 ? distance : null;
        }
    }
}
