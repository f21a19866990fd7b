using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Paints the digits of jersey numbers as masks: red for the fill, blue for the inner outline, green for the outer one. Points are
/// either in or out, since each becomes one plain colour.
/// </summary>
static class DigitPainter
{
    /// <summary>Digits stand 25 points apart on a jersey; the picture is larger so that they can be twice as high.</summary>
    const int Side = 48;

    const float CellWidth = 25, OutlineWidth = 1.55f;

    static readonly Pixel nothing = new(0, 0, 0), fill = new(255, 0, 0), inner = new(0, 0, 255), outer = new(0, 255, 0);

    public static Picture Paint(NumberStyle style, int digit)
    {
        var body = Cover(style, digit, 0);
        var first = Cover(style, digit, OutlineWidth);
        var second = Cover(style, digit, OutlineWidth * 2);
        var mask = new Picture(Side, Side);
        for (var y = 0; y < Side; y++)
            for (var x = 0; x < Side; x++)
                mask[x, y] = Is(body, x, y) ? Fill(style.Effect, body, x, y)
                    : Is(first, x, y) ? inner
                    : Is(second, x, y) || style.Effect == DigitEffect.Shadow && (Is(first, x - 2, y + 2) || Is(first, x - 3, y + 3)) ? outer : nothing;
        return mask;
    }

    static bool Is(Picture cover, int x, int y) => x >= 0 && y >= 0 && x < Side && y < Side && cover[x, y].A > 127;

    /// <summary>A point of the digit itself; y counts from the lower edge.</summary>
    static Pixel Fill(DigitEffect effect, Picture body, int x, int y) => effect switch
    {
        DigitEffect.Bevel => Is(body, x + 2, y - 1) ? fill : inner,
        DigitEffect.Shine => Is(body, x - 1, y + 2) ? fill : inner,
        DigitEffect.Inline => Is(body, x - 2, y) && Is(body, x + 2, y) && Is(body, x, y - 2) && Is(body, x, y + 2) ? inner : fill,
        DigitEffect.Lower => y < 16 || y < 26 && (x + y) % 2 == 0 && y % 2 == 0 ? inner : fill,
        DigitEffect.Tiger => MathF.Sin((y + x * .5f) * .85f + MathF.Sin(x * .6f)) > .45f ? inner : fill,
        DigitEffect.Camo => MathF.Sin(x * .55f + 1.7f * MathF.Sin(y * .31f)) + MathF.Sin(y * .47f + 1.3f * MathF.Sin(x * .37f)) > .35f ? inner : fill,
        DigitEffect.Dots => x % 3 == 0 && (y + x) % 4 < 2 ? inner : fill,
        DigitEffect.Stencil => Math.Abs(x - Side / 2) < 2 ? nothing : fill,
        DigitEffect.Slash => (y * 2 + 60 - x * 3) is > 28 and < 38 ? nothing : fill,
        DigitEffect.Planks => y % 9 == 4 ? nothing : fill,
        DigitEffect.Lattice => Is(body, x - 1, y) && Is(body, x + 1, y) && ((x + y) % 6 == 0 || (x - y + 48) % 6 == 0) ? inner : fill,
        // The same crumbs are missing from every jersey.
        DigitEffect.Rough => !(Is(body, x - 1, y) && Is(body, x + 1, y) && Is(body, x, y - 1) && Is(body, x, y + 1)) && (x * 7 + y * 13 + x * y) % 5 < 3 ? nothing : fill,
        _ => fill,
    };

    /// <summary>What the digit covers with an outline of so many points.</summary>
    static Picture Cover(NumberStyle style, int digit, float outline) => Picture.Draw(Side, Side, canvas =>
    {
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
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = style.Join, StrokeMiter = 3,
            StrokeCap = style.Join == SKStrokeJoin.Round ? SKStrokeCap.Round : SKStrokeCap.Butt, StrokeWidth = style.Stroke * across * .95f,
        };
        using var body = stroke.GetFillPath(placed)!;
        // Right angles keep their corners; sharper ones would grow thorns.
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
