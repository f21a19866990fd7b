namespace ZentrikFootball;

public enum GameType
{
    QuickMatch = 0,

    /// <summary>A match of a franchise.</summary>
    SeasonMode = 1,
}
