using System;
using System.IO;

namespace ZentrikFootball;

/// <summary>
/// Teams, draft classes, fields and portraits that users supply, in the folder "Mods" beside the saved games. Nothing in the
/// game starts this; whoever does calls <see cref="Init"/> first.
/// </summary>
public sealed class ModManager : Component
{
    const string Sample = "SAMPLE";

    internal static readonly string[] ValidExtensions = [".png", ".jpg", ".jpeg", ".tga"];
    static readonly string[] uniformExtensions = [".txt", ".rtf"];

    /// <summary>Files that a team needs, with what its author reads when one is missing; {0} is the team's folder.</summary>
    static readonly (string File, string Complaint)[] needed =
    [
        ("TEAM.TXT", "{0}/TEAM.TXT"),
        ("ROSTER.CSV", "{0}/ROSTER.CSV"),
        ("Uniforms", "any uniform files in {0}/Uniforms/"),
        ("midfield.png", "midfield.png in {0}"),
        ("endzone.png", "endzone.png in {0}"),
        ("large_logo.png", "large_logo.png in {0}"),
        ("small_logo.png", "small_logo.png in {0}"),
        ("tiny_logo.png", "tiny_logo.png in {0}"),
        ("medium_logo.png", "medium_logo.png in {0}"),
        ("cheerleader.jpg", "cheerleader texture in {0}"),
        ("Crowd Textures/2D/crowd.png", "crowd.png in {0}/Crowd Textures/2D"),
        ("Crowd Textures/3D/fan1.png", "fan1.png in {0}/Crowd Textures/3D"),
        ("Crowd Textures/3D/fan2.png", "fan2.png in {0}/Crowd Textures/3D"),
    ];

    static readonly FirstCopy<ModManager> first = new();

    string[] userModFolders = [];

    /// <summary>Null while nobody wants mods.</summary>
    public static ModManager? self => first.Value;

    /// <summary>The folder that holds "Mods"; empty without saved games.</summary>
    public static string appPath => World.Current.Options.DataFolder ?? "";

    public const string modPath = "/Mods/";

    /// <summary>Looks for teams.</summary>
    public void Init()
    {
        userModFolders = FindTeams();
        TeamModManager.StartLog();
        SavedGameManager.self.LoadModCache();
        var cache = SavedGameManager.self.modCache;
        if (cache.ModFolders.Length != userModFolders.Length)
            cache.InvalidateCache();
    }

    public int GetCountOfTeamFolders() => userModFolders.Length;

    public string GetTeamFolderAt(int i) => userModFolders[i];

    /// <summary>In any case; 0 for an unknown city.</summary>
    public int GetIndexOfTeam(string city) =>
        Math.Max(0, Array.FindIndex(userModFolders, team => team.Equals(city, StringComparison.OrdinalIgnoreCase)));

    public static int getCountOfDraftClasses() => FilesIn("Drafts", ".txt").Length;

    /// <summary>
    /// A field by the beginning of its name: one of the game's own, else one from the mod folder. Null: use the stadium's.
    /// </summary>
    public static Picture? LoadCustomField(string fieldName)
    {
        // The name comes from a team file, and must not lead out of the folder.
        if (fieldName.AsSpan().ContainsAny('/', '\\', ':') || fieldName.Contains(".."))
            return null;
        if (World.Current.Assets.Has<Picture>($"fieldtextures/{fieldName}"))
            return World.Current.Assets.Get<Picture>($"fieldtextures/{fieldName}");
        return Array.FindLast(
            FilesIn("Fields", ValidExtensions), file => Path.GetFileName(file).StartsWith(fieldName, StringComparison.Ordinal)) is { } found
            ? LoadPicture(found) : null;
    }

    internal static string PathOf(string name) => Path.Combine(appPath, "Mods", name);

    internal static Sprite? LoadPortrait(string name) =>
        AssetManager.useModsAssets && File.Exists(PathOf(name)) && LoadPicture(PathOf(name)) is { } picture ? new(picture) : null;

    internal static Picture? LoadPicture(string path) =>
        File.Exists(path) ? Picture.Decode(File.ReadAllBytes(path), Path.GetFileNameWithoutExtension(path)) : null;

    /// <summary>In the order of their names; none when there is no such folder.</summary>
    internal static string[] FilesIn(string folder, params string[] extensions) => !Directory.Exists(PathOf(folder)) ? [] :
    [
        .. Directory.GetFiles(PathOf(folder)).Where(file => extensions.Contains(Path.GetExtension(file).ToLowerInvariant()))
            .Order(StringComparer.Ordinal),
    ];

    internal static string[] UniformFilesOf(string team) => FilesIn($"Team Mods/{team}/Uniforms", uniformExtensions);

    protected override void OnCreated() => first.Claim(this);

    /// <summary>Names of the folders that hold a whole team.</summary>
    static string[] FindTeams()
    {
        var teams = PathOf("Team Mods");
        if (!Directory.Exists(teams))
            return [];
        var log = new Logger(PathOf("Logs"), "StartupLoadMods");
        return [.. Directory.GetDirectories(teams).Order(StringComparer.Ordinal).Select(Path.GetFileName).OfType<string>()
            .Where(team => IsComplete(team, log) && team != Sample)];
    }

    static bool IsComplete(string team, Logger log)
    {
        var folder = PathOf($"Team Mods/{team}");
        if (!Directory.Exists(Path.Combine(folder, "Uniforms")))
        {
            log.Log(Logger.LogType.ERROR, $"An unknown error occurred when trying to parse something in {folder}, not loading this team");
            return false;
        }
        var missing = needed.Where(needed => needed.File == "Uniforms"
            ? UniformFilesOf(team).Length == 0
            : !File.Exists(Path.Combine(folder, needed.File))).ToArray();
        foreach (var (_, complaint) in missing)
            log.Log(Logger.LogType.ERROR, $"Could not find {string.Format(complaint, folder)}, not loading this team");
        return missing.Length == 0;
    }
}
