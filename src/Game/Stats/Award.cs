namespace ZentrikFootball;

/// <summary>What one man was honoured for. A score of 0: nobody has it yet.</summary>
public sealed class Award(AwardType awardType)
{
    public int teamIndex;
    public string? playerName;
    public int playerIndex;
    public int playerPortrait;
    public int skinValue;
    public string? statHighlights;
    public AwardType awardType = awardType;
    public Position position;
    public float statScore;
}
