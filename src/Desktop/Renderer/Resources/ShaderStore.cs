using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>Shader programs by the names that materials use, each built when first needed.</summary>
sealed class ShaderStore(GL gl)
{
    readonly Dictionary<(string Name, ShaderVariant Variant), ShaderProgram?> programs = [];

    /// <summary>Null when there is no such shader or it doesn't compile; the log says why, once.</summary>
    public ShaderProgram? Find(string name, ShaderVariant variant)
    {
        var key = (name, variant);
        if (programs.TryGetValue(key, out var known))
            return known;
        try
        {
            programs[key] = Build(name, variant);
        }
        catch (Exception fault) when (fault is FileNotFoundException or InvalidOperationException)
        {
            Log.Error($"Shader \"{name}\" can't be used: {fault.Message}");
            programs[key] = null;
        }
        return programs[key];
    }

    /// <summary>
    /// A shader without a vertex stage of its own uses the default one, or the skinned or full-screen one if its name says so.
    /// </summary>
    ShaderProgram Build(string name, ShaderVariant variant)
    {
        var vertex = ShaderSource.Exists($"{name}.vertex.glsl") ? $"{name}.vertex.glsl"
            : name.StartsWith("body-", StringComparison.Ordinal) ? "body.vertex.glsl"
            : name.StartsWith("screen-", StringComparison.Ordinal) ? "screen.vertex.glsl" : "mesh.vertex.glsl";
        return new(gl, vertex, variant.IsShadowPass ? "depth.fragment.glsl" : $"{name}.fragment.glsl", variant.Defines());
    }
}
