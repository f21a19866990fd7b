namespace ZentrikFootball;

/// <summary>A player and his figure in one <see cref="LeaderCategory"/>.</summary>
public readonly record struct LeagueLeader(int Team, int Slot, float Value);
