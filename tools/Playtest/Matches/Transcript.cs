namespace ZentrikFootball.Playtest;

/// <summary>Writes down what is heard of the commentary, joining clips into sentences.</summary>
public sealed class Transcript
{
    /// <param name="Play">The play that was ruled on next, counted from 1.</param>
    /// <param name="Clock">Seconds left in the quarter.</param>
    public sealed record Sentence(int Play, int Quarter, int Clock, string Voice, string Text);

    int play = 1;

    public Transcript(CommentaryManager commentary)
    {
        commentary.SegmentStarted += Add;
        MatchManager.instance.PlayRuled += _ => play++;
    }

    public List<Sentence> Sentences { get; } = [];

    void Add(AudioSegment segment)
    {
        if (segment.Voice is not { } speaker)
            return;
        var voice = speaker switch { AnnouncerAudio => "announcer", AnalystAudio => "analyst", _ => "reporter" };
        if (segment.BeginsSentence || Sentences.Count == 0)
            Sentences.Add(new(play, TimeManager.quarter, MatchManager.instance.SecondsLeft, voice, segment.Text));
        else
            Sentences[^1] = Sentences[^1] with { Text = $"{Sentences[^1].Text.TrimEnd('.')} {segment.Text}" };
    }
}
