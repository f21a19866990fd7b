/*
 * Paints club graphics into pictures from two colors and a name or logo. Each method draws from
 * back to front, so later shapes cover earlier ones and the order of calls decides what is seen.
 */
using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>What a club paints on its turf: the name in the end zones, and its badge at midfield.</summary>
static class ClubTurfPainter
{
    const int Width = 1488, Height = 272, BadgeSize = 512;

    /// <summary>53 yards wide and 10 deep, read from the field.</summary>
    public static Picture PaintEndzone(string name, SKColor first, SKColor second) => Picture.Draw(Width, Height, canvas =>
    {
        canvas.Clear(first);
        var dark = first.Darker(.3f);
        // Each stripe leans to the right by the full height, so the first starts that far outside
        // to fill the upper left corner. At 55 wide on a step of 110, stripes and gaps are equal.
        for (var x = -Height; x < Width; x += 110)
            canvas.FillShape(dark, new(x, Height), new(x + Height, 0), new(x + Height + 55, 0), new(x + 55, Height));
        canvas.FillBox(second, 0, 0, Width, 12);
        canvas.FillBox(second, 0, Height - 12, Width, 12);

        // Long names get narrower letters.
        var advance = MathF.Min(190, 1340f / name.Length);
        // Up to seven letters keep the advance of 190; ten get 134 and are drawn at 134 / 158,
        // about .85 of full width.
        new BlockLetters(178, advance, SKColors.White) { Edge = SignPainter.IsLight(second) ? first.Darker(.6f) : second, EdgeWidth = .42f, Width = MathF.Min(1, advance / 158) }
            .Draw(canvas, name, Width / 2, Height / 2);
    });

    public static Picture PaintMidfield(Picture? logo, SKColor first, SKColor second) => Picture.Draw(BadgeSize, BadgeSize, canvas =>
    {
        const float Middle = BadgeSize / 2f;
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawCircle(Middle, Middle, 250, paint);
        // Covers all but the outer 14 pixels of the white disc, which remain as a rim.
        paint.Color = first;
        canvas.DrawCircle(Middle, Middle, 236, paint);
        paint.Color = second;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 8;
        canvas.DrawCircle(Middle, Middle, 218, paint);
        if (logo is null)
            return;
        using var image = logo.ToSkia();
        // The corners of this square lie about 233 from the middle, just inside the colored disc
        // of 236. A larger logo could run over the rim.
        canvas.DrawImage(image, new SKRect(Middle - 165, Middle - 165, Middle + 165, Middle + 165), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    });
}
