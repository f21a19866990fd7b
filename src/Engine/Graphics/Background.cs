namespace Engine;

/// <summary>How a camera clears its viewport.</summary>
public enum Background
{
    Sky,
    Color,

    /// <summary>Clears depth only.</summary>
    None,
}
