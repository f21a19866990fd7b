namespace Engine;

/// <summary>
/// A flat ribbon through a list of points, seen from above: routes and arrows on the field. Points are in local space.
/// </summary>
public sealed class LineRenderer : MeshRenderer
{
    public float Width { get; set; } = .1f;

    /// <summary>Multiplies the width and the arrowhead at a point, for instance to keep a distant stretch visible.</summary>
    public Func<Vector3, float> ScaleAt { get; set; } = static _ => 1;

    /// <summary>Length of the arrowhead, which is three times as wide as the ribbon; 0 for none.</summary>
    public float ArrowLength { get; set; }

    /// <summary>Rebuilds the ribbon. Fewer than two points show nothing.</summary>
    public void SetPoints(params ReadOnlySpan<Vector3> points)
    {
        if (points.Length < 2)
        {
            Mesh = null;
            return;
        }
        var builder = new MeshBuilder();
        for (var i = 0; i < points.Length; i++)
        {
            var before = i > 0 ? points[i] - points[i - 1] : points[1] - points[0];
            var after = i < points.Length - 1 ? points[i + 1] - points[i] : before;
            AddEdgePair(builder, points[i], Flat(before), Flat(after));
        }
        for (var i = 0; i < 2 * (points.Length - 1); i += 2)
        {
            builder.AddTriangle(i, i + 1, i + 3);
            builder.AddTriangle(i, i + 3, i + 2);
        }
        if (ArrowLength > 0)
            AddHead(builder, points[^1], Flat(points[^1] - points[^2]));
        Mesh = builder.Build("line");
    }

    /// <summary>Adds the left and right vertex at a point, mitred so that the ribbon keeps its width in a bend.</summary>
    void AddEdgePair(MeshBuilder builder, Vector3 point, Vector3 before, Vector3 after)
    {
        const float MiterLimit = 2;
        var along = Flat(before + after);
        var halfWidth = Width * ScaleAt(point) / 2 * MathF.Min(1 / MathF.Max(Vector3.Dot(along, after), .01f), MiterLimit);
        Add(builder, point - Right(along) * halfWidth);
        Add(builder, point + Right(along) * halfWidth);
    }

    void AddHead(MeshBuilder builder, Vector3 end, Vector3 along)
    {
        var halfBase = Right(along) * Width * ScaleAt(end) * 1.5f;
        var tip = end + along * ArrowLength * ScaleAt(end);
        builder.AddTriangle(Add(builder, end - halfBase), Add(builder, end + halfBase), Add(builder, tip));
    }

    static int Add(MeshBuilder builder, Vector3 position) => builder.Add(new(position, Vector3.UnitY, default, Pixel.White));

    static Vector3 Right(Vector3 along) => new(along.Z, 0, -along.X);

    static Vector3 Flat(Vector3 direction)
    {
        direction.Y = 0;
        return direction.LengthSquared() < 1e-12f ? Vector3.UnitZ : Vector3.Normalize(direction);
    }
}
