using System;

namespace ZentrikFootball;

/// <summary>The depth charts of a franchise, by team index.</summary>
public sealed class SGD_DepthChart : SavedGameData
{
    public DepthChart[] teamDepthCharts = [];

    public void CreateInitialTeamDepthCharts(int numberOfTeams) =>
        teamDepthCharts = [.. Enumerable.Range(0, numberOfTeams).Select(static _ => new DepthChart())];

    public DepthChart GetDepthChartForTeam(int teamIndex) => teamDepthCharts[teamIndex];

    public void SetDepthChartForTeam(DepthChart newDepthChart, int teamIndex) => teamDepthCharts[teamIndex] = newDepthChart;

    internal override bool IsValid() =>
        teamDepthCharts.Length == TeamAssetManager.NUMBER_OF_BASE_TEAMS && teamDepthCharts.All(IsValid);

    static bool IsValid(DepthChart chart) => SavedArrays.Of(chart).Cast<short[]>()
        .All(static formation => formation.Length == Slot.Count
        && !formation.AsSpan().ContainsAnyExceptInRange<short>(0, TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER - 1));
}
