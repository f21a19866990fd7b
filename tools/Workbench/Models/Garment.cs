namespace ZentrikFootball.Workbench;

/// <summary>A piece of a body that is dressed apart from the others: one mesh file.</summary>
/// <param name="Body">Distance to the whole body at rest, which throws shade on this piece.</param>
sealed record Garment(string Name, DistanceFunction Body, BodyPart[] Parts)
{
    /// <summary>
    /// Share of the triangles that each level keeps. Even close up, the second is hard to tell from the first; the last is for players
    /// beside the far side of the field.
    /// </summary>
    static readonly float[] triangleFractions = [1, .42f, .16f, .065f];

    /// <summary>A part with fewer becomes flat: an arm is a strip then, which vanishes when seen edge-on.</summary>
    const int FewestTriangles = 40;

    /// <summary>
    /// Metres by which a skintight piece lies off the skin at each level: flat faces cut corners, and from afar the two would flicker
    /// through each other.
    /// </summary>
    static readonly float[] clearances = [.0060f, .0085f, .0135f, .0205f];

    public bool IsSkintight { get; init; }

    /// <summary>Adds what has the first material, given the level of detail.</summary>
    public Action<BodyMesh, int>? First { get; init; }

    /// <summary>Adds thin things that distance functions would need far too small cells for.</summary>
    public Action<BodyMesh, int>? Last { get; init; }

    public Mesh Build()
    {
        Mesh? mesh = null;
        for (var detail = triangleFractions.Length - 1; detail >= 0; detail--)
            mesh = Build(detail).Build(Name, mesh);
        return mesh!;
    }

    BodyMesh Build(int detail)
    {
        var mesh = new BodyMesh(Body);
        if (First is { } addFirst)
        {
            addFirst(mesh, detail);
            mesh.EndPart();
        }
        foreach (var part in Parts)
        {
            var triangles = Math.Max(FewestTriangles, (int)(part.Triangles * triangleFractions[detail]));
            PartMesher.Add(mesh, part, triangles, IsSkintight ? clearances[detail] : 0);
        }
        Last?.Invoke(mesh, detail);
        return mesh;
    }
}
