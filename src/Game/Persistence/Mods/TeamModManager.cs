using System.IO;

namespace ZentrikFootball;

/// <summary>The files of mod teams, by their place in the list of <see cref="ModManager"/>.</summary>
public static class TeamModManager
{
    static readonly WorldSlot<Logger> log = new();

    public static Picture? LoadTeamGraphic(int team, TeamGraphicType type) =>
        ModManager.LoadPicture(PathOf(team, $"{type.ToString().ToLowerInvariant()}.png"));

    public static Sprite? LoadLogoSprite(int team, TeamGraphicType type) => LoadTeamGraphic(team, type) is { } logo ? new(logo) : null;

    /// <summary>Of every mod team.</summary>
    public static Sprite?[] LoadAllLogoSprites(TeamGraphicType type) =>
        [.. Enumerable.Range(0, ModManager.self!.GetCountOfTeamFolders()).Select(team => LoadLogoSprite(team, type))];

    public static Picture? LoadCrowdGraphic(int team) => ModManager.LoadPicture(PathOf(team, "Crowd Textures/2D/crowd.png"));

    public static Picture?[] LoadFanTextures(int team) =>
        [ModManager.LoadPicture(PathOf(team, "Crowd Textures/3D/fan1.png")),
        ModManager.LoadPicture(PathOf(team, "Crowd Textures/3D/fan2.png"))];

    public static Picture? LoadCheerleaderUniforms(int team) => ModManager.LoadPicture(PathOf(team, "cheerleader.jpg"));

    public static TeamFile LoadTeamFile(int team) => TeamFile.Parse(Read(PathOf(team, "TEAM.TXT")));

    public static RosterFile LoadTeamRoster(int team) =>
        TeamAssetManager.ParseTeamRosterIntoRosterFile(LoadAndReport(team, "ROSTER.CSV"), isMod: true);

    public static CoachData?[] LoadCoachingStaff(int team) =>
        TeamAssetManager.ParseCoachingStaffCSVFile(LoadAndReport(team, "COACHINGSTAFF.CSV"), isMod: true);

    /// <summary>Players of a draft class, numbered from 1; nobody when there is no such file.</summary>
    public static TeamCharacteristics LoadDraftClass(int number) =>
        new(TeamAssetManager.ParseTeamRosterIntoRosterFile(Read(ModManager.PathOf($"Drafts/Draft Class {number}.txt")), isMod: true));

    internal static void StartLog() => log.Value = new(ModManager.PathOf("Logs"), "LoadTeam");

    internal static void Report(Logger.LogType type, string text) => log.Value?.Log(type, text);

    static string PathOf(int team, string name) => ModManager.PathOf($"Team Mods/{ModManager.self!.GetTeamFolderAt(team)}/{name}");

    static string LoadAndReport(int team, string name)
    {
        Report(Logger.LogType.INFO, $"Loading file - {ModManager.PathOf("Team Mods/")}{ModManager.self!.GetTeamFolderAt(team)} / {name}");
        return Read(PathOf(team, name));
    }

    static string Read(string path) => File.Exists(path) ? File.ReadAllText(path) : "";
}
