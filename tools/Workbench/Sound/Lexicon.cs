using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace ZentrikFootball.Workbench;

/// <summary>How words are spoken: from tables, and for the words that no table has, from espeak-ng.</summary>
static class Lexicon
{
    /// <summary>The symbols of espeak-ng and those of the speech model, in the order in which they are replaced.</summary>
    static readonly (string Old, string New)[] symbols =
    [
        ("a^ɪ", "I"), ("a^ʊ", "W"), ("d^ʒ", "ʤ"), ("e^ɪ", "A"), ("t^ʃ", "ʧ"), ("ɔ^ɪ", "Y"), ("ə^l", "ᵊl"), ("o^ʊ", "O"), ("ʲ", ""),
        ("ɚ", "əɹ"), ("r", "ɹ"), ("x", "k"), ("ç", "k"), ("ɐ", "ə"), ("e", "A"), ("ɜːɹ", "ɜɹ"), ("ɜː", "ɜɹ"), ("ɪə", "iə"), ("ː", ""),
        ("o", "ɔ"), ("ɾ", "T"), ("ʔ", "t"), ("^", ""), ("ɹɹ", "ɹ"),
    ];

    /// <param name="content">The content folder. Its own pronunciations go before those of the dictionaries.</param>
    /// <param name="voices">The folder with the dictionaries.</param>
    public static Dictionary<string, string> Load(string content, string voices)
    {
        // Later entries replace earlier ones: the second dictionary is the better one, and a common word goes before a proper name.
        var words = new Dictionary<string, string>();
        string[] dictionaries = ["us_silver.json", "us_gold.json"];
        var entries = dictionaries.SelectMany(file => ReadDictionary(Path.Combine(voices, file)));
        foreach (var (word, spoken) in entries.OrderBy(entry => entry.Key == entry.Key.ToLowerInvariant()))
            words[word.ToLowerInvariant()] = spoken.Replace('ɾ', 'T').Replace('ʔ', 't');

        var exceptions = Path.Combine(content, "commentary", "pronunciation.txt");
        foreach (var entry in File.ReadLines(exceptions).Where(line => line.Trim() is [not '#', ..]))
        {
            if (entry.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var word, var spoken])
                throw new InvalidDataException($"{exceptions}: \"{entry}\" is not a word, a space and its phonemes.");
            words[word.Replace('_', ' ').ToLowerInvariant()] = spoken.Replace('_', ' ');
        }
        return words;
    }

    public static string Guess(string word) =>
        FromIpa(Encoding.UTF8.GetString(ExternalProgram.Run("espeak-ng", ["-q", "--ipa", "--tie=^", "-v", "en-us", word])));

    public static string FromIpa(string ipa)
    {
        var withoutSyllabicConsonants = Regex.Replace(string.Concat(ipa.Where(symbol => !char.IsWhiteSpace(symbol))), "(.)\u0329", "ᵊ$1");
        return symbols.Aggregate(withoutSyllabicConsonants, (phonemes, symbol) => phonemes.Replace(symbol.Old, symbol.New));
    }

    static Dictionary<string, string> ReadDictionary(string file)
    {
        try
        {
            // Where the pronunciation depends on the part of speech, one is for most cases.
            return JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllBytes(file))!.ToDictionary(
                entry => entry.Key,
                entry => (entry.Value.ValueKind == JsonValueKind.Object ? entry.Value.GetProperty("DEFAULT") : entry.Value).GetString()!);
        }
        catch (JsonException fault)
        {
            throw new InvalidDataException($"{file} is damaged: {fault.Message}");
        }
    }
}
