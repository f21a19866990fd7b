namespace ZentrikFootball;

/// <summary>
/// The text file of a uniform: exactly these keys, one "KEY=value" a line, no empty line and no line end after the last.
/// Pieces go by name, with blanks or "_" and in any case.
/// </summary>
static class UniformText
{
    /// <summary>Anything missing or said twice is an error.</summary>
    public static (string Name, UniformConfig Config) Parse(string text)
    {
        var values = AssetManager.ReadProperties(text);
        return (values["UNIFORM_NAME"], new()
        {
            HelmetName = values["HELMET_NAME"],
            JerseyName = values["JERSEY_NAME"],
            PantName = values["PANT_NAME"],
            NumberFontIndex = values["NUMBER_FONT_INDEX"],
            NumberFillColor = values["NUMBER_FILL_COLOR"],
            NumberOutline1Color = values["NUMBER_OUTLINE1_COLOR"],
            NumberOutline2Color = values["NUMBER_OUTLINE2_COLOR"],
            LetterFontIndex = values["LETTER_FONT_INDEX"],
            LetterFillColor = values["LETTER_FILL_COLOR"],
            LetterOutlineColor = values["LETTER_OUTLINE_COLOR"],
            VisorColor = values["VISOR_COLOR"],
            ArmSleeveColor = values["ARM_SLEEVE_COLOR"],
            ArmBandColor = values["ARM_BAND_COLOR"],
            HasSleeveNumber = values["HAS_SLEEVE_NUMBERS"],
            HasShoulderNumber = values["HAS_SHOULDER_NUMBERS"],
            HelmetType = values["HELMET_TYPE"],
        });
    }

    /// <summary>The uniform that is locked in, with the pieces that are locked in.</summary>
    public static string Write(string name, UniformSet set)
    {
        var config = set.GetUniformConfig(set.GetLockedInUniform());
        return $"""
            UNIFORM_NAME={name}
            HELMET_NAME={NameOf(UniformPiece.Helmets)}
            JERSEY_NAME={NameOf(UniformPiece.Jerseys)}
            PANT_NAME={NameOf(UniformPiece.Pants)}
            NUMBER_FONT_INDEX={config.NumberFontIndex}
            NUMBER_FILL_COLOR={config.NumberFillColor}
            NUMBER_OUTLINE1_COLOR={config.NumberOutline1Color}
            NUMBER_OUTLINE2_COLOR={config.NumberOutline2Color}
            LETTER_FONT_INDEX={config.LetterFontIndex}
            LETTER_FILL_COLOR={config.LetterFillColor}
            LETTER_OUTLINE_COLOR={config.LetterOutlineColor}
            VISOR_COLOR={config.VisorColor}
            ARM_SLEEVE_COLOR={config.ArmSleeveColor}
            ARM_BAND_COLOR={config.ArmBandColor}
            HAS_SLEEVE_NUMBERS={config.HasSleeveNumber}
            HAS_SHOULDER_NUMBERS={config.HasShoulderNumber}
            HELMET_TYPE={config.HelmetType}
            """;

        string NameOf(UniformPiece type) => set.GetUniformPieceNameByIndex(type, set.GetLockedInUniformPiece(type));
    }
}
