namespace ZentrikFootball.Workbench;

/// <summary>
/// Makes triangles from a distance function. Space is cut into cells; each cell that the surface crosses gets one point,
/// and points of neighbouring cells are joined.
/// </summary>
sealed class SurfaceNets
{
    const int None = -1;

    readonly Vector3 low;
    readonly float cell;
    readonly int width, height, depth;
    readonly float[] distances;
    readonly int[] pointIn;
    readonly Shell shell = new([], []);

    SurfaceNets(Vector3 low, Vector3 high, float cell)
    {
        this.low = low;
        this.cell = cell;
        width = (int)((high.X - low.X) / cell) + 2;
        height = (int)((high.Y - low.Y) / cell) + 2;
        depth = (int)((high.Z - low.Z) / cell) + 2;
        distances = new float[width * height * depth];
        pointIn = new int[distances.Length];
        Array.Fill(pointIn, None);
    }

    public static Shell Mesh(DistanceFunction surface, Vector3 low, Vector3 high, float cell)
    {
        var nets = new SurfaceNets(low, high, cell);
        nets.Sample(surface);
        nets.PlacePoints();
        nets.JoinPoints();
        nets.shell.MoveOnto(surface, cell * .25f, rounds: 3);
        return nets.shell;
    }

    int Index(int x, int y, int z) => x + width * (y + height * z);

    /// <summary>Steps through the samples along each axis.</summary>
    int Stride(int axis) => axis switch { 0 => 1, 1 => width, _ => width * height };

    bool Crosses(int from, int to) => distances[from] < 0 != distances[to] < 0;

    void Sample(DistanceFunction surface) => Parallel.For(0, depth, z =>
    {
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
                distances[Index(x, y, z)] = surface(low + new Vector3(x, y, z) * cell);
    });

    void PlacePoints()
    {
        for (var z = 0; z < depth - 1; z++)
            for (var y = 0; y < height - 1; y++)
                for (var x = 0; x < width - 1; x++)
                {
                    if (!TryCenter(Index(x, y, z), out var center))
                        continue;
                    pointIn[Index(x, y, z)] = shell.Points.Count;
                    shell.Points.Add(low + (new Vector3(x, y, z) + center) * cell);
                }
    }

    /// <summary>The mean of the places where the surface crosses the twelve edges of a cell.</summary>
    bool TryCenter(int index, out Vector3 center)
    {
        center = Vector3.Zero;
        var crossings = 0;
        for (var axis = 0; axis < 3; axis++)
            for (var edge = 0; edge < 4; edge++)
            {
                int second = (axis + 1) % 3, third = (axis + 2) % 3;
                int aside = edge & 1, up = edge >> 1;
                var from = index + aside * Stride(second) + up * Stride(third);
                var to = from + Stride(axis);
                if (!Crosses(from, to))
                    continue;
                center[axis] += distances[from] / (distances[from] - distances[to]);
                center[second] += aside;
                center[third] += up;
                crossings++;
            }
        center /= Math.Max(crossings, 1);
        return crossings > 0;
    }

    /// <summary>Around every edge that the surface crosses lie four cells with a point each: they make two triangles.</summary>
    void JoinPoints()
    {
        for (var z = 1; z < depth - 1; z++)
            for (var y = 1; y < height - 1; y++)
                for (var x = 1; x < width - 1; x++)
                    for (var axis = 0; axis < 3; axis++)
                    {
                        var index = Index(x, y, z);
                        if (!Crosses(index, index + Stride(axis)))
                            continue;
                        int back = Stride((axis + 1) % 3), down = Stride((axis + 2) % 3);
                        int a = pointIn[index], b = pointIn[index - back], c = pointIn[index - back - down], d = pointIn[index - down];
                        var leavesBody = distances[index] < 0;
                        shell.Corners.AddRange(leavesBody ? [a, b, c, a, c, d] : [a, c, b, a, d, c]);
                    }
    }
}
