using SkiaSharp;

namespace ZentrikFootball;

/// <summary>A container port: sheds, stacks of containers, cranes, and a ship.</summary>
static class Docks
{
    static readonly SKColor[] boxes =
        [new(158, 60, 46), new(46, 86, 130), new(196, 142, 52), new(70, 112, 84), new(176, 178, 176), new(112, 52, 60)];
    static readonly SKColor lamp = new(255, 224, 160);

    public static void Paint(Panorama into)
    {
        PaintShip(into, into.Length * .55f);
        for (var x = 8f; x < into.Length; x += into.Random.Float(52, 96))
            PaintCrane(into, x, into.Random.Chance(50) ? new(178, 84, 44) : new(64, 104, 138));
        for (var x = 0f; x < into.Length; x += 12.6f)
        {
            if (into.Random.Chance(12))
                PaintShed(into, x);
            else
                for (var (y, most) = (0f, into.Random.Int(2, 6)); most > 0; most--, y += 2.7f)
                    into.Box(into.Vary(into.Random.Pick(boxes)), x, y, 12.2f, 2.6f);
        }
    }

    /// <summary>Two legs on each side, and an arm over the water that points up while no ship is below it.</summary>
    static void PaintCrane(Panorama into, float x, SKColor color)
    {
        const float Legs = 16, Girder = 34, Top = 52;
        var dark = color.Darker(.25f);
        foreach (var leg in (float[])[0, Legs])
            into.Box(leg == 0 ? color : dark, x + leg, 0, 1.7f, Girder);
        into.Fill(dark, new(x, 8), new(x + 1, 8), new(x + Legs + 1, 24), new(x + Legs, 24));
        into.Box(color, x - 14, Girder, Legs + 30, 2.4f);
        into.Fill(color, new(x + Legs, Girder), new(x + Legs + 1.8f, Girder), new(x + Legs / 2 + 1.2f, Top), new(x + Legs / 2, Top));
        into.Fill(color, new(x, Girder), new(x + 1.8f, Girder), new(x + Legs / 2 + 1.2f, Top), new(x + Legs / 2, Top));
        into.Fill(dark, new(x - 14, Girder + 2), new(x - 13, Girder + 2), new(x + Legs / 2 + 1, Top), new(x + Legs / 2, Top));
        if (into.Random.Chance(60))
            into.Fill(color, new(x + Legs + 14, Girder), new(x + Legs + 16, Girder), new(x + Legs + 24, Top + 7),
                new(x + Legs + 22.5f, Top + 7));
        into.Box(new(206, 206, 200), x + 4, Girder - 3, 5, 3.4f);
        into.Light(new(200, 200, 190), lamp, x + Legs / 2, Top, 1.6f, 1.2f);
        into.Light(new(200, 200, 190), lamp, x - 10, Girder - .8f, 2.4f, .8f);
        into.Light(new(200, 200, 190), lamp, x + Legs + 8, Girder - .8f, 2.4f, .8f);
    }

    static void PaintShed(Panorama into, float x)
    {
        into.Box(new(150, 154, 154), x, 0, 12.4f, 9);
        into.Fill(new(104, 112, 118), new(x - .5f, 9), new(x + 12.9f, 9), new(x + 10, 12), new(x + 2.4f, 12));
        into.Light(new(120, 130, 136), lamp, x + 1, 6, 10, 1.4f);
    }

    static void PaintShip(Panorama into, float x)
    {
        const float Length = 130;
        into.Fill(new(44, 58, 82), new(x - 4, 16), new(x + Length + 9, 18), new(x + Length, 0), new(x, 0));
        for (var place = x + 26; place < x + Length - 12; place += 12.6f)
            for (var (y, most) = (16f, into.Random.Int(2, 6)); most > 0; most--, y += 2.7f)
                into.Box(into.Vary(into.Random.Pick(boxes)), place, y, 12.2f, 2.6f);
        into.Box(new(222, 222, 214), x + 6, 16, 15, 20);
        into.Box(new(196, 74, 46), x + 10, 36, 6, 6);
        for (var y = 18f; y < 35; y += 4)
            into.Light(new(80, 96, 112), lamp, x + 7, y, 13, 1.5f);
    }
}
