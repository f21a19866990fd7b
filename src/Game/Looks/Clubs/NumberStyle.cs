using System;
using System.Globalization;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>How the digits of one font look: a line of the file with all number fonts.</summary>
/// <param name="Digits">The strokes of each digit on a grid 4 wide and 6 high.</param>
/// <param name="Stroke">Thickness of the strokes on that grid.</param>
/// <param name="Width">Width of a digit against the usual one.</param>
/// <param name="Lean">How far the top stands to the right, as a fraction of the height.</param>
/// <param name="Join">How strokes meet.</param>
/// <param name="Effect">What is done to the fill.</param>
sealed record NumberStyle(string Name, string[] Digits, float Stroke, float Width, float Lean, SKStrokeJoin Join, DigitEffect Effect)
{
    /// <summary>
    /// One style a line, in the order of <see cref="FontType"/>. Lines that begin with "form" say what digits are made of.
    /// </summary>
    public static NumberStyle[] ReadAll(string text)
    {
        var lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Where(static line => line[0] != '#')
            .ToLookup(static line => line.StartsWith("form "));
        var forms = lines[true].Select(static line => line.Split('|', StringSplitOptions.TrimEntries))
            .ToDictionary(static cells => cells[0][5..], static cells => cells[1..]);
        return
        [
            .. lines[false].Select(line =>
            {
                var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
                return new NumberStyle(words[0], forms[words[1]], Number(words[2]), Number(words[3]), Number(words[4]),
                    Enum.Parse<SKStrokeJoin>(words[5], true), words.Length > 6
                    ? Enum.Parse<DigitEffect>(words[6], true)
                    : DigitEffect.None);
            }),
        ];
    }

    static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
