namespace Engine;

/// <summary>
/// Whom a ball touches. It looks along the whole way of each step, since a thrown ball goes on by twice a hand's width in one.
/// </summary>
sealed class BallTouches
{
    /// <summary>What is left of the speed with which a ball meets a body.</summary>
    const float Bounce = .3f;

    /// <summary>Once it has come so much further away, it can touch the same man anew.</summary>
    const float Gone = .12f;

    /// <summary>A ball this far from where a man stands doesn't reach his hands in one step.</summary>
    const float Far = 2.5f;

    public readonly record struct Touch(UprightBody Man, int Part, Vector3 At);

    readonly List<(UprightBody Man, int Layer)> known = [];
    Vector3 last;

    public void Forget(Vector3 at)
    {
        known.Clear();
        last = at;
    }

    /// <summary>The first new touch on the way from the last place to the next.</summary>
    public Touch? Find(List<UprightBody> men, Vector3 next, float radius, float seconds)
    {
        var start = last;
        last = next;
        for (var i = known.Count - 1; i >= 0; i--)
            if (!StillTouches(known[i].Man, known[i].Layer, start, radius + Gone))
                known.RemoveAt(i);
        Touch? first = null;
        var soonest = float.MaxValue;
        foreach (var man in men)
        {
            if (Vector3.DistanceSquared(man.Transform.Position, start) > Far * Far)
                continue;
            // Seen from a running man the ball comes faster or slower.
            var end = next - man.Velocity * seconds;
            for (var part = 0; part < man.Parts.Count; part++)
            {
                var (from, to) = man.Line(part);
                if (Segments.Meet(start, end, from, to, radius + man.Parts[part].Reach * man.Scale) is { } share
                    && share < soonest && !known.Contains((man, man.Parts[part].Layer)))
                    (soonest, first) = (share, new(man, part, Vector3.Lerp(start, next, share)));
            }
        }
        if (first is { } found)
            known.Add((found.Man, found.Man.Parts[found.Part].Layer));
        return first;
    }

    public static Vector3 BounceOff(in Touch touch, Vector3 velocity)
    {
        var (from, to) = touch.Man.Line(touch.Part);
        var away = touch.At - Segments.Nearest(from, to, touch.At);
        var coming = velocity - touch.Man.Velocity;
        if (away.LengthSquared() < 1e-8f)
            return touch.Man.Velocity - coming * Bounce;
        away = Vector3.Normalize(away);
        var into = Vector3.Dot(coming, away);
        return into >= 0 ? velocity : velocity - away * (into * (1 + Bounce));
    }

    static bool StillTouches(UprightBody man, int layer, Vector3 ball, float reach)
    {
        for (var part = 0; part < man.Parts.Count; part++)
        {
            var (from, to) = man.Line(part);
            if (man.Parts[part].Layer == layer
                && Vector3.Distance(ball, Segments.Nearest(from, to, ball)) < reach + man.Parts[part].Reach * man.Scale)
                return true;
        }
        return false;
    }
}
