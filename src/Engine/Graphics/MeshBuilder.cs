namespace Engine;

/// <summary>Collects triangles for a mesh.</summary>
public sealed class MeshBuilder
{
    readonly List<Vertex> vertices = [];
    readonly List<int> corners = [];
    readonly List<int> partEnds = [];

    public int Add(Vertex vertex)
    {
        vertices.Add(vertex);
        return vertices.Count - 1;
    }

    public void AddTriangle(int a, int b, int c) => corners.AddRange([a, b, c]);

    /// <summary>Four corners, anticlockwise as seen from the front.</summary>
    public void AddQuad(Vertex a, Vertex b, Vertex c, Vertex d)
    {
        var first = Add(a);
        Add(b);
        Add(c);
        Add(d);
        corners.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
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

    /// <summary>What is added from now on belongs to the next material.</summary>
    public void EndPart() => partEnds.Add(corners.Count);

    /// <param name="coarser">Takes the mesh's place from a distance of <paramref name="reach"/> on.</param>
    public Mesh Build(string name, Mesh? coarser = null, float reach = float.MaxValue)
    {
        if (partEnds.Count == 0 || partEnds[^1] < corners.Count)
            EndPart();
        return new(name, [.. vertices], [.. corners], partEnds: [.. partEnds]) { Coarser = coarser, Reach = reach };
    }
}
