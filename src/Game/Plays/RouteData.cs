namespace ZentrikFootball;

/// <summary>
/// One player's job in a play. The first number is an <see cref="OffensiveAssignment"/> or a <see cref="DefenseType"/>; what follows
/// depends on it. Plays share these objects, so whoever needs a moved or mirrored route makes a copy.
/// </summary>
public sealed class RouteData(RouteGraphicData data, short[] r)
{
    public short[] route { get; } = r;
    public RouteGraphicData routeGraphicData { get; } = data;

    public short[] GetRoutePoints() => route;

    public int GetAssignmentType() => route[0];

    public RouteGraphicData GetRouteGraphicData() => routeGraphicData;
}
