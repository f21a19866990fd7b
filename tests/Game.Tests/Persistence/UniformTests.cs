namespace ZentrikFootball.Tests;

public sealed class UniformTests : IDisposable
{
    internal const string Home = """
        UNIFORM_NAME=HOME
        HELMET_NAME=Night Sky
        JERSEY_NAME="home"
        PANT_NAME = white
        NUMBER_FONT_INDEX=12
        NUMBER_FILL_COLOR=255, 255, 255
        NUMBER_OUTLINE1_COLOR=12, 44, 86
        NUMBER_OUTLINE2_COLOR=N
        LETTER_FONT_INDEX=1
        LETTER_FILL_COLOR=255, 255, 255
        LETTER_OUTLINE_COLOR=N
        VISOR_COLOR=20, 20, 20
        ARM_SLEEVE_COLOR=12, 44, 86
        ARM_BAND_COLOR=255, 255, 255
        HAS_SLEEVE_NUMBERS=Y
        HAS_SHOULDER_NUMBERS=N
        HELMET_TYPE=2
        """;

    readonly World world = new();

    public void Dispose() => world.Dispose();

    static UniformSet Load(params string[] texts) => new(texts.Select((text, i) => ($"uniform{i}.txt", text)),
        new[] { "helmets_plain", "helmets_NIGHT_SKY", "jerseys_away", "jerseys_home", "pants_white", "shoes_red" }
            .Select(name => (name, (Picture?)new Picture(1, 1))), 3);

    [Fact]
    public void A_uniform_survives_its_text()
    {
        var set = Load(Home, Home.Replace("=HOME", "=AWAY").Replace("\n", "\r\n"));
        Assert.Equal(["HOME", "AWAY"], set.GetNamesOfUniforms());
        Assert.Equal((1, 1, 0), (set.GetPieceForUniformSet(0, UniformPiece.Helmets), set.GetPieceForUniformSet(0, UniformPiece.Jerseys),
            set.GetPieceForUniformSet(0, UniformPiece.Pants)));

        set.LockInUniformPieces(0, 1, 0, 0);
        var written = UniformText.Write("STORM", set);
        var again = Load(written);

        Assert.Equal("STORM", again.GetUniformNameByIndex(0));
        Assert.Equal(("NIGHT_SKY", "away"), (again.GetUniformConfig(0).HelmetName, again.GetUniformConfig(0).JerseyName));
        again.LockInUniformPieces(0, 1, 0, 0);
        Assert.Equal(written, UniformText.Write("STORM", again));
        var config = again.GetUniformConfig(0);
        Assert.True(config.HelmetIsMatte() && config.JerseyHasSleeveNumbers() && config.JerseyHasNumberOutline1()
            && !config.JerseyHasNumberOutline2());
        Assert.Equal(Color.Of(12, 44, 86), config.GetNumberOutlineColor1());
    }

    [Theory]
    [InlineData("HELMET_TYPE=2", "HELMET_TYPE=2\n")]
    [InlineData("HELMET_TYPE=2", "")]
    [InlineData("HELMET_TYPE=2", "HELMET_NAME=x")]
    [InlineData("VISOR_COLOR=20, 20, 20", "VISOR_COLOR=23 24 28")]
    public void A_bad_text_costs_one_uniform_and_not_the_team(string part, string instead)
    {
        var set = Load(Home.Replace(part, instead), Home);
        Assert.Equal(1, set.GetNumberOfUniforms());
        Assert.Contains(world.Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains("uniform0.txt"));
        Assert.Equal("HOME", set.GetUniformNameByIndex(1));
        Assert.Equal(Color.White, Load(Home.Replace(part, instead)).GetUniformConfig(1).GetHelmetVisorColor());
    }

    [Fact]
    public void The_numbers_of_a_jersey_are_those_of_its_own_uniform()
    {
        const int Road = 0, Dark = 1;
        var road = Home.Replace("=HOME", "=AWAY").Replace("\"home\"", "away");
        var set = Load(Home, road, road.Replace("=AWAY", "=STORM"));
        (int Uniform, int Jersey, int Owner)[] mixes = [(0, Dark, 0), (0, Road, 1), (1, Dark, 0), (2, Road, 2)];
        foreach (var (uniform, jersey, owner) in mixes)
            Assert.Same(set.GetUniformConfig(owner), set.GetConfigOfJersey(jersey, set.GetUniformConfig(uniform)));
    }

    [Fact]
    public void Released_pieces_keep_their_places()
    {
        var set = Load(Home);
        set.LockInUniformPieces(0, 1, 1, 0);
        set.ClearNonLockedTextures();
        Assert.Equal((2, null), (set.GetNumberOfUniformPieces(UniformPiece.Helmets), set.GetHelmetTexture(0)));
        Assert.True(set.GetHelmetTexture(1) is not null && set.GetJerseyTexture(1) is not null && set.GetPantTexture(0) is not null);
    }
}
