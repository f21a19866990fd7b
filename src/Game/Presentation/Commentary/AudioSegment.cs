namespace ZentrikFootball;

/// <summary>One entry of the commentary queue: a clip, a pause (no clip) or a clear-queue marker.</summary>
/// <param name="DelayAfter">Seconds of silence after the clip; the whole length of a pause.</param>
public readonly record struct AudioSegment(AudioClip? AudioClip = null, float DelayAfter = 0, bool ClearQueueAfterPlay = false)
{
    /// <summary>Who speaks; null for pauses and markers.</summary>
    public CommentaryVoice? Voice { get; init; }

    /// <summary>The words of the clip.</summary>
    public string Text { get; init; } = "";

    /// <summary>Its first word. All others belong to the sentence before them.</summary>
    public bool BeginsSentence { get; init; }

    /// <summary>The set that the clip is from; null for a player's name.</summary>
    public string? Set { get; init; }
}
