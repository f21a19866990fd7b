using System;
using System.Runtime.CompilerServices;
using System.Threading.Tasks;

namespace ZentrikFootball;

/// <summary>Soft random patterns, from 0 to 1, for clouds, worn turf and folded cloth.</summary>
static class Noise
{
    /// <summary>Fills a square picture pixel by pixel, on all processors.</summary>
    /// <param name="color">Red, green and blue from 0 to 1 for a place from 0 to 1.</param>
    public static Picture Compute(int size, Func<float, float, Vector3> color)
    {
        var picture = new Picture(size, size);
        Parallel.For(0, size, y =>
        {
            for (var x = 0; x < size; x++)
            {
                var value = Vector3.Clamp(color(x / (float)size, y / (float)size), Vector3.Zero, Vector3.One) * 255;
                picture[x, y] = new((byte)value.X, (byte)value.Y, (byte)value.Z);
            }
        });
        return picture;
    }

    /// <summary>Several layers of noise; each is twice as fine and half as strong as the one before.</summary>
    /// <param name="period">The pattern repeats after this many units, so it can tile.</param>
    /// <param name="seed">Each layer takes the next seed.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // it is called millions of times at once, at the start of the game
    public static float Layered(float x, float y, int period, int layers, int seed)
    {
        float sum = 0, strength = .5f;
        for (var layer = 0; layer < layers; layer++)
        {
            sum += strength * Single(x, y, period, seed + layer);
            x *= 2;
            y *= 2;
            period *= 2;
            strength /= 2;
        }
        return sum;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static float Single(float x, float y, int period, int seed)
    {
        int column = (int)MathF.Floor(x), row = (int)MathF.Floor(y);
        float u = Soften(x - column), v = Soften(y - row);
        var near = float.Lerp(At(column, row), At(column + 1, row), u);
        var far = float.Lerp(At(column, row + 1), At(column + 1, row + 1), u);
        return float.Lerp(near, far, v);

        float At(int column, int row) => Hash(Wrap(column), Wrap(row), seed);
        int Wrap(int value) => (value % period + period) % period;
    }

    static float Soften(float part) => part * part * (3 - 2 * part);

    static float Hash(int x, int y, int seed)
    {
        unchecked
        {
            var hash = (uint)(x * 374761393 + y * 668265263 + seed * 1274126177);
            hash = (hash ^ (hash >> 13)) * 1274126177;
            return ((hash ^ (hash >> 16)) & 0xffff) / 65535f;
        }
    }
}
