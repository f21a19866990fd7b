using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Athletic block lettering without a font: each glyph is a few thick strokes on a grid 4 wide and 6 high.
/// </summary>
/// <param name="Height">Height of the capitals.</param>
/// <param name="Advance">From the middle of one letter to the next.</param>
sealed record BlockLetters(float Height, float Advance, SKColor Color)
{
    /// <summary>Thickness of the strokes, and of the edge round them, in units of the grid.</summary>
    public float Stroke { get; init; } = 1.3f;
    public float EdgeWidth { get; init; } = .4f;

    public SKColor? Edge { get; init; }

    /// <summary>Letter width against its natural one: below 1 for surfaces that stretch the picture sideways.</summary>
    public float Width { get; init; } = 1;

    static readonly Dictionary<char, SKPath> glyphs = new Dictionary<char, string>
    {
        ['0'] = "M0 0H4V6H0Z",
        ['1'] = "M1 1L2 0V6M1 6H3",
        ['2'] = "M0 1V0H4V3H0V6H4V5",
        ['3'] = "M0 0H4V6H0M1 3H4",
        ['4'] = "M0 0V4H4M3 0V6",
        ['5'] = "M4 0H0V3H4V6H0V5",
        ['6'] = "M4 1V0H0V6H4V3H0",
        ['7'] = "M0 1V0H4V2L2 4V6",
        ['8'] = "M0 0H4V6H0ZM0 3H4",
        ['9'] = "M0 5V6H4V0H0V3H4",
        [':'] = "M2 1V2.2M2 3.8V5",
        ['.'] = "M2 5.6V6",
        ['-'] = "M.8 3H3.2",
        ['\''] = "M2 0V1.4",
        ['&'] = "M4 6L0 1.6L1 0H2.4L3 1.6L0 4V6H2.4L4 3.6",
        ['A'] = "M0 6V0H4V6M0 3.5H4",
        ['B'] = "M0 0H3.6L4 1.5L3.4 3L4 4.5L3.6 6H0ZM0 3H3.4",
        ['C'] = "M4 1.5V0H0V6H4V4.5",
        ['D'] = "M0 0H3L4 1.4V4.6L3 6H0Z",
        ['E'] = "M4 0H0V6H4M0 3H4",
        ['F'] = "M4 0H0V6M0 3H3",
        ['G'] = "M4 1.5V0H0V6H4V3.2H2.4",
        ['H'] = "M0 0V6M4 0V6M0 3H4",
        ['I'] = "M2 0V6",
        ['J'] = "M3 0V6H0V4.5",
        ['K'] = "M0 0V6M4 0L0 3.4M1.2 2.6L4 6",
        ['L'] = "M0 0V6H4",
        ['M'] = "M0 6V0L2 3L4 0V6",
        ['N'] = "M0 6V0L4 6V0",
        ['O'] = "M0 0H4V6H0Z",
        ['P'] = "M0 6V0H4V3.2H0",
        ['Q'] = "M0 0H4V6H0ZM2.4 4L4.4 6.6",
        ['R'] = "M0 6V0H4V3H0M2 3L4 6",
        ['S'] = "M4 1V0H0V3H4V6H0V5",
        ['T'] = "M0 0H4M2 0V6",
        ['U'] = "M0 0V6H4V0",
        ['V'] = "M0 0L2 6L4 0",
        ['W'] = "M0 0L1 6L2 2.5L3 6L4 0",
        ['X'] = "M0 0L4 6M4 0L0 6",
        ['Y'] = "M0 0L2 3L4 0M2 3V6",
        ['Z'] = "M0 0H4L0 6H4",
    }.ToDictionary(sign => sign.Key, sign => SKPath.ParseSvgPathData(sign.Value));

    public static bool CanWrite(string text) => text.All(static letter => letter == ' ' || glyphs.ContainsKey(letter));

    /// <summary>Draws one line of text round its middle.</summary>
    public void Draw(SKCanvas canvas, string text, float x, float y)
    {
        var scale = Height / (6 + Stroke);
        using var line = Line(text, Advance / (scale * Width));

        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale * Width, scale);
        using var paint =
            new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Bevel, StrokeWidth = Stroke };
        using var letters = paint.GetFillPath(line)!;
        if (Edge is { } edge)
        {
            paint.Color = edge;
            paint.StrokeWidth = EdgeWidth * 2;
            paint.Style = SKPaintStyle.StrokeAndFill;
            canvas.DrawPath(letters, paint);
        }
        paint.Color = Color;
        paint.Style = SKPaintStyle.Fill;
        canvas.DrawPath(letters, paint);
        canvas.Restore();
    }

    /// <summary>An I takes no more room than it needs.</summary>
    static SKPath Line(string text, float advance)
    {
        const float Usual = 4;
        using var builder = new SKPathBuilder();
        var pen = 0f;
        foreach (var letter in text)
        {
            var bounds = glyphs.TryGetValue(letter, out var sign) ? sign.Bounds : new(0, 0, Usual, 0);
            if (sign is not null) // a blank has no strokes
                builder.AddPath(sign, pen - bounds.Left, -3, SKPathAddMode.Append);
            pen += bounds.Width + advance - Usual;
        }
        using var line = builder.Detach();
        var middled = new SKPath();
        line.Transform(SKMatrix.CreateTranslation((advance - Usual - pen) / 2, 0), middled);
        return middled;
    }
}
