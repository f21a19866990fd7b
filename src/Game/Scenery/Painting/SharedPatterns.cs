using System;
using System.Threading.Tasks;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>The patterns that grass, cloth, sky and snow have in common. They are the same in every world, so they are made once.</summary>
static class SharedPatterns
{
    // Only ever read once made; pictures that nobody writes to may be shared between worlds.
    static readonly Lazy<Picture[]> patterns = new(static () =>
    {
        var made = new Picture[3];
        Parallel.Invoke(() => made[0] = PaintCloudsAndPatches(), () => made[1] = PaintBlades(), () => made[2] = PaintFolds());
        return made;
    });

    /// <summary>Lets every shader find them.</summary>
    public static void Offer(Material globals)
    {
        globals.Set("NoiseMap", patterns.Value[0]);
        globals.Set("TurfMap", patterns.Value[1]);
        globals.Set("FoldMap", patterns.Value[2]);
    }

    /// <summary>Clouds in red, patches of turf in green.</summary>
    static Picture PaintCloudsAndPatches() => Noise.Compute(512, static (x, y) =>
        new(Noise.Layered(x * 6, y * 6, 6, 6, 1), Noise.Layered(x * 8, y * 8, 8, 4, 40), 0));

    /// <summary>A square of 1.6 m of turf that repeats over the field: thousands of blades, some lighter, some darker.</summary>
    static Picture PaintBlades()
    {
        const int Size = 512, LongestBlade = 16;
        return Picture.Draw(Size, Size, static canvas =>
        {
            canvas.Clear(new(104, 104, 104));
            var random = new Rng(3);
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 1.5f };
            for (var i = 0; i < Size * Size / 14; i++)
            {
                var light = 60 + (int)(150 * MathF.Pow(random.Float(0, 1), 1.3f));
                paint.Color = new((byte)light, (byte)(light + random.Int(-14, 14)), (byte)light, 200);
                var (sin, cos) = MathF.SinCos(random.Float(0, 1) * MathF.Tau);
                var length = 4 + random.Int(0, 9);
                DrawWrapped(canvas, new(random.Int(0, Size), random.Int(0, Size)), new(cos * length, sin * length), paint);
            }
        });

        // A blade that leaves the picture comes back in on the other side.
        static void DrawWrapped(SKCanvas canvas, SKPoint root, SKPoint blade, SKPaint paint)
        {
            for (var x = root.X - Size; x <= root.X + Size; x += Size)
                for (var y = root.Y - Size; y <= root.Y + Size; y += Size)
                    if (x is > -LongestBlade and < Size + LongestBlade && y is > -LongestBlade and < Size + LongestBlade)
                        canvas.DrawLine(x, y, x + blade.X, y + blade.Y, paint);
        }
    }

    /// <summary>The folds of jerseys and trousers: long soft ridges that lean and meet, kept as slopes in red and green.</summary>
    static Picture PaintFolds()
    {
        const int Size = 256;
        var heights = new float[Size * Size];
        Parallel.For(0, heights.Length, i => heights[i] = Height(i % Size / (float)Size, i / Size / (float)Size));
        return Noise.Compute(Size, (u, v) =>
        {
            int x = (int)(u * Size), y = (int)(v * Size);
            return new(.5f + (At(x + 2, y) - At(x - 2, y)) * Size / 200f, .5f + (At(x, y + 2) - At(x, y - 2)) * Size / 200f, 0);
        });

        float At(int x, int y) => heights[(x + Size) % Size + (y + Size) % Size * Size];

        static float Height(float u, float v)
        {
            const int NoRepeat = 1 << 20;
            var lean = Noise.Layered(u * 3, v * 3, 3, 3, 9) - .45f;
            var waves = Noise.Layered(u * 4 + lean * 1.6f, v * 7 + lean * 2.4f, NoRepeat, 2, 20);
            var ridge = 1 - MathF.Abs(2 * waves - .78f) * 1.6f;
            return ridge * ridge * .75f + Noise.Layered(u * 9, v * 11, 99, 2, 31) * .25f;
        }
    }
}
