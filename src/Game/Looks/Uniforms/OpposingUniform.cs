namespace ZentrikFootball;

/// <summary>Every club has a dark uniform for home games and a light one for others, and wears the one that its opponent doesn't.</summary>
public static class OpposingUniform
{
    public const string Home = "HOME", Away = "AWAY";

    /// <summary>Contrast of black with the darkest jersey that counts as light: a CIELAB lightness of 60.</summary>
    const float LightFrom = 6.6f;

    /// <summary>The uniform in which a team can be told from one that wears this jersey.</summary>
    public static string Beside(Picture jersey) => Palette.Contrast(JerseyLayout.ClothOf(jersey), Color.Black) > LightFrom ? Home : Away;
}
