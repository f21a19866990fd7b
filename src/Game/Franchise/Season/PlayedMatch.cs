namespace ZentrikFootball;

/// <summary>What comes back from the field. The summaries name the teams, so the order of the sides doesn't matter.</summary>
public sealed record PlayedMatch(PlayedSide First, PlayedSide Second, int QuarterSeconds);
