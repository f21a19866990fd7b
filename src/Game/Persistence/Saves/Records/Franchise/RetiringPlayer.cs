namespace ZentrikFootball;

/// <summary>A player or coach who stops at the end of the season, as the list of them shows him.</summary>
public struct RetiringPlayer
{
    public string? playerName;
    public string? posAndNum;
    public string? ageAndOvr;
    public int portraitID;
    public int skinID;
    public int teamIndex;
    public int age;
    public bool isCoach;
}
