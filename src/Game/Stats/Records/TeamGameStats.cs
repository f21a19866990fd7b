namespace ZentrikFootball;

/// <summary>What one team did in one game.</summary>
public sealed class TeamGameStats
{
    public int score;
    public int[] scoreByQuarter = new int[4];
    public int totalRunPlays;
    public int totalPassPlays;
    public int conseqRunPlays;
    public int conseqPassPlays;
    public int passYards;
    public int rushYards;
    public int sacks;
    public int turnovers;
    public int userSacks;
    public int userInts;

    /// <summary>With nobody near enough to have cost the receiver the catch. The analyst speaks of many.</summary>
    public int droppedPasses;

    public int thirdDownAtt;
    public int thirdDownSuc;
    public int longestDrive;
    public int penalties;
    public int penaltyYards;
}
