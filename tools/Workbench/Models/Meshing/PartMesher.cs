namespace ZentrikFootball.Workbench;

/// <summary>Turns one part's distance function into finished triangles of a body mesh.</summary>
sealed class PartMesher
{
    /// <summary>
    /// Where the smooth normal leaves its face by more than 50 degrees, as at hems and rims, shading would smear over the edge.
    /// </summary>
    const float CreaseCosine = .62f;

    readonly BodyPart part;
    readonly BodyMesh mesh;
    readonly float clearance;
    readonly Shell shell;
    readonly Vector3[] pointNormals;
    readonly Vector3[] faceNormals; // as long as the face is large
    readonly ILookup<int, int> facesAt;
    readonly Dictionary<(int Point, int Patch, Vector3 Facet), int> vertexIndices = [];

    PartMesher(BodyPart part, BodyMesh mesh, int triangles, float clearance)
    {
        this.part = part;
        this.mesh = mesh;
        this.clearance = clearance;
        shell = MeshSimplifier.Simplify(SurfaceNets.Mesh(part.Surface, part.Low, part.High, part.Cell), triangles);
        shell.MoveOnto(part.Surface, part.Cell * .3f, rounds: 1);

        // Normals come from the distance function, not from the faces, so a coarse mesh still looks round.
        var reach = MathF.Max(.003f, part.Cell * .45f);
        pointNormals = [.. shell.Points.Select(point => Vector3.Normalize(Shell.Gradient(part.Surface, point, reach)))];
        faceNormals = [.. Enumerable.Range(0, shell.Corners.Count / 3).Select(FaceNormal)];
        facesAt = Enumerable.Range(0, shell.Corners.Count).ToLookup(corner => shell.Corners[corner], corner => corner / 3);
    }

    /// <param name="clearance">Metres that the triangles lie off the surface. They bend like those on it.</param>
    public static void Add(BodyMesh mesh, BodyPart part, int triangles, float clearance)
    {
        var firstCorner = mesh.IndexCount;
        var mesher = new PartMesher(part, mesh, triangles, clearance);
        for (var face = 0; face < mesher.faceNormals.Length; face++)
            mesher.AddFace(face);
        if (part.IsPaired)
            mesh.MirrorFrom(firstCorner, part.Skinning);
    }

    Vector3 Point(int face, int corner) => shell.Points[shell.Corners[face * 3 + corner]];

    Vector3 FaceNormal(int face) => Vector3.Cross(Point(face, 1) - Point(face, 0), Point(face, 2) - Point(face, 0));

    void AddFace(int face)
    {
        var center = (Point(face, 0) + Point(face, 1) + Point(face, 2)) / 3;
        var normal = Vector3.Normalize(faceNormals[face]);
        var patch = part.PatchAt?.Invoke(center, normal) ?? part.Patch;
        mesh.AddTriangle(Vertex(0), Vertex(1), Vertex(2));

        int Vertex(int corner) => FindOrAddVertex(shell.Corners[face * 3 + corner], normal, patch);
    }

    int FindOrAddVertex(int point, Vector3 faceNormal, int patch)
    {
        var normal = pointNormals[point];
        var facet = Vector3.Zero;
        if (Vector3.Dot(normal, faceNormal) < CreaseCosine)
        {
            normal = CreasedNormal(point, faceNormal);
            facet = Vector3.Round(normal * 3); // faces that look much the same way share a vertex
        }

        var key = (point, patch, facet);
        if (vertexIndices.TryGetValue(key, out var vertex))
            return vertex;
        return vertexIndices[key] = mesh.AddVertex(shell.Points[point], normal, patch, part.Skinning, pointNormals[point] * clearance);
    }

    /// <summary>The mean of those faces round the point that lie on the same side of the crease.</summary>
    Vector3 CreasedNormal(int point, Vector3 faceNormal)
    {
        var sum = Vector3.Zero;
        foreach (var face in facesAt[point])
            if (Vector3.Dot(Vector3.Normalize(faceNormals[face]), faceNormal) > CreaseCosine)
                sum += faceNormals[face];
        return Vector3.Normalize(sum);
    }
}
