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

    /// <summary>A side's numbers with its best passer, runner and receiver.</summary>
    public static GameSummary Create(int teamIndex, TeamAttributes roster, TeamGameStats teamStats, PlayerStats playerStats)
    {
        return new()
        {
            TeamIndex = teamIndex,
            TeamGameStats = teamStats,
            PlayerStats = playerStats,
            QBStatSummary = BestAt(Position.QB),
            RBStatSummary = BestAt(Position.RB),
            WRStatSummary = BestAt(Position.WR),
        };

        Award? BestAt(Position position)
        {
            var slot = playerStats.GetMVPByPosition(position, roster, PlayerStats.Nobody);
            if (slot == PlayerStats.Nobody)
                return null;
            var award = new Award(AwardType.Stat_Summary);
            award.SetAwardData(roster, playerStats, teamIndex, slot, playerStats.GetTotalStatScore(slot), AwardType.Stat_Summary);
            return award;
        }
    }
}
