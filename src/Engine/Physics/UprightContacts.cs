namespace Engine;

/// <summary>Men who are near each other: keeps them apart and tells whose hands are on whom.</summary>
sealed class UprightContacts
{
    /// <summary>Further apart than this nobody's arms reach anybody.</summary>
    const float Range = 1.1f;

    /// <summary>Share of an overlap that is undone in a step: firm, but nobody jumps.</summary>
    const float CorrectionFactor = .35f;

    readonly List<(UprightBody First, UprightBody Second)> pairs = [];

    // By the men's numbers: who they are, and a bit for everybody within reach.
    readonly UprightBody?[] bodies = new UprightBody?[32];
    readonly uint[] near = new uint[32], previousNear = new uint[32];

    public void Step(List<UprightBody> present)
    {
        pairs.Clear();
        near.CopyTo(previousNear, 0);
        near.AsSpan().Clear();
        for (var i = 0; i < present.Count; i++)
            for (var k = i + 1; k < present.Count; k++)
                if (Vector3.DistanceSquared(present[i].Transform.Position, present[k].Transform.Position) < Range * Range)
                    AddPair(present[i], present[k]);
        foreach (var (first, second) in pairs)
            PushApart(first, second);
        // Whoever is told may take men off the field, himself included.
        for (var i = present.Count - 1; i >= 0; i = Math.Min(i, present.Count) - 1)
        {
            var body = present[i];
            RaiseNeighbourEvents(body);
            EndLostContacts(body);
        }
        for (var i = 0; i < pairs.Count; i++)
        {
            UpdateContacts(pairs[i].First, pairs[i].Second);
            UpdateContacts(pairs[i].Second, pairs[i].First);
        }
    }

    /// <summary>Should he be back before the next step, everybody near him is news to him.</summary>
    public void Forget(UprightBody body) => near[body.Index] = 0;

    void AddPair(UprightBody first, UprightBody second)
    {
        pairs.Add((first, second));
        (bodies[first.Index], bodies[second.Index]) = (first, second);
        near[first.Index] |= 1u << second.Index;
        near[second.Index] |= 1u << first.Index;
    }

    void RaiseNeighbourEvents(UprightBody body)
    {
        var changed = near[body.Index] ^ previousNear[body.Index];
        for (; changed != 0; changed &= changed - 1)
        {
            var index = BitOperations.TrailingZeroCount(changed);
            body.RaiseNeighbour((near[body.Index] & 1u << index) != 0, bodies[index]!);
        }
    }

    static void PushApart(UprightBody first, UprightBody second)
    {
        if (first.IsDown != second.IsDown)
            AvoidFallen(first.IsDown ? second : first, first.IsDown ? first : second);
        if (first.Capsule is not { IsActiveAndEnabled: true } one || second.Capsule is not { IsActiveAndEnabled: true } other)
            return;
        var offset = (second.Transform.Position - first.Transform.Position) with { Y = 0 };
        var distance = offset.Length();
        var overlap = MathF.Max(one.Radius, first.Clearance) + MathF.Max(other.Radius, second.Clearance) - distance;
        if (overlap <= 0)
            return;
        // Two on the very same spot leave it to the sides of the first.
        var push = (distance < 1e-4f ? first.Transform.Right : offset / distance) * (overlap * CorrectionFactor / 2);
        first.Transform.Position -= push;
        second.Transform.Position += push;
    }

    /// <summary>Nobody treads on a man who lies there, but whoever brought him down.</summary>
    static void AvoidFallen(UprightBody body, UprightBody lying)
    {
        if (body.Clearance == 0 || !body.IsObstacle)
            return;
        for (var part = 0; part < lying.Parts.Count; part++)
        {
            var (start, end) = lying.Segment(part);
            var offset = (body.Transform.Position - Segments.Nearest(start with { Y = 0 }, end with { Y = 0 }, body.Transform.Position)) with { Y = 0 };
            var (distance, free) = (offset.Length(), body.Clearance + lying.Parts[part].Radius * lying.Scale);
            if (distance < free && distance > 1e-4f)
                body.Transform.Position += offset * ((free / distance - 1) * CorrectionFactor);
        }
    }

    static void UpdateContacts(UprightBody body, UprightBody other)
    {
        if (!body.IsListening)
            return;
        var bit = 1u << other.Index;
        var blockCollider = other.BlockCollider is { IsActiveAndEnabled: true } on ? on : null;
        for (var part = 0; part < body.Parts.Count; part++)
        {
            SetContact(ref body.BlockContacts[part], bit, blockCollider is not null && Overlaps(body, part, blockCollider), body, new(part, other, blockCollider?.Layer ?? 0));
            var touched = FindTouched(body, part, other);
            SetContact(ref body.BodyContacts[part], bit, touched >= 0, body, new(part, other, other.Parts[Math.Max(touched, 0)].Layer));
        }
    }

    static bool Overlaps(UprightBody body, int part, CapsuleCollider capsule)
    {
        var foot = capsule.Transform.Position;
        var sphere = body.Spheres[part];
        var near = capsule.Radius + sphere.W;
        if (new Vector2(sphere.X - foot.X, sphere.Z - foot.Z).LengthSquared() > near * near)
            return false;
        var (from, to) = body.Segment(part);
        var (low, high) = (foot + Vector3.UnitY * capsule.Radius, foot + Vector3.UnitY * (capsule.Height - capsule.Radius));
        var reach = body.Parts[part].Radius * body.Scale + capsule.Radius;
        return Segments.DistanceSquared(from, to, low, high) < reach * reach;
    }

    static int FindTouched(UprightBody body, int part, UprightBody other)
    {
        var sphere = body.Spheres[part];
        var spheres = other.Spheres;
        for (var i = 0; i < spheres.Length; i++)
        {
            var (off, near) = ((spheres[i] - sphere).AsVector3(), spheres[i].W + sphere.W);
            if (off.LengthSquared() > near * near)
                continue;
            var (from, to) = body.Segment(part);
            var (first, last) = other.Segment(i);
            var reach = body.Parts[part].Radius * body.Scale + other.Parts[i].Radius * other.Scale;
            if (Segments.DistanceSquared(from, to, first, last) < reach * reach)
                return i;
        }
        return -1;
    }

    static void SetContact(ref uint touched, uint bit, bool touches, UprightBody body, in BodyContact touch)
    {
        if ((touched & bit) != 0 == touches)
            return;
        touched ^= bit;
        body.RaiseContact(touches, touch);
    }

    /// <summary>Whoever has gone out of reach, or off the field, is no longer touched.</summary>
    void EndLostContacts(UprightBody body)
    {
        for (var part = 0; part < body.Parts.Count; part++)
        {
            var gone = (body.BodyContacts[part] | body.BlockContacts[part]) & ~near[body.Index];
            for (; gone != 0; gone &= gone - 1)
            {
                var other = bodies[BitOperations.TrailingZeroCount(gone)]!;
                var bit = 1u << other.Index;
                SetContact(ref body.BlockContacts[part], bit, false, body, new(part, other, other.BlockCollider ? other.BlockCollider.Layer : 0));
                SetContact(ref body.BodyContacts[part], bit, false, body, new(part, other, other.Parts[0].Layer));
            }
        }
    }
}
