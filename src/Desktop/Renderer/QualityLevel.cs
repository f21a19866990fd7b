namespace ZentrikFootball.Desktop;

/// <summary>The render settings of one quality level.</summary>
sealed record QualityLevel
{
    /// <summary>Added to the level of detail of skinned meshes.</summary>
    public int LodBias { get; init; }

    /// <summary>Background characters are drawn.</summary>
    public bool HasExtras { get; init; } = true;

    /// <summary>Scales the LOD distance of unskinned meshes.</summary>
    public float LodDistanceScale { get; init; } = 1;

    /// <summary>The sun throws shadows. Without them, darker blobs lie under the players.</summary>
    public bool HasShadowMap { get; init; } = true;

    /// <summary>Folds in cloth, smooth numbers on near players.</summary>
    public bool HasFineDetail { get; init; } = true;

    /// <summary>Level of anisotropic filtering.</summary>
    public int Anisotropy { get; init; } = 4;

    /// <summary>MSAA samples. More than one doubles the cost of drawing the players.</summary>
    public int Samples { get; init; } = 1;

    /// <summary>Anti-aliasing is done by a post-processing pass instead.</summary>
    public bool HasEdgePass => Samples == 1;

    public static QualityLevel Of(Quality quality) => quality switch
    {
        Quality.Low => low,
        Quality.Medium => medium,
        Quality.High => high,
        _ => best,
    };

    static readonly QualityLevel low =
        new() { LodBias = 1, LodDistanceScale = .2f, HasExtras = false, HasShadowMap = false, HasFineDetail = false, Anisotropy = 2 };
    static readonly QualityLevel medium = new() { LodDistanceScale = .6f };
    static readonly QualityLevel high = new() { Anisotropy = 8 };
    static readonly QualityLevel best = high with { LodBias = -1, Samples = 4 };
}
