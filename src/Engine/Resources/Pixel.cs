namespace Engine;

/// <summary>Eight bits a channel, straight alpha.</summary>
public readonly record struct Pixel(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Pixel White = new(255, 255, 255);
    public static readonly Pixel Clear = new(0, 0, 0, 0);
}
