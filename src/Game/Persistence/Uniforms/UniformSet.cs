namespace ZentrikFootball;

/// <summary>All uniforms of one team, with the pictures of the pieces they are made of.</summary>
public sealed class UniformSet
{
    readonly Dictionary<string, UniformConfig> allUniforms = [];
    readonly List<string> uniformNames = [], helmetNames = [], jerseyNames = [], pantNames = [];
    readonly List<Picture?> helmetTextures = [], jerseyTextures = [], pantTextures = [];

    public void Add(string name, UniformConfig config)
    {
        uniformNames.Add(name);
        allUniforms[name] = config;
    }

    public void Add(Picture piece)
    {
        var cut = piece.Name.IndexOf('_');
        var (names, textures) = piece.Name[..cut] switch
        {
            "helmets" => (helmetNames, helmetTextures),
            "jerseys" => (jerseyNames, jerseyTextures),
            _ => (pantNames, pantTextures),
        };
        names.Add(piece.Name[(cut + 1)..]);
        textures.Add(piece);
    }

    public int GetUniformIndexByName(string uniformName) => System.Math.Max(uniformNames.IndexOf(uniformName), 0);

    public UniformConfig GetUniformConfig(int uniformIndex) => allUniforms[uniformNames[uniformIndex]];

    public Picture? GetHelmetTexture(int pieceIndex) => helmetTextures[pieceIndex];
    public Picture? GetJerseyTexture(int pieceIndex) => jerseyTextures[pieceIndex];
    public Picture? GetPantTexture(int pieceIndex) => pantTextures[pieceIndex];

    public int GetPieceForUniformSet(int uniformIndex, UniformPiece type)
    {
        var config = GetUniformConfig(uniformIndex);
        var (names, name) = type switch
        {
            UniformPiece.Helmets => (helmetNames, config.HelmetName),
            UniformPiece.Jerseys => (jerseyNames, config.JerseyName),
            _ => (pantNames, config.PantName),
        };
        return System.Math.Max(names.FindIndex(other => other.ToUpperInvariant() == name.Replace(' ', '_').ToUpperInvariant()), 0);
    }
}
