namespace ZentrikFootball;

/// <summary>What one team did in a season.</summary>
public sealed class TeamSeasonStats
{
    public int wins;
    public int losses;
    public int teamPlusMinus;
    public int streak;
    public int passYards;
    public int rushYards;
    public int totalYards;
    public int passYardsAllowed;
    public int rushYardsAllowed;
    public int totalYardsAllowed;
    public int sacks;
    public int turnoverMargin;
    public int pointsScored;
    public int pointsAllowed;
}
