using System;

namespace ZentrikFootball;

/// <summary>The ground of a stadium. Painted things cost more to draw, so it is cut into cells that have their own materials.</summary>
static class FieldModel
{
    const float Yard = Field.Yard;

    /// <summary>Cuts in yards from midfield. The ground reaches to the stands.</summary>
    static readonly float[] across = [-55, -26.5625f, -19.95f, -17.25f, -7, 7, 17.25f, 19.95f, 26.5625f, 55];
    static readonly float[] along = [-95, -60, -50, -43, -7, 7, 43, 50, 60, 95];

    /// <summary>In the order of <see cref="StadiumMaterials.Ground"/>.</summary>
    enum Part { Turf, Numbers, Midfield, FarEndzone, NearEndzone, Border }

    public static void Build(Transform? parent)
    {
        var ground = new SceneObject("field", parent).Add<MeshRenderer>();
        ground.Mesh = BuildMesh();
        ground.Materials = ground.SceneObject.World.System<StadiumMaterials>().Ground;
    }

    static Mesh BuildMesh()
    {
        var builder = new MeshBuilder();
        foreach (var part in Enum.GetValues<Part>())
        {
            for (var column = 0; column < across.Length - 1; column++)
                for (var row = 0; row < along.Length - 1; row++)
                    if (PartAt(column, row) == part)
                        AddCell(builder, column, row);
            builder.EndSubmesh();
        }
        return builder.Build("field");
    }

    static Part PartAt(int column, int row) => (column, row) switch
    {
        (0 or 8, _) or (_, 0 or 8) => Part.Border,
        (_, 7) => Part.FarEndzone,
        (_, 1) => Part.NearEndzone,
        (2 or 6, > 2 and < 6) => Part.Numbers,
        (4, 4) => Part.Midfield,
        _ => Part.Turf,
    };

    static void AddCell(MeshBuilder builder, int column, int row)
    {
        var (left, right) = (across[column] * Yard, across[column + 1] * Yard);
        var (near, far) = (along[row] * Yard + Field.Midfield, along[row + 1] * Yard + Field.Midfield);
        builder.AddFace(new(left, 0, near), new(right, 0, near), new(right, 0, far), new(left, 0, far), Pixel.White);
    }
}
