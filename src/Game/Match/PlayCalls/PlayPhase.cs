namespace ZentrikFootball;

/// <summary>Where a down stands.</summary>
public enum PlayPhase
{
    /// <summary>Both elevens wait for the snap. A match begins like this, too.</summary>
    LinedUp,

    /// <summary>From the snap to the whistle.</summary>
    Live,

    /// <summary>From the whistle, or a foul before the snap, until the play has been cleaned up.</summary>
    Ruling,

    /// <summary>The next play is being called.</summary>
    Calling,
}
