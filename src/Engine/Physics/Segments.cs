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

    /// <summary>The square of the shortest distance between two pieces.</summary>
    public static float DistanceSquared(Vector3 from1, Vector3 to1, Vector3 from2, Vector3 to2)
    {
        // Going from one piece to the other and back closes in on the shortest way; limbs don't need more than three rounds.
        var near = Nearest(from1, to1, (from2 + to2) / 2);
        for (var round = 0; round < 2; round++)
            near = Nearest(from1, to1, Nearest(from2, to2, near));
        return Vector3.DistanceSquared(near, Nearest(from2, to2, near));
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
