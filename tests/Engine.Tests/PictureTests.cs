namespace Engine.Tests;

public sealed class PictureTests : IDisposable
{
    readonly World world = new();

    static readonly Pixel red = new(255, 0, 0), green = new(0, 255, 0, 100), blue = new(0, 0, 255, 0), white = new(255, 255, 255);

    public void Dispose() => world.Dispose();

    /// <summary>Red and green in the lower row, blue and white in the upper.</summary>
    static readonly Pixel[] expected = [red, green, blue, white];

    [Fact]
    public void Png_keeps_every_point()
    {
        var picture = new Picture(2, 2);
        expected.CopyTo(picture.Pixels, 0);
        var file = picture.ToPng();

        Assert.Equal(expected, Picture.Decode(file, "whole")!.Pixels);
        Assert.Null(Picture.Decode(file[..^30], "cut"));
        Assert.Contains("\"cut\"", Assert.Single(world.Log.Lines).Text);
    }

    [Fact]
    public void Halving_takes_the_rounded_mean_of_each_channel()
    {
        var picture = new Picture(2, 2);
        expected.CopyTo(picture.Pixels, 0);
        Assert.Equal([new Pixel(128, 128, 128, 153)], picture.Halved().Pixels);
    }

    sealed class Painter : IAssetSource
    {
        public int Painted;

        public bool HasFolder(string folder) => true;

        public IEnumerable<string> Names(string folder, Type kind) => kind == typeof(Picture) ? ["b", "a"] : [];

        public object? Load(string path, Type kind)
        {
            if (kind != typeof(Picture))
                return null;
            Painted++;
            return new Picture(1, 1) { Name = path };
        }
    }

    [Fact]
    public void Assets_stay_as_long_as_somebody_holds_them()
    {
        var painter = new Painter();
        world.Assets.AddSource(painter);
        var held = world.Assets.Get<Sprite>("Folder/A")!;
        Assert.Equal(["folder/a", "folder/b"], NamesInFolder());

        world.Assets.UnloadUnused();
        Assert.Same(held.Picture, world.Assets.Get<Picture>("folder/a"));
        Assert.Equal(2, painter.Painted);
        world.Assets.Get<Picture>("folder/b");
        Assert.Equal(3, painter.Painted);
    }

    // By itself, so that the test holds none of them.
    string[] NamesInFolder() => [.. world.Assets.All<Sprite>("folder").Select(sprite => sprite.Name)];

    [Theory]
    [InlineData(2, 0, "0000FFFF 00FF0064 FF000000 FFFFFFFF")]
    [InlineData(2, 32, "FF000000 FFFFFFFF 0000FFFF 00FF0064")]
    [InlineData(2, 48, "FFFFFFFF FF000000 00FF0064 0000FFFF")]
    [InlineData(10, 0, "80 0000FFFF 02 00FF0064 FF000000 FFFFFFFF")]
    public void Tga_is_read_in_all_its_orders(byte kind, byte order, string points)
    {
        byte[] file = [0, 0, kind, 0, 0, 0, 0, 0, 0, 0, 0, 0, 2, 0, 2, 0, 32, order, .. Convert.FromHexString(points.Replace(" ", ""))];

        Assert.Equal(expected, Picture.Decode(file, "whole")!.Pixels);
        Assert.Null(Picture.Decode(file[..^1], "cut"));
    }
}
