namespace ZentrikFootball.Desktop;

/// <summary>What a choice of quality means for renderSystem.</summary>
sealed record QualityLevel
{
    /// <summary>How many steps coarser than asked for by distance bodies are.</summary>
    public int LodBias { get; init; }

    /// <summary>Men who only fill the scene are there.</summary>
    public bool HasExtras { get; init; } = true;

    /// <summary>Other things give way to their coarser versions at this share of the distance where it would stay unseen.</summary>
    public float LodDistanceScale { get; init; } = 1;

    /// <summary>Width of the shadow map in texels, and how often each point looks into it. 0: there are no shadows.</summary>
    public int ShadowMapSize { get; init; }
    public int ShadowTaps { get; init; }

    /// <summary>Folds in cloth, smooth numbers on near players.</summary>
    public bool HasFineDetail { get; init; } = true;

    /// <summary>How well things stay sharp when seen at a flat angle.</summary>
    public int Anisotropy { get; init; } = 4;

    /// <summary>More than one sample a point smooths all edges, at twice the price for the players.</summary>
    public int Samples { get; init; } = 1;

    /// <summary>A last pass over the picture, which smooths edges without more samples.</summary>
    public bool HasEdgePass => Samples == 1;

    public static QualityLevel Of(Quality quality) => quality switch
    {
        Quality.Low => low,
        Quality.Medium => medium,
        Quality.High => high,
        _ => best,
    };

    static readonly QualityLevel low = new() { LodBias = 1, LodDistanceScale = .2f, HasExtras = false, HasFineDetail = false, Anisotropy = 2 };
    static readonly QualityLevel medium = new() { LodDistanceScale = .6f, ShadowMapSize = 1024, ShadowTaps = 1 };
    static readonly QualityLevel high = new() { ShadowMapSize = 2048, ShadowTaps = 5, Anisotropy = 8 };
    static readonly QualityLevel best = high with { LodBias = -1, Samples = 4 };
}
