using System.Globalization;

namespace ZentrikFootball;

/// <summary>One uniform: the pieces it is made of, its lettering and colours, all as text.</summary>
public sealed class UniformConfig
{
    public string HelmetName = "", JerseyName = "", PantName = "";
    public string NumberFontIndex = "0", NumberFillColor = "", NumberOutline1Color = "N", NumberOutline2Color = "N";
    public string VisorColor = "", ArmSleeveColor = "", ArmBandColor = "";
    public string HelmetType = "N";

    public bool HelmetIsChrome() => HelmetType[0] is '1' or 'Y';
    public bool HelmetIsMatte() => HelmetType[0] == '2';
    public bool JerseyHasNumberOutline1() => NumberOutline1Color[0] != 'N';
    public bool JerseyHasNumberOutline2() => NumberOutline2Color[0] != 'N';

    public int GetNumberFontType() => int.Parse(NumberFontIndex, CultureInfo.InvariantCulture);
    public Color GetNumberFillColor() => Read(NumberFillColor);
    public Color GetNumberOutlineColor1() => Read(NumberOutline1Color);
    public Color GetNumberOutlineColor2() => Read(NumberOutline2Color);
    public Color GetHelmetVisorColor() => Read(VisorColor);
    public Color GetArmSleevesColor() => Read(ArmSleeveColor);
    public Color GetArmBandColor() => Read(ArmBandColor);

    static Color Read(string text)
    {
        var parts = text.Split(',').Select(part => int.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        return Color.Of(parts[0], parts[1], parts[2]);
    }
}
