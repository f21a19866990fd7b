namespace ZentrikFootball;

/// <summary>First number of an offensive route.</summary>
public enum OffensiveAssignment
{
    RunRoute, BlockNearBallHolder, StayInPlace, PassBlockBackpedal, QBStopAtEnd, PassBlockIdle,
}
