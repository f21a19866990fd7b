namespace ZentrikFootball;

public static partial class SimulationManager
{
    public static GameResults SimulateGame(int homeTeamIndex, int awayTeamIndex, TeamAttributes homeTeamAttributes,
        TeamAttributes awayTeamAttributes, DepthChart homeTeamDepthChart, DepthChart awayTeamDepthChart) =>
        new(new() { TeamGameStats = new() }, new() { TeamGameStats = new() }, null!, null!);
}
