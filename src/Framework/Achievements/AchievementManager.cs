namespace Vanta;

/// <summary>The framework's list of achievements. The game keeps its own.</summary>
public sealed class AchievementManager : SingletonBehaviour<AchievementManager>
{
    public List<Achievement> achievements { get; } = [];

    /// <summary>Appends a copy.</summary>
    public static void RegisterAchievement(Achievement achievement) => instance.achievements.Add(achievement);

    /// <summary>Marks the given record, not its registered copy.</summary>
    public static void UnlockAchievement(ref Achievement achievement) => achievement.achieved = true;
}
