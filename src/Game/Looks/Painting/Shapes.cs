using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>Anti-aliased drawing in one color, for the painters of textures.</summary>
static class Shapes
{
    public static SKPaint FillPaint(SKColor color) => new() { Color = color, IsAntialias = true };

    public static SKPaint StrokePaint(SKColor color, float width) =>
        new() { Color = color, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width };

    public static SKPath Polygon(ReadOnlySpan<SKPoint> corners)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(corners, close: true);
        return builder.Detach();
    }

    public static void FillShape(this SKCanvas canvas, SKColor color, params ReadOnlySpan<SKPoint> corners)
    {
        using var path = Polygon(corners);
        using var paint = FillPaint(color);
        canvas.DrawPath(path, paint);
    }

    public static void FillBox(this SKCanvas canvas, SKColor color, float x, float y, float width, float height) =>
        canvas.FillBox(color, SKRect.Create(x, y, width, height));

    public static void FillBox(this SKCanvas canvas, SKColor color, SKRect area)
    {
        using var paint = FillPaint(color);
        canvas.DrawRect(area, paint);
    }

    public static void FillOval(this SKCanvas canvas, SKColor color, float x, float y, float radiusX, float radiusY)
    {
        using var paint = FillPaint(color);
        canvas.DrawOval(x, y, radiusX, radiusY, paint);
    }

    public static void FillCircle(this SKCanvas canvas, SKColor color, float x, float y, float radius) =>
        canvas.FillOval(color, x, y, radius, radius);

    /// <param name="amount">0 leaves the color as it is, 1 makes it black.</param>
    public static SKColor Darker(this SKColor color, float amount) =>
        new((byte)(color.Red * (1 - amount)), (byte)(color.Green * (1 - amount)), (byte)(color.Blue * (1 - amount)), color.Alpha);

    public static bool IsLight(this SKColor color) => color.Red * .3f + color.Green * .59f + color.Blue * .11f > 150;
}
