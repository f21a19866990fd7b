namespace ZentrikFootball;

/// <summary>What a match of a franchise is played for. A game for a place in a tier counts as one of the regular season.</summary>
public enum MatchStage { RegularSeason, Playoffs, Championship }
