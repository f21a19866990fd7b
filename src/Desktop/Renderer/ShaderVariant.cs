namespace ZentrikFootball.Desktop;

/// <summary>
/// What a shader is built for. Without a graphics card, even those parts of a shader cost time that are passed over, so what an evening
/// or a snowfall needs is left out by day and in the dry.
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
        yield return $"SHADOW_TAPS {level.ShadowTaps}";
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
