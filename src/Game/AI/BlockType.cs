namespace ZentrikFootball;

/// <summary>A player's blocking duty in the running play. It starts as the first number of his route.</summary>
public enum BlockType { None, MoveToBallHolder, StayWhereYouAre, PassBlockBegin, QBOnRunPlay, PassBlockNormal }
