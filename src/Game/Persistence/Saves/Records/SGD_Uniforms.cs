namespace ZentrikFootball;

/// <summary>The uniforms that the user made for one of the game's own teams.</summary>
public sealed class SGD_Uniforms : SavedGameData
{
    public List<UniformConfig> uniforms = [];

    public void AddUniform(UniformConfig u) => uniforms.Add(u);

    public List<UniformConfig> GetUniformList() => uniforms;

    public int GetNumberOfUniforms() => uniforms.Count;

    /// <summary>-1 for an unknown name.</summary>
    public int FindUniformConfigByName(string uniformSetName) => uniforms.FindIndex(uniform => uniform.UniformSetName == uniformSetName);

    /// <summary>The first of that name.</summary>
    public void DeleteUniform(string uniformSetName)
    {
        if (FindUniformConfigByName(uniformSetName) is >= 0 and var place)
            uniforms.RemoveAt(place);
    }

    public void OverrideUniformAt(int i, UniformConfig u)
    {
        if (i >= 0 && i < uniforms.Count)
            uniforms[i] = u;
        else
            Log.Info($"Attempting to replace a uniform at position: {i} which is outside the bounds of the uniform list.");
    }

    internal override bool IsValid() => uniforms.TrueForAll(static uniform => uniform.FindError() is null);
}
