using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// What a club's helmets, jerseys and pants look like, as text. "color NAME HEX" names a color. "helmet NAME", "jersey NAME" and
/// "pants NAME" begin a piece; the indented lines below say what its parts are made of. "#" begins a remark.
/// </summary>
sealed class KitFile
{
    readonly Dictionary<string, SKColor> colors = [];
    readonly List<KitPiece> pieces = [];

    public KitFile(string text)
    {
        foreach (var raw in text.Split('\n'))
        {
            var line = raw.Split('#')[0].TrimEnd();
            var words = line.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0)
                continue;
            if (words is ["color", var name, var hex])
                colors[name] = Parse(hex);
            else if (!char.IsWhiteSpace(line[0]))
                pieces.Add(new(words[0], words[1], this));
            else if (pieces.Count > 0)
                pieces[^1].Parts[words[0]] = words[1..];
            else
                throw new FormatException($"\"{line.Trim()}\" belongs to no piece.");
        }
    }

    public IReadOnlyList<KitPiece> Pieces => pieces;

    public SKColor ColorOf(string word) => colors.TryGetValue(word, out var color) ? color : Parse(word);

    static SKColor Parse(string hex) =>
        SKColor.TryParse(hex, out var color) ? color : throw new FormatException($"\"{hex}\" is neither a colour nor the name of one.");
}
