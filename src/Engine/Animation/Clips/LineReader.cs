using System.Globalization;

namespace Engine;

/// <summary>One line of a clip file, read word by word. Numbers come first, named options after them.</summary>
sealed class LineReader(string[] words, string location)
{
    int next;

    public bool HasMore => next < words.Length;

    public string Word() => HasMore ? words[next++] : throw Error("a word is missing");

    public float Number()
    {
        var word = Word();
        return float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value
            : throw Error($"'{word}' is no number");
    }

    /// <summary>The next number, or a default when the line ends or an option follows.</summary>
    public float Number(float defaultValue) => HasMore && !char.IsLetter(words[next][0]) ? Number() : defaultValue;

    public float Option(string name, float defaultValue)
    {
        var at = Array.IndexOf(words, name);
        return at < 0 ? defaultValue : new LineReader(words[(at + 1)..], location).Number();
    }

    public bool Has(string name) => Array.IndexOf(words, name) >= 0;

    /// <summary>Throws on the first unknown option, which is most likely a typing error.</summary>
    public LineReader RequireOptionsIn(params string[] options)
    {
        var unknown = words[next..].FirstOrDefault(word => char.IsLetter(word[0]) && !options.Contains(word));
        return unknown == null ? this : throw Error($"'{unknown}' means nothing here");
    }

    /// <summary>A new reader over the unread words.</summary>
    public LineReader Rest() => new(words[next..], location);

    public FormatException Error(string reason) => new($"{location}: {reason}");
}
