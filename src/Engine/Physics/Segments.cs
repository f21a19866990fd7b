namespace Engine;

/// <summary>Distance queries on line segments.</summary>
static class Segments
{
    /// <summary>The point of a segment that is nearest to a given point.</summary>
    public static Vector3 Nearest(Vector3 from, Vector3 to, Vector3 point)
    {
        var direction = to - from;
        var lengthSquared = direction.LengthSquared();
        return lengthSquared < 1e-9f ? from : from + direction * Math.Clamp(Vector3.Dot(point - from, direction) / lengthSquared, 0, 1);
    }

    /// <summary>The closest pair of points of two segments.</summary>
    public static (Vector3 First, Vector3 Second) Closest(Vector3 from1, Vector3 to1, Vector3 from2, Vector3 to2)
    {
        Vector3 direction1 = to1 - from1, direction2 = to2 - from2, between = from1 - from2;
        float square1 = direction1.LengthSquared(), square2 = direction2.LengthSquared(), along = Vector3.Dot(direction1, direction2);
        var denominator = square1 * square2 - along * along;
        // Parallel segments use the midpoint.
        var t = denominator < 1e-6f * square1 * square2 ? .5f
            : Math.Clamp((along * Vector3.Dot(direction2, between) - square2 * Vector3.Dot(direction1, between)) / denominator, 0, 1);
        var second = Nearest(from2, to2, from1 + direction1 * t);
        return (Nearest(from1, to1, second), second);
    }

    /// <summary>The squared distance between two segments.</summary>
    public static float DistanceSquared(Vector3 from1, Vector3 to1, Vector3 from2, Vector3 to2)
    {
        var (first, second) = Closest(from1, to1, from2, to2);
        return Vector3.DistanceSquared(first, second);
    }

    /// <summary>Sweeps a point from start to end against a capsule. Returns the fraction travelled at impact, or null.</summary>
    public static float? Intersect(Vector3 start, Vector3 end, Vector3 from, Vector3 to, float reach)
    {
        const int MaxIterations = 12;
        const float Tolerance = .002f;
        var length = Vector3.Distance(start, end);
        var travelled = 0f;
        // Conservative advancement: stepping by the remaining gap never overshoots.
        for (var iteration = 0; iteration < MaxIterations; iteration++)
        {
            var at = length < 1e-6f ? start : Vector3.Lerp(start, end, travelled / length);
            var gap = Vector3.Distance(at, Nearest(from, to, at)) - reach;
            if (gap < Tolerance)
                return length < 1e-6f ? 0 : travelled / length;
            travelled += gap;
            if (travelled > length)
                return null;
        }
        return null;
    }
}
