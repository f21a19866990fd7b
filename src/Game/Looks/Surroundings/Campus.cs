using SkiaSharp;

namespace ZentrikFootball;

/// <summary>Brick halls of a university among old trees, with a bell tower.</summary>
static class Campus
{
    static readonly SKColor brick = new(142, 78, 60), stone = new(206, 196, 176), slate = new(86, 90, 98);
    static readonly SKColor lamp = new(255, 214, 146), pane = new(64, 74, 88);

    public static void Paint(Panorama into)
    {
        PaintTower(into, into.Length * .2f);
        for (var x = 6f; x < into.Length - 40; x += into.Random.Float(56, 84))
            PaintHall(into, x, into.Random.Float(34, 52), into.Random.Float(13, 20));
        for (var x = 0f; x < into.Length; x += into.Random.Float(4, 11))
            Country.PaintTree(into, x, 0, into.Random.Float(9, 17));
    }

    static void PaintHall(Panorama into, float x, float width, float height)
    {
        into.Box(into.Vary(brick), x, 0, width, height);
        into.Box(stone, x, height - 1, width, 1);
        into.Fill(slate, new(x - 1, height), new(x + width + 1, height), new(x + width - 4, height + 6), new(x + 4, height + 6));
        for (var y = 3f; y < height - 3; y += 4.6f)
            for (var place = x + 2; place < x + width - 3; place += 4)
                into.Light(pane, into.Random.Chance(45) ? lamp : SKColors.Black, place, y, 1.7f, 2.8f);
        var middle = x + width / 2;
        into.Box(stone, middle - 5, 0, 10, height + 1);
        into.Fill(stone, new(middle - 6, height + 1), new(middle + 6, height + 1), new(middle, height + 6));
        for (var column = 0; column < 4; column++)
            into.Box(slate, middle - 4 + column * 2.4f, 1, 1.1f, height - 3);
    }

    static void PaintTower(Panorama into, float x)
    {
        into.Box(brick, x, 0, 11, 50);
        into.Box(brick.Darker(.25f), x + 7.5f, 0, 3.5f, 50);
        into.Box(stone, x - .7f, 49, 12.4f, 1.6f);
        for (var arch = 0; arch < 3; arch++)
            into.Light(new(50, 54, 62), lamp, x + 1.4f + arch * 3.1f, 38, 2, 8);
        into.Light(new(232, 226, 206), new(255, 238, 196), x + 3.2f, 29, 4.4f, 4.4f); // the clock
        into.Fill(new(94, 136, 122), new(x - .6f, 50.6f), new(x + 11.6f, 50.6f), new(x + 5.5f, 68));
    }
}
