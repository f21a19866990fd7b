namespace Engine;

/// <summary>Men who are near each other: keeps them apart and tells whose hands are on whom.</summary>
sealed class Crowd
{
    /// <summary>Further apart than this nobody's arms reach anybody.</summary>
    const float Near = 1.1f;

    /// <summary>Share of an overlap that is undone in a step: firm, but nobody jumps.</summary>
    const float Firmness = .35f;

    readonly List<(UprightBody First, UprightBody Second)> pairs = [];

    // By the men's numbers: who they are, and a bit for everybody within reach.
    readonly UprightBody?[] men = new UprightBody?[32];
    readonly uint[] near = new uint[32], nearBefore = new uint[32];

    public void Step(List<UprightBody> present)
    {
        pairs.Clear();
        near.CopyTo(nearBefore, 0);
        near.AsSpan().Clear();
        for (var i = 0; i < present.Count; i++)
            for (var k = i + 1; k < present.Count; k++)
                if (Vector3.DistanceSquared(present[i].Transform.Position, present[k].Transform.Position) < Near * Near)
                    Join(present[i], present[k]);
        foreach (var (first, second) in pairs)
            PushApart(first, second);
        // Whoever is told may take men off the field, himself included.
        for (var i = present.Count - 1; i >= 0; i = Math.Min(i, present.Count) - 1)
        {
            var man = present[i];
            TellOfNeighbours(man);
            Release(man);
        }
        for (var i = 0; i < pairs.Count; i++)
        {
            Touch(pairs[i].First, pairs[i].Second);
            Touch(pairs[i].Second, pairs[i].First);
        }
    }

    /// <summary>Should he be back before the next step, everybody near him is news to him.</summary>
    public void Forget(UprightBody man) => near[man.Number] = 0;

    void Join(UprightBody first, UprightBody second)
    {
        pairs.Add((first, second));
        (men[first.Number], men[second.Number]) = (first, second);
        near[first.Number] |= 1u << second.Number;
        near[second.Number] |= 1u << first.Number;
    }

    void TellOfNeighbours(UprightBody man)
    {
        var changed = near[man.Number] ^ nearBefore[man.Number];
        for (; changed != 0; changed &= changed - 1)
        {
            var number = BitOperations.TrailingZeroCount(changed);
            man.TellOfNeighbour((near[man.Number] & 1u << number) != 0, men[number]!);
        }
    }

    static void PushApart(UprightBody first, UprightBody second)
    {
        if (first.IsDown != second.IsDown)
            GoRound(first.IsDown ? second : first, first.IsDown ? first : second);
        if (first.Capsule is not { IsActiveAndEnabled: true } one || second.Capsule is not { IsActiveAndEnabled: true } other)
            return;
        var way = (second.Transform.Position - first.Transform.Position) with { Y = 0 };
        var distance = way.Length();
        var overlap = MathF.Max(one.Radius, first.Room) + MathF.Max(other.Radius, second.Room) - distance;
        if (overlap <= 0)
            return;
        // Two on the very same spot leave it to the sides of the first.
        var push = (distance < 1e-4f ? first.Transform.Right : way / distance) * (overlap * Firmness / 2);
        first.Transform.Position -= push;
        second.Transform.Position += push;
    }

    /// <summary>Nobody treads on a man who lies there, but whoever brought him down.</summary>
    static void GoRound(UprightBody man, UprightBody lying)
    {
        if (man.Room == 0 || !man.IsObstacle)
            return;
        for (var part = 0; part < lying.Parts.Count; part++)
        {
            var (start, end) = lying.Line(part);
            var way = (man.Transform.Position - Segments.Nearest(start with { Y = 0 }, end with { Y = 0 }, man.Transform.Position)) with { Y = 0 };
            var (distance, free) = (way.Length(), man.Room + lying.Parts[part].Radius * lying.Scale);
            if (distance < free && distance > 1e-4f)
                man.Transform.Position += way * ((free / distance - 1) * Firmness);
        }
    }

    static void Touch(UprightBody man, UprightBody other)
    {
        if (!man.IsListening)
            return;
        var bit = 1u << other.Number;
        var buffer = other.Buffer is { IsActiveAndEnabled: true } on ? on : null;
        for (var part = 0; part < man.Parts.Count; part++)
        {
            Note(ref man.OnBuffer[part], bit, buffer is not null && IsOn(man, part, buffer), man, new(part, other, buffer?.Layer ?? 0));
            var touched = FindTouched(man, part, other);
            Note(ref man.OnBody[part], bit, touched >= 0, man, new(part, other, other.Parts[Math.Max(touched, 0)].Layer));
        }
    }

    static bool IsOn(UprightBody man, int part, CapsuleCollider capsule)
    {
        var foot = capsule.Transform.Position;
        var sphere = man.Spheres[part];
        var near = capsule.Radius + sphere.W;
        if (new Vector2(sphere.X - foot.X, sphere.Z - foot.Z).LengthSquared() > near * near)
            return false;
        var (from, to) = man.Line(part);
        var (low, high) = (foot + Vector3.UnitY * capsule.Radius, foot + Vector3.UnitY * (capsule.Height - capsule.Radius));
        var reach = man.Parts[part].Radius * man.Scale + capsule.Radius;
        return Segments.DistanceSquared(from, to, low, high) < reach * reach;
    }

    static int FindTouched(UprightBody man, int part, UprightBody other)
    {
        var sphere = man.Spheres[part];
        var spheres = other.Spheres;
        for (var i = 0; i < spheres.Length; i++)
        {
            var (off, near) = ((spheres[i] - sphere).AsVector3(), spheres[i].W + sphere.W);
            if (off.LengthSquared() > near * near)
                continue;
            var (from, to) = man.Line(part);
            var (first, last) = other.Line(i);
            var reach = man.Parts[part].Radius * man.Scale + other.Parts[i].Radius * other.Scale;
            if (Segments.DistanceSquared(from, to, first, last) < reach * reach)
                return i;
        }
        return -1;
    }

    static void Note(ref uint touched, uint bit, bool touches, UprightBody man, in BodyTouch touch)
    {
        if ((touched & bit) != 0 == touches)
            return;
        touched ^= bit;
        man.Tell(touches, touch);
    }

    /// <summary>Whoever has gone out of reach, or off the field, is no longer touched.</summary>
    void Release(UprightBody man)
    {
        for (var part = 0; part < man.Parts.Count; part++)
        {
            var gone = (man.OnBody[part] | man.OnBuffer[part]) & ~near[man.Number];
            for (; gone != 0; gone &= gone - 1)
            {
                var other = men[BitOperations.TrailingZeroCount(gone)]!;
                var bit = 1u << other.Number;
                Note(ref man.OnBuffer[part], bit, false, man, new(part, other, other.Buffer ? other.Buffer.Layer : 0));
                Note(ref man.OnBody[part], bit, false, man, new(part, other, other.Parts[0].Layer));
            }
        }
    }
}
