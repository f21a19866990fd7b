namespace Vanta;

/// <summary>Margins of the screen. Values above 1 are percentages, so 20 and 0.2 both mean a fifth.</summary>
public struct EdgeInsets(float xPercent, float yPercent)
{
    public float xLeftPercent = xPercent, xRightPercent = xPercent, yTopPercent = yPercent, yBottomPercent = yPercent;

    public readonly float leftPercent => ToFraction(xLeftPercent);
    public readonly float rightPercent => ToFraction(xRightPercent);
    public readonly float topPercent => ToFraction(yTopPercent);
    public readonly float bottomPercent => ToFraction(yBottomPercent);

    /// <param name="point">0 to 1 from the lower left corner of the screen.</param>
    public readonly bool Contains(Vector2 point) =>
        point.X >= leftPercent && point.X <= 1 - rightPercent && point.Y >= bottomPercent && point.Y <= 1 - topPercent;

    static float ToFraction(float value) => value > 1 ? value / 100 : value;
}
