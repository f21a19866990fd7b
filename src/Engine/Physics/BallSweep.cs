namespace Engine;

/// <summary>
/// Swept test of a ball against bone colliders. A thrown ball covers twice a hand's width per step and would tunnel otherwise.
/// </summary>
sealed class BallSweep
{
    /// <summary>
    /// What a ball keeps of its speed relative to a body, and what it takes on of the body's own. Pads and cloth give way: it drops,
    /// and doesn't fly on.
    /// </summary>
    const float Restitution = .12f, Drag = .5f;

    /// <summary>The ball has to separate by this margin before it can hit the same body again.</summary>
    const float ReleaseMargin = .3f;

    /// <summary>Bodies further than this from the ball can't be hit within one step.</summary>
    const float CullDistance = 2.5f;

    /// <summary>
    /// Field units a second below which the ball is at rest, and seconds after which it then reports its contacts again.
    /// </summary>
    const float RestingSpeed = 2, RepeatTime = .2f;

    const int AnyLayer = -1;

    public readonly record struct Hit(UprightBody Body, int Part, Vector3 Point);

    readonly List<(UprightBody Body, int Layer)> touching = new(16);
    Vector3 previous;
    float restingTime;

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
        var isResting = Vector3.Distance(start, next) < RestingSpeed * seconds;
        restingTime = isResting ? restingTime + seconds : 0;
        if (restingTime > RepeatTime)
        {
            touching.Clear();
            restingTime = 0;
        }
        for (var i = touching.Count - 1; i >= 0; i--)
            if (!StillTouches(touching[i].Body, touching[i].Layer, start, radius + ReleaseMargin))
                touching.RemoveAt(i);
        Hit? first = null;
        var earliest = float.MaxValue;
        foreach (var body in bodies)
        {
            if (Vector3.DistanceSquared(body.Transform.Position, start) > CullDistance * CullDistance
                || touching.Contains((body, AnyLayer)))
                continue;
            // Sweep in the moving body's frame of reference.
            var end = next - body.Velocity * seconds;
            for (var part = 0; part < body.Parts.Length; part++)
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
        if (first is not { } found)
            return null;
        touching.Add((found.Body, found.Body.Parts[found.Part].Layer));
        if (!isResting)
            ExcludeOtherBodies(bodies, found, radius + ReleaseMargin);
        return found;
    }

    /// <summary>Of several bodies that reach a flying ball together, only the first hits it.</summary>
    void ExcludeOtherBodies(List<UprightBody> bodies, in Hit hit, float reach)
    {
        foreach (var body in bodies)
            if (body != hit.Body && StillTouches(body, AnyLayer, hit.Point, reach))
                touching.Add((body, AnyLayer));
    }

    public static Vector3 BounceOff(in Hit hit, Vector3 velocity)
    {
        var (from, to) = hit.Body.Segment(hit.Part);
        var normal = hit.Point - Segments.Nearest(from, to, hit.Point);
        var relative = velocity - hit.Body.Velocity;
        if (Vector3.Dot(relative, normal) > 0)
            return velocity;
        var rebound = normal.LengthSquared() < 1e-8f ? -relative : Vector3.Reflect(relative, Vector3.Normalize(normal));
        return rebound * Restitution + hit.Body.Velocity * Drag;
    }

    static bool StillTouches(UprightBody body, int layer, Vector3 ball, float reach)
    {
        for (var part = 0; part < body.Parts.Length; part++)
        {
            var (from, to) = body.Segment(part);
            if ((layer == AnyLayer || body.Parts[part].Layer == layer)
                && Vector3.Distance(ball, Segments.Nearest(from, to, ball)) < reach + body.Parts[part].Reach * body.Scale)
                return true;
        }
        return false;
    }
}
