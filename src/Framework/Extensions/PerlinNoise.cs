namespace Vanta;

/// <summary>Two-dimensional gradient noise from 0 to 1; 0.5 at whole coordinates.</summary>
public static class PerlinNoise
{
    public static float At(float x, float y)
    {
        var column = (int)float.Floor(x);
        var row = (int)float.Floor(y);
        var u = Fade(x - column);
        var near = float.Lerp(Slope(column, row), Slope(column + 1, row), u);
        var far = float.Lerp(Slope(column, row + 1), Slope(column + 1, row + 1), u);
        var noise = float.Lerp(near, far, Fade(y - row));
        return .5f + noise / float.Sqrt(2); // with unit gradients the extremes are at plus and minus half of the root of 2

        float Slope(int cornerX, int cornerY) => Vector2.Dot(Gradient(cornerX, cornerY), new(x - cornerX, y - cornerY));
    }

    static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    static Vector2 Gradient(int x, int y)
    {
        var hash = BitOperations.Crc32C(BitOperations.Crc32C(0, (uint)x) * 2654435761, (uint)y) * 2654435761;
        var (sin, cos) = float.SinCos(hash / (float)uint.MaxValue * float.Tau);
        return new(cos, sin);
    }
}
