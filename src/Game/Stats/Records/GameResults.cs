namespace ZentrikFootball;

/// <summary>The outcome of a simulated game.</summary>
public sealed record GameResults(GameSummary HomeGameSummary, GameSummary AwayGameSummary)
{
    /// <summary>A tie goes to the away team.</summary>
    public bool IsHomeWin => HomeGameSummary.TeamGameStats!.score > AwayGameSummary.TeamGameStats!.score;

    public int WinningTeam => IsHomeWin ? HomeGameSummary.TeamIndex : AwayGameSummary.TeamIndex;
}
