namespace ZentrikFootball;

/// <summary>
/// Where everybody asks for what belongs to a team. Teams 0 to 35 came with the game; those above lie in mod folders.
/// </summary>
public sealed partial class TeamAssetManager : Component
{
    public const int NUMBER_OF_PLAYERS_ON_ROSTER = 53;
    public const int NUMBER_OF_PLAYERS_ON_PRACTICE_SQUAD = 15;
    public const int NUMBER_OF_PLAYER_ATTRIBUTES = 33;
    public const int NUMBER_OF_PLAYERS_IN_DRAFT = 299;
    public const int NUMBER_OF_PLAYERS_IN_FREE_AGENCY = 299;
    public const int NUMBER_OF_BASE_TEAMS = 36;
    public const int NUMBER_OF_COACHES_ON_TEAM = 15;

    /// <summary>How many of each group a generated class holds.</summary>
    public static readonly (string Position, int Count)[] PLAYER_POSITION_DISTRIBUTION =
        [("QB", 16), ("RB", 30), ("WR", 38), ("TE", 24), ("OL", 51), ("DL", 42), ("LB", 36), ("DB", 45), ("P", 9), ("K", 9)];

    /// <inheritdoc cref="PLAYER_POSITION_DISTRIBUTION"/>
    public static readonly (CoachPositions Role, int Count)[] COACH_POSITION_DISTRIBUTION =
    [
        (CoachPositions.Head_Coach, 25),
        (CoachPositions.OFF_Coordinator, 20), (CoachPositions.DEF_Coordinator, 20), (CoachPositions.ST_Coordinator, 20),
        (CoachPositions.QB_Coach, 15), (CoachPositions.RB_Coach, 15), (CoachPositions.REC_Coach, 15), (CoachPositions.OL_Coach, 15),
        (CoachPositions.DL_Coach, 15), (CoachPositions.LB_Coach, 15), (CoachPositions.DB_Coach, 15),
        (CoachPositions.West_Scout, 15), (CoachPositions.Central_Scout, 15), (CoachPositions.South_East_Scout, 15),
        (CoachPositions.North_East_Scout, 15),
    ];

    public static TeamFile LoadTeamFile(int team) => TeamResourcesManager.LoadTeamFile(team);

    public static RosterFile LoadTeamRoster(int team) => TeamResourcesManager.LoadTeamRoster(team);

    public static CoachData?[] LoadCoachingStaff(int team) => TeamResourcesManager.LoadCoachingStaff(team);

    /// <summary>A new class every year.</summary>
    public static TeamCharacteristics LoadDraftClass(int draftYear) => TeamResourcesManager.GeneratePlayerClass(PlayerCreateType.DRAFT);

    /// <summary>Players and coaches without a club.</summary>
    public static TeamCharacteristics LoadFreeAgentClass(int year)
    {
        var agents = TeamResourcesManager.GeneratePlayerClass(PlayerCreateType.FREE_AGENT);
        agents.SetCoachingStaff(TeamResourcesManager.GenerateCoachClass());
        return agents;
    }
}
