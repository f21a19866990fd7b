namespace ZentrikFootball;

/// <summary>Who lines up where, and in what weather.</summary>
public sealed record LineupSetting(int HomeTeam, int AwayTeam, PlayDataOff Offense, PlayDataDef Defense, StadiumSet Stadium)
{
    public int Weather { get; init; }
    public int TimeOfDay { get; init; }

    /// <summary>The line of scrimmage, and how far to the right of the middle the ball lies.</summary>
    public float BallOn { get; init; } = FieldObjectsManager.GetFieldLocationByYardline(32, ownSideForOffense: true);
    public float BallOnHash { get; init; }
}
