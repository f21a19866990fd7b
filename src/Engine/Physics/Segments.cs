namespace Engine;

/// <summary>Distances between straight pieces, from which all capsules are made.</summary>
static class Segments
{
    /// <summary>The nearest point to a point.</summary>
    public static Vector3 Nearest(Vector3 from, Vector3 to, Vector3 point)
    {
        var way = to - from;
        var length = way.LengthSquared();
        return length < 1e-9f ? from : from + way * Math.Clamp(Vector3.Dot(point - from, way) / length, 0, 1);
    }

    /// <summary>The point of each piece that is nearest to the other piece.</summary>
    public static (Vector3 First, Vector3 Second) Closest(Vector3 from1, Vector3 to1, Vector3 from2, Vector3 to2)
    {
        Vector3 way1 = to1 - from1, way2 = to2 - from2, between = from1 - from2;
        float square1 = way1.LengthSquared(), square2 = way2.LengthSquared(), along = Vector3.Dot(way1, way2);
        var apart = square1 * square2 - along * along;
        // Of two that lie side by side the middle counts.
        var share = apart < 1e-6f * square1 * square2 ? .5f
            : Math.Clamp((along * Vector3.Dot(way2, between) - square2 * Vector3.Dot(way1, between)) / apart, 0, 1);
        var second = Nearest(from2, to2, from1 + way1 * share);
        return (Nearest(from1, to1, second), second);
    }

    /// <summary>The square of the shortest distance between two pieces.</summary>
    public static float DistanceSquared(Vector3 from1, Vector3 to1, Vector3 from2, Vector3 to2)
    {
        var (first, second) = Closest(from1, to1, from2, to2);
        return Vector3.DistanceSquared(first, second);
    }

    /// <summary>When a ball that flies along one piece first comes within reach of another: a share of its way, or none.</summary>
    public static float? Meet(Vector3 start, Vector3 end, Vector3 from, Vector3 to, float reach)
    {
        var length = Vector3.Distance(start, end);
        var gone = 0f;
        // The ball may go on by as much as it is still away, over and over, without ever passing by.
        for (var round = 0; round < 12; round++)
        {
            var at = length < 1e-6f ? start : Vector3.Lerp(start, end, gone / length);
            var gap = Vector3.Distance(at, Nearest(from, to, at)) - reach;
            if (gap < .002f)
                return length < 1e-6f ? 0 : gone / length;
            gone += gap;
            if (gone > length)
                return null;
        }
        return null;
    }
}
