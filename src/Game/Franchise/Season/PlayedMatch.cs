namespace ZentrikFootball;

/// <summary>One side of a match that was played out, with its roster and depth chart as the match left them.</summary>
public sealed record PlayedSide(GameSummary Summary, TeamAttributes Roster, DepthChart DepthChart);

/// <summary>What comes back from the field. The summaries name the teams, so the order of the sides doesn't matter.</summary>
public sealed record PlayedMatch(PlayedSide First, PlayedSide Second, Award? OffensivePlayerOfTheGame, Award? DefensivePlayerOfTheGame);
