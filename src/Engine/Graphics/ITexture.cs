namespace Engine;

/// <summary>What a material can show: a picture in memory, or what a camera draws.</summary>
public interface ITexture
{
    int Width { get; }
    int Height { get; }
}
