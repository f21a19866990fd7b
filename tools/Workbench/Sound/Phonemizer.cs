using System.Collections.Concurrent;
using System.Text.RegularExpressions;

namespace ZentrikFootball.Workbench;

/// <summary>Turns text into the phonemes that the speech model reads.</summary>
/// <param name="lexicon">How words are spoken, in lower case. A phrase that is spoken as one has an entry of its own.</param>
/// <param name="guess">Pronounces the words that the lexicon doesn't have.</param>
sealed class Phonemizer(IReadOnlyDictionary<string, string> lexicon, Func<string, string> guess)
{
    public const string Vowels = "AIOQWYaiuæɑɒɔəɛɜɪʊʌᵻ";

    static readonly string[] units =
    [
        "zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve", "thirteen", "fourteen",
        "fifteen", "sixteen", "seventeen", "eighteen", "nineteen",
    ];
    static readonly string[] tens = ["", "", "twenty", "thirty", "forty", "fifty", "sixty", "seventy", "eighty", "ninety"];

    readonly ConcurrentDictionary<string, string> pronunciations = [];
    readonly Regex tokens = new($@"(?<word>{Phrases(lexicon)}[a-z']+)|[,.!? ]|(?<unknown>[^a-z',.!? ]+)");

    /// <param name="following">The phonemes with which the sentence goes on; some small words depend on them.</param>
    /// <exception cref="InvalidDataException">The text or a pronunciation has a character that can't be spoken.</exception>
    public string Phonemize(string text, string following = "")
    {
        var words = Regex.Replace(text.ToLowerInvariant(), @"\b\d{1,2}\b", number => InWords(int.Parse(number.Value)));
        var phonemes = "";
        foreach (var token in tokens.Matches(words).Reverse())
        {
            if (token.Groups["unknown"].Success)
                throw new InvalidDataException($"\"{token}\" in \"{text}\" can't be spoken. Write it in words.");

            var isWord = token.Groups["word"].Success;
            var spoken = isWord ? Pronounce(token.Value, following) : token.Value;
            if (spoken != " ")
                following = isWord ? spoken : "";
            phonemes = spoken + phonemes;
        }
        return phonemes;
    }

    static string Phrases(IReadOnlyDictionary<string, string> lexicon) =>
        string.Concat(lexicon.Keys.Where(entry => entry.Contains(' ')).Select(phrase => $@"\b{phrase}\b|"));

    static string InWords(int number) => number < units.Length ? units[number]
        : number % 10 == 0 ? tens[number / 10]
        : $"{tens[number / 10]} {units[number % 10]}";

    string Pronounce(string word, string following)
    {
        var isBeforeVowel = following.TrimStart(' ', 'ˈ', 'ˌ') is [var next, ..] && Vowels.Contains(next);
        return word switch
        {
            "a" => "ɐ",
            "an" => "ɐn",
            "i" => "ˌI",
            "the" => isBeforeVowel ? "ði" : "ðə",
            "to" when following.Length > 0 => isBeforeVowel ? "tʊ" : "tə",
            _ => pronunciations.GetOrAdd(word, LookUp),
        };
    }

    string LookUp(string word)
    {
        var phonemes = lexicon.GetValueOrDefault(word) ?? guess(word);
        return phonemes.All(SpeechModel.Vocabulary.ContainsKey)
            ? phonemes
            : throw new InvalidDataException($"The speech model doesn't know all phonemes of \"{word}\": {phonemes}");
    }
}
