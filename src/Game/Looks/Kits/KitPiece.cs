using System.Globalization;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>One helmet, jersey or pair of pants of a <see cref="KitFile"/>.</summary>
sealed class KitPiece(string kind, string name, KitFile kit)
{
    public string Kind { get; } = kind;
    public string Name { get; } = name;
    public Dictionary<string, string[]> Parts { get; } = [];

    public bool Has(string part) => Parts.ContainsKey(part);

    /// <summary>The color of a part; one that isn't mentioned looks like another.</summary>
    public SKColor Color(string part, SKColor otherwise, int place = 0) =>
        Parts.TryGetValue(part, out var words) && words.Length > place ? kit.ColorOf(words[place]) : otherwise;

    /// <summary>Stripes: a width in millimetres and a color in turn.</summary>
    public IEnumerable<(float Width, SKColor Color)> Stripes(string part)
    {
        if (!Parts.TryGetValue(part, out var words))
            yield break;
        for (var i = 0; i + 1 < words.Length; i += 2)
            yield return (float.Parse(words[i], CultureInfo.InvariantCulture), kit.ColorOf(words[i + 1]));
    }
}
