namespace ZentrikFootball.Workbench;

/// <summary>
/// The thin things on a helmet: face mask, visor and air slots. Distance functions would need far too small cells for them,
/// so they are built from rings and a bent grid.
/// </summary>
static class HelmetFittings
{
    const float BarRadius = .0058f;
    const float PostRadius = .0055f;
    const float SlotRadius = .0095f;

    /// <summary>Bars that run round the face.</summary>
    /// <param name="HalfWidth">Half the distance between its ends at the helmet.</param>
    /// <param name="Back">How far forward the ends are.</param>
    /// <param name="Front">How far forward the middle is.</param>
    /// <param name="Dip">How much the middle sags.</param>
    readonly record struct Bar(float Height, float HalfWidth, float Back, float Front, float Dip);

    static readonly Bar[] bars =
    [
        new(1.706f, .101f, .046f, .190f, -.006f),
        new(1.672f, .103f, .046f, .196f, -.010f),
        new(1.639f, .097f, .050f, .188f, -.014f),
    ];

    static readonly Vector3[] middlePost = [new(.036f, 1.704f, .181f), new(.036f, 1.664f, .187f), new(.036f, 1.629f, .177f)];

    static readonly Vector3[] sidePost =
        [new(.088f, 1.779f, .098f), new(.092f, 1.744f, .118f), new(.088f, 1.704f, .125f), new(.086f, 1.644f, .120f)];

    static readonly float[] slotHeights = [1.706f, 1.674f];

    public static void Add(BodyMesh mesh, int detail)
    {
        if (detail > 2)
            return;
        var sides = detail == 0 ? 5 : 3;
        var steps = detail switch { 0 => 8, 1 => 5, _ => 3 };

        // From afar, the lowest bar and all posts are thinner than a pixel.
        foreach (var bar in detail < 2 ? bars : bars[..2])
            AddTube(mesh, Sweep(bar, steps), BarRadius, sides, HelmetPatch.FaceMask);
        if (detail < 2)
        {
            AddPair(mesh, middlePost, PostRadius, sides, HelmetPatch.FaceMask);
            AddPair(mesh, sidePost, PostRadius, sides, HelmetPatch.FaceMask);
        }
        if (detail == 0)
            foreach (var height in slotHeights)
                AddPair(mesh, [new(.107f, height, .078f), new(.115f, height, .050f), new(.119f, height, .030f)],
                    SlotRadius, 5, HelmetPatch.Padding);
    }

    static Vector3[] Sweep(Bar bar, int steps)
    {
        const float HalfArc = 1.45f;
        var points = new Vector3[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var part = i / (float)steps * 2 - 1;
            var (sin, cos) = MathF.SinCos(part * HalfArc);
            var forward = (cos - MathF.Cos(HalfArc)) / (1 - MathF.Cos(HalfArc));
            points[i] = new(
                bar.HalfWidth * sin / MathF.Sin(HalfArc),
                bar.Height + bar.Dip * (1 - part * part),
                bar.Back + (bar.Front - bar.Back) * forward);
        }
        return points;
    }

    static void AddPair(BodyMesh mesh, Vector3[] points, float radius, int sides, int patch)
    {
        AddTube(mesh, points, radius, sides, patch);
        AddTube(mesh, [.. points.Select(Mirror.Other)], radius, sides, patch);
    }

    static void AddTube(BodyMesh mesh, Vector3[] points, float radius, int sides, int patch)
    {
        var first = mesh.VertexCount;
        for (var i = 0; i < points.Length; i++)
        {
            var along = Vector3.Normalize(points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)]);
            var right = Vector3.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) > .8f ? Vector3.UnitX : Vector3.UnitY));
            var up = Vector3.Cross(along, right);
            for (var side = 0; side < sides; side++)
            {
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
                var normal = right * cos + up * sin;
                mesh.AddVertex(points[i] + normal * radius, normal, patch, SkinningRule.Helmet);
            }
        }
        for (var i = 0; i < points.Length - 1; i++)
            for (var side = 0; side < sides; side++)
            {
                int a = first + i * sides + side, b = first + i * sides + (side + 1) % sides;
                mesh.AddTriangle(a, b, a + sides);
                mesh.AddTriangle(b, b + sides, a + sides);
            }
    }

    /// <summary>A strip of an ellipsoid just inside the shell, over the upper half of the face opening.</summary>
    public static void AddVisor(BodyMesh mesh, int detail)
    {
        var (columns, rows) = detail == 0 ? (8, 3) : (4, 1);
        const float Low = 1.708f, Height = .078f, HalfArc = .86f;
        var first = mesh.VertexCount;
        for (var row = 0; row <= rows; row++)
            for (var column = 0; column <= columns; column++)
            {
                var (sin, cos) = MathF.SinCos((column / (float)columns * 2 - 1) * HalfArc);
                var y = Low + row / (float)rows * Height;
                var slope = (y - 1.729f) / .16f;
                var girth = MathF.Sqrt(1 - slope * slope);
                mesh.AddVertex(
                    new(.114f * sin * girth, y, .139f * cos * girth + .002f),
                    Vector3.Normalize(new(1.148f * sin, .9f * slope, cos)),
                    0, SkinningRule.Helmet);
            }
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var a = first + row * (columns + 1) + column;
                var above = a + columns + 1;
                mesh.AddTriangle(a, a + 1, above);
                mesh.AddTriangle(a + 1, above + 1, above);
            }
    }
}
