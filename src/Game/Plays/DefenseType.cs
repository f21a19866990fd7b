namespace ZentrikFootball;

/// <summary>First number of a defensive assignment.</summary>
public enum DefenseType
{
    SpyCoverage, ManCoverage, ZoneCoverage, Blitz, PuntKickReceive,
}
