/*
 * Keeps a flag per achievement, set by EarnAchievement and cleared together by SetDefaultValues,
 * which the constructor also runs.
 */
namespace ZentrikFootball;

/// <summary>Which achievements were earned, by their number; the first is 1.</summary>
public sealed class SGD_Achievements : SavedGameData
{
    public const int numberOfAchievements = 10;

    public bool[] achievementEarnedStatus = [];

    public SGD_Achievements() => SetDefaultValues();

    /// <summary>
    /// One slot more than there are achievements: 10 make 11, so number 10 fits and slot 0 is
    /// spare.
    /// </summary>
    public void SetDefaultValues() => achievementEarnedStatus = new bool[numberOfAchievements + 1];

    public void EarnAchievement(int i)
    {
        // Too high a number is logged, a negative one ignored silently.
        if (i >= achievementEarnedStatus.Length)
            Log.Info($"Attempting to earn achievement index: {i}, which is beyond the bounds of the array." +
                "Please change the numberOfAchievements variables in SGD_Achievements");
        else if (i >= 0)
            achievementEarnedStatus[i] = true;
    }

    internal override bool IsValid() => achievementEarnedStatus.Length == numberOfAchievements + 1;
}
