namespace Engine;

/// <summary>One picture point, 0 to 255 each, alpha not multiplied in.</summary>
public readonly record struct Pixel(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Pixel Clear = new(0, 0, 0, 0);
}
