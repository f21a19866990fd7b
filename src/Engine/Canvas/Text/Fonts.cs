using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>The fonts, loaded once from embedded resources. They are immutable and shared by all worlds.</summary>
static class Fonts
{
    static readonly SKTypeface[] typefaces = [.. Enum.GetNames<FontFace>().Select(Load)];
    static readonly ConcurrentDictionary<(FontFace Face, float Size), SKFont> fonts = new();

    public static SKFont Get(FontFace face, float size) => fonts.GetOrAdd((face, size), static key =>
        new(typefaces[(int)key.Face], key.Size) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None });

    static SKTypeface Load(string name)
    {
        using var file = typeof(Fonts).Assembly.GetManifestResourceStream(name + ".ttf")!;
        return SKTypeface.FromStream(file);
    }
}
