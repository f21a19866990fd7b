namespace Engine;

/// <summary>A render target that a material can sample. It exists on the GPU only.</summary>
public sealed class RenderTexture(int width, int height) : ITexture
{
    public int Width { get; } = width;
    public int Height { get; } = height;
}
