namespace ZentrikFootball;

/// <summary>The ground of a stadium with everything that is painted on it.</summary>
static class FieldModel
{
    const float Yard = FieldObjectsManager.ONE_YARD_LENGTH;

    /// <summary>Painted things cost more to draw, so the ground is cut into cells. Cuts in yards from midfield; it reaches to the stands.</summary>
    static readonly float[] across = [-55, -26.5625f, -19.95f, -17.25f, -12, 12, 17.25f, 19.95f, 26.5625f, 55];
    static readonly float[] along = [-95, -60, -50, -43, -12, 12, 43, 50, 60, 95];

    enum Part { Turf, Numbers, Midfield, FarEndzone, NearEndzone }

    /// <param name="mown">How the turf is mown and worn, from above with the length across.</param>
    public static MeshRenderer Build(Transform? parent, Picture mown)
    {
        var ground = new SceneObject("field", parent).Add<MeshRenderer>();
        ground.Mesh = BuildMesh();
        ground.Materials = [new("turf"), new("turf-numbers"), Art(0, 0, 1, 22), Art(0, 55, 1, FieldWidth), Art(0, -55, -1, FieldWidth)];
        ground.Materials[(int)Part.Numbers].Set("NumberMap", NumberPainter.Paint());
        foreach (var material in ground.Materials)
        {
            material.MainTexture = mown;
            material.Set("hash", FieldObjectsManager.HASH_OFFSET);
        }
        return ground;
    }

    const float FieldWidth = FieldObjectsManager.FIELD_WIDTH / Yard;

    /// <summary>Puts a club's graphics on the turf; where there is none, the turf stays bare.</summary>
    public static void Decorate(MeshRenderer ground, Picture? midfield, Picture? endzone)
    {
        SetArt(ground.Materials[(int)Part.Midfield], midfield);
        SetArt(ground.Materials[(int)Part.FarEndzone], endzone);
        SetArt(ground.Materials[(int)Part.NearEndzone], endzone);
    }

    static void SetArt(Material material, Picture? art) => material.Set("ArtMap", art ?? bare);

    static readonly Picture bare = new(1, 1);

    /// <param name="facing">1 when it reads from the offence's side, -1 from the other.</param>
    static Material Art(float x, float z, int facing, float width)
    {
        var material = new Material("turf-art");
        material.Set("artArea", new Vector4(x, z, facing * width / 2, 0));
        material.Set("artHeight", z == 0 ? width / 2 : 5);
        material.Set("ArtMap", bare);
        return material;
    }

    static Mesh BuildMesh()
    {
        var builder = new MeshBuilder();
        foreach (var part in System.Enum.GetValues<Part>())
        {
            for (var column = 0; column < across.Length - 1; column++)
                for (var row = 0; row < along.Length - 1; row++)
                    if (PartAt(column, row) == part)
                        AddCell(builder, column, row);
            builder.EndPart();
        }
        return builder.Build("field");
    }

    static Part PartAt(int column, int row) => (column, row) switch
    {
        ( > 0 and < 8, 7) => Part.FarEndzone,
        ( > 0 and < 8, 1) => Part.NearEndzone,
        (2 or 6, > 2 and < 6) => Part.Numbers,
        (4, 4) => Part.Midfield,
        _ => Part.Turf,
    };

    static void AddCell(MeshBuilder builder, int column, int row)
    {
        var (left, right) = (across[column] * Yard, across[column + 1] * Yard);
        var (near, far) = (along[row] * Yard + FieldObjectsManager.MIDFIELD, along[row + 1] * Yard + FieldObjectsManager.MIDFIELD);
        builder.AddFace(new(left, 0, near), new(right, 0, near), new(right, 0, far), new(left, 0, far), new(255, 255, 255));
    }
}
