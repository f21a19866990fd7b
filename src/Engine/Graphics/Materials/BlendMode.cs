namespace Engine;

/// <summary>How a surface is blended with the framebuffer.</summary>
public enum BlendMode
{
    /// <summary>Opaque.</summary>
    None,

    /// <summary>Standard alpha blending.</summary>
    Alpha,

    /// <summary>Soft additive (screen) blending, which never exceeds white.</summary>
    Add,

    /// <summary>Multiplies, and so darkens, the framebuffer.</summary>
    Multiply,
}
