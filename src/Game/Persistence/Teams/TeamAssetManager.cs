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

    /// <summary>A draft class from a mod needs this many players.</summary>
    const int MinDraftClassSize = 50;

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

    public Picture? LoadTeamGraphic(int team, TeamGraphicType type) =>
        IsMod(ref team) ? TeamModManager.LoadTeamGraphic(team, type) : TeamResourcesManager.LoadTeamGraphic(team, type);

    public Sprite? LoadLogoSprite(int team, TeamGraphicType type) =>
        IsMod(ref team) ? TeamModManager.LoadLogoSprite(team, type) : TeamResourcesManager.LoadLogoSprite(team, type);

    public Picture? LoadCrowdGraphic(int team) =>
        IsMod(ref team) ? TeamModManager.LoadCrowdGraphic(team) : TeamResourcesManager.LoadCrowdGraphic(team);

    public Picture? LoadCheerleaderUniforms(int team) =>
        IsMod(ref team) ? TeamModManager.LoadCheerleaderUniforms(team) : TeamResourcesManager.LoadCheerleaderUniforms(team);

    public Picture?[] LoadFanTextures(int team) =>
        IsMod(ref team) ? TeamModManager.LoadFanTextures(team) : TeamResourcesManager.LoadFanTextures(team);

    public static TeamFile LoadTeamFile(int team) =>
        IsMod(ref team) ? TeamModManager.LoadTeamFile(team) : TeamResourcesManager.LoadTeamFile(team);

    public static RosterFile LoadTeamRoster(int team) =>
        IsMod(ref team) ? TeamModManager.LoadTeamRoster(team) : TeamResourcesManager.LoadTeamRoster(team);

    public static CoachData?[] LoadCoachingStaff(int team) =>
        IsMod(ref team) ? TeamModManager.LoadCoachingStaff(team) : TeamResourcesManager.LoadCoachingStaff(team);

    public static TeamAssetType GetTeamAssetType(int team) => team < NUMBER_OF_BASE_TEAMS ? TeamAssetType.RESOURCES : TeamAssetType.MODS;

    /// <summary>Teams that can be chosen.</summary>
    public static int TotalCountOfTeams() =>
        GetNumberOfBaseTeams() + (SavedGameManager.self.gameSettings.UseModAssets ? ModManager.self?.GetCountOfTeamFolders() ?? 0 : 0);

    public static int GetNumberOfBaseTeams() =>
        SavedGameManager.self.gameSettings.UseBaseAssets ? TeamResourcesManager.GetCountOfTeams() : 0;

    /// <summary>A new class every year, or one from the mod folder where there are mods.</summary>
    public static TeamCharacteristics LoadDraftClass(int draftYear)
    {
        if (AssetManager.IsPlatformThatSupportsMods() && SavedGameManager.self.gameSettings.UseModAssets)
        {
            var count = ModManager.getCountOfDraftClasses();
            if (count == 0)
            {
                TeamModManager.Report(Logger.LogType.ERROR, "No draft classes found, loading default draft class instead");
            }
            else
            {
                var number = (draftYear - 1) % count + 1;
                var draftClass = TeamModManager.LoadDraftClass(number);
                if (draftClass.CountOfPlayersOnTeam() >= MinDraftClassSize)
                    return draftClass;
                TeamModManager.Report(
                    Logger.LogType.ERROR, $"Problem loading 'Draft Class {number}.txt', loading default draft class instead");
            }
        }
        return TeamResourcesManager.GeneratePlayerClass(PlayerCreateType.DRAFT);
    }

    /// <summary>Players and coaches without a club.</summary>
    public static TeamCharacteristics LoadFreeAgentClass(int year)
    {
        var agents = TeamResourcesManager.GeneratePlayerClass(PlayerCreateType.FREE_AGENT);
        agents.SetCoachingStaff(TeamResourcesManager.GenerateCoachClass());
        return agents;
    }

    /// <summary>Turns a team's index into its place among its own kind.</summary>
    internal static bool IsMod(ref int team)
    {
        team = AssetManager.GetModifiedTeamIndex(team);
        if (GetTeamAssetType(team) == TeamAssetType.RESOURCES)
            return false;
        team -= NUMBER_OF_BASE_TEAMS;
        return true;
    }
}
