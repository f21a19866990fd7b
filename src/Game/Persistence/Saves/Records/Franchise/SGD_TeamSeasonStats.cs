namespace ZentrikFootball;

/// <summary>What the teams of a franchise did this season, by team index.</summary>
public sealed class SGD_TeamSeasonStats : SavedGameData
{
    public TeamSeasonStats[] teamSeasonStats = [];

    public TeamSeasonStats GetTeamSeasonStats(int i) => teamSeasonStats[i];

    public void SaveTeamSeasonStats(TeamSeasonStats ts, int i) => teamSeasonStats[i] = ts;

    public TeamSeasonStats[] GetAllTeamSeasonStats() => teamSeasonStats;

    public void SaveAllTeamSeasonStats(TeamSeasonStats[] ts) => teamSeasonStats = ts;

    internal override bool IsValid() => teamSeasonStats.Length == TeamAssetManager.NUMBER_OF_BASE_TEAMS;
}
