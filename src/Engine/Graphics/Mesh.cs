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
        Size = vertices.Length == 0 ? Vector3.Zero : high - low;
        Radius = Size.Length() / 2;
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

    /// <summary>From so far away the coarser one does as well. Bodies don't go by this, but by how large they look.</summary>
    public float Reach { get; init; } = float.MaxValue;

    public Vector3 Center { get; }
    public Vector3 Size { get; }
    public float Radius { get; }

    /// <summary>A flat disc, one unit across, seen from above. Scale and colour make it a mark on the ground.</summary>
    public static Mesh Disc()
    {
        const int Corners = 40;
        var builder = new MeshBuilder();
        var middle = builder.Add(new(Vector3.Zero, Vector3.UnitY, new(.5f, .5f, 0, 0), new(255, 255, 255)));
        for (var i = 0; i < Corners; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Corners);
            builder.Add(new(new(cos / 2, 0, sin / 2), Vector3.UnitY, new(cos / 2 + .5f, sin / 2 + .5f, 0, 0), new(255, 255, 255)));
            builder.AddTriangle(middle, i + 1, (i + 1) % Corners + 1);
        }
        return builder.Build("disc");
    }
}
