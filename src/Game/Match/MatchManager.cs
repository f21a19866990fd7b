namespace ZentrikFootball;

/// <summary>The match director: where the ball is and what the offence has to reach.</summary>
public sealed class MatchManager : Vanta.SingletonBehaviour<MatchManager>
{
    /// <summary>The line of scrimmage, and how far to the right of the middle the ball lies on it.</summary>
    public float ballOn { get; set; } = FieldObjectsManager.TWENTYFIVE_YARD_LINE;
    public float ballOnHash { get; set; }

    /// <summary>Where the play under way, or the coming one, began.</summary>
    public float savedLineOfScrim { get; set; } = FieldObjectsManager.TWENTYFIVE_YARD_LINE;

    /// <summary>The line to gain.</summary>
    public float firstDown { get; set; }
    public int down { get; set; } = 1;
}
