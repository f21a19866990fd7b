namespace Engine;

/// <summary>Separates overlapping upright bodies and raises their contact and neighbour events.</summary>
sealed class UprightContacts
{
    /// <summary>One for each bit of a contact mask.</summary>
    public const int MaxBodies = 32;

    /// <summary>Bodies further apart than this can't touch, arms included.</summary>
    const float Range = 1.1f;

    /// <summary>Fraction of an overlap resolved per step, and the most in field units: firm, without visible jumps.</summary>
    const float CorrectionFactor = .8f, MaxCorrection = .16f;

    /// <summary>The same fraction for stepping clear of a fallen body, which several of its parts ask for at once.</summary>
    const float FallenCorrectionFactor = .35f;

    readonly List<(UprightBody First, UprightBody Second)> pairs = new(MaxBodies * (MaxBodies - 1) / 2);

    // Indexed by UprightBody.Index; the masks hold one bit for each body in range.
    readonly UprightBody?[] bodies = new UprightBody?[MaxBodies];
    readonly uint[] near = new uint[MaxBodies], previousNear = new uint[MaxBodies];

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
        // Event handlers may disable bodies, their own included.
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

    /// <summary>If the body is enabled again before the next step, its neighbours are reported afresh.</summary>
    public void Forget(UprightBody body) => near[body.Index] = 0;

    void AddPair(UprightBody first, UprightBody second)
    {
        pairs.Add((first, second));
        bodies[first.Index] = first;
        bodies[second.Index] = second;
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
        if (first.Clearance > 0 && second.Clearance > 0 && first.IsLying != second.IsLying)
        {
            AvoidFallen(first.IsLying ? second : first, first.IsLying ? first : second);
            return;
        }
        if (first.SeparationRadius == 0 || second.SeparationRadius == 0)
            return;
        var offset = (second.Transform.Position - first.Transform.Position) with { Y = 0 };
        var distance = offset.Length();
        var overlap = first.SeparationRadius + second.SeparationRadius - distance;
        if (overlap <= 0)
            return;
        // Coincident bodies separate along the first one's right axis.
        var normal = distance < 1e-4f ? first.Transform.Right : offset / distance;
        var push = normal * (MathF.Min(overlap * CorrectionFactor, MaxCorrection) / 2);
        first.Transform.Position -= push;
        second.Transform.Position += push;
    }

    /// <summary>Keeps a body clear of a fallen one, unless it is the tackler.</summary>
    static void AvoidFallen(UprightBody body, UprightBody fallen)
    {
        if (!body.IsObstacle)
            return;
        for (var part = 0; part < fallen.Parts.Length; part++)
        {
            var (start, end) = fallen.Segment(part);
            var nearest = Segments.Nearest(start with { Y = 0 }, end with { Y = 0 }, body.Transform.Position);
            var offset = (body.Transform.Position - nearest) with { Y = 0 };
            var distance = offset.Length();
            var minDistance = body.Clearance + fallen.Parts[part].Radius * fallen.Scale;
            if (distance < minDistance && distance > 1e-4f)
                body.Transform.Position += offset * ((minDistance / distance - 1) * FallenCorrectionFactor);
        }
    }

    static void UpdateContacts(UprightBody body, UprightBody other)
    {
        if (!body.IsListening)
            return;
        var bit = 1u << other.Index;
        var blockCollider = other.BlockCollider is { IsActiveAndEnabled: true } on ? on : null;
        var axis = other.Transform.Position;
        var extent = MathF.Max(other.Extent, blockCollider?.Radius ?? 0);
        var spheres = body.Spheres;
        for (var part = 0; part < spheres.Length; part++)
        {
            var near = extent + spheres[part].W;
            var isNear = new Vector2(spheres[part].X - axis.X, spheres[part].Z - axis.Z).LengthSquared() < near * near;
            if (!isNear && ((body.BlockContacts[part] | body.BodyContacts[part]) & bit) == 0)
                continue;
            var isBlocked = blockCollider is not null && Overlaps(body, part, blockCollider);
            SetContact(ref body.BlockContacts[part], bit, isBlocked, body, new(part, other, other.BlockCollider?.Layer ?? 0));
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
        var low = foot + Vector3.UnitY * capsule.Radius;
        var high = foot + Vector3.UnitY * (capsule.Height - capsule.Radius);
        var reach = body.Parts[part].Radius * body.Scale + capsule.Radius;
        return Segments.DistanceSquared(from, to, low, high) < reach * reach;
    }

    static int FindTouched(UprightBody body, int part, UprightBody other)
    {
        var sphere = body.Spheres[part];
        var spheres = other.Spheres;
        for (var i = 0; i < spheres.Length; i++)
        {
            var off = (spheres[i] - sphere).AsVector3();
            var near = spheres[i].W + sphere.W;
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

    static void SetContact(ref uint mask, uint bit, bool touches, UprightBody body, in BodyContact contact)
    {
        var wasTouching = (mask & bit) != 0;
        if (wasTouching == touches)
            return;
        mask ^= bit;
        body.RaiseContact(touches, contact);
    }

    /// <summary>Ends the contacts with bodies that are out of range or disabled.</summary>
    void EndLostContacts(UprightBody body)
    {
        for (var part = 0; part < body.Parts.Length; part++)
        {
            var gone = (body.BodyContacts[part] | body.BlockContacts[part]) & ~near[body.Index];
            for (; gone != 0; gone &= gone - 1)
            {
                var other = bodies[BitOperations.TrailingZeroCount(gone)]!;
                var bit = 1u << other.Index;
                SetContact(ref body.BlockContacts[part], bit, false, body,
                    new(part, other, other.BlockCollider ? other.BlockCollider.Layer : 0));
                SetContact(ref body.BodyContacts[part], bit, false, body, new(part, other, other.Parts[0].Layer));
            }
        }
    }
}
