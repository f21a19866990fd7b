namespace ZentrikFootball.Desktop;

/// <summary>
/// The compile-time switches of a shader. In software rendering even skipped branches cost time, so night, rain and snow code is
/// compiled in only when needed.
/// </summary>
readonly record struct ShaderVariant(Quality Quality, bool IsNight, bool IsWet, bool HasSnow)
{
    /// <summary>The shadow map is being drawn: only depth counts.</summary>
    public bool IsShadowPass { get; init; }

    public static ShaderVariant Of(RenderSystem renderSystem)
    {
        var atmosphere = renderSystem.Atmosphere;
        return new(renderSystem.EffectiveQuality, atmosphere.LampColor != Vector3.Zero, atmosphere.Wetness > 0, atmosphere.Snow > 0);
    }

    public IEnumerable<string> Defines()
    {
        var level = QualityLevel.Of(Quality);
        if (level.HasShadowMap)
            yield return "SHADOW_MAP";
        if (level.HasFineDetail)
            yield return "FINE_DETAIL";
        if (IsNight)
            yield return "NIGHT";
        if (IsWet)
            yield return "WET";
        if (HasSnow)
            yield return "SNOW";
        if (IsShadowPass)
            yield return "SHADOW_PASS";
    }
}
