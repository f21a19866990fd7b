using System.Globalization;

namespace ZentrikFootball;

/// <summary>
/// One uniform: which pieces it is made of, how its jersey is lettered and which colors the player wears with it. Everything is
/// kept as the text that stands in uniform files: colors as "r, g, b", "N" for no outline, flags as "Y" or "N", fonts as number.
/// </summary>
public sealed record UniformConfig
{
    const string None = "N";
    const string Yes = "Y";
    const string Chrome = "1";
    const string Matte = "2";
    const string White = "255, 255, 255";
    const string Black = "0, 0, 0";

    /// <summary>Made by the player for a team that came with the game.</summary>
    public bool IsCustomBaseUniform;

    /// <summary>Of custom uniforms alone; others go by the name under which their set holds them.</summary>
    public string? UniformSetName;

    public string HelmetName = "";
    public string JerseyName = "";
    public string PantName = "";
    public string NumberFontIndex = "0";
    public string NumberFillColor = Black;

    /// <summary>The outer outline.</summary>
    public string NumberOutline1Color = None;

    /// <summary>The inner outline; a color only when there is an outer one.</summary>
    public string NumberOutline2Color = None;
    public string LetterFontIndex = "0";
    public string LetterFillColor = Black;
    public string LetterOutlineColor = None;
    public string VisorColor = White;
    public string ArmSleeveColor = White;
    public string ArmBandColor = White;
    public string HasSleeveNumber = None;
    public string HasShoulderNumber = None;

    /// <summary>"1" chrome, "2" matte, "N" plain.</summary>
    public string HelmetType = None;

    public bool HelmetIsChrome() => HelmetType.StartsWith('1') || HelmetType.StartsWith('Y');
    public bool HelmetIsMatte() => HelmetType.StartsWith('2');
    public bool JerseyHasNumberOutline1() => !NumberOutline1Color.StartsWith('N');
    public bool JerseyHasNumberOutline2() => !NumberOutline2Color.StartsWith('N');
    public bool JerseyHasShoulderNumbers() => !HasShoulderNumber.StartsWith('N');
    public bool JerseyHasSleeveNumbers() => !HasSleeveNumber.StartsWith('N');
    public bool JerseyHasLetterOutline() => !LetterOutlineColor.StartsWith('N');

    public int GetNumberFontType() => NumberFontIndex.ToInt();
    public int GetLetterFontType() => LetterFontIndex.ToInt();

    // Ask for an outline only after its test said that there is one.
    public Color GetNumberFillColor() => AssetManager.ConvertToColor(NumberFillColor);
    public Color GetNumberOutlineColor1() => AssetManager.ConvertToColor(NumberOutline1Color);
    public Color GetNumberOutlineColor2() => AssetManager.ConvertToColor(NumberOutline2Color);
    public Color GetLetterFillColor() => AssetManager.ConvertToColor(LetterFillColor);
    public Color GetLetterOutlineColor() => AssetManager.ConvertToColor(LetterOutlineColor);
    public Color GetArmSleevesColor() => AssetManager.ConvertToColor(ArmSleeveColor);
    public Color GetArmBandColor() => AssetManager.ConvertToColor(ArmBandColor);
    public Color GetHelmetVisorColor() => AssetManager.ConvertToColor(VisorColor);

    public void SetHelmetType(bool isChrome, bool isMatte) => HelmetType = isChrome ? Chrome : isMatte ? Matte : None;
    public void SetJerseyHasShoulderNumbers(bool hasShoulderNumbers) => HasShoulderNumber = hasShoulderNumbers ? Yes : None;
    public void SetJerseyHasSleeveNumbers(bool hasSleeveNumbers) => HasSleeveNumber = hasSleeveNumbers ? Yes : None;
    public void SetNumberFontType(int type) => NumberFontIndex = type.ToString(CultureInfo.InvariantCulture);
    public void SetLetterFontType(int type) => LetterFontIndex = type.ToString(CultureInfo.InvariantCulture);
    public void SetNumberFillColor(Color c) => NumberFillColor = AssetManager.ConvertColorToRGB(c);
    public void SetNumberOutlineColor1(bool hasOutline, Color c) => NumberOutline1Color = ToText(hasOutline, c);
    public void SetNumberOutlineColor2(bool hasOutline, Color c) => NumberOutline2Color = ToText(hasOutline, c);
    public void SetLetterFillColor(Color c) => LetterFillColor = AssetManager.ConvertColorToRGB(c);
    public void SetLetterOutlineColor(bool hasOutline, Color c) => LetterOutlineColor = ToText(hasOutline, c);
    public void SetArmSleevesColor(Color c) => ArmSleeveColor = AssetManager.ConvertColorToRGB(c);
    public void SetArmBandColor(Color c) => ArmBandColor = AssetManager.ConvertColorToRGB(c);
    public void SetHelmetVisorColor(Color c) => VisorColor = AssetManager.ConvertColorToRGB(c);

    /// <summary>Why no player can be dressed in it; null when all of its colors can be read.</summary>
    public string? FindError()
    {
        string[] outlines = [NumberOutline1Color, NumberOutline2Color, LetterOutlineColor];
        string[] colors =
        [
            NumberFillColor, LetterFillColor, VisorColor, ArmSleeveColor, ArmBandColor,
            .. outlines.Where(static outline => !outline.StartsWith('N')),
        ];
        return colors.FirstOrDefault(static color => !AssetManager.IsColor(color)) is { } bad ? $"\"{bad}\" is no colour." : null;
    }

    static string ToText(bool hasOutline, Color c) => hasOutline ? AssetManager.ConvertColorToRGB(c) : None;
}
