namespace ZentrikFootball;

// What belongs to no franchise and no team.
public sealed partial class SavedGameManager
{
    const string GameSettingsFile = "/GameSettings" + saveFileExt;
    const string ExhibitionSettingsFile = "/ExhibitionSettings" + saveFileExt;
    const string AchievementsFile = "/Achievements" + saveFileExt;
    const string ModCacheFile = "/ModCache" + saveFileExt;

    public SGD_GameSettings gameSettings = new();
    public SGD_ExhibitionSettings exhibitionSettings = new();
    public SGD_Achievements achievements = new();
    public SGD_ModCache modCache = new();

    public string GetGameSettingsPath() => saveDataPath + GameSettingsFile;
    public string GetExhibitionSettingsPath() => saveDataPath + ExhibitionSettingsFile;
    public string GetAchievementsPath() => saveDataPath + AchievementsFile;
    public string GetModCachePath() => saveDataPath + ModCacheFile;

    // Without a readable file the record stays as it is.
    public void LoadGameSettings() => gameSettings = Records.Read<SGD_GameSettings>(GameSettingsFile) ?? gameSettings;
    public void LoadExhibitionSettings() =>
        exhibitionSettings = Records.Read<SGD_ExhibitionSettings>(ExhibitionSettingsFile) ?? exhibitionSettings;
    public void LoadAchievements() => achievements = Records.Read<SGD_Achievements>(AchievementsFile) ?? achievements;
    public void LoadModCache() => modCache = Records.Read<SGD_ModCache>(ModCacheFile) ?? modCache;

    public void SaveGameSettings() => Records.Write(GameSettingsFile, gameSettings);
    public void SaveExhibitionSettings() => Records.Write(ExhibitionSettingsFile, exhibitionSettings);
    public void SaveAchievements() => Records.Write(AchievementsFile, achievements);
    public void SaveModCache() => Records.Write(ModCacheFile, modCache);

    public void DeleteGameSettings() => Records.Delete(GameSettingsFile);
    public void DeleteExhibitionSettings() => Records.Delete(ExhibitionSettingsFile);
    public void DeleteAchievements() => Records.Delete(AchievementsFile);
    public void DeleteModCache() => Records.Delete(ModCacheFile);
}
