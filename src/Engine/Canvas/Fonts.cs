using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>The fonts, read once from this program's own resources. All worlds share them; nobody changes them.</summary>
static class Fonts
{
    static readonly SKTypeface[] cuts = [.. Enum.GetNames<FontCut>().Select(Load)];
    static readonly ConcurrentDictionary<(FontCut Cut, float Size), SKFont> fonts = new();

    public static SKFont Get(FontCut cut, float size) => fonts.GetOrAdd((cut, size), static key =>
        new(cuts[(int)key.Cut], key.Size) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None });

    static SKTypeface Load(string name)
    {
        using var file = typeof(Fonts).Assembly.GetManifestResourceStream(name + ".ttf")!;
        return SKTypeface.FromStream(file);
    }
}
