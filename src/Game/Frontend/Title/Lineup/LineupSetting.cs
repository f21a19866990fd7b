namespace ZentrikFootball;

/// <summary>Who lines up where, and in what weather.</summary>
public sealed record LineupSetting(int HomeTeam, int AwayTeam, PlayDataOff Offense, PlayDataDef Defense, StadiumSet Stadium)
{
    public int Weather { get; init; }
    public int TimeOfDay { get; init; }
}
