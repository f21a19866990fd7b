namespace Engine;

/// <summary>Men who are near each other: keeps them apart and tells whose hands are on whom.</summary>
sealed class Crowd
{
    /// <summary>Further apart than this nobody's arms reach anybody.</summary>
    const float Near = 1.3f;

    /// <summary>Share of an overlap that is undone in a step: firm, but nobody jumps.</summary>
    const float Firmness = .35f;

    readonly List<(UprightBody First, UprightBody Second)> pairs = [];

    // By the men's numbers: who they are, and a bit for everybody within reach.
    readonly UprightBody?[] men = new UprightBody?[32];
    readonly uint[] near = new uint[32];

    public void Step(List<UprightBody> present)
    {
        pairs.Clear();
        near.AsSpan().Clear();
        for (var i = 0; i < present.Count; i++)
            for (var k = i + 1; k < present.Count; k++)
                if (Vector3.DistanceSquared(present[i].Transform.Position, present[k].Transform.Position) < Near * Near)
                    Join(present[i], present[k]);
        foreach (var (first, second) in pairs)
            PushApart(first, second);
        for (var i = 0; i < present.Count; i++)
            Release(present[i]);
        for (var i = 0; i < pairs.Count; i++)
        {
            Touch(pairs[i].First, pairs[i].Second);
            Touch(pairs[i].Second, pairs[i].First);
        }
    }

    void Join(UprightBody first, UprightBody second)
    {
        pairs.Add((first, second));
        (men[first.Number], men[second.Number]) = (first, second);
        near[first.Number] |= 1u << second.Number;
        near[second.Number] |= 1u << first.Number;
    }

    static void PushApart(UprightBody first, UprightBody second)
    {
        if (first.Capsule is not { IsActiveAndEnabled: true } one || second.Capsule is not { IsActiveAndEnabled: true } other)
            return;
        var way = (second.Transform.Position - first.Transform.Position) with { Y = 0 };
        var distance = way.Length();
        var overlap = one.Radius + other.Radius - distance;
        if (overlap <= 0)
            return;
        // Two on the very same spot leave it to the sides of the first.
        var push = (distance < 1e-4f ? first.Transform.Right : way / distance) * (overlap * Firmness / 2);
        first.Transform.Position -= push;
        second.Transform.Position += push;
    }

    static void Touch(UprightBody man, UprightBody other)
    {
        if (!man.IsListening)
            return;
        var bit = 1u << other.Number;
        for (var part = 0; part < man.Parts.Count; part++)
        {
            var (from, to) = man.Line(part);
            var radius = man.Parts[part].Radius * man.Scale;
            if (other.Buffer is { IsActiveAndEnabled: true } buffer)
                Note(ref man.OnBuffer[part], bit, IsOn(from, to, radius, buffer), man, new(part, other, buffer.Layer));
            var touched = FindTouched(from, to, radius, other);
            Note(ref man.OnBody[part], bit, touched >= 0, man, new(part, other, other.Parts[Math.Max(touched, 0)].Layer));
        }
    }

    static bool IsOn(Vector3 from, Vector3 to, float radius, CapsuleCollider capsule)
    {
        var foot = capsule.Transform.Position;
        var (low, high) = (foot + Vector3.UnitY * capsule.Radius, foot + Vector3.UnitY * (capsule.Height - capsule.Radius));
        var reach = radius + capsule.Radius;
        return Segments.DistanceSquared(from, to, low, high) < reach * reach;
    }

    static int FindTouched(Vector3 from, Vector3 to, float radius, UprightBody other)
    {
        for (var part = 0; part < other.Parts.Count; part++)
        {
            var (first, last) = other.Line(part);
            var reach = radius + other.Parts[part].Radius * other.Scale;
            var span = reach + (Vector3.Distance(from, to) + Vector3.Distance(first, last)) / 2;
            if (Vector3.DistanceSquared(from + to, first + last) < 4 * span * span && Segments.DistanceSquared(from, to, first, last) < reach * reach)
                return part;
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
