using System;

namespace ZentrikFootball;

/// <summary>One clip of the script with the slots spoken before and after it.</summary>
public sealed record ScriptLine(string Text, SpeechSlot[] Before, SpeechSlot[] After)
{
    /// <summary>Reads a line such as "{Defender} with the sack, for a loss of {Number}".</summary>
    /// <exception cref="FormatException">A slot is unknown or stands inside the text.</exception>
    public static ScriptLine Parse(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var first = Array.FindIndex(words, word => !IsSlot(word));
        var end = Array.FindLastIndex(words, word => !IsSlot(word)) + 1;
        if (first < 0 || words[first..end].Any(IsSlot))
            throw new FormatException($"\"{line}\" needs one run of text between its slots.");
        return new(string.Join(' ', words[first..end]), Array.ConvertAll(words[..first], ToSlot), Array.ConvertAll(words[end..], ToSlot));
    }

    static bool IsSlot(string word) => word.StartsWith('{');

    static SpeechSlot ToSlot(string word) =>
        Enum.TryParse<SpeechSlot>(word.Trim('{', '}'), out var slot) ? slot : throw new FormatException($"{word} is no slot.");
}
