namespace Engine;

/// <summary>Distances between straight pieces, from which all capsules are made.</summary>
static class Segments
{
    /// <summary>The nearest point to a point.</summary>
    public static Vector3 Nearest(Vector3 from, Vector3 to, Vector3 point)
    {
        var direction = to - from;
        var length = direction.LengthSquared();
        return length < 1e-9f ? from : from + direction * Math.Clamp(Vector3.Dot(point - from, direction) / length, 0, 1);
    }

    /// <summary>The point of each piece that is nearest to the other piece.</summary>
    public static (Vector3 First, Vector3 Second) Closest(Vector3 from1, Vector3 to1, Vector3 from2, Vector3 to2)
    {
        Vector3 direction1 = to1 - from1, direction2 = to2 - from2, between = from1 - from2;
        float square1 = direction1.LengthSquared(), square2 = direction2.LengthSquared(), along = Vector3.Dot(direction1, direction2);
        var denominator = square1 * square2 - along * along;
        // Of two that lie side by side the middle counts.
        var t = denominator < 1e-6f * square1 * square2 ? .5f
            : Math.Clamp((along * Vector3.Dot(direction2, between) - square2 * Vector3.Dot(direction1, between)) / denominator, 0, 1);
        var second = Nearest(from2, to2, from1 + direction1 * t);
        return (Nearest(from1, to1, second), second);
    }

    /// <summary>The square of the shortest distance between two pieces.</summary>
    public static float DistanceSquared(Vector3 from1, Vector3 to1, Vector3 from2, Vector3 to2)
    {
        var (first, second) = Closest(from1, to1, from2, to2);
        return Vector3.DistanceSquared(first, second);
    }

    /// <summary>When a ball that flies along one piece first comes within reach of another: a share of its way, or none.</summary>
    public static float? Intersect(Vector3 start, Vector3 end, Vector3 from, Vector3 to, float reach)
    {
        var length = Vector3.Distance(start, end);
        var travelled = 0f;
        // The ball may go on by as much as it is still away, over and over, without ever passing by.
        for (var iteration = 0; iteration < 12; iteration++)
        {
            var at = length < 1e-6f ? start : Vector3.Lerp(start, end, travelled / length);
            var gap = Vector3.Distance(at, Nearest(from, to, at)) - reach;
            if (gap < .002f)
                return length < 1e-6f ? 0 : travelled / length;
            travelled += gap;
            if (travelled > length)
                return null;
        }
        return null;
    }
}
