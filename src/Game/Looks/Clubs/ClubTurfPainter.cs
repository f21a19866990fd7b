using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>What a club paints on its turf: the name in the end zones, and its badge at midfield.</summary>
static class ClubTurfPainter
{
    const int Width = 1488, Height = 272, Border = 12, BadgeSize = 512;

    /// <summary>53 yards wide and 10 deep, read from the field.</summary>
    public static Picture PaintEndzone(string name, EndzonePattern pattern, SKColor first, SKColor second) => Picture.Draw(
        Width, Height, canvas =>
    {
        canvas.Clear(first);
        PaintPattern(canvas, pattern, first.Darker(.3f));
        canvas.FillBox(second, 0, 0, Width, Border);
        canvas.FillBox(second, 0, Height - Border, Width, Border);

        // Long names get narrower letters.
        var advance = MathF.Min(190, 1340f / name.Length);
        new BlockLetters(178, advance, SKColors.White) { Edge = SignPainter.IsLight(second)
            ? first.Darker(.6f)
            : second, EdgeWidth = .42f, Width = MathF.Min(1, advance / 158) }
            .Draw(canvas, name, Width / 2, Height / 2);
    });

    static void PaintPattern(SKCanvas canvas, EndzonePattern pattern, SKColor dark)
    {
        const float Middle = Width / 2f;
        switch (pattern)
        {
            case EndzonePattern.Stripes:
                Repeat(110, x => canvas.FillShape(dark, new(x - Height, Height), new(x, 0), new(x + 55, 0), new(x + 55 - Height, Height)));
                break;
            case EndzonePattern.Chevrons:
                Repeat(120, x => canvas.FillShape(dark, new(x, 0), new(x + 60, 0), new(x + 130, Height / 2), new(x + 60, Height),
                    new(x, Height), new(x + 70, Height / 2)));
                break;
            case EndzonePattern.Checkers:
                Repeat(136, x => { canvas.FillBox(dark, x, 0, 68, 68); canvas.FillBox(dark, x + 68, 68, 68, 68); canvas.FillBox(
                    dark, x, 136, 68, 68); canvas.FillBox(dark, x + 68, 204, 68, 68); });
                break;
            case EndzonePattern.Waves:
                for (var y = 30; y < Height + 40; y += 62)
                    PaintWave(canvas, dark, y);
                break;
            case EndzonePattern.Scales:
                for (var row = 0; row < 6; row++)
                    Repeat(96, x => PaintScale(canvas, dark, x + row % 2 * 48, Height - row * 48));
                break;
            case EndzonePattern.Bricks:
                for (var row = 0; row < 6; row++)
                {
                    canvas.FillBox(dark, 0, row * 46, Width, 7);
                    Repeat(124, x => canvas.FillBox(dark, x + row % 2 * 62, row * 46, 7, 46));
                }
                break;
            case EndzonePattern.Peaks:
                Repeat(186, x => { canvas.FillShape(dark, new(x, Height), new(x + 93, 40), new(x + 186, Height)); canvas.FillShape(
                    dark.Darker(.2f), new(x + 93, 40), new(x + 186, Height), new(x + 110, Height)); });
                break;
            case EndzonePattern.Rays:
                for (var ray = -12; ray <= 12; ray += 2)
                    canvas.FillShape(
                        dark, new(Middle, Height * 1.6f), new(Middle + ray * 150 - 70, -40), new(Middle + ray * 150 + 70, -40));
                break;
            case EndzonePattern.Plaid:
                Repeat(124, x => { canvas.FillBox(dark, x, 0, 40, Height); canvas.FillBox(dark.Darker(.25f), x + 62, 0, 12, Height); });
                for (var y = 20; y < Height; y += 124)
                {
                    canvas.FillBox(dark.WithAlpha(170), 0, y, Width, 40);
                    canvas.FillBox(dark.Darker(.25f).WithAlpha(170), 0, y + 62, Width, 12);
                }
                break;
            case EndzonePattern.Dots:
                using (var paint = new SKPaint { Color = dark, IsAntialias = true })
                    for (var row = 0; row < 6; row++)
                        Repeat(70, x => canvas.DrawCircle(x + row % 2 * 35, 16 + row * 48, 7 + row * 2.6f, paint));
                break;
            case EndzonePattern.Hoops:
                for (var y = 34; y < Height; y += 68)
                    canvas.FillBox(dark, 0, y, Width, 34);
                break;
            case EndzonePattern.Planks:
                Repeat(84, x => { canvas.FillBox(dark, x, 0, 8, Height); canvas.FillBox(dark.WithAlpha(110), x + 8, 0, 30, Height); });
                break;
        }
    }

    static void Repeat(int step, Action<float> paint)
    {
        for (var x = -step; x < Width + Height; x += step)
            paint(x);
    }

    static void PaintWave(SKCanvas canvas, SKColor color, float y)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(-40, y);
        for (var x = -40; x < Width; x += 160)
        {
            builder.CubicTo(x + 40, y - 36, x + 70, y - 36, x + 80, y);
            builder.CubicTo(x + 90, y + 12, x + 130, y + 12, x + 160, y);
        }
        using var path = builder.Detach();
        using var paint = new SKPaint { Color = color, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 20 };
        canvas.DrawPath(path, paint);
    }

    static void PaintScale(SKCanvas canvas, SKColor color, float x, float y)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 9 };
        canvas.DrawArc(SKRect.Create(x, y - 72, 96, 96), 0, 180, false, paint);
    }

    public static Picture PaintMidfield(Picture? logo, SKColor first, SKColor second) => Picture.Draw(BadgeSize, BadgeSize, canvas =>
    {
        const float Middle = BadgeSize / 2f;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawCircle(Middle, Middle, 250, paint);
        paint.Color = first;
        canvas.DrawCircle(Middle, Middle, 236, paint);
        paint.Color = second;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 8;
        canvas.DrawCircle(Middle, Middle, 218, paint);
        if (logo is null)
            return;
        using var image = logo.ToSkia();
        canvas.DrawImage(image, new SKRect(Middle - 165, Middle - 165, Middle + 165, Middle + 165),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    });
}
