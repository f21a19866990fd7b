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

    static readonly string[] block =
    [
        "M0 0H4V6H0Z", "M.8 1L2 0V6M.7 6H3.3", "M0 1.4V0H4V3H0V6H4V4.8", "M0 1.2V0H4V6H0V4.8M1.2 3H4", "M0 0V4H4M3 0V6",
        "M4 0H0V2.7H4V6H0V4.8", "M4 1.2V0H0V6H4V2.9H0", "M0 1.2V0H4V1.6L2 4V6", "M0 0H4V6H0ZM0 3H4", "M0 4.8V6H4V0H0V3.1H4",
    ];

    static readonly string[] round =
    [
        "M2 0C4.3 0 4 2 4 3S4.3 6 2 6S0 4 0 3S-.3 0 2 0Z", "M.8 1L2 0V6", "M0 1.5C0 -.5 4 -.5 4 1.5C4 3 0 4 0 6H4",
        "M.1 1C1 -.4 4 -.4 4 1.5C4 2.6 3 3 1.6 3C3 3 4 3.4 4 4.5C4 6.4 1 6.4 0 5", "M3 6V0L0 4H4",
        "M3.8 0H.4L.2 2.8C2 2 4 2.5 4 4.2C4 6.5 .8 6.4 0 5", "M3.6 .2C1 1 0 3 0 4.2C0 6.6 4 6.6 4 4.2C4 2.2 .6 2.2 0 4.2", "M0 0H4L1.4 6",
        "M2 2.9C-.4 2.9 -.4 0 2 0S4.4 2.9 2 2.9C-.8 2.9 -.8 6 2 6S4.8 2.9 2 2.9Z", "M.4 5.8C3 5 4 3 4 1.8C4 -.6 0 -.6 0 1.8C0 3.8 3.4 3.8 4 1.8",
    ];

    public static Picture Paint(NumberStyle style, int digit)
    {
        var fill = Cover(style, digit, 0);
        var inner = Cover(style, digit, OutlineWidth);
        var outer = Cover(style, digit, OutlineWidth * 2);
        var mask = new Picture(Side, Side);
        for (var i = 0; i < mask.Pixels.Length; i++)
            mask.Pixels[i] = fill.Pixels[i].A > 127 ? new(255, 0, 0)
                : inner.Pixels[i].A > 127 ? new(0, 0, 255)
                : outer.Pixels[i].A > 127 ? new(0, 255, 0) : new(0, 0, 0);
        return mask;
    }

    /// <summary>What the digit covers with an outline of so many points.</summary>
    static Picture Cover(NumberStyle style, int digit, float outline) => Picture.Draw(Side, Side, canvas =>
    {
        const float Room = OutlineWidth * 2;
        var up = (Side - 2 * Room) / (6 + style.Stroke);
        var across = (CellWidth - 2 * Room) / (4 + style.Stroke) * style.Width;
        using var path = SKPath.ParseSvgPathData((style.Form == "round" ? round : block)[digit]);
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
        using var paint = new SKPaint { IsAntialias = true };
        canvas.DrawPath(body, paint);
        if (outline <= 0)
            return;
        paint.Style = SKPaintStyle.StrokeAndFill;
        paint.StrokeJoin = style.Join;
        paint.StrokeWidth = outline * 2;
        canvas.DrawPath(body, paint);
    });
}
