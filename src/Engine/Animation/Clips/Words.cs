using System.Globalization;

namespace Engine;

/// <summary>One line of a clip file, read word by word. Numbers come first, named options after them.</summary>
sealed class Words(string[] words, string place)
{
    int next;

    public bool More => next < words.Length;

    public string Word() => More ? words[next++] : throw Wrong("a word is missing");

    public float Number()
    {
        var word = Word();
        return float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value
            : throw Wrong($"'{word}' is no number");
    }

    /// <summary>The next number, or a default when the line ends or an option follows.</summary>
    public float Number(float otherwise) => More && !char.IsLetter(words[next][0]) ? Number() : otherwise;

    public float Option(string name, float otherwise)
    {
        var at = Array.IndexOf(words, name);
        return at < 0 ? otherwise : new Words(words[(at + 1)..], place).Number();
    }

    public bool Has(string name) => Array.IndexOf(words, name) >= 0;

    /// <summary>Names the first option that means nothing here, most likely a slip of the pen.</summary>
    public Words Knowing(params string[] options)
    {
        var odd = words[next..].FirstOrDefault(word => char.IsLetter(word[0]) && !options.Contains(word));
        return odd == null ? this : throw Wrong($"'{odd}' means nothing here");
    }

    /// <summary>What has not been read yet, to be read as often as needed.</summary>
    public Words Rest() => new(words[next..], place);

    public FormatException Wrong(string reason) => new($"{place}: {reason}");
}
