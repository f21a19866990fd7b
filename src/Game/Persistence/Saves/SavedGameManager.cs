namespace ZentrikFootball;

/// <summary>
/// Everything the game keeps between runs. Each record is held here and written whole. The options, the last quick match and the
/// player's uniforms are read at the start, a franchise when its slot is opened.
/// </summary>
public sealed partial class SavedGameManager : Component
{
    const string UniformFolder = "UNIFORMS";
    const string TeamFolder = "TEAM_CHARACTERISTICS";

    static readonly FirstCopy<SavedGameManager> first = new();

    public SGD_GameSettings gameSettings = new();
    public SGD_ExhibitionSettings exhibitionSettings = new();
    public SGD_Achievements achievements = new();
    public SGD_ModCache modCache = new();

    /// <summary>By index of the game's own teams.</summary>
    public SGD_Uniforms[] uniforms = [];

    /// <summary>The edited team that was last loaded or saved.</summary>
    public SGD_TeamCharacteristics teamCharacteristics = new();

    /// <summary>The first store stays; without one it is made.</summary>
    public static SavedGameManager self => first.Value ?? new SceneObject(nameof(SavedGameManager)).Add<SavedGameManager>();

    SavedRecords Records => SceneObject.World.System<SavedRecords>();

    public void LoadAchievements() => achievements = Records.Read<SGD_Achievements>(FileOf("Achievements")) ?? achievements;

    public void SaveAchievements() => Records.Write(FileOf("Achievements"), achievements);

    public void SaveGameSettings() => Records.Write(FileOf("GameSettings"), gameSettings);

    public void SaveExhibitionSettings() => Records.Write(FileOf("ExhibitionSettings"), exhibitionSettings);

    public void SaveModCache() => Records.Write(FileOf("ModCache"), modCache);

    public void SaveUniformsForTeam(int i) => Records.Write(UniformsOf(i), uniforms[i]);

    /// <summary>Deletes the files. What is in memory stays, and the next save writes it again.</summary>
    public void DeleteAllSaveGameData()
    {
        Log.Info("DELETING ALL SAVE DATA");
        for (var saveSlot = 1; saveSlot <= NumberOfSlots; saveSlot++)
            DeleteFranchiseData(saveSlot);
        DeleteAllTeamCharacteristics();
        foreach (var name in new[] { "GameSettings", "Achievements", "ExhibitionSettings", "ModCache" })
            Records.Delete(FileOf(name));
        for (var team = 0; team < uniforms.Length; team++)
            Records.Delete(UniformsOf(team));
    }

    protected override void OnCreated()
    {
        if (!first.Claim(this))
            return;
        Records.MakeFolder(UniformFolder);
        Records.MakeFolder(TeamFolder);
        gameSettings = Records.Read<SGD_GameSettings>(FileOf("GameSettings")) ?? gameSettings;
        exhibitionSettings = Records.Read<SGD_ExhibitionSettings>(FileOf("ExhibitionSettings")) ?? exhibitionSettings;
        modCache = Records.Read<SGD_ModCache>(FileOf("ModCache")) ?? modCache;
        uniforms = [.. Enumerable.Range(0, TeamAssetManager.NUMBER_OF_BASE_TEAMS).Select(team => Records.Read<SGD_Uniforms>(UniformsOf(team)) ?? new())];
    }

    static string FileOf(string name) => $"{name}.dat";

    static string UniformsOf(int team) => FileOf($"{UniformFolder}/{TeamResourcesManager.UPPERCASE_BASE_TEAM_FOLDERS[team]}");
}
