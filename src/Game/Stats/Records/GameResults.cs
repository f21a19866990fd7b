namespace ZentrikFootball;

/// <summary>The outcome of a simulated game.</summary>
public sealed record GameResults(GameSummary HomeGameSummary, GameSummary AwayGameSummary)
{
    /// <summary>A tie goes to the away team.</summary>
    public int WinningTeam =>
        HomeGameSummary.TeamGameStats!.score > AwayGameSummary.TeamGameStats!.score ? HomeGameSummary.TeamIndex : AwayGameSummary.TeamIndex;
}
