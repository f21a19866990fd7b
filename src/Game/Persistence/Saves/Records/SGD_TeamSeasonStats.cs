using MemoryPack;

namespace ZentrikFootball;

/// <summary>What the teams of a franchise did this season, by team index.</summary>
[MemoryPackable(GenerateType.VersionTolerant, SerializeLayout.Sequential)]
public sealed partial class SGD_TeamSeasonStats
{
    public TeamSeasonStats[] teamSeasonStats = [];

    public TeamSeasonStats GetTeamSeasonStats(int i) => teamSeasonStats[i];

    public void SaveTeamSeasonStats(TeamSeasonStats ts, int i) => teamSeasonStats[i] = ts;

    public TeamSeasonStats[] GetAllTeamSeasonStats() => teamSeasonStats;

    public void SaveAllTeamSeasonStats(TeamSeasonStats[] ts) => teamSeasonStats = ts;
}
