namespace ZentrikFootball;

/// <summary>Who calls a timeout.</summary>
public enum Team { Player1, Player2, Computer }
