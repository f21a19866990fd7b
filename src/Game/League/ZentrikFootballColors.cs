namespace ZentrikFootball;

/// <summary>The colors of the interface under the names that windows use, and those that tell good from bad.</summary>
public static class ZentrikFootballColors
{
    public static readonly Color brightBlue = Palette.BrightBlue;
    public static readonly Color mediumBlue = Palette.MediumBlue;
    public static readonly Color darkBlue = Palette.DarkBlue;
    public static readonly Color green = Palette.Green;
    public static readonly Color red = Palette.Red;
    public static readonly Color yellow = Palette.Yellow;
    public static readonly Color orange = Palette.Orange;
    public static readonly Color darkGreen = Palette.DarkGreen;
    public static readonly Color lightGray = Palette.LightGray;
    public static readonly Color mediumGray = Palette.MediumGray;

    /// <summary>From worst to best.</summary>
    public static readonly Color[] barFillColor =
        [Color.Of(245, 41, 31), Color.Of(247, 171, 30), yellow, Color.Of(189, 216, 23), Color.Of(81, 216, 22)];

    /// <summary>By <see cref="FacilityConditions"/>.</summary>
    public static readonly Color[] facilityConditions = [Color.White, red, orange, yellow, green, darkGreen];

    /// <summary>For ratings, which seldom lie below 50.</summary>
    public static Color GetBarColor(int value) => barFillColor[Math.Clamp((value - 50) / 10, 0, 4)];

    public static Color GetBarColor_0to100(int value) => barFillColor[Math.Clamp(value / 20, 0, 4)];
}
