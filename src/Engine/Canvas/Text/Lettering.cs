using SkiaSharp;

namespace Engine;

/// <summary>Large letters for signs and painted grounds, in the game's own type.</summary>
public static class Lettering
{
    /// <summary>Draws one line centered on a point, squeezed when it would be wider than <paramref name="maxWidth"/>.</summary>
    /// <param name="height">Cap height.</param>
    /// <param name="edge">Color of an outline, and how wide it is.</param>
    public static void DrawSign(this SKCanvas canvas, string text, FontFace face, float height, float x, float y, float maxWidth,
        SKColor color, (SKColor Color, float Width)? edge = null)
    {
        const float Size = 100;
        using var builder = new SKPathBuilder();
        var width = 0f;
        foreach (var (font, part) in Fonts.Split(text, face, Size))
        {
            using var letters = font.GetTextPath(part, new SKPoint(width, 0));
            builder.AddPath(letters);
            width += font.MeasureText(part);
        }
        using var path = builder.Detach();
        var bounds = path.TightBounds;
        var scale = height / Fonts.Get(face, Size).Metrics.CapHeight;
        var across = MathF.Min(scale, maxWidth / MathF.Max(bounds.Width, 1));

        canvas.Save();
        canvas.Translate(x, y + height / 2);
        using var placed = new SKPath();
        path.Transform(SKMatrix.CreateScaleTranslation(across, scale, -bounds.MidX * across, 0), placed);
        using var paint = new SKPaint { IsAntialias = true };
        if (edge is { } outline)
        {
            paint.Color = outline.Color;
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = outline.Width * 2;
            paint.StrokeJoin = SKStrokeJoin.Round;
            canvas.DrawPath(placed, paint);
            paint.Style = SKPaintStyle.Fill;
        }
        paint.Color = color;
        canvas.DrawPath(placed, paint);
        canvas.Restore();
    }
}
