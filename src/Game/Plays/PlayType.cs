namespace ZentrikFootball;

/// <summary>What an offence does with the ball.</summary>
public enum PlayType
{
    Run = 1, Pass, FG, Punt, Kickoff,
}
