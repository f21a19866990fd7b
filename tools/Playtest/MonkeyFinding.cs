namespace ZentrikFootball.Playtest;

/// <summary>Something that a press did and no player could have meant.</summary>
public sealed class MonkeyFinding(string text)
{
    /// <summary>How often the same happened in the same place.</summary>
    public int Count { get; set; } = 1;

    public override string ToString() => Count > 1 ? $"{text} ({Count} times)" : text;
}
