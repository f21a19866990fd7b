namespace ZentrikFootball;

/// <summary>Why possession changes, which decides the next spot.</summary>
public enum ChangePosType { AtPos, TeamScored, Location, KickedOff, Punted }
