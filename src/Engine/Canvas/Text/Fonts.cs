using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The fonts, loaded once from embedded resources. They are immutable and shared by all worlds. Letters that they lack, such as those
/// of a club named in Japanese, come from the system's fonts.
/// </summary>
static class Fonts
{
    /// <summary>Stands for a letter that no font has.</summary>
    const string Replacement = "\uFFFD";

    static readonly SKTypeface[] typefaces = [.. Enum.GetNames<FontFace>().Select(Load)];
    static readonly ConcurrentDictionary<(FontFace Face, float Size), SKFont> fonts = new();
    static readonly ConcurrentDictionary<Rune, SKTypeface?> fallbacks = new();
    static readonly ConcurrentDictionary<(SKTypeface Typeface, float Size), SKFont> fallbackFonts = new();

    /// <summary>On Linux, Skia can't search the system's fonts for a letter itself.</summary>
    static readonly Lazy<SKTypeface[]> linuxTypefaces = new(static () => OperatingSystem.IsLinux()
        ? [.. SKFontManager.Default.FontFamilies.Select(static family => SKFontManager.Default.MatchFamily(family, SKFontStyle.Bold))]
        : []);

    public static SKFont Get(FontFace face, float size) =>
        fonts.GetOrAdd((face, size), static key => Create(typefaces[(int)key.Face], key.Size));

    /// <summary>Splits a text into parts that one font each can draw.</summary>
    public static List<(SKFont Font, string Text)> Split(string text, FontFace face, float size)
    {
        var own = Get(face, size);
        if (text.Length == 0 || own.ContainsGlyphs(text))
            return [(own, text)];
        var parts = new List<(SKFont Font, string Text)>();
        foreach (var letter in text.EnumerateRunes())
        {
            var font = own.ContainsGlyph(letter.Value) ? own : FindFallback(letter, size);
            if (font is null && Rune.GetUnicodeCategory(letter) is UnicodeCategory.Control or UnicodeCategory.Format)
                continue;
            var shown = font is null ? Replacement : letter.ToString();
            font ??= own;
            if (parts.Count > 0 && parts[^1].Font == font)
                parts[^1] = (font, parts[^1].Text + shown);
            else
                parts.Add((font, shown));
        }
        return parts;
    }

    static SKFont? FindFallback(Rune letter, float size)
    {
        var typeface = fallbacks.GetOrAdd(letter, static letter => SKFontManager.Default.MatchCharacter(letter.Value)
            ?? linuxTypefaces.Value.FirstOrDefault(typeface => Create(typeface, 1).ContainsGlyph(letter.Value)));
        return typeface is null ? null : fallbackFonts.GetOrAdd((typeface, size), static key => Create(key.Typeface, key.Size));
    }

    static SKFont Create(SKTypeface typeface, float size) =>
        new(typeface, size) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };

    static SKTypeface Load(string name)
    {
        using var file = typeof(Fonts).Assembly.GetManifestResourceStream(name + ".ttf")!;
        return SKTypeface.FromStream(file);
    }
}
