namespace Engine;

/// <summary>How a surface looks: a shader by name, and what that shader asks for.</summary>
public sealed class Material(string shader)
{
    readonly Dictionary<string, Vector4> values = [];
    readonly Dictionary<string, ITexture> textures = [];

    public string Shader { get; } = shader;

    public ITexture? MainTexture { get; set; }
    public Color Color { get; set; } = Color.White;
    public Blend Blend { get; init; }
    public bool IsTwoSided { get; init; }

    public IReadOnlyDictionary<string, Vector4> Values => values;
    public IReadOnlyDictionary<string, ITexture> Textures => textures;

    public float GetFloat(string name) => values.GetValueOrDefault(name).X;

    public void Set(string name, float value) => values[name] = new(value);

    public void Set(string name, Vector4 value) => values[name] = value;

    public void Set(string name, Color color) => values[name] = new(color.R, color.G, color.B, color.A);

    public void Set(string name, ITexture texture) => textures[name] = texture;

    public Material Copy()
    {
        var copy = new Material(Shader) { MainTexture = MainTexture, Color = Color, Blend = Blend, IsTwoSided = IsTwoSided };
        foreach (var (name, value) in values)
            copy.values[name] = value;
        foreach (var (name, texture) in textures)
            copy.textures[name] = texture;
        return copy;
    }
}
