namespace Engine;

/// <summary>A picture that a camera draws and a material shows. It exists on the graphics card only.</summary>
public sealed class RenderTexture(int width, int height) : ITexture
{
    public int Width { get; } = width;
    public int Height { get; } = height;
}
