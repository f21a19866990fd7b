using System;
using System.Globalization;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>How the digits of one font look: a line of the file with all number fonts.</summary>
/// <param name="Form">"block" for straight strokes, "round" for curved ones.</param>
/// <param name="Stroke">Thickness of the strokes, when a digit is 4 wide and 6 high.</param>
/// <param name="Width">Width of a digit against the usual one.</param>
/// <param name="Lean">How far the top stands to the right, as a share of the height.</param>
/// <param name="Join">How strokes meet.</param>
sealed record NumberStyle(string Name, string Form, float Stroke, float Width, float Lean, SKStrokeJoin Join)
{
    /// <summary>One style a line, in the order of <see cref="FontType"/>: name, form, stroke, width, lean, join.</summary>
    public static NumberStyle[] ReadAll(string text) =>
    [
        .. text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Where(static line => line[0] != '#').Select(static line =>
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            return new NumberStyle(words[0], words[1], Number(words[2]), Number(words[3]), Number(words[4]), Enum.Parse<SKStrokeJoin>(words[5], true));
        }),
    ];

    static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
