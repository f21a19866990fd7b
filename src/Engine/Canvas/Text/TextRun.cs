using SkiaSharp;

namespace Engine;

/// <summary>A piece of text in one style, ready to be drawn any number of times.</summary>
sealed class TextRun
{
    TextRun(SKTextBlob? glyphs, float width)
    {
        Glyphs = glyphs;
        Width = width;
    }

    /// <summary>Null for an empty text.</summary>
    public SKTextBlob? Glyphs { get; }

    public float Width { get; }

    public static TextRun Of(string text, TextStyle style)
    {
        text = style.Shown(text);
        var font = Fonts.Get(style.Face, style.Size);
        var offsets = GlyphOffsets(text, font, style.Spacing, out var width);
        return new(offsets.Length == 0 ? null : SKTextBlob.CreateHorizontal(text, font, offsets, 0), width);
    }

    public static float Measure(string text, TextStyle style)
    {
        GlyphOffsets(style.Shown(text), Fonts.Get(style.Face, style.Size), style.Spacing, out var width);
        return width;
    }

    /// <summary>Where each glyph begins.</summary>
    static float[] GlyphOffsets(string text, SKFont font, float spacing, out float width)
    {
        width = 0;
        if (text.Length == 0)
            return [];
        var offsets = font.GetGlyphWidths(text);
        for (var i = 0; i < offsets.Length; i++)
        {
            var advance = offsets[i] + spacing;
            offsets[i] = width;
            width += advance;
        }
        width -= spacing;
        return offsets;
    }
}
