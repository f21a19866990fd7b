namespace Engine;

/// <summary>An immutable indexed triangle mesh. Front faces wind anticlockwise.</summary>
public sealed class Mesh
{
    public Mesh(string name, Vertex[] vertices, int[] indices, SkinWeights[]? skin = null, int[]? submeshEnds = null)
    {
        Name = name;
        Vertices = vertices;
        Indices = indices;
        Skin = skin;
        SubmeshEnds = submeshEnds ?? [indices.Length];
        var low = new Vector3(float.MaxValue);
        var high = new Vector3(float.MinValue);
        foreach (var vertex in vertices)
        {
            low = Vector3.Min(low, vertex.Position);
            high = Vector3.Max(high, vertex.Position);
        }
        Center = (low + high) / 2;
        Size = vertices.Length == 0 ? Vector3.Zero : high - low;
        Radius = Size.Length() / 2;
    }

    public string Name { get; }
    public Vertex[] Vertices { get; }

    /// <summary>Three for each triangle.</summary>
    public int[] Indices { get; }

    /// <summary>Bone weights of a skinned mesh, one entry per vertex.</summary>
    public SkinWeights[]? Skin { get; }

    /// <summary>The end of each submesh in <see cref="Indices"/>; a submesh has one material.</summary>
    public int[] SubmeshEnds { get; }

    /// <summary>The next lower level of detail.</summary>
    public Mesh? NextLod { get; init; }

    /// <summary>The distance at which <see cref="NextLod"/> takes over. Skinned meshes go by screen height instead.</summary>
    public float LodDistance { get; init; } = float.MaxValue;

    public Vector3 Center { get; }
    public Vector3 Size { get; }
    public float Radius { get; }

    /// <summary>A flat disc, one unit across, seen from above. Scale and color make it a mark on the ground.</summary>
    public static Mesh Disc()
    {
        const int Segments = 40;
        var builder = new MeshBuilder();
        var middle = builder.Add(new(Vector3.Zero, Vector3.UnitY, new(.5f, .5f, 0, 0), Pixel.White));
        for (var i = 0; i < Segments; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Segments);
            builder.Add(new(new(cos / 2, 0, sin / 2), Vector3.UnitY, new(cos / 2 + .5f, sin / 2 + .5f, 0, 0), Pixel.White));
            builder.AddTriangle(middle, i + 1, (i + 1) % Segments + 1);
        }
        return builder.Build("disc");
    }
}
