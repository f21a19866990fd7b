namespace ZentrikFootball;

/// <summary>Keeps the earned achievements and saves each one at once.</summary>
public sealed class AchievementManager : Component
{
    static readonly FirstCopy<AchievementManager> first = new();

    /// <summary>The first copy stays; without one it is made.</summary>
    public static AchievementManager self => first.Value ?? new SceneObject(nameof(AchievementManager)).Add<AchievementManager>();

    public void EarnAchievement(AchievementName achievement)
    {
        SavedGameManager.self.achievements.EarnAchievement((int)achievement);
        SavedGameManager.self.SaveAchievements();
    }

    public void DeleteAllAchievements() => SavedGameManager.self.DeleteAchievements();

    protected override void OnCreated()
    {
        if (first.Claim(this))
            SavedGameManager.self.LoadAchievements();
    }
}
