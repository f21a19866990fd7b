namespace ZentrikFootball.Workbench;

/// <summary>Collects the triangles of one garment at one level of detail.</summary>
sealed class BodyMesh(DistanceFunction body)
{
    readonly List<Vertex> vertices = [];
    readonly List<SkinWeights> weights = [];
    readonly List<Vector3> offsets = [];
    readonly List<int> indices = [];
    readonly List<int> partEnds = [];

    public int VertexCount => vertices.Count;
    public int IndexCount => indices.Count;

    /// <param name="position">The point of the body that it moves with.</param>
    /// <param name="offset">How far it lies off that point.</param>
    /// <returns>The number that triangles use for the new vertex.</returns>
    public int AddVertex(Vector3 position, Vector3 normal, int patch, SkinningRule skinning, Vector3 offset = default)
    {
        weights.Add(BoneWeights.At(position, skinning));
        offsets.Add(offset);
        vertices.Add(new(
            Rounded(position + offset, 16384), Rounded(normal, 128),
            new(MathF.Round(Occlusion.Openness(body, position, normal) * 255) / 255, patch, 0, 0), Pixel.White));
        return vertices.Count - 1;
    }

    public void AddTriangle(int a, int b, int c) => indices.AddRange([a, b, c]);

    /// <summary>What follows has the next material.</summary>
    public void EndPart() => partEnds.Add(indices.Count);

    /// <summary>Repeats all triangles added since the given corner on the other side of the body.</summary>
    public void MirrorFrom(int firstCorner, SkinningRule skinning)
    {
        var twins = new Dictionary<int, int>();
        var last = indices.Count;
        for (var i = firstCorner; i < last; i += 3)
            AddTriangle(Twin(indices[i]), Twin(indices[i + 2]), Twin(indices[i + 1])); // mirrored, a triangle winds the other way

        int Twin(int vertex)
        {
            if (twins.TryGetValue(vertex, out var twin))
                return twin;
            var (original, offset) = (vertices[vertex], offsets[vertex]);
            return twins[vertex] = AddVertex(
                Mirror.Other(original.Position - offset), Mirror.Other(original.Normal), (int)original.TexCoord.Y, skinning,
                Mirror.Other(offset));
        }
    }

    public Mesh Build(string name, Mesh? coarser)
    {
        EndPart();
        return new(name, [.. vertices], [.. indices], [.. weights], [.. partEnds]) { NextLod = coarser };
    }

    /// <summary>Numbers with short fractions pack well.</summary>
    static Vector3 Rounded(Vector3 value, float steps) => Vector3.Round(value * steps) / steps;
}
