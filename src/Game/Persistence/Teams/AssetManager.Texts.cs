using System;
using System.Globalization;

namespace ZentrikFootball;

// Reading the line-based texts of teams, names and uniforms.
public sealed partial class AssetManager
{
    static readonly char[] padding = ['\t', ' ', '\r', '\n', '"'];

    /// <summary>Takes blanks, line ends and double quotes off both ends.</summary>
    public static string TrimString(string text) => text.Trim(padding);

    public static string RemoveWhitespace(string text) => text.RemoveWhitespace();

    public static string[] SplitTextFile(string text) => text.Split('\n');

    public static string[] SplitAndTrimTextFile(string text) =>
        Array.ConvertAll(text.Split('\n', StringSplitOptions.RemoveEmptyEntries), TrimString);

    /// <summary>
    /// Reads lines of key=value. A line without "=", an empty one included, or a key given twice makes the text unreadable.
    /// </summary>
    public static Dictionary<string, string> ReadProperties(string text)
    {
        var properties = new Dictionary<string, string>();
        foreach (var line in SplitTextFile(text))
        {
            var parts = line.Split('=');
            if (parts.Length < 2)
                throw new FormatException($"There is no \"=\" in the line \"{line.TrimEnd()}\".");
            if (!properties.TryAdd(TrimString(parts[0]), TrimString(parts[1])))
                throw new FormatException($"The key \"{TrimString(parts[0])}\" stands there twice.");
        }
        return properties;
    }

    /// <summary>Whether <see cref="ConvertToColor"/> can read it.</summary>
    public static bool IsColor(string text) => text.Split(',') is { Length: >= 3 } parts
        && parts.Take(3).All(static part => int.TryParse(part, NumberStyles.Integer, CultureInfo.InvariantCulture, out _));

    /// <summary>Reads "255, 128, 0"; numbers are not clamped. Anything else is an error.</summary>
    public static Color ConvertToColor(string text)
    {
        var parts = text.Split(',');
        return parts.Length < 3 ? throw new FormatException($"\"{text}\" is no colour.") : new(Channel(0), Channel(1), Channel(2));

        float Channel(int place) => int.Parse(parts[place], NumberStyles.Integer, CultureInfo.InvariantCulture) / 255f;
    }

    public static string ConvertColorToRGB(Color color)
    {
        return $"{Channel(color.R)}, {Channel(color.G)}, {Channel(color.B)}";

        static int Channel(float part) => (int)MathF.Round(part * 255);
    }
}
