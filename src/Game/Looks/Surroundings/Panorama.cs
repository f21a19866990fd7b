using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// A long picture of far scenery that tiles horizontally. Places are metres from its lower left corner.
/// The lower half of the picture shows it by day, the upper half the lights that burn there at night, so what stands in front hides both.
/// </summary>
sealed class Panorama : IDisposable
{
    const int Width = 2048, Height = 256;

    readonly SKBitmap whole = new(new SKImageInfo(Width, Height * 2, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
    readonly SKPaint paint = new() { IsAntialias = true };
    readonly SKCanvas day, night;
    float top;

    /// <param name="length">Metres after which it repeats. It is an eighth as high.</param>
    Panorama(float length)
    {
        Length = length;
        night = CanvasAt(0);
        day = CanvasAt(Height);
    }

    public float Length { get; }

    public Rng Random { get; } = new(7);

    /// <returns>The picture, and which fraction of its half is not empty.</returns>
    public static (Picture Picture, float Used) Paint(float length, Action<Panorama> paint)
    {
        using var panorama = new Panorama(length);
        paint(panorama);
        return (Picture.From(panorama.whole), MathF.Min(panorama.top / (length * Height / Width), 1));
    }

    public void Fill(SKColor color, params ReadOnlySpan<SKPoint> corners)
    {
        using var path = Shapes.Polygon(corners);
        Draw(color, SKColors.Black, path.Bounds, canvas => canvas.DrawPath(path, paint));
    }

    public void Box(SKColor color, float x, float y, float width, float height) => Light(color, SKColors.Black, x, y, width, height);

    /// <summary>A window or lamp.</summary>
    public void Light(SKColor byDay, SKColor atNight, float x, float y, float width, float height) =>
        Draw(byDay, atNight, new(x, y, x + width, y + height), canvas => canvas.DrawRect(x, y, width, height, paint));

    public void Oval(SKColor color, float x, float y, float radiusX, float radiusY) =>
        Draw(color, SKColors.Black, new(x, y, x + radiusX, y + radiusY), canvas => canvas.DrawOval(x, y, radiusX, radiusY, paint));

    /// <summary>The same color, a little lighter or darker each time.</summary>
    public SKColor Vary(SKColor color, float by = .12f)
    {
        var light = 1 + Random.Float(-by, by);
        return new(Part(color.Red), Part(color.Green), Part(color.Blue));

        byte Part(byte part) => (byte)Math.Min(part * light, 255);
    }

    public void Dispose()
    {
        day.Dispose();
        night.Dispose();
        paint.Dispose();
        whole.Dispose();
    }

    /// <summary>On one half of the picture, with the origin at its lower left corner.</summary>
    SKCanvas CanvasAt(int top)
    {
        using var half = new SKBitmap();
        whole.ExtractSubset(half, new(0, top, Width, top + Height));
        var canvas = new SKCanvas(half);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(0, Height);
        canvas.Scale(Width / Length, -Width / Length);
        return canvas;
    }

    void Draw(SKColor byDay, SKColor atNight, SKRect area, Action<SKCanvas> draw)
    {
        top = MathF.Max(top, area.Bottom); // the lower edge of a picture whose rows count downwards is the upper one here
        DrawOn(day, byDay);
        DrawOn(night, atNight);

        void DrawOn(SKCanvas canvas, SKColor color)
        {
            paint.Color = color;
            draw(canvas);
            if (area.Right <= Length)
                return;
            canvas.Translate(-Length, 0);
            draw(canvas);
            canvas.Translate(Length, 0);
        }
    }
}
