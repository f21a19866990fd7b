using SkiaSharp;

namespace Engine;

/// <summary>Large letters for signs and painted grounds, in the game's own type.</summary>
public static class Lettering
{
    /// <summary>Draws one line round its middle and squeezes it when it would be wider than its room.</summary>
    /// <param name="height">Of the capitals.</param>
    /// <param name="edge">Colour of an outline, and how wide it is.</param>
    public static void DrawSign(
        this SKCanvas canvas, string text, FontFace face, float height, float x, float y, float room, SKColor color, (SKColor Color, float Width)? edge = null)
    {
        var font = Fonts.Get(face, 100);
        using var path = font.GetTextPath(text, new SKPoint(0, 0));
        var bounds = path.TightBounds;
        var scale = height / font.Metrics.CapHeight;
        var across = MathF.Min(scale, room / MathF.Max(bounds.Width, 1));

        canvas.Save();
        canvas.Translate(x, y + height / 2);
        using var placed = new SKPath();
        path.Transform(SKMatrix.CreateScaleTranslation(across, scale, -bounds.MidX * across, 0), placed);
        using var paint = new SKPaint { IsAntialias = true };
        if (edge is { } outline)
        {
            (paint.Color, paint.Style, paint.StrokeWidth, paint.StrokeJoin) =
                (outline.Color, SKPaintStyle.StrokeAndFill, outline.Width * 2, SKStrokeJoin.Round);
            canvas.DrawPath(placed, paint);
            paint.Style = SKPaintStyle.Fill;
        }
        paint.Color = color;
        canvas.DrawPath(placed, paint);
        canvas.Restore();
    }
}
