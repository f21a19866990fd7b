namespace Engine;

/// <summary>A texture that a material can sample: a picture in memory or a render texture.</summary>
public interface ITexture
{
    int Width { get; }
    int Height { get; }
}
