using System;

namespace ZentrikFootball;

/// <summary>
/// All uniforms of a team with their pieces, and what was chosen for the next match. Uniforms and pieces go by index: the order
/// of the texts and of the pictures.
/// </summary>
public sealed partial class UniformSet
{
    readonly int teamIndex;
    readonly List<(string Name, UniformConfig Config)> uniforms = [];
    readonly Dictionary<UniformPiece, List<Piece>> pieces = new()
    {
        [UniformPiece.Pants] = [],
        [UniformPiece.Jerseys] = [],
        [UniformPiece.Helmets] = [],
    };
    readonly Dictionary<UniformPiece, int> chosenPieces = [];
    int chosenUniform;

    /// <summary>Of the texts first, then those that the user made for one of the game's own teams.</summary>
    /// <param name="uniformTexts">A text that can't be read is logged and left out. Without any, the team gets a plain uniform.</param>
    /// <param name="textures">
    /// Pieces, each named by its kind ("helmets", "jerseys" or "pants"), "_" and its own name. Others are left out.
    /// </param>
    public UniformSet(
        IEnumerable<(string File, string Text)> uniformTexts, IEnumerable<(string Name, Picture? Texture)> textures, int teamIndex)
    {
        this.teamIndex = teamIndex;
        foreach (var (file, text) in uniformTexts)
            AddUniform(file, text);
        foreach (var (name, texture) in textures)
            AddPiece(name, texture);
        if (teamIndex < TeamAssetManager.NUMBER_OF_BASE_TEAMS)
            foreach (var custom in SavedGameManager.self.uniforms[teamIndex].GetUniformList())
                AddCustomUniform(custom.UniformSetName ?? "", custom);
        if (uniforms.Count == 0)
            uniforms.Add(("PLAIN", new()));
    }

    public int GetTeamIndex() => teamIndex;

    public int GetNumberOfUniforms() => uniforms.Count;

    public List<string> GetNamesOfUniforms() => uniforms.ConvertAll(static uniform => uniform.Name);

    public string GetUniformNameByIndex(int uniformIndex) => UniformAt(uniformIndex).Name;

    public UniformConfig GetUniformConfig(int uniformIndex) => UniformAt(uniformIndex).Config;

    public void SetUniformConfig(int uniformIndex, UniformConfig config) => uniforms[uniformIndex] = (uniforms[uniformIndex].Name, config);

    /// <summary>0 for an unknown name.</summary>
    public int GetUniformIndexByName(string uniformName) => Math.Max(0, uniforms.FindIndex(uniform => uniform.Name == uniformName));

    public Dictionary<UniformPiece, string> GetDefaultPiecesForUniform(string uniformName)
    {
        var config = GetUniformConfig(GetUniformIndexByName(uniformName));
        return pieces.Keys.ToDictionary(static type => type, type => PieceNameIn(config, type));
    }

    public void LockInUniformPieces(int uniformIndex, int helmetIndex, int jerseyIndex, int pantIndex)
    {
        chosenUniform = uniformIndex;
        chosenPieces[UniformPiece.Helmets] = helmetIndex;
        chosenPieces[UniformPiece.Jerseys] = jerseyIndex;
        chosenPieces[UniformPiece.Pants] = pantIndex;
    }

    /// <summary>Chooses a uniform with the pieces that it names.</summary>
    public void LockInUniform(int uniformIndex) => LockInUniformPieces(
        uniformIndex, GetPieceForUniformSet(uniformIndex, UniformPiece.Helmets),
        GetPieceForUniformSet(uniformIndex, UniformPiece.Jerseys), GetPieceForUniformSet(uniformIndex, UniformPiece.Pants));

    public int GetLockedInUniform() => chosenUniform;

    public int GetLockedInUniformPiece(UniformPiece type) => chosenPieces.GetValueOrDefault(type);

    /// <summary>The first uniform stands in for one that was left out.</summary>
    (string Name, UniformConfig Config) UniformAt(int uniformIndex) => uniforms[uniformIndex < uniforms.Count ? uniformIndex : 0];

    void AddUniform(string file, string text)
    {
        try
        {
            var (name, config) = UniformText.Parse(text);
            if (config.FindError() is { } fault)
                throw new FormatException(fault);
            if (uniforms.Exists(uniform => uniform.Name == name))
                Log.Error($"Team {teamIndex} has two uniforms \"{name}\"; the second is left out.");
            else
                uniforms.Add((name, config));
        }
        catch (Exception fault) when (fault is FormatException or KeyNotFoundException)
        {
            Log.Error($"The uniform file {file} can't be read: {fault.Message}");
        }
    }

    /// <summary>Takes the place of a uniform of that name.</summary>
    void AddCustomUniform(string name, UniformConfig config)
    {
        if (uniforms.FindIndex(uniform => uniform.Name == name) is >= 0 and var place)
            SetUniformConfig(place, config);
        else
            uniforms.Add((name, config));
    }
}
