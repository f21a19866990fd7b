using System;

namespace ZentrikFootball;

/// <summary>Collects what stands round a field. It is built in metres from midfield; here those become places in the world.</summary>
sealed class StandMesh
{
    /// <summary>Units of the field in a metre.</summary>
    public const float Metre = 1 / 1.905f;

    readonly MeshBuilder builder = new();

    public static Vector3 ToWorld(Vector3 metres) => metres * Metre + new Vector3(0, 0, FieldObjectsManager.MIDFIELD);

    public void AddQuad(StandCorner a, StandCorner b, StandCorner c, StandCorner d) => builder.AddQuad(a.ToVertex(), b.ToVertex(), c.ToVertex(), d.ToVertex());

    /// <summary>A flat surface given by its corners in turn: two at the bottom, two at the top.</summary>
    /// <param name="left">Place of the first and last corner along the wall.</param>
    /// <param name="lampShare">How much of the floodlight reaches it: they are aimed at the field.</param>
    public void AddWall(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Pixel color, float left = 0, float right = 1, float lampShare = .22f)
    {
        var normal = Vector3.Normalize(Vector3.Cross(d - a, b - a));
        AddQuad(
            new(a, normal, new(left, 0, lampShare, 0), color), new(b, normal, new(right, 0, lampShare, 0), color),
            new(c, normal, new(right, 1, lampShare, 0), color), new(d, normal, new(left, 1, lampShare, 0), color));
    }

    public void AddPipe(Vector3 from, Vector3 to, float radius, Pixel color, int sides = 8)
    {
        var along = Vector3.Normalize(to - from);
        var aside = Vector3.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) > .8f ? Vector3.UnitX : Vector3.UnitY));
        var up = Vector3.Cross(along, aside);
        for (var side = 0; side < sides; side++)
            AddQuad(Corner(from, side), Corner(from, side + 1), Corner(to, side + 1), Corner(to, side));

        StandCorner Corner(Vector3 end, int side)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            var outward = aside * cos + up * sin;
            return new(end + outward * radius, outward, new(0, 0, 1, 0), color);
        }
    }

    public void AddBox(Vector3 middle, Vector3 size, Pixel color, float yaw = 0)
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, yaw * MathF.PI / 180);
        Vector3 x = Vector3.Transform(new(size.X / 2, 0, 0), turn), y = new(0, size.Y / 2, 0), z = Vector3.Transform(new(0, 0, size.Z / 2), turn);
        AddFace(x, y, z);
        AddFace(-x, y, -z);
        AddFace(z, y, -x);
        AddFace(-z, y, x);
        AddFace(y, z, x);

        void AddFace(Vector3 outward, Vector3 up, Vector3 aside) => AddWall(
            middle + outward - up - aside, middle + outward - up + aside, middle + outward + up + aside, middle + outward + up - aside, color, lampShare: 1);
    }

    public Mesh Build(string name) => builder.Build(name);
}
