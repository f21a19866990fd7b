namespace ZentrikFootball;

/// <summary>The five records of a franchise slot. They are read and written only as a whole.</summary>
public sealed record FranchiseSave(
    SGD_FranchiseData Data, SGD_DepthChart DepthCharts, SGD_TeamRosters Rosters, SGD_TeamSeasonStats TeamStats, SGD_PlayerStats PlayerStats)
{
    public SavedGameData[] All => [Data, DepthCharts, Rosters, TeamStats, PlayerStats];
}
