namespace Engine;

/// <summary>
/// Swept test of a ball against bone colliders. A thrown ball covers twice a hand's width per step and would tunnel otherwise.
/// </summary>
sealed class BallSweep
{
    /// <summary>Coefficient of restitution between the ball and a body.</summary>
    const float Restitution = .3f;

    /// <summary>The ball has to separate by this margin before it can hit the same body again.</summary>
    const float ReleaseMargin = .12f;

    /// <summary>Bodies further than this from the ball can't be hit within one step.</summary>
    const float CullDistance = 2.5f;

    public readonly record struct Hit(UprightBody Body, int Part, Vector3 Point);

    readonly List<(UprightBody Body, int Layer)> touching = [];
    Vector3 previous;

    public void Reset(Vector3 at)
    {
        touching.Clear();
        previous = at;
    }

    /// <summary>The earliest new hit between the previous position and the next one.</summary>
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
            // Sweep in the moving body's frame of reference.
            var end = next - body.Velocity * seconds;
            for (var part = 0; part < body.Parts.Count; part++)
            {
                var (from, to) = body.Segment(part);
                if (Segments.Intersect(start, end, from, to, radius + body.Parts[part].Reach * body.Scale) is { } t
                    && t < earliest && !touching.Contains((body, body.Parts[part].Layer)))
                {
                    earliest = t;
                    first = new(body, part, Vector3.Lerp(start, next, t));
                }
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
