namespace ZentrikFootball;

/// <summary>The match director: where the ball is and what the offence has to reach.</summary>
public sealed class MatchManager : Vanta.SingletonBehaviour<MatchManager>
{
    /// <summary>The line of scrimmage, and how far to the right of the middle the ball lies on it.</summary>
    public float ballOn { get; set; } = FieldObjectsManager.TWENTYFIVE_YARD_LINE;
    public float ballOnHash { get; set; }

    /// <summary>The line to gain.</summary>
    public float firstDown { get; set; }
    public int down { get; set; } = 1;
}
