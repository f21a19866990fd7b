using SkiaSharp;

namespace Engine;

public static class SkiaColors
{
    public static SKColor ToSkia(this Color color)
    {
        var pixel = color.ToPixel();
        return new(pixel.R, pixel.G, pixel.B, pixel.A);
    }
}
