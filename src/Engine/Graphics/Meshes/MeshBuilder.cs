namespace Engine;

/// <summary>Collects triangles for a mesh.</summary>
public sealed class MeshBuilder
{
    readonly List<Vertex> vertices = [];
    readonly List<int> indices = [];
    readonly List<int> submeshEnds = [];

    public int Add(Vertex vertex)
    {
        vertices.Add(vertex);
        return vertices.Count - 1;
    }

    public void AddTriangle(int a, int b, int c) => indices.AddRange([a, b, c]);

    /// <summary>Four vertices, anticlockwise as seen from the front.</summary>
    public void AddQuad(Vertex a, Vertex b, Vertex c, Vertex d)
    {
        var first = Add(a);
        Add(b);
        Add(c);
        Add(d);
        indices.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
    }

    /// <summary>A flat four-sided face, its texture running from a to b and from a to d.</summary>
    public void AddFace(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Pixel color)
    {
        // The world is left-handed: the cross product points at the viewer when the corners run clockwise.
        var normal = Vector3.Normalize(Vector3.Cross(d - a, b - a));
        AddQuad(
            new(a, normal, new(0, 0, 0, 0), color), new(b, normal, new(1, 0, 0, 0), color),
            new(c, normal, new(1, 1, 0, 0), color), new(d, normal, new(0, 1, 0, 0), color));
    }

    /// <summary>Closes the current submesh; later triangles use the next material.</summary>
    public void EndSubmesh() => submeshEnds.Add(indices.Count);

    /// <param name="nextLod">Takes the mesh's place from a distance of <paramref name="lodDistance"/> on.</param>
    public Mesh Build(string name, Mesh? nextLod = null, float lodDistance = float.MaxValue)
    {
        if (submeshEnds.Count == 0 || submeshEnds[^1] < indices.Count)
            EndSubmesh();
        return new(name, [.. vertices], [.. indices], submeshEnds: [.. submeshEnds]) { NextLod = nextLod, LodDistance = lodDistance };
    }
}
