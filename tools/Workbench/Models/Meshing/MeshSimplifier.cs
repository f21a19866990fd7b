namespace ZentrikFootball.Workbench;

/// <summary>
/// Thins out a shell: draws one edge after the other together into a point, always the one that changes the surface least
/// (quadric error metric).
/// </summary>
sealed class MeshSimplifier
{
    /// <param name="Version">Sum of the ends' versions when this was worked out. If they have moved since, it is stale.</param>
    readonly record struct Collapse(int Kept, int Dropped, Vector3 Target, int Version);

    readonly Vector3[] points;
    readonly int[] indices;
    readonly ErrorQuadric[] errors;
    readonly List<int>[] trianglesAt;
    readonly int[] versions;
    readonly bool[] isDropped;
    readonly PriorityQueue<Collapse, double> cheapest = new();
    int triangleCount;

    MeshSimplifier(Shell shell)
    {
        points = [.. shell.Points];
        indices = [.. shell.Corners];
        errors = new ErrorQuadric[points.Length];
        trianglesAt = [.. points.Select(_ => new List<int>())];
        versions = new int[points.Length];
        isDropped = new bool[points.Length];
        triangleCount = indices.Length / 3;

        for (var triangle = 0; triangle < triangleCount; triangle++)
        {
            var error = ErrorQuadric.OfTriangle(Corner(triangle, 0), Corner(triangle, 1), Corner(triangle, 2));
            foreach (var point in PointsOf(triangle))
            {
                errors[point] += error;
                trianglesAt[point].Add(triangle);
            }
        }
    }

    public static Shell Simplify(Shell shell, int triangles)
    {
        var simplifier = new MeshSimplifier(shell);
        simplifier.EnqueueAllEdges();
        while (simplifier.triangleCount > triangles && simplifier.cheapest.TryDequeue(out var collapse, out _))
            if (simplifier.IsCurrent(collapse) && simplifier.IsSafe(collapse))
                simplifier.Apply(collapse);
        return simplifier.Result();
    }

    Span<int> PointsOf(int triangle) => indices.AsSpan(triangle * 3, 3);

    Vector3 Corner(int triangle, int corner) => points[indices[triangle * 3 + corner]];

    void EnqueueAllEdges()
    {
        for (var triangle = 0; triangle < triangleCount; triangle++)
            for (var i = 0; i < 3; i++)
            {
                int from = indices[triangle * 3 + i], to = indices[triangle * 3 + (i + 1) % 3];
                if (from < to) // the triangle on the other side sees the edge the other way round
                    EnqueueEdge(from, to);
            }
    }

    void EnqueueEdge(int kept, int dropped)
    {
        var error = errors[kept] + errors[dropped];
        Vector3 from = points[kept], to = points[dropped];
        var target = (from + to) / 2;
        if (error.ErrorAt(from) < error.ErrorAt(target))
            target = from;
        if (error.ErrorAt(to) < error.ErrorAt(target))
            target = to;
        var length = (from - to).LengthSquared();
        if (error.TryFindBest(out var best) && (best - target).LengthSquared() < length && error.ErrorAt(best) < error.ErrorAt(target))
            target = best;

        // On flat ground every error is 0; there the shortest edges go first.
        var cost = Math.Max(error.ErrorAt(target), 0) + 1e-7 * length * length;
        cheapest.Enqueue(new(kept, dropped, target, versions[kept] + versions[dropped]), cost);
    }

    bool IsCurrent(Collapse collapse) => !isDropped[collapse.Kept] && !isDropped[collapse.Dropped]
        && versions[collapse.Kept] + versions[collapse.Dropped] == collapse.Version;

    bool IsSafe(Collapse collapse)
    {
        // Exactly the two triangles at the edge may vanish, or the surface folds onto itself.
        var shared = Neighbours(collapse.Kept);
        shared.IntersectWith(Neighbours(collapse.Dropped));
        return shared.Count == 2
            && KeepsShape(collapse.Kept, collapse.Dropped, collapse.Target)
            && KeepsShape(collapse.Dropped, collapse.Kept, collapse.Target);
    }

    HashSet<int> Neighbours(int point)
    {
        var neighbours = new HashSet<int>();
        foreach (var triangle in trianglesAt[point])
            foreach (var corner in PointsOf(triangle))
                if (corner != point)
                    neighbours.Add(corner);
        return neighbours;
    }

    /// <summary>Whether no triangle turns over or becomes a splinter when a point moves.</summary>
    bool KeepsShape(int moved, int other, Vector3 target)
    {
        foreach (var triangle in trianglesAt[moved])
        {
            var ends = PointsOf(triangle);
            if (ends.Contains(other))
                continue;
            var a = ends[0] == moved ? target : points[ends[0]];
            var b = ends[1] == moved ? target : points[ends[1]];
            var c = ends[2] == moved ? target : points[ends[2]];
            var before = Vector3.Cross(points[ends[1]] - points[ends[0]], points[ends[2]] - points[ends[0]]);
            var after = Vector3.Cross(b - a, c - a);

            var size = before.Length() * after.Length();
            if (size < 1e-14f || Vector3.Dot(before, after) < .3f * size)
                return false;
            var longest = MathF.Max((b - a).LengthSquared(), MathF.Max((c - a).LengthSquared(), (c - b).LengthSquared()));
            if (after.Length() < .06f * longest)
                return false;
        }
        return true;
    }

    void Apply(Collapse collapse)
    {
        var (kept, dropped, target, _) = collapse;
        points[kept] = target;
        errors[kept] += errors[dropped];
        isDropped[dropped] = true;
        versions[kept]++;

        foreach (var triangle in trianglesAt[dropped])
        {
            var ends = PointsOf(triangle);
            if (ends.Contains(kept))
            {
                foreach (var point in ends)
                    if (point != dropped)
                        trianglesAt[point].Remove(triangle);
                ends.Fill(dropped); // marks it as gone
                triangleCount--;
                continue;
            }
            ends[ends.IndexOf(dropped)] = kept;
            trianglesAt[kept].Add(triangle);
        }

        foreach (var neighbour in Neighbours(kept))
            EnqueueEdge(Math.Min(kept, neighbour), Math.Max(kept, neighbour));
    }

    Shell Result()
    {
        var result = new Shell([], []);
        var places = new Dictionary<int, int>();
        foreach (var point in indices.Where(point => !isDropped[point]))
        {
            if (places.TryAdd(point, result.Points.Count))
                result.Points.Add(points[point]);
            result.Corners.Add(places[point]);
        }
        return result;
    }
}
