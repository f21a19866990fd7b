using SkiaSharp;

namespace Engine;

/// <summary>A piece of text in one style, ready to be drawn any number of times.</summary>
sealed class TextRun
{
    TextRun(SKTextBlob? glyphs, float width) => (Glyphs, Width) = (glyphs, width);

    /// <summary>None when there is nothing to see.</summary>
    public SKTextBlob? Glyphs { get; }

    public float Width { get; }

    public static TextRun Of(string text, TextStyle style)
    {
        text = style.Shown(text);
        var font = Fonts.Get(style.Cut, style.Size);
        var places = Places(text, font, style.Spacing, out var width);
        return new(places.Length == 0 ? null : SKTextBlob.CreateHorizontal(text, font, places, 0), width);
    }

    public static float Measure(string text, TextStyle style)
    {
        Places(style.Shown(text), Fonts.Get(style.Cut, style.Size), style.Spacing, out var width);
        return width;
    }

    /// <summary>Where each glyph begins.</summary>
    static float[] Places(string text, SKFont font, float spacing, out float width)
    {
        width = 0;
        if (text.Length == 0)
            return [];
        var places = font.GetGlyphWidths(text);
        for (var i = 0; i < places.Length; i++)
            (places[i], width) = (width, width + places[i] + spacing);
        width -= spacing;
        return places;
    }
}
