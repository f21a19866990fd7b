namespace ZentrikFootball.Tests;

public sealed class FieldTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(24, 50)]
    [InlineData(.24f, 0)] // halves go to the even neighbour
    [InlineData(.72f, 2)]
    [InlineData(47.76f, 0)]
    [InlineData(47.52f, 1)]
    [InlineData(FieldObjectsManager.FIELD_GOAL_RANGE, 35)]
    public void Yard_lines_count_from_the_nearer_goal(float z, int yardLine)
    {
        Assert.Equal(yardLine, FieldObjectsManager.GetYardLineByFieldLocation(z));
        Assert.Equal(yardLine, FieldObjectsManager.instance.GetYardlineFromZPos(z));
    }

    [Fact]
    public void A_yard_line_lies_on_one_side_or_the_other()
    {
        Assert.Equal(9.6f, FieldObjectsManager.GetFieldLocationByYardline(20, ownSideForOffense: true), 4);
        Assert.Equal(38.4f, FieldObjectsManager.GetFieldLocationByYardline(20, ownSideForOffense: false), 4);
    }

    [Theory]
    [InlineData(13, 0, 60, 12.25f, 0, 52.5f)]
    [InlineData(-20, 1, -10, -12.25f, 1, -4.3f)]
    [InlineData(12.75f, 2, 20, 12.75f, 2, 20)]
    public void A_place_outside_is_pulled_in(float x, float y, float z, float toX, float toY, float toZ) =>
        Assert.Equal(new Vector3(toX, toY, toZ), FieldObjectsManager.AdjustToBeInbounds(new(x, y, z)));

    [Fact]
    public void Lines_belong_to_both_sides()
    {
        var field = FieldObjectsManager.instance;
        Assert.False(field.IsObjectOutOfBounds(new(12.75f, 0, 0)));
        Assert.True(field.IsObjectOutOfBounds(new(12.7501f, 0, 0)));
        MatchManager.instance.PlaceBall(20, 0);
        Assert.True(field.IsBehindLineOfScrimmage(20) && field.IsBeyondLineOfScrimmage(20));
        Assert.True(!field.IsBehindLineOfScrimmage(20.1f) && !field.IsBeyondLineOfScrimmage(19.9f));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(9, -3)]
    [InlineData(-13, 7)]
    public void Ribbons_point_where_the_wind_blows(float right, float ahead)
    {
        MatchManager.instance.windSpeed = new(right, 0, ahead);
        new SceneObject("wind").Add<WindControl>();
        world.Step();
        var ribbon = world.System<RenderSystem>().Globals.Values["_ribbon"];
        Assert.Equal((MathF.Sign(right), -1, MathF.Sign(ahead)), (MathF.Sign(ribbon.X), MathF.Sign(ribbon.Y), MathF.Sign(ribbon.Z)));
    }

    [Fact]
    public void Every_stadium_can_be_built()
    {
        GameStart.Prepare(world);
        Assert.NotEmpty(StadiumSet.All);
        foreach (var stadium in StadiumSet.All)
        {
            Assert.True(world.Scenes.Load(stadium.sceneName, SceneMode.Additive));
            Assert.NotNull(world.Assets.Get<Picture>($"fieldtextures/{stadium.fieldTexture}"));
            Assert.True(world.Scenes.Unload(stadium.sceneName));
        }
        Assert.NotEmpty(world.Assets.All<Picture>("Shared Fan Textures"));
        world.Step();
        Assert.DoesNotContain(world.Log.Lines, line => line.Level != LogLevel.Info);
    }
}
