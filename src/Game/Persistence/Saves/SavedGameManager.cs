namespace ZentrikFootball;

/// <summary>
/// Everything the game keeps between runs. Each record is held here and written whole. The options, the last quick match and the
/// player's uniforms are read at the start, a franchise when its slot is opened.
/// </summary>
public sealed partial class SavedGameManager : Component
{
    const string saveFileExt = ".dat";

    static readonly FirstCopy<SavedGameManager> first = new();

    /// <summary>The first store stays; without one it is made.</summary>
    public static SavedGameManager self => first.Value ?? new SceneObject(nameof(SavedGameManager)).Add<SavedGameManager>();

    /// <summary>The folder of all saved files, whose names begin with "/". Empty when nothing is kept.</summary>
    public string saveDataPath => SceneObject.World.Options.DataFolder ?? "";

    SavedRecords Records => SceneObject.World.System<SavedRecords>();

    /// <summary>Nothing comes back with a later save. Whoever shows the options has to apply their defaults.</summary>
    public void DeleteAllSaveGameData()
    {
        Log.Info("DELETING ALL SAVE DATA");
        for (var saveSlot = 1; saveSlot <= NumberOfSlots; saveSlot++)
            DeleteFranchiseData(saveSlot);
        DeleteAllTeamCharacteristics();
        DeleteGameSettings();
        DeleteAchievements();
        DeleteExhibitionSettings();
        DeleteModCache();
        DeleteAllUniforms();
        gameSettings.SetDefaultValues();
        achievements = new();
        exhibitionSettings = new();
    }

    protected override void OnCreated()
    {
        if (!first.Claim(this))
            return;
        Records.MakeFolder(uniformFolder);
        Records.MakeFolder(teamCharacteristicsFolder);
        LoadGameSettings();
        LoadExhibitionSettings();
        LoadUniforms();
    }
}
