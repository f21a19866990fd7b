using SkiaSharp;

namespace Engine;

/// <summary>A piece of text in one style, ready to be drawn any number of times.</summary>
sealed class TextRun
{
    const int MaxStackLength = 256;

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
        var offsets = new float[font.CountGlyphs(text)];
        var width = PlaceGlyphs(text, font, style.Spacing, offsets);
        return new(offsets.Length == 0 ? null : SKTextBlob.CreateHorizontal(text, font, offsets, 0), width);
    }

    /// <summary>Allocates nothing for a short text.</summary>
    public static float Measure(string text, TextStyle style)
    {
        var isShort = text.Length <= MaxStackLength;
        var shown = isShort ? stackalloc char[text.Length] : new char[text.Length];
        if (style.Capitals)
            text.AsSpan().ToUpperInvariant(shown);
        else
            text.CopyTo(shown);
        var font = Fonts.Get(style.Face, style.Size);
        var count = font.CountGlyphs(shown);
        return PlaceGlyphs(shown, font, style.Spacing, isShort ? stackalloc float[count] : new float[count]);
    }

    /// <summary>Fills in where each glyph begins, and returns the width of all.</summary>
    static float PlaceGlyphs(ReadOnlySpan<char> text, SKFont font, float spacing, Span<float> offsets)
    {
        if (offsets.IsEmpty)
            return 0;
        font.GetGlyphWidths(text, offsets, []);
        var width = 0f;
        for (var i = 0; i < offsets.Length; i++)
        {
            var advance = offsets[i] + spacing;
            offsets[i] = width;
            width += advance;
        }
        return width - spacing;
    }
}
