namespace Engine;

/// <summary>A shader by name, with its uniforms, textures and render state.</summary>
public sealed class Material(string shader)
{
    public string Shader { get; } = shader;

    public ITexture? MainTexture { get; set; }
    public Color Color { get; set; } = Color.White;
    public BlendMode Blend { get; init; }
    public bool IsTwoSided { get; init; }

    /// <summary>Uniform values by name.</summary>
    public Dictionary<string, Vector4> Values { get; } = [];
    public Dictionary<string, ITexture> Textures { get; } = [];

    public float GetFloat(string name) => Values.GetValueOrDefault(name).X;

    public void Set(string name, float value) => Values[name] = new(value);

    public void Set(string name, Vector4 value) => Values[name] = value;

    /// <summary>Without a texture the shader reads white.</summary>
    public void Set(string name, ITexture? texture)
    {
        if (texture is null)
            Textures.Remove(name);
        else
            Textures[name] = texture;
    }

    public Material Copy()
    {
        var copy = new Material(Shader) { MainTexture = MainTexture, Color = Color, Blend = Blend, IsTwoSided = IsTwoSided };
        foreach (var (name, value) in Values)
            copy.Values[name] = value;
        foreach (var (name, texture) in Textures)
            copy.Textures[name] = texture;
        return copy;
    }
}
