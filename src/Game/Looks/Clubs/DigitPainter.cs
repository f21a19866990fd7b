using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Paints the digits of jersey numbers as masks: red for the fill, blue for the inner outline, green for the outer one. There is no
/// anti-aliasing, since each pixel becomes one plain color.
/// </summary>
static class DigitPainter
{
    /// <summary>Digits stand 25 pixels apart on a jersey; the picture is larger so that they can be twice as high.</summary>
    const int Side = 48;

    const float CellWidth = 25, OutlineWidth = 1.55f;

    static readonly Pixel nothing = new(0, 0, 0), fill = new(255, 0, 0), inner = new(0, 0, 255), outer = new(0, 255, 0);

    /// <summary>A finer mask is four times as large.</summary>
    public static Picture Paint(NumberStyle style, int digit)
    {
        var mask = Paint(style, digit, 1);
        mask.OfferHighResolution(() => Paint(style, digit, 4));
        return mask;
    }

    static Picture Paint(NumberStyle style, int digit, int scale)
    {
        var body = DrawMask(style, digit, 0, scale);
        var first = DrawMask(style, digit, OutlineWidth, scale);
        var second = DrawMask(style, digit, OutlineWidth * 2, scale);
        var mask = new Picture(Side * scale, Side * scale);
        for (var y = 0; y < mask.Height; y++)
            for (var x = 0; x < mask.Width; x++)
                mask[x, y] = PixelAt(x, y);
        return mask;

        Pixel PixelAt(int x, int y)
        {
            if (IsSet(body, x, y))
                return Fill(style.Effect, body, scale, x, y);
            if (IsSet(first, x, y))
                return inner;
            var isInShadow = style.Effect == DigitEffect.Shadow
                && (IsSet(first, x - 2 * scale, y + 2 * scale) || IsSet(first, x - 3 * scale, y + 3 * scale));
            return isInShadow || IsSet(second, x, y) ? outer : nothing;
        }
    }

    static bool IsSet(Picture cover, int x, int y) => x >= 0 && y >= 0 && x < cover.Width && y < cover.Height && cover[x, y].A > 127;

    /// <summary>A pixel of the digit itself; y counts from the lower edge.</summary>
    static Pixel Fill(DigitEffect effect, Picture body, int scale, int column, int row)
    {
        var (x, y) = (column / scale, row / scale);
        var (u, v) = (column / (float)scale, row / (float)scale);
        return effect switch
        {
            DigitEffect.Bevel => Has(2, -1) ? fill : inner,
            DigitEffect.Shine => Has(-1, 2) ? fill : inner,
            DigitEffect.Inline => Has(-2, 0) && Has(2, 0) && Has(0, -2) && Has(0, 2) ? inner : fill,
            DigitEffect.Lower => y < 16 || y < 26 && (x + y) % 2 == 0 && y % 2 == 0 ? inner : fill,
            DigitEffect.Tiger => MathF.Sin((v + u * .5f) * .85f + MathF.Sin(u * .6f)) > .45f ? inner : fill,
            DigitEffect.Camo => MathF.Sin(u * .55f + 1.7f * MathF.Sin(v * .31f)) + MathF.Sin(v * .47f + 1.3f * MathF.Sin(u * .37f)) > .35f
                ? inner
                : fill,
            DigitEffect.Dots => x % 3 == 0 && (y + x) % 4 < 2 ? inner : fill,
            DigitEffect.Stencil => Math.Abs(x - Side / 2) < 2 ? nothing : fill,
            DigitEffect.Slash => (v * 2 + 60 - u * 3) is > 28 and < 38 ? nothing : fill,
            DigitEffect.Planks => y % 9 == 4 ? nothing : fill,
            DigitEffect.Lattice => Has(-1, 0) && Has(1, 0) && ((x + y) % 6 == 0 || (x - y + 48) % 6 == 0) ? inner : fill,
            // A fixed pattern, so that every jersey is worn alike.
            DigitEffect.Rough => !(Has(-1, 0) && Has(1, 0) && Has(0, -1) && Has(0, 1)) && (x * 7 + y * 13 + x * y) % 5 < 3 ? nothing : fill,
            _ => fill,
        };

        bool Has(int right, int up) => IsSet(body, column + right * scale, row + up * scale);
    }

    /// <summary>What the digit covers with an outline of so many pixels.</summary>
    static Picture DrawMask(NumberStyle style, int digit, float outline, int scale) => Picture.Draw(Side * scale, Side * scale, canvas =>
    {
        canvas.Scale(scale);
        const float Room = OutlineWidth * 2;
        var up = (Side - 2 * Room) / (6 + style.Stroke);
        var across = (CellWidth - 2 * Room) / (4 + style.Stroke) * style.Width;
        using var path = SKPath.ParseSvgPathData(style.Digits[digit]);
        using var placed = new SKPath();
        path.Transform(SKMatrix.CreateScaleTranslation(across, up, Side / 2f - 2 * across, Side / 2f - 3 * up)
            .PostConcat(SKMatrix.CreateSkew(-style.Lean, 0)).PostConcat(SKMatrix.CreateTranslation(style.Lean * Side / 2, 0)), placed);

        // Strokes are as thick sideways as the width allows and a little thicker in height, as on real jerseys.
        using var stroke = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeJoin = style.Join,
            StrokeMiter = 3,
            StrokeCap = style.Join == SKStrokeJoin.Round ? SKStrokeCap.Round : SKStrokeCap.Butt,
            StrokeWidth = style.Stroke * across * .95f,
        };
        using var body = stroke.GetFillPath(placed)!;
        // Right angles keep their corners; sharper ones would get mitre spikes.
        using var paint = new SKPaint { IsAntialias = true, StrokeMiter = 1.5f };
        canvas.DrawPath(body, paint);
        if (outline <= 0)
            return;
        paint.Style = SKPaintStyle.StrokeAndFill;
        paint.StrokeJoin = style.Join;
        paint.StrokeWidth = outline * 2;
        canvas.DrawPath(body, paint);
    });
}
