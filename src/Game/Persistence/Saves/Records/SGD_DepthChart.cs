/*
 * Keeps one depth chart per team for MemoryPack to serialize; the array starts empty and must be
 * filled before the indexed accessors work.
 */
using MemoryPack;

namespace ZentrikFootball;

/// <summary>The depth charts of a franchise, by team index.</summary>
[MemoryPackable(GenerateType.VersionTolerant, SerializeLayout.Sequential)]
public sealed partial class SGD_DepthChart
{
    public DepthChart[] teamDepthCharts = [];

    /// <summary>
    /// Each team gets a chart of its own, so changing one leaves the others alone.
    /// </summary>
    public void CreateInitialTeamDepthCharts(int numberOfTeams) =>
        teamDepthCharts = [.. Enumerable.Range(0, numberOfTeams).Select(static _ => new DepthChart())];

    public DepthChart GetDepthChartForTeam(int teamIndex) => teamDepthCharts[teamIndex];

    public void SetDepthChartForTeam(DepthChart newDepthChart, int teamIndex) => teamDepthCharts[teamIndex] = newDepthChart;
}
