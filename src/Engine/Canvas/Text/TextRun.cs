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
        using var blob = new SKTextBlobBuilder();
        var width = 0f;
        foreach (var (font, part) in Fonts.Split(style.Shown(text), style.Face, style.Size))
        {
            var glyphs = font.GetGlyphs(part);
            var offsets = new float[glyphs.Length];
            width = PlaceGlyphs(glyphs, font, style.Spacing, offsets, width);
            if (glyphs.Length > 0)
                blob.AddHorizontalRun(glyphs, font, offsets, 0);
        }
        return new(blob.Build(), MathF.Max(0, width - style.Spacing));
    }

    /// <summary>Allocates nothing for a short text in the game's own type.</summary>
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
        var glyphs = isShort ? stackalloc ushort[count] : new ushort[count];
        font.GetGlyphs(shown, glyphs);
        if (glyphs.Contains((ushort)0))
            return Of(text, style).Width;
        var width = PlaceGlyphs(glyphs, font, style.Spacing, isShort ? stackalloc float[count] : new float[count], 0);
        return MathF.Max(0, width - style.Spacing);
    }

    /// <summary>Fills in where each glyph begins, and returns where the next would.</summary>
    static float PlaceGlyphs(ReadOnlySpan<ushort> glyphs, SKFont font, float spacing, Span<float> offsets, float left)
    {
        if (glyphs.IsEmpty)
            return left;
        font.GetGlyphWidths(glyphs, offsets, []);
        for (var i = 0; i < offsets.Length; i++)
        {
            var advance = offsets[i] + spacing;
            offsets[i] = left;
            left += advance;
        }
        return left;
    }
}
