using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>The way of an attacker without the ball: the points that he runs to, and how fast he is on each leg.</summary>
public sealed class Route
{
    /// <summary>A route is its assignment followed by three numbers a point: x, z and speed.</summary>
    const int PointSize = 3;

    int pathIndex = 1;

    /// <param name="drawn">As the play or a hot route gives it, for the left side.</param>
    /// <param name="start">Half units from the ball to where he stands.</param>
    public Route(short[] drawn, float start, bool isMirrored)
    {
        Drawn = drawn;
        Path = [0, .. drawn.AsSpan(1)];
        var side = isMirrored ? -1 : 1;
        for (var i = 1; i < Path.Length; i += PointSize)
            Path[i] = (short)MathF.Round(start + drawn[i] * side);
        KeepFadeInBounds();
    }

    public short[] Drawn { get; }

    /// <summary>The same with x measured from the ball.</summary>
    public short[] Path { get; }

    public bool HasEnded => pathIndex >= Path.Length;

    public Vector3 NextPoint => PointAt(pathIndex);

    /// <summary>Added to his speed on the way to the next point.</summary>
    public float SpeedMod => Path[pathIndex + 2] * .1f;

    /// <summary>A lineman who has more than one step to go pulls: he leads the runner round the others.</summary>
    public static bool IsPull(short[] path) => path.Length > 1 + PointSize;

    public void Advance() => pathIndex += PointSize;

    /// <summary>Where the last leg begins and leads; null until he is near his last cut.</summary>
    public (Vector3 Start, Vector3 Direction)? FindLastLeg(Transform runner)
    {
        const float Near = 3;
        var last = Path.Length - PointSize;
        if (pathIndex >= last)
            return (runner.Position, runner.Forward);
        var cut = PointAt(last - PointSize);
        return pathIndex == last - PointSize && Vector3.Distance(runner.Position, cut) < Near
            ? (cut, Vector3.Normalize(PointAt(last) - cut)) : null;
    }

    /// <summary>
    /// From a hash mark, a last leg up the near sideline may lie on the line or beyond it, where receivers turn back across the field. So the
    /// cut upfield comes a little further inside.
    /// </summary>
    void KeepFadeInBounds()
    {
        const float RoomToCut = 1.5f, Limit = Field.HalfWidth - RoomToCut;
        var last = Path.Length - PointSize;
        var cut = last - PointSize;
        if (cut < 1 || Path[cut] != Path[last])
            return;
        var x = Math.Clamp(Path[last] * Field.HalfUnit, -Limit - Match.ballOnHash, Limit - Match.ballOnHash);
        Path[cut] = Path[last] = (short)(x / Field.HalfUnit);
    }

    Vector3 PointAt(int index) =>
        new(Path[index] * Field.HalfUnit + Match.ballOnHash, 0, Path[index + 1] * Field.HalfUnit + Match.ballOn);
}
