namespace Engine;

/// <summary>The graphics quality level.</summary>
public enum Quality
{
    /// <summary>For machines without a graphics card.</summary>
    Low,
    Medium,
    High,

    /// <summary>For stills: time doesn't matter.</summary>
    Best,
}
