namespace ZentrikFootball.Playtest;

/// <summary>Writes down what is heard of the commentary, joining clips into sentences.</summary>
public sealed class Transcript
{
    /// <summary>The pauses inside a sentence, as between two scores, are shorter than this.</summary>
    const float PauseThatEndsSentence = .3f;

    /// <param name="Play">The play that was ruled on next, counted from 1.</param>
    /// <param name="Clock">Seconds left in the quarter.</param>
    public sealed record Sentence(int Play, int Quarter, int Clock, string Voice, string Text);

    /// <summary>After any other word, a capital begins a new sentence.</summary>
    static readonly string[] wordsBeforeNames = ["by", "for", "from", "to", "is", "was", "than"];

    bool isOpen;
    int play = 1;

    public Transcript(CommentaryManager commentary)
    {
        commentary.SegmentStarted += Add;
        commentary.FellSilent += () => isOpen = false;
        MatchManager.instance.PlayRuled += _ => play++;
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
            Sentences.Add(new(play, TimeManager.quarter, MatchManager.instance.SecondsLeft, voice, segment.Text));
        isOpen = true;
    }

    static bool Continues(string sentence, string words) => !char.IsUpper(words[0]) || wordsBeforeNames.Contains(sentence.Split(' ')[^1]);
}
