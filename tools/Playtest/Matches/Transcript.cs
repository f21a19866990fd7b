namespace ZentrikFootball.Playtest;

/// <summary>Writes down what is heard of the commentary, joining clips into sentences.</summary>
public sealed class Transcript
{
    /// <summary>The pauses inside a sentence, as between two scores, are shorter than this.</summary>
    const float PauseThatEndsSentence = .3f;

    /// <param name="Clock">Seconds left in the quarter.</param>
    /// <param name="Frame">When it began.</param>
    public sealed record Sentence(int Quarter, int Clock, string Voice, string Text, long Frame);

    /// <summary>After any other word, a capital begins a new sentence.</summary>
    static readonly string[] wordsBeforeNames = ["by", "for", "from", "to", "is", "was", "than"];

    bool isOpen;

    public Transcript(CommentaryManager commentary)
    {
        commentary.SegmentStarted += Add;
        commentary.FellSilent += () => isOpen = false;
    }

    public List<Sentence> Sentences { get; } = [];

    void Add(AudioSegment segment)
    {
        if (segment.Voice is not { } speaker)
        {
            isOpen &= segment.DelayAfter < PauseThatEndsSentence;
            return;
        }
        var voice = speaker switch { AnnouncerAudio => "announcer", AnalystAudio => "analyst", _ => "reporter" };
        if (isOpen && Sentences[^1] is var open && open.Voice == voice && Continues(open.Text, segment.Text))
            Sentences[^1] = open with { Text = $"{open.Text.TrimEnd('.')} {segment.Text}" };
        else
            Sentences.Add(new(TimeManager.quarter, MatchManager.instance.SecondsLeft, voice, segment.Text, World.Current.Clock.Frame));
        isOpen = true;
    }

    static bool Continues(string sentence, string words) => !char.IsUpper(words[0]) || wordsBeforeNames.Contains(sentence.Split(' ')[^1]);
}
