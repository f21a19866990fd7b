namespace ZentrikFootball;

/// <summary>What an offense does with the ball.</summary>
public enum PlayType
{
    Run = 1, Pass, FG, Punt, Kickoff,
}
