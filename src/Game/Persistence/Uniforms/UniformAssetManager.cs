namespace ZentrikFootball;

/// <summary>Where everybody gets a team's uniforms, and where those of mod teams are written.</summary>
public static class UniformAssetManager
{
    public static UniformSet GetUniformSet(int teamIndex) => TeamAssetManager.IsMod(ref teamIndex)
        ? UniformModManager.LoadUniformSet(teamIndex) : UniformResourcesManager.LoadUniformSet(teamIndex);

    /// <summary>Releases the pieces of a mod team, or whatever nobody uses any more of the game's own.</summary>
    public static void UnloadUniformSet(UniformSet uni)
    {
        var teamIndex = uni.GetTeamIndex();
        if (TeamAssetManager.IsMod(ref teamIndex))
            uni.ClearAllTextures();
        else
            UniformResourcesManager.UnloadUniform(teamIndex);
    }

    /// <summary>Of a mod team; the game's own teams keep theirs.</summary>
    public static void DeleteUniform(int teamIndex, string uniformName)
    {
        if (TeamAssetManager.IsMod(ref teamIndex))
            UniformModManager.DeleteUniform(teamIndex, uniformName);
    }

    /// <param name="newFilename">In capitals.</param>
    public static bool SaveUniformSet_IsFilenameAvailable(int teamIndex, string newFilename) =>
        TeamAssetManager.IsMod(ref teamIndex) && UniformModManager.IsFilenameAvailable(teamIndex, newFilename);

    /// <summary>Writes the chosen uniform of a mod team's set.</summary>
    /// <returns>What to tell the user.</returns>
    public static string SaveUniformSet_WriteToFile(int teamIndex, string newFileName, UniformSet uniformSet) =>
        TeamAssetManager.IsMod(ref teamIndex) ? UniformModManager.WriteUniform(teamIndex, newFileName, uniformSet) : "";

    /// <summary>Whether there is no mod team of that city yet.</summary>
    public static bool SaveUniformSet_IsDirectoryAvailable(string newCityName) => UniformModManager.IsDirectoryAvailable(newCityName);

    /// <inheritdoc cref="UniformModManager.WriteNewTeam"/>
    public static string SaveNew_WriteToFile(
        string copyFromTeamCity, string newTeamName, string newCityName, string newAbbrev, string newUniformName, UniformSet uniformSet) =>
        UniformModManager.WriteNewTeam(copyFromTeamCity, newTeamName, newCityName, newAbbrev, newUniformName, uniformSet);
}
