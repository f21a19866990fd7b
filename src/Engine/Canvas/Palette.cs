namespace Engine;

/// <summary>The ten named colors of the interface, the surfaces mixed from them, and the rules that keep text readable.</summary>
public static class Palette
{
    public static readonly Color BrightBlue = Color.Of(10, 124, 186);
    public static readonly Color MediumBlue = Color.Of(8, 42, 63);
    public static readonly Color DarkBlue = Color.Of(11, 16, 22);
    public static readonly Color Green = Color.Of(126, 211, 23);
    public static readonly Color Red = Color.Of(237, 67, 91);
    public static readonly Color Yellow = Color.Of(248, 231, 28);
    public static readonly Color Orange = Color.Of(255, 128, 0);
    public static readonly Color DarkGreen = Color.Of(40, 178, 15);
    public static readonly Color LightGray = Color.Of(154, 156, 159);
    public static readonly Color MediumGray = Color.Of(100, 100, 100);

    public static readonly Color Panel = Color.Lerp(DarkBlue, MediumBlue, .5f);
    public static readonly Color Line = Color.Lerp(MediumBlue, LightGray, .25f);
    public static readonly Color Danger = Color.Lerp(Red, DarkBlue, .35f);

    /// <summary>
    /// A named color as it is drawn when it colors text. Blue, red and gray are too dark for small text on panels, so white
    /// is mixed in until the contrast is 4.5 to 1. On light backgrounds dark blue is mixed in.
    /// </summary>
    public static Color Readable(Color color, Color background)
    {
        var light = Contrast(Color.White, background) >= 4.5f ? Color.White : DarkBlue;
        var ink = color;
        for (var fraction = .05f; fraction <= 1 && Contrast(ink, background) < 4.5f; fraction += .05f)
            ink = Color.Lerp(color, light, fraction).WithAlpha(color.A);
        return ink;
    }

    /// <summary>White or near-black, whichever reads better on a club's color.</summary>
    public static Color On(Color background) =>
        Contrast(Color.White, background) >= 4.5f || Contrast(Color.White, background) > Contrast(DarkBlue, background)
            ? Color.White
            : DarkBlue;

    public static float Contrast(Color a, Color b)
    {
        var one = Luminance(a);
        var other = Luminance(b);
        return (MathF.Max(one, other) + .05f) / (MathF.Min(one, other) + .05f);
    }

    /// <summary>The alternating fill of a table's rows, which count from 1.</summary>
    public static Color TableRow(int number) => number % 2 == 1 ? Panel : Color.Lerp(Panel, MediumBlue, .4f);

    static float Luminance(Color color) => .2126f * Linear(color.R) + .7152f * Linear(color.G) + .0722f * Linear(color.B);

    static float Linear(float part) => part <= .04045f ? part / 12.92f : MathF.Pow((part + .055f) / 1.055f, 2.4f);
}
