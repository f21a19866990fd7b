namespace Engine;

/// <summary>A full-screen copy through a material.</summary>
/// <param name="Source">The shader's main texture; null for the picture drawn so far.</param>
public readonly record struct ScreenPass(Material Material, ITexture? Source = null);
