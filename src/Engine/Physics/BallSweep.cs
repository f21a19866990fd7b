namespace Engine;

/// <summary>
/// Whom a ball touches. It looks along the whole way of each step, since a thrown ball goes on by twice a hand's width in one.
/// </summary>
sealed class BallSweep
{
    /// <summary>What is left of the speed with which a ball meets a body.</summary>
    const float Restitution = .3f;

    /// <summary>Once it has come so much further away, it can touch the same man anew.</summary>
    const float ReleaseMargin = .12f;

    /// <summary>A ball this far from where a man stands doesn't reach his hands in one step.</summary>
    const float CullDistance = 2.5f;

    public readonly record struct Hit(UprightBody Body, int Part, Vector3 Point);

    readonly List<(UprightBody Body, int Layer)> touching = [];
    Vector3 previous;

    public void Reset(Vector3 at)
    {
        touching.Clear();
        previous = at;
    }

    /// <summary>The first new touch on the way from the last place to the next.</summary>
    public Hit? Find(List<UprightBody> bodies, Vector3 next, float radius, float seconds)
    {
        var start = previous;
        previous = next;
        for (var i = touching.Count - 1; i >= 0; i--)
            if (!StillTouches(touching[i].Body, touching[i].Layer, start, radius + ReleaseMargin))
                touching.RemoveAt(i);
        Hit? first = null;
        var earliest = float.MaxValue;
        foreach (var body in bodies)
        {
            if (Vector3.DistanceSquared(body.Transform.Position, start) > CullDistance * CullDistance)
                continue;
            // Seen from a running man the ball comes faster or slower.
            var end = next - body.Velocity * seconds;
            for (var part = 0; part < body.Parts.Count; part++)
            {
                var (from, to) = body.Segment(part);
                if (Segments.Intersect(start, end, from, to, radius + body.Parts[part].Reach * body.Scale) is { } t
                    && t < earliest && !touching.Contains((body, body.Parts[part].Layer)))
                    (earliest, first) = (t, new(body, part, Vector3.Lerp(start, next, t)));
            }
        }
        if (first is { } found)
            touching.Add((found.Body, found.Body.Parts[found.Part].Layer));
        return first;
    }

    public static Vector3 BounceOff(in Hit hit, Vector3 velocity)
    {
        var (from, to) = hit.Body.Segment(hit.Part);
        var normal = hit.Point - Segments.Nearest(from, to, hit.Point);
        var relative = velocity - hit.Body.Velocity;
        if (normal.LengthSquared() < 1e-8f)
            return hit.Body.Velocity - relative * Restitution;
        normal = Vector3.Normalize(normal);
        var into = Vector3.Dot(relative, normal);
        return into >= 0 ? velocity : velocity - normal * (into * (1 + Restitution));
    }

    static bool StillTouches(UprightBody body, int layer, Vector3 ball, float reach)
    {
        for (var part = 0; part < body.Parts.Count; part++)
        {
            var (from, to) = body.Segment(part);
            if (body.Parts[part].Layer == layer
                && Vector3.Distance(ball, Segments.Nearest(from, to, ball)) < reach + body.Parts[part].Reach * body.Scale)
                return true;
        }
        return false;
    }
}
