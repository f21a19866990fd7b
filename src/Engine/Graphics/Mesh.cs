namespace Engine;

/// <summary>
/// Triangles that never change once they were drawn. Seen from the front, the corners of a triangle run anticlockwise.
/// </summary>
public sealed class Mesh
{
    public Mesh(string name, Vertex[] vertices, int[] corners, SkinWeights[]? skin = null, int[]? partEnds = null)
    {
        (Name, Vertices, Corners, Skin, PartEnds) = (name, vertices, corners, skin, partEnds ?? [corners.Length]);
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var vertex in vertices)
            (low, high) = (Vector3.Min(low, vertex.Position), Vector3.Max(high, vertex.Position));
        Center = (low + high) / 2;
        Radius = vertices.Length == 0 ? 0 : (high - low).Length() / 2;
    }

    public string Name { get; }
    public Vertex[] Vertices { get; }

    /// <summary>Three for each triangle.</summary>
    public int[] Corners { get; }

    /// <summary>For meshes that follow the bones of a body, one entry for each vertex.</summary>
    public SkinWeights[]? Skin { get; }

    /// <summary>Where in <see cref="Corners"/> the triangles of each material end.</summary>
    public int[] PartEnds { get; }

    /// <summary>The same with fewer triangles, for when it is seen from afar.</summary>
    public Mesh? Coarser { get; init; }

    public Vector3 Center { get; }
    public float Radius { get; }
}
