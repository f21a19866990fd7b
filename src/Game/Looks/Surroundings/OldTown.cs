using SkiaSharp;

namespace ZentrikFootball;

/// <summary>Gabled houses that climb a slope, with a church above them.</summary>
static class OldTown
{
    static readonly SKColor[] walls =
        [new(206, 190, 160), new(190, 158, 124), new(176, 116, 92), new(214, 208, 194), new(168, 172, 164), new(198, 172, 112)];
    static readonly SKColor[] roofs = [new(142, 72, 52), new(122, 62, 50), new(96, 84, 82), new(152, 88, 60)];
    static readonly SKColor lamp = new(255, 206, 128), pane = new(70, 80, 92);

    public static void Paint(Panorama into)
    {
        const int Rows = 5;
        for (var row = 0; row < Rows; row++)
        {
            if (row == 1)
                PaintChurch(into, into.Length * .28f, 20);
            if (row == 2)
                PaintChurch(into, into.Length * .78f, 11);
            for (var x = into.Random.Float(0, 8); x < into.Length; x += into.Random.Float(6, 13))
            {
                var foot = (Rows - 1 - row) * 5.5f;
                if (into.Random.Chance(22))
                    Country.PaintTree(into, x, foot, into.Random.Float(7, 11));
                else
                    PaintHouse(into, x, foot, into.Random.Float(7, 11), into.Random.Float(6, 9.5f));
            }
        }
    }

    static void PaintHouse(Panorama into, float x, float foot, float width, float height)
    {
        var (wall, roof) = (into.Vary(into.Random.Pick(walls)), into.Vary(into.Random.Pick(roofs)));
        into.Box(wall, x, foot - 6, width, height + 6);
        var eaves = foot + height;
        if (into.Random.Chance(45)) // the gable looks this way
        {
            into.Fill(wall, new(x, eaves), new(x + width, eaves), new(x + width / 2, eaves + width * .55f));
            into.Fill(roof, new(x - .6f, eaves - .5f), new(x, eaves - .8f), new(x + width / 2, eaves + width * .55f - .4f),
                new(x + width + .6f, eaves - .5f), new(x + width / 2, eaves + width * .55f + .7f));
        }
        else
            into.Fill(roof, new(x - .5f, eaves - .3f), new(x + width + .5f, eaves - .3f), new(x + width - .8f, eaves + 4.2f),
                new(x + .8f, eaves + 4.2f));
        into.Box(new(120, 92, 80), x + width * .7f, eaves + 2, .9f, 3.2f);
        for (var y = foot + 1; y < eaves - 1.6f; y += 2.9f)
            for (var place = x + 1; place < x + width - 1.4f; place += 2.4f)
                into.Light(pane, into.Random.Chance(38) ? lamp.Darker(into.Random.Float(0, .5f)) : SKColors.Black, place, y, 1.1f, 1.5f);
    }

    static void PaintChurch(Panorama into, float x, float foot)
    {
        SKColor stone = new(186, 174, 150), copper = new(92, 138, 122);
        into.Box(stone, x, foot - 8, 22, 18);
        into.Fill(new(112, 76, 64), new(x - 1, foot + 10), new(x + 23, foot + 10), new(x + 20, foot + 16), new(x + 2, foot + 16));
        into.Box(stone, x - 7, foot - 8, 7.5f, 29);
        into.Fill(copper, new(x - 7.6f, foot + 21), new(x + 1.1f, foot + 21), new(x - 3.2f, foot + 37));
        into.Light(new(226, 220, 200), new(255, 232, 180), x - 4.4f, foot + 15, 2.4f, 2.4f); // the clock
        for (var window = 0; window < 4; window++)
            into.Light(pane, new(190, 140, 80), x + 3 + window * 4.6f, foot + 2, 1.4f, 5);
    }
}
