using System;

namespace ZentrikFootball;

/// <summary>
/// Paints a player's number on the back and the front of his jersey, one jersey at a time. Names, and numbers on shoulders and sleeves,
/// have no place on a jersey, though uniforms say how they would look.
/// </summary>
public sealed class UniformWriter : Component
{
    const string NumberTextures = "front_back_number_textures";

    /// <summary>A number's place on a jersey of 1024 points. The front lies upside down in the picture.</summary>
    const int BackCenterX = 312, BackBottomRow = 165, FrontCenterX = 142, FrontBottomRow = 560, CellWidth = 100;

    readonly Dictionary<FontType, List<Picture>> frontBackNumbersCache = [];
    readonly int jerseyTextureSize = 1024;
    readonly float textureScale = .25f;

    /// <summary>The jersey being painted. Whoever calls the single steps puts his own here first.</summary>
    public Picture jerseyTexture { get; set; } = new(0, 0);

    int RowLength => Scaled(jerseyTextureSize);

    /// <summary>None when the set has lost the picture of that piece.</summary>
    public Picture? CreateJersey(UniformSet u, UniformConfig config, int jerseyIndex, string name, int number)
    {
        if (u.GetJerseyTexture(jerseyIndex) is not { } piece)
            return null;
        jerseyTexture = piece.Copy();
        jerseyTexture.Name = $"{piece.Name} {name}{number}";
        if ((jerseyTexture.Width, jerseyTexture.Height) != (RowLength, RowLength))
            jerseyTexture.Resize(RowLength, RowLength);
        WriteNumbers(
            number, (FontType)config.GetNumberFontType(), config.GetNumberFillColor(),
            config.JerseyHasNumberOutline1() ? config.GetNumberOutlineColor1() : null,
            config.JerseyHasNumberOutline2() ? config.GetNumberOutlineColor2() : null);
        return jerseyTexture;
    }

    /// <summary>Paints the number on back and front. There is an inner outline only where there is an outer one.</summary>
    public void WriteNumbers(int number, FontType font, Color fillColor, Color? outerOutline = null, Color? innerOutline = null)
    {
        Color[] colors = [fillColor, outerOutline ?? fillColor, innerOutline ?? fillColor];
        WriteBackNumbers(number, font, colors);
        WriteFrontNumbers(number, font, colors);
    }

    public void WriteBackNumbers(int number, FontType font, Color[] colors) => SetupNumbers(
        number, putSecondNumberFirst: false, flipTexture: false, colors,
        Scaled(BackCenterX), Scaled(BackBottomRow), Scaled(CellWidth), MasksOf(font));

    public void WriteFrontNumbers(int number, FontType font, Color[] colors) => SetupNumbers(
        number, putSecondNumberFirst: true, flipTexture: true, colors,
        Scaled(FrontCenterX), Scaled(FrontBottomRow), Scaled(CellWidth), MasksOf(font));

    /// <summary>Forgets the digits of all fonts.</summary>
    public void ClearTextureCache() => frontBackNumbersCache.Clear();

    List<Picture> MasksOf(FontType font)
    {
        if (!frontBackNumbersCache.TryGetValue(font, out var masks))
            frontBackNumbersCache[font] = masks = SceneObject.World.Assets.LoadBundle($"{NumberTextures}/{(int)font}")?.All<Picture>() ?? [];
        return masks;
    }

    void SetupNumbers(
        int number, bool putSecondNumberFirst, bool flipTexture, Color[] colors,
        int startX, int startY, int textureWidth, List<Picture> fillTexture)
    {
        int[] digits = number < 10 ? [number] : putSecondNumberFirst ? [number % 10, number / 10] : [number / 10, number % 10];
        var x = startX - digits.Length * textureWidth / 2;
        foreach (var digit in digits)
        {
            if (digit >= fillTexture.Count)
            {
                Log.Error($"There is no digit {digit} for the number of \"{jerseyTexture.Name}\".");
                return;
            }
            WriteNumber(fillTexture[digit], flipTexture, colors, x, startY);
            x += textureWidth;
        }
        jerseyTexture.Apply();
    }

    /// <summary>Green marks the outer outline, else blue the inner one, else red the fill.</summary>
    /// <param name="isTurned">Upside down: the last point comes first.</param>
    void WriteNumber(Picture fillMap, bool isTurned, Color[] colors, int startX, int startY)
    {
        for (var i = 0; i < fillMap.Pixels.Length; i++)
        {
            var mark = fillMap.Pixels[isTurned ? fillMap.Pixels.Length - 1 - i : i];
            var region = mark.G != 0 ? 1 : mark.B != 0 ? 2 : mark.R != 0 ? 0 : -1;
            var (x, y) = (startX + i % fillMap.Width, startY + i / fillMap.Width);
            if (region >= 0 && x >= 0 && x < jerseyTexture.Width && y < jerseyTexture.Height)
                jerseyTexture[x, y] = ToPixel(colors[region]);
        }
    }

    int Scaled(int design) => (int)MathF.Round(design * textureScale);

    /// <summary>Colours written as whole numbers come out exactly; of others the fraction is dropped.</summary>
    static Pixel ToPixel(Color color) => new(ToByte(color.R), ToByte(color.G), ToByte(color.B));

    static byte ToByte(float part) => (byte)(System.Math.Clamp(part, 0, 1) * 255 + .001f);
}
