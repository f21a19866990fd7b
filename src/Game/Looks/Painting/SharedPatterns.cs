using System;
using System.Threading.Tasks;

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

    /// <summary>Registers them as global shader textures.</summary>
    public static void Register(Material globals)
    {
        globals.Set("NoiseMap", patterns.Value[0]);
        globals.Set("TurfMap", patterns.Value[1]);
        globals.Set("FoldMap", patterns.Value[2]);
    }

    /// <summary>Clouds in red, patches of turf in green.</summary>
    static Picture PaintCloudsAndPatches() => Noise.Compute(512, static (x, y) =>
        new(Noise.Layered(x * 6, y * 6, 6, 6, 1), Noise.Layered(x * 8, y * 8, 8, 4, 40), 0));

    /// <summary>
    /// A square of 1.6 m of turf that repeats over the field: thousands of blades, some lighter, some darker. Red is their light, green
    /// their unevenness. Set pixel by pixel, which takes a hundredth of the time that drawing lines does.
    /// </summary>
    static Picture PaintBlades()
    {
        const int Size = 512, Blades = Size * Size / 14;
        const float Step = .5f, Cover = .45f;
        var lights = new Vector2[Size * Size];
        Array.Fill(lights, new(104));
        var random = new Rng(3);
        for (var i = 0; i < Blades; i++)
        {
            var light = 60 + 150 * MathF.Pow(random.Float(0, 1), 1.3f);
            var blade = new Vector2(light, light + random.Float(-14, 14));
            var (x, y, length) = (random.Float(0, Size), random.Float(0, Size), random.Float(4, 13));
            var (sin, cos) = MathF.SinCos(random.Float(0, MathF.Tau));
            for (var along = 0f; along < length; along += Step)
            {
                // A blade that leaves the picture comes back in on the other side.
                var spot = ((int)(x + cos * along) & Size - 1) + ((int)(y + sin * along) & Size - 1) * Size;
                lights[spot] = Vector2.Lerp(lights[spot], blade, Cover);
            }
        }
        var picture = new Picture(Size, Size);
        for (var i = 0; i < lights.Length; i++)
            picture.Pixels[i] = new((byte)lights[i].X, (byte)lights[i].Y, (byte)lights[i].X);
        return picture;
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
