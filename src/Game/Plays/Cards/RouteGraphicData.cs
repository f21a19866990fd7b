namespace ZentrikFootball;

/// <summary>
/// What a play card shows of one player's job: up to three joined lines, a zone or a gap. Written for a player left of the ball; a
/// card mirrors it for one on the right.
/// </summary>
public sealed class RouteGraphicData
{
    /// <summary>In card units. The first length of 0 ends the drawing.</summary>
    public int lineLength_1 { get; init; }
    public int lineLength_2 { get; init; }
    public int lineLength_3 { get; init; }

    /// <summary>Degrees from straight up; positive ones turn counter-clockwise.</summary>
    public int lineAngle_1 { get; init; }

    /// <summary>Degrees of turn from the line before.</summary>
    public int lineAngle_2 { get; init; }
    public int lineAngle_3 { get; init; }

    public LineEndType lineEndType { get; init; }
    public ZoneType zoneType { get; init; } = ZoneType.None;
    public BlitzType blitzType { get; init; } = BlitzType.None;
}
