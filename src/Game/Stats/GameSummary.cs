namespace ZentrikFootball;

/// <summary>One side of a finished game. Without a summary, or with no points on either side, the game counts as not played.</summary>
public sealed class GameSummary
{
    public int TeamIndex { get; set; }
    public TeamGameStats? TeamGameStats { get; set; }
    public PlayerStats? PlayerStats { get; set; }
    public Award? QBStatSummary { get; set; }
    public Award? RBStatSummary { get; set; }
    public Award? WRStatSummary { get; set; }
}
