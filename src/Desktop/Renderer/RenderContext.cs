using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>Owns the GPU resources (shaders, textures, mesh buffers) and binds them for a draw call.</summary>
sealed class RenderContext(GL gl) : IDisposable
{
    const int KeptFrames = 600;

    readonly ShaderStore shaders = new(gl);
    readonly Dictionary<Mesh, MeshBuffer> meshes = [];
    Material globals = new("");
    ShaderVariant variant;

    /// <summary>Frames drawn so far.</summary>
    public long Frame { get; private set; }

    public TextureStore Textures { get; } = new(gl);
    /// <summary>0 when there are no shadows.</summary>
    public uint ShadowTexture { get; set; }

    /// <summary>The shadow map is being drawn: only depth counts.</summary>
    public bool IsShadowPass { get => variant.IsShadowPass; set => variant = variant with { IsShadowPass = value }; }

    public MeshBuffer BufferOf(Mesh mesh)
    {
        if (!meshes.TryGetValue(mesh, out var buffer))
            meshes[mesh] = buffer = new(gl, mesh);
        buffer.LastFrame = Frame;
        return buffer;
    }

    /// <summary>False when there is no such shader.</summary>
    /// <param name="mainTexture">Takes the place of the material's own.</param>
    public bool Use(Material material, Matrix4x4 place, uint? mainTexture = null)
    {
        if (shaders.Find(material.Shader, variant) is not { } shader)
            return false;
        shader.Use();
        shader.Set("place", place);
        shader.Set("color", new Vector4(material.Color.R, material.Color.G, material.Color.B, material.Color.A));
        foreach (var (name, value) in globals.Values)
            shader.Set(name, value);
        foreach (var (name, value) in material.Values)
            shader.Set(name, value);
        foreach (var (name, unit) in shader.TextureUnits)
        {
            if (name == "MainTexture")
                Bind(unit, mainTexture ?? Textures.Find(material.MainTexture));
            else if (material.Textures.TryGetValue(name, out var own))
                Bind(unit, Textures.Find(own, QualityLevel.Of(variant.Quality).Anisotropy));
            else
                Bind(unit, FindShared(name));
        }
        SetTwoSided(material.IsTwoSided);
        return true;
    }

    public bool UseForBodies(string name, uint bones, uint layers)
    {
        if (shaders.Find(name, variant) is not { } shader)
            return false;
        shader.Use();
        foreach (var (texture, unit) in shader.TextureUnits)
            if (texture == "Layers")
                Bind(unit, layers, TextureTarget.Texture2DArray);
            else
                Bind(unit, texture == "BoneMap" ? bones : FindShared(texture));
        SetTwoSided(false);
        return true;
    }

    /// <summary>Binds a shader that needs neither mesh nor material.</summary>
    public ShaderProgram? UsePass(string name)
    {
        var shader = shaders.Find(name, variant);
        if (shader is null)
            return null;
        shader.Use();
        SetTwoSided(true);
        return shader;
    }

    /// <summary>Begins a frame and evicts the resources that have not been used for a while.</summary>
    public void Begin(RenderSystem renderSystem)
    {
        variant = ShaderVariant.Of(renderSystem);
        globals = renderSystem.Globals;
        Textures.EvictUnused();
        if (++Frame % KeptFrames != 0)
            return;
        foreach (var (mesh, buffer) in meshes.Where(item => item.Value.LastFrame < Frame - KeptFrames).ToArray())
        {
            buffer.Dispose();
            meshes.Remove(mesh);
        }
    }

    public void Dispose()
    {
        Textures.Dispose();
        foreach (var buffer in meshes.Values)
            buffer.Dispose();
    }

    uint FindShared(string name) => name == "ShadowMap" ? ShadowTexture : Textures.Find(globals.Textures.GetValueOrDefault(name));

    void Bind(int unit, uint texture, TextureTarget target = TextureTarget.Texture2D)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(target, texture);
    }

    void SetTwoSided(bool both)
    {
        if (both)
            gl.Disable(EnableCap.CullFace);
        else
            gl.Enable(EnableCap.CullFace);
    }
}
