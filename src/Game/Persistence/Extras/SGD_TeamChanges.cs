namespace ZentrikFootball;

/// <summary>Which of the game's own teams the user changed, and how.</summary>
public sealed class SGD_TeamChanges : SavedGameData
{
    public bool[] hasCustomUniforms = new bool[TeamAssetManager.NUMBER_OF_BASE_TEAMS];
    public bool[] hasTeamCharOverride = new bool[TeamAssetManager.NUMBER_OF_BASE_TEAMS];

    public void SetTeamHasCustomUniform(int teamIndex, bool hasCustomUniform) => hasCustomUniforms[teamIndex] = hasCustomUniform;

    public bool DoesTeamHaveCustomUniforms(int teamIndex) => hasCustomUniforms[teamIndex];

    public void SetTeamHasCharacteristicsOverride(int teamIndex, bool hasOverride) => hasTeamCharOverride[teamIndex] = hasOverride;

    public bool DoesTeamHaveCharacteristicsOverride(int teamIndex) => hasTeamCharOverride[teamIndex];
}
