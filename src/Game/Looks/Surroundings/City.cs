using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>The towers of a large city.</summary>
static class City
{
    static readonly SKColor[] walls =
        [new(132, 142, 154), new(112, 126, 146), new(164, 158, 146), new(142, 118, 102), new(92, 104, 120), new(176, 178, 178)];
    static readonly SKColor lamp = new(255, 214, 140), glass = new(74, 92, 116);

    public static void Paint(Panorama into)
    {
        for (var row = 0; row < 3; row++)
            for (var x = 0f; x < into.Length; x += into.Random.Float(14, 38))
            {
                // Two clusters of high towers; between them the city is low.
                var middle = MathF.Abs(x / into.Length * 2 % 1 - .5f) * 2;
                var most = float.Lerp(130, 46, MathF.Min(middle * 1.5f, 1)) * (1 - row * .24f);
                PaintTower(into, x, into.Random.Float(18, 34), into.Random.Float(most * .4f, most));
            }
    }

    static void PaintTower(Panorama into, float x, float width, float height)
    {
        const float Storey = 4.2f, Window = 3.4f;
        var wall = into.Vary(into.Random.Pick(walls));
        into.Box(wall, x, 0, width, height);
        into.Box(wall.Darker(.28f), x + width * .68f, 0, width * .32f, height); // the side in the shade
        for (var y = 3f; y < height - Storey; y += Storey)
        {
            into.Box(glass, x + 1, y, width - 2, 1.7f);
            for (var place = x + 1; place < x + width - Window; place += Window)
                if (into.Random.Chance(34))
                    into.Light(glass, lamp.Darker(into.Random.Float(0, .6f)), place, y, Window * .8f, 1.7f);
        }
        if (into.Random.Chance(35))
            into.Box(wall.Darker(.1f), x + width * .25f, height, width * .5f, 7);
        if (height > 95)
        {
            into.Box(wall, x + width / 2 - .5f, height, 1, 16);
            into.Light(new(160, 60, 50), new(255, 70, 50), x + width / 2 - 1, height + 15, 2, 2);
        }
    }
}
