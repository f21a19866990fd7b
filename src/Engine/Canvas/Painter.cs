using SkiaSharp;

namespace Engine;

/// <summary>
/// The few drawing operations that every widget is made of, in the widget's own units: the origin is its upper left corner,
/// y goes down.
/// </summary>
public sealed class Painter : IDisposable
{
    /// <summary>More layout units than any window shows beside the layout.</summary>
    internal const float MaxEdgeDistance = 8192;

    /// <summary>Blending two mipmap levels would take ten times as long.</summary>
    static readonly SKSamplingOptions sampling = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    readonly SKPaint paint = new() { IsAntialias = true };
    readonly SKPaint stroke = new() { IsAntialias = true, Style = SKPaintStyle.Stroke };
    readonly Dictionary<(string Text, TextStyle Style), TextRun> runs = [];
    readonly SkiaPictures pictures = new();
    SKRect window;

    public SKCanvas Canvas { get; private set; } = null!;

    /// <summary>Opacity, 0 to 1.</summary>
    public float Alpha { get; private set; } = 1;

    /// <summary>The color behind the widget.</summary>
    public Color Background { get; private set; }

    /// <summary>The widget belongs to a control that is not interactable.</summary>
    public bool IsDisabled { get; private set; }

    /// <summary>Real time of the world in seconds, for animation.</summary>
    public double Now { get; private set; }

    internal void Begin(SKCanvas canvas, SKRect window, double now)
    {
        Canvas = canvas;
        this.window = window;
        Now = now;
    }

    internal void Enter(in WidgetItem item)
    {
        Alpha = item.Alpha;
        Background = item.Background;
        IsDisabled = item.IsDisabled;
        var matrix = item.ToPixels;
        Canvas.SetMatrix(new SKMatrix(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1));
    }

    public void Fill(SKRect area, Color color, float radius = Measures.Radius)
    {
        area = Snap(area);
        if (radius == 0)
            Canvas.DrawRect(area, FillPaint(color));
        else
            Canvas.DrawRoundRect(area, radius, radius, FillPaint(color));
    }

    public void Oval(SKRect area, Color color) => Canvas.DrawOval(area, FillPaint(color));

    public void Disc(float x, float y, float radius, Color color) => Canvas.DrawCircle(x, y, radius, FillPaint(color));

    /// <summary>A fraction of a ring, clockwise from the top.</summary>
    public void Ring(SKRect area, float fraction, Color color, float width) =>
        Canvas.DrawArc(SKRect.Inflate(area, -width / 2, -width / 2), -90, 360 * fraction, false, StrokePaint(color, width));

    /// <summary>A border that lies inside the area, so neighbours never overlap.</summary>
    public void Border(SKRect area, Color color, float width = 1, float radius = Measures.Radius)
    {
        area = Snap(area);
        area.Inflate(-width / 2, -width / 2);
        Canvas.DrawRoundRect(area, radius, radius, StrokePaint(color, width));
    }

    public void Gradient(SKRect area, SKPoint from, SKPoint to, Color first, Color last)
    {
        using var shader = SKShader.CreateLinearGradient(from, to, [first.ToSkia(), last.ToSkia()], SKShaderTileMode.Clamp);
        Shade(shader, () => Canvas.DrawRect(Snap(area), paint));
    }

    /// <summary>A horizontal gradient through several colors.</summary>
    public void Gradient(SKRect area, Color[] colors)
    {
        using var shader = SKShader.CreateLinearGradient(
            new(area.Left, 0), new(area.Right, 0), Array.ConvertAll(colors, static color => color.ToSkia()), SKShaderTileMode.Clamp);
        Shade(shader, () => Canvas.DrawRoundRect(area, Measures.Radius, Measures.Radius, paint));
    }

    public void FillPath(SKPath path, Color color) => Canvas.DrawPath(path, FillPaint(color));

    public void Stroke(SKPath path, Color color, float width) => Canvas.DrawPath(path, StrokePaint(color, width));

    /// <summary>The broadcast plate: a rectangle whose left or right edge is slanted by the common slope.</summary>
    public void Slant(SKRect area, Color color, bool left = true, bool right = true)
    {
        var lean = area.Height * Measures.Slope;
        Span<SKPoint> corners =
        [
            new(area.Left + (left ? lean : 0), area.Top), new(area.Right, area.Top),
            new(area.Right - (right ? lean : 0), area.Bottom), new(area.Left, area.Bottom),
        ];
        using var builder = new SKPathBuilder();
        builder.AddPoly(corners, true);
        using var path = builder.Detach();
        FillPath(path, color);
    }

    /// <summary>Text on one line, its capitals centered on <paramref name="centerY"/>. Returns the width drawn.</summary>
    public float Text(string text, float x, float centerY, TextStyle style, Color color, Align align = Align.Left)
    {
        // Texts that change all the time, such as clocks, must not pile up.
        if (runs.Count > 4000)
            runs.Clear();
        if (!runs.TryGetValue((text, style), out var run))
            runs[(text, style)] = run = TextRun.Of(text, style);
        var left = align switch { Align.Left => x, Align.Center => x - run.Width / 2, _ => x - run.Width };
        Text(run, left, centerY + style.CapHeight / 2, color);
        return run.Width;
    }

    internal void Text(TextRun run, float left, float baseline, Color color)
    {
        if (run.Glyphs is not null)
            Canvas.DrawText(run.Glyphs, left, baseline, FillPaint(color));
    }

    /// <param name="tint">Multiplies the picture's colors.</param>
    public void Picture(Sprite sprite, SKRect area, Color tint)
    {
        var image = pictures.Get(sprite.Picture);
        var part = SKRect.Create(sprite.Area.X, sprite.Picture.Height - sprite.Area.Y - sprite.Area.W, sprite.Area.Z, sprite.Area.W);
        using var filter = tint with { A = 1 } == Color.White
            ? null
            : SKColorFilter.CreateBlendMode((tint with { A = 1 }).ToSkia(), SKBlendMode.Modulate);
        FillPaint(Color.White.WithAlpha(tint.A)).ColorFilter = filter;
        Canvas.DrawImage(image, part, area, sampling, paint);
        paint.ColorFilter = null;
    }

    /// <summary>Runs <paramref name="draw"/> with nothing showing outside the area.</summary>
    public void Clipped(SKRect area, Action draw, float radius = Measures.Radius)
    {
        using var rounded = new SKRoundRect(area, radius);
        Canvas.Save();
        Canvas.ClipRoundRect(rounded, SKClipOperation.Intersect, true);
        draw();
        Canvas.Restore();
    }

    /// <summary>Runs <paramref name="draw"/>, which uses the canvas itself, with the widget's opacity.</summary>
    public void Faded(Action draw)
    {
        if (Alpha < 1)
            Canvas.SaveLayer(FillPaint(Color.White));
        else
            Canvas.Save();
        draw();
        Canvas.Restore();
    }

    /// <summary>Moves edges to whole pixels, so that fills are sharp at any window size.</summary>
    public SKRect Snap(SKRect area)
    {
        var matrix = Canvas.TotalMatrix;
        if (matrix.SkewX != 0 || matrix.SkewY != 0 || matrix.ScaleX == 0 || matrix.ScaleY == 0)
            return area;
        var snapped = new SKRect(X(area.Left), Y(area.Top), X(area.Right), Y(area.Bottom));
        // A rule thinner than a pixel must not vanish.
        if (snapped.Width == 0 && area.Width > 0)
            snapped.Right += 1 / matrix.ScaleX;
        if (snapped.Height == 0 && area.Height > 0)
            snapped.Bottom += 1 / matrix.ScaleY;
        return snapped;

        float X(float x) => (MathF.Round(x * matrix.ScaleX + matrix.TransX) - matrix.TransX) / matrix.ScaleX;
        float Y(float y) => (MathF.Round(y * matrix.ScaleY + matrix.TransY) - matrix.TransY) / matrix.ScaleY;
    }

    /// <summary>Extends an area to the window's edges on the sides where it touches the layout's edge, or is sliding there.</summary>
    public SKRect ToEdges(SKRect area)
    {
        if (!Canvas.TotalMatrix.TryInvert(out var inverse))
            return area;
        var scale = Measures.ScaleIn(new(window.Width, window.Height));
        var layout = inverse.MapRect(SKRect.Inflate(
            SKRect.Create(window.MidX, window.MidY, 0, 0), Measures.Width * scale / 2, Measures.Height * scale / 2));
        var all = inverse.MapRect(window);
        return new(
            area.Left <= layout.Left + Group.SlideDistance + 1 ? all.Left : area.Left, area.Top <= layout.Top + 1 ? all.Top : area.Top,
            area.Right >= layout.Right - 1 ? all.Right : area.Right, area.Bottom >= layout.Bottom - 1 ? all.Bottom : area.Bottom);
    }

    public void Dispose()
    {
        paint.Dispose();
        stroke.Dispose();
        pictures.Dispose();
    }

    SKPaint FillPaint(Color color)
    {
        paint.Color = color.WithAlpha(color.A * Alpha).ToSkia();
        return paint;
    }

    SKPaint StrokePaint(Color color, float width)
    {
        stroke.Color = color.WithAlpha(color.A * Alpha).ToSkia();
        stroke.StrokeWidth = width;
        return stroke;
    }

    void Shade(SKShader shader, Action draw)
    {
        FillPaint(Color.White).Shader = shader;
        draw();
        paint.Shader = null;
    }
}
