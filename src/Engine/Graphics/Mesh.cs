namespace Engine;

/// <summary>
/// Triangles that never change once they were drawn. Seen from the front, the indices of a triangle run anticlockwise.
/// </summary>
public sealed class Mesh
{
    public Mesh(string name, Vertex[] vertices, int[] indices, SkinWeights[]? skin = null, int[]? submeshEnds = null)
    {
        (Name, Vertices, Indices, Skin, SubmeshEnds) = (name, vertices, indices, skin, submeshEnds ?? [indices.Length]);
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
    public int[] Indices { get; }

    /// <summary>For meshes that follow the bones of a body, one entry for each vertex.</summary>
    public SkinWeights[]? Skin { get; }

    /// <summary>Where in <see cref="Indices"/> the triangles of each material end.</summary>
    public int[] SubmeshEnds { get; }

    /// <summary>The same with fewer triangles, for when it is seen from afar.</summary>
    public Mesh? NextLod { get; init; }

    /// <summary>From so far away the nextLod one does as well. Bodies don't go by this, but by how large they look.</summary>
    public float LodDistance { get; init; } = float.MaxValue;

    public Vector3 Center { get; }
    public Vector3 Size { get; }
    public float Radius { get; }

    /// <summary>A flat disc, one unit across, seen from above. Scale and colour make it a mark on the ground.</summary>
    public static Mesh Disc()
    {
        const int Segments = 40;
        var builder = new MeshBuilder();
        var middle = builder.Add(new(Vector3.Zero, Vector3.UnitY, new(.5f, .5f, 0, 0), new(255, 255, 255)));
        for (var i = 0; i < Segments; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Segments);
            builder.Add(new(new(cos / 2, 0, sin / 2), Vector3.UnitY, new(cos / 2 + .5f, sin / 2 + .5f, 0, 0), new(255, 255, 255)));
            builder.AddTriangle(middle, i + 1, (i + 1) % Segments + 1);
        }
        return builder.Build("disc");
    }
}
