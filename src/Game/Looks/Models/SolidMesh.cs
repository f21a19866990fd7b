using System;

namespace ZentrikFootball;

/// <summary>Collects simple solid shapes. They are given in metres; here, and only here, those become units of the world.</summary>
/// <param name="unitsPerMetre">Things of the field and things that players hold have scales of their own.</param>
/// <param name="origin">Where the metres begin.</param>
sealed class SolidMesh(float unitsPerMetre, Vector3 origin = default)
{
    readonly MeshBuilder builder = new();

    /// <summary>Counted from midfield, as large as the field.</summary>
    public static SolidMesh OfStadium() => new(1 / Field.MetresPerUnit, new(0, 0, Field.Midfield));

    /// <summary>Counted from its object, as large as the players.</summary>
    public static SolidMesh OfProp() => new(PlayerModel.Scale);

    public void AddQuad(Vertex a, Vertex b, Vertex c, Vertex d) => builder.AddQuad(Placed(a), Placed(b), Placed(c), Placed(d));

    /// <summary>A flat surface given by its corners in turn: two at the bottom, two at the top.</summary>
    /// <param name="left">Place of the first and last corner along the wall.</param>
    /// <param name="lampShare">How much of the floodlight reaches it: they are aimed at the field.</param>
    public void AddWall(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Pixel color, float left = 0, float right = 1, float lampShare = 1)
    {
        var normal = Vector3.Normalize(Vector3.Cross(d - a, b - a));
        AddQuad(
            new(a, normal, new(left, 0, lampShare, 0), color), new(b, normal, new(right, 0, lampShare, 0), color),
            new(c, normal, new(right, 1, lampShare, 0), color), new(d, normal, new(left, 1, lampShare, 0), color));
    }

    public void AddPipe(Vector3 from, Vector3 to, float radius, Pixel color, int sides = 8)
    {
        var along = Vector3.Normalize(to - from);
        var right = Vector3.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) > .8f ? Vector3.UnitX : Vector3.UnitY));
        var up = Vector3.Cross(along, right);
        for (var side = 0; side < sides; side++)
            AddQuad(Corner(from, side), Corner(from, side + 1), Corner(to, side + 1), Corner(to, side));

        Vertex Corner(Vector3 end, int side)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            var outward = right * cos + up * sin;
            return new(end + outward * radius, outward, new(0, 0, 1, 0), color);
        }
    }

    public void AddBox(Vector3 middle, Vector3 size, Pixel color)
    {
        Vector3 x = new(size.X / 2, 0, 0), y = new(0, size.Y / 2, 0), z = new(0, 0, size.Z / 2);
        AddFace(x, y, z);
        AddFace(-x, y, -z);
        AddFace(z, y, -x);
        AddFace(-z, y, x);
        AddFace(y, z, x);

        void AddFace(Vector3 outward, Vector3 up, Vector3 right) => AddWall(
            middle + outward - up - right, middle + outward - up + right, middle + outward + up + right, middle + outward + up - right,
            color);
    }

    public Mesh Build(string name, Mesh? coarser = null, float reach = float.MaxValue) => builder.Build(name, coarser, reach);

    /// <summary>Puts what was collected into the scene, if there is anything.</summary>
    public SceneObject Show(string name, Transform? parent, Material material, bool castsShadow = false)
    {
        var shown = new SceneObject(name, parent);
        var renderer = shown.Add<MeshRenderer>();
        renderer.Mesh = Build(name);
        renderer.Material = material;
        renderer.CastsShadow = castsShadow;
        return shown;
    }

    /// <summary>Of plain colors.</summary>
    public SceneObject Show(string name, Transform? parent) => Show(name, parent, new("solid") { IsTwoSided = true }, castsShadow: true);

    Vertex Placed(Vertex vertex) => vertex with { Position = vertex.Position * unitsPerMetre + origin };
}
