namespace ZentrikFootball.Workbench;

/// <summary>A bare surface: points, and three corners for each triangle. It has no normals or materials yet.</summary>
sealed record Shell(List<Vector3> Points, List<int> Corners)
{
    /// <summary>Moves the points onto the surface that the shell only follows roughly.</summary>
    /// <param name="reach">Half the distance between the samples that tell the slope.</param>
    public void MoveOnto(DistanceFunction surface, float reach, int rounds)
    {
        const float LongestMove = .02f;
        for (var round = 0; round < rounds; round++)
            for (var i = 0; i < Points.Count; i++)
            {
                var gradient = Gradient(surface, Points[i], reach);
                var steepness = gradient.LengthSquared();
                var move = gradient * (surface(Points[i]) / steepness);

                // In a crease the slope says nothing useful and would throw the point far away.
                if (steepness > .05f && move.Length() < LongestMove)
                    Points[i] -= move;
            }
    }

    /// <summary>The direction in which the distance grows fastest: outward.</summary>
    public static Vector3 Gradient(DistanceFunction surface, Vector3 point, float reach)
    {
        Vector3 x = new(reach, 0, 0), y = new(0, reach, 0), z = new(0, 0, reach);
        return new Vector3(
            surface(point + x) - surface(point - x),
            surface(point + y) - surface(point - y),
            surface(point + z) - surface(point - z)) / (2 * reach);
    }
}
