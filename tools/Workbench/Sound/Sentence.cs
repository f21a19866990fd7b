namespace ZentrikFootball.Workbench;

/// <summary>
/// The phonemes of a clip and of the words around it. Of a few words alone the speech model swallows or doubles some, and their melody
/// would be wrong, so a clip that continues a sentence, or is left open, is cut out of a longer one.
/// </summary>
/// <param name="After">Empty when the clip ends the sentence.</param>
sealed record Sentence(string Before, string Clip, string After)
{
    /// <summary>Before a clip that begins the sentence. Without them the model tends to swallow its first sound.</summary>
    public const string Dots = "… ";

    /// <summary>A cut after a "t" would leave one at the end of the clip, so the words that follow begin with another sound.</summary>
    const string LeadIn = "Number one, ", LeadOut = " has the ball.";

    public string Phonemes => Before + Clip + After;

    public static Sentence Around(SpokenLine line, Phonemizer phonemizer)
    {
        var after = line.EndsSentence ? "" : phonemizer.Phonemize(LeadOut);
        return new(line.ContinuesSentence ? phonemizer.Phonemize(LeadIn) : Dots, phonemizer.Phonemize(line.Text, after), after);
    }
}
