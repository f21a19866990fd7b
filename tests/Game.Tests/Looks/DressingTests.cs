namespace ZentrikFootball.Tests;

public sealed class DressingTests : IDisposable
{
    static readonly Pixel cloth = new(9, 9, 9), fill = new(255, 255, 255), outline = new(12, 44, 86);

    readonly World world = new();
    readonly UniformSet uniforms;

    public DressingTests()
    {
        world.Assets.AddSource(new PlainDigits());
        var jersey = new Picture(256, 256);
        Array.Fill(jersey.Pixels, cloth);
        uniforms = new([("home", UniformTests.Home), ("away", UniformTests.Home.Replace("=HOME", "=AWAY"))],
            [("helmets_night_sky", new(1, 1)), ("helmets_gold", new(1, 1)), ("jerseys_home", jersey), ("pants_white", new(1, 1))], 3);
    }

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Squares of 25 points. The lower left point is outlined, and one point is missing: its column in row 10 is the digit.
    /// </summary>
    sealed class PlainDigits : IAssetSource
    {
        public bool HasFolder(string folder) => folder == "front_back_number_textures/12";

        public IEnumerable<string> Names(string folder, Type kind) =>
            HasFolder(folder) && kind == typeof(Picture) ? Enumerable.Range(0, 10).Select(digit => $"{digit}") : [];

        public object? Load(string path, Type kind)
        {
            if (kind != typeof(Picture) || !int.TryParse(path.Split('/')[^1], out var digit))
                return null;
            var mask = new Picture(25, 25);
            Array.Fill(mask.Pixels, new(255, 0, 0));
            mask[0, 0] = new(255, 255, 0);
            mask[digit, 10] = new(0, 0, 0);
            return mask;
        }
    }

    Picture Compose(int number) =>
        new SceneObject("writer").Add<UniformWriter>().CreateJersey(uniforms, uniforms.GetUniformConfig(0), 0, "SMITH", number)!;

    [Theory]
    [InlineData(42, 4, 53, 11 + 25)]
    [InlineData(42, 2, 78, 11)]
    [InlineData(7, 7, 66, 24)]
    [InlineData(0, 0, 66, 24)]
    public void A_number_stands_on_the_back_and_upside_down_on_the_front(int number, int digit, int backX, int frontX)
    {
        var jersey = Compose(number);
        Assert.Equal((outline, fill, cloth), (jersey[backX, 41], jersey[backX + 1, 41], jersey[backX + digit, 51]));
        Assert.Equal((outline, fill, cloth), (jersey[frontX + 24, 164], jersey[frontX + 23, 164], jersey[frontX + 24 - digit, 154]));
        Assert.Equal(cloth, jersey[backX, 40]);
    }

    [Fact]
    public void A_missing_outline_color_is_that_of_the_fill()
    {
        var writer = new SceneObject("writer").Add<UniformWriter>();
        writer.jerseyTexture = new(256, 256);
        writer.WriteBackNumbers(7, (FontType)12, [Color.White]);
        Assert.Equal(fill, writer.jerseyTexture[66, 41]);
    }

    [Fact]
    public void A_name_stands_in_the_middle_without_signs_that_have_no_letter()
    {
        var writer = new SceneObject("writer").Add<UniformWriter>();
        writer.jerseyTexture = new(256, 256);
        var letter = new Picture(4, 1);
        Array.Fill(letter.Pixels, new(255, 0, 0));
        writer.SetupLetters(" al7 b ", [fill, outline], 100, 140, 30, 2, [.. Enumerable.Repeat(4, 29)], [.. Enumerable.Repeat(letter, 29)]);

        // Two letters of 4 points with 2 after each, a blank of 20, a last letter: 36 points.
        Assert.Equal([102, 108, 134],
            Enumerable.Range(0, 256).Where(x => writer.jerseyTexture[x, 30] == fill && writer.jerseyTexture[x - 1, 30] != fill));
    }

    [Fact]
    public void Players_of_one_side_with_the_same_name_and_number_share_a_jersey()
    {
        var (first, second) = (Dressed(), Dressed());
        first.SetJersey(0, "SMITH", 8, UniformAssetType.USER);
        second.SetJersey(0, "SMITH", 8, UniformAssetType.USER);
        Assert.Same(first.upperBodyRenderer.Material.MainTexture, second.upperBodyRenderer.Material.MainTexture);
        second.SetJersey(0, "SMITH", 8, UniformAssetType.COMP);
        Assert.NotSame(first.upperBodyRenderer.Material.MainTexture, second.upperBodyRenderer.Material.MainTexture);
    }

    [Fact]
    public void What_is_hidden_comes_back_in_its_new_color_on_one_model_only()
    {
        var (model, other) = (Dressed(), Dressed());
        model.HideArmSleeves();
        model.HideHelmetVisor();
        Assert.True(!model.armSleevesRenderer.Enabled && model.GetVisorMaterial().Color.A == 0);
        model.ShowArmSleeves(new(1, 0, 0));
        model.ShowHelmetVisor(new(0, 0, 1));
        model.SetSkinTone(9);
        Assert.True(model.armSleevesRenderer.Enabled);
        Assert.Equal((new Color(1, 0, 0), new Color(0, 0, 1, .6f)), (model.GetArmSleeveMaterial().Color, model.GetVisorMaterial().Color));
        Assert.Equal(Color.Of(38, 20, 6), model.skinRenderer.Material.Color);
        Assert.NotEqual(model.skinRenderer.Material.Color, other.skinRenderer.Material.Color);
    }

    [Fact]
    public void The_pieces_of_two_uniforms_can_be_worn_together()
    {
        const int Home = 0, Away = 1;
        uniforms.LockInUniformPieces(Away, Home, Home, Home);
        var model = PlayerModel.Build("player", null);
        model.SetUniform(uniforms);
        new TeamAttributes(1).Dress(0, model, uniforms, UniformAssetType.USER);

        Assert.Same(uniforms.GetHelmetTexture(Home), model.helmetRenderer.Materials[1].MainTexture);
        Assert.NotNull(model.upperBodyRenderer.Material.MainTexture); // there is no jersey but the one for home games
    }

    UniformManager Dressed()
    {
        var model = PlayerModel.Build("player", null);
        model.SetUniform(uniforms, uniforms.GetUniformConfig(0), 0, 0);
        model.SetSkinTone(2);
        return model;
    }

    [Theory]
    [InlineData("WR", 60, .81f)]
    [InlineData("WR", 80, 1.08f)]
    [InlineData("WR", 99, 1.3365f)]
    [InlineData("QB", 99, 1.20285f)]
    [InlineData("K", 99, 1)]
    public void A_slot_of_the_roster_becomes_a_player(string position, int speed, float factor)
    {
        var roster = new TeamAttributes(3) { onUserTeam = true };
        roster.lastName[1] = "SMITH";
        roster.number[1] = 8;
        roster.speed[1] = speed;
        roster.weight[1] = 310;
        roster.pos[1] = TeamAttributes.GetPosition(position);
        roster.bands[1] = 1;
        roster.wraps[1] = 1;
        roster.visors[1] = 1;
        var model = Dressed();
        var player = model.SceneObject.Add<PlayerAI>();
        player.playerTrans = model.Transform;
        player.uniManager = model;
        player.capCollider = model.SceneObject.Add<CapsuleCollider>();

        roster.TransferAttributes(1, player, uniforms, UniformAssetType.USER);

        Assert.Equal(("A. SMITH", 8, true), (player.playerName, player.number, player.onUserTeam));
        Assert.Equal(factor, player.speed, 5);
        Assert.True(model.armBandsRenderer.Enabled && !model.armSleevesRenderer.Enabled && model.GetVisorMaterial().Color.A > 0);
        Assert.Same(Physique.Of(310), model.Get<BodyRig>()!.BoneScales);
    }
}
