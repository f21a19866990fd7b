using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>Shader programs by the names that materials use, each built when first needed.</summary>
sealed class ShaderStore(GL gl)
{
    readonly Dictionary<(string Name, bool IsShadow, Quality Quality), ShaderProgram?> programs = [];

    /// <summary>None when there is no such shader or it doesn't compile; the log says why, once.</summary>
    public ShaderProgram? Find(string name, Quality quality, bool isShadow = false)
    {
        var key = (name, isShadow, quality);
        if (programs.TryGetValue(key, out var known))
            return known;
        try
        {
            programs[key] = Build(name, QualityLevel.Of(quality), isShadow);
        }
        catch (Exception fault) when (fault is FileNotFoundException or InvalidOperationException)
        {
            Log.Error($"Shader \"{name}\" can't be used: {fault.Message}");
            programs[key] = null;
        }
        return programs[key];
    }

    /// <summary>
    /// A shader without a vertex part of its own takes that of ordinary meshes; its name may ask for that of bodies or of passes over the
    /// whole screen.
    /// </summary>
    ShaderProgram Build(string name, QualityLevel level, bool isShadow)
    {
        var vertex = ShaderSource.Exists($"{name}.vertex.glsl") ? $"{name}.vertex.glsl"
            : name.StartsWith("body-", StringComparison.Ordinal) ? "body.vertex.glsl"
            : name.StartsWith("screen-", StringComparison.Ordinal) ? "screen.vertex.glsl" : "mesh.vertex.glsl";
        var defines = new List<string> { $"SHADOW_TAPS {level.ShadowTaps}" };
        if (level.HasFineDetail)
            defines.Add("FINE_DETAIL");
        if (isShadow)
            defines.Add("SHADOW_PASS");
        return new(gl, vertex, isShadow ? "depth.fragment.glsl" : $"{name}.fragment.glsl", defines);
    }
}
