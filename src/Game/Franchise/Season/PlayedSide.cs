namespace ZentrikFootball;

/// <summary>One side of a match that was played out, with its roster and depth chart as the match left them.</summary>
public sealed record PlayedSide(GameSummary Summary, TeamAttributes Roster, DepthChart DepthChart);
