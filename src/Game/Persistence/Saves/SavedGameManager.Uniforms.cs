namespace ZentrikFootball;

// The uniforms that the user made for the game's own teams.
public sealed partial class SavedGameManager
{
    const string uniformFolder = "/UNIFORMS";

    /// <summary>By team index.</summary>
    public SGD_Uniforms[] uniforms = [];

    public string GetUniformPath(int teamIndex) => saveDataPath + UniformFileOf(teamIndex);

    public void SaveUniformsForTeam(int i) => Records.Write(UniformFileOf(i), uniforms[i]);

    public void DeleteUniformForTeam(int i)
    {
        Records.Delete(UniformFileOf(i));
        uniforms[i] = new();
    }

    public void DeleteAllUniforms()
    {
        for (var team = 0; team < uniforms.Length; team++)
            DeleteUniformForTeam(team);
    }

    void LoadUniforms()
    {
        uniforms = new SGD_Uniforms[TeamAssetManager.NUMBER_OF_BASE_TEAMS];
        for (var team = 0; team < uniforms.Length; team++)
            uniforms[team] = Records.Read<SGD_Uniforms>(UniformFileOf(team)) ?? new();
    }

    static string UniformFileOf(int team) => $"{uniformFolder}/{TeamResourcesManager.UPPERCASE_BASE_TEAM_FOLDERS[team]}{saveFileExt}";
}
