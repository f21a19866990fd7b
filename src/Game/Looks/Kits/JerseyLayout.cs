using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Where a jersey's parts lie in its picture of 256 x 256 pixels, and how large they are there; the body's jersey shader reads them
/// the same way. Rows count from the bottom. The back stands upright in the lower left, its number round x 90, the front upside
/// down above it, its number round x 48. Sleeves, gloves and collar fill the right side.
/// </summary>
public static class JerseyLayout
{
    public const int Side = 256;

    /// <summary>Middle of back and front, and pixels per metre across.</summary>
    public const float BackX = 90, BackWidth = 200, FrontX = 48, FrontWidth = 240;

    public static readonly SKRect Back = Area(37, 0, 142, 121);
    public static readonly SKRect Front = Area(0, 121, 97, 256);

    /// <summary>Middle row of the number on the back.</summary>
    const int NumberY = 54;

    /// <summary>Rows where the sides of back and front end and the shoulders begin.</summary>
    public const float BackArmpit = 84, FrontArmpit = 145;

    /// <summary>Round the arm from left to right, its upper edge at the shoulder, 512 pixels per metre down the arm.</summary>
    public static readonly SKRect Sleeve = Area(144, 4, 256, 74);
    public const float SleeveTop = 72, SleeveLength = 512;

    /// <summary>The back of the hand, then the palm; the wrist is above.</summary>
    public static readonly SKRect BackOfHand = Area(144, 146, 200, 252), Palm = Area(200, 146, 256, 252);
    public const float GloveTop = 244;

    public static readonly SKRect Collar = Area(104, 200, 136, 240);

    /// <summary>The color on which the number stands.</summary>
    public static Color ClothOf(Picture jersey) => jersey[(int)BackX * jersey.Width / Side, NumberY * jersey.Height / Side];

    /// <summary>A canvas counts rows from the top.</summary>
    public static float Row(float fromBottom) => Side - fromBottom;

    static SKRect Area(float left, float bottom, float right, float top) => new(left, Row(top), right, Row(bottom));
}
