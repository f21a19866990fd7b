using System;
using SkiaSharp;

namespace ZentrikFootball;

static class Shapes
{
    public static void FillShape(this SKCanvas canvas, SKColor color, params ReadOnlySpan<SKPoint> corners)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(corners, close: true);
        using var path = builder.Detach();
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawPath(path, paint);
    }

    public static void FillBox(this SKCanvas canvas, SKColor color, float x, float y, float width, float height)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawRect(x, y, width, height, paint);
    }

    public static SKColor Darker(this SKColor color, float part) =>
        new((byte)(color.Red * (1 - part)), (byte)(color.Green * (1 - part)), (byte)(color.Blue * (1 - part)), color.Alpha);
}
