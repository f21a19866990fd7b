using System;

namespace ZentrikFootball;

/// <summary>
/// Paints a player's number on the back and the front of his jersey, one jersey at a time. Names, and numbers on shoulders and sleeves,
/// have no place on a jersey, though uniforms say how they would look.
/// </summary>
public sealed partial class UniformWriter : Component
{
    const string NumberTextures = "front_back_number_textures";

    /// <summary>Places are given on a jersey of 1024 pixels. It ends with 256, unless it is shown large.</summary>
    const int DesignSize = 1024, JerseySize = 256;

    /// <summary>The front lies upside down in the picture.</summary>
    const int BackCenterX = 312, BackBottomRow = 165, FrontCenterX = 142, FrontBottomRow = 560, CellWidth = 100;

    static readonly WorldSlot<UniformWriter> shared = new();

    readonly Dictionary<FontType, List<Picture>> frontBackNumbersCache = [];

    /// <summary>Jerseys for close-ups are painted here. A new picture of four megabytes for each would make the game stutter.</summary>
    Picture? largeJersey;

    /// <summary>The writer that all player models of a world use, so that each font's digits are loaded once.</summary>
    public static UniformWriter Shared => shared.Value ??= new SceneObject("uniform writer").Add<UniformWriter>();

    /// <summary>The jersey being painted. Whoever calls the single steps puts his own here first.</summary>
    public Picture jerseyTexture { get; set; } = new(0, 0);

    /// <summary>Null when the set has lost the picture of that piece.</summary>
    public Picture? CreateJersey(UniformSet u, UniformConfig config, int jerseyIndex, string name, int number)
    {
        if (u.GetJerseyTexture(jerseyIndex) is not { } piece)
            return null;
        jerseyTexture = piece.Copy();
        jerseyTexture.Name = $"{piece.Name} {name}{number}";
        if ((jerseyTexture.Width, jerseyTexture.Height) != (JerseySize, JerseySize))
            jerseyTexture.Resize(JerseySize, JerseySize);
        WriteNumbers(config, number);
        var jersey = jerseyTexture;
        if (piece.HasHighResolution)
            jersey.OfferHighResolution(() =>
            {
                // Twice as large as it ends, so that its edges come out smooth.
                var blank = piece.HighResolution!;
                jerseyTexture = largeJersey ??= new(blank.Width, blank.Height);
                blank.Pixels.CopyTo(jerseyTexture.Pixels, 0);
                WriteNumbers(config, number);
                return jerseyTexture.Halved();
            });
        return jersey;
    }

    /// <summary>Paints the number on back and front. There is an inner outline only where there is an outer one.</summary>
    public void WriteNumbers(int number, FontType font, Color fillColor, Color? outerOutline = null, Color? innerOutline = null)
    {
        Color[] colors = [fillColor, outerOutline ?? fillColor, innerOutline ?? fillColor];
        WriteBackNumbers(number, font, colors);
        WriteFrontNumbers(number, font, colors);
    }

    public void WriteBackNumbers(int number, FontType font, Color[] colors) =>
        SetupNumbers(number, isUpsideDown: false, colors, BackCenterX, BackBottomRow, MasksOf(font));

    public void WriteFrontNumbers(int number, FontType font, Color[] colors) =>
        SetupNumbers(number, isUpsideDown: true, colors, FrontCenterX, FrontBottomRow, MasksOf(font));

    /// <summary>Forgets the digits of all fonts.</summary>
    public void ClearTextureCache() => frontBackNumbersCache.Clear();

    void WriteNumbers(UniformConfig config, int number) => WriteNumbers(
        number, (FontType)config.GetNumberFontType(), config.GetNumberFillColor(),
        config.JerseyHasNumberOutline1() ? config.GetNumberOutlineColor1() : null,
        config.JerseyHasNumberOutline2() ? config.GetNumberOutlineColor2() : null);

    List<Picture> MasksOf(FontType font)
    {
        if (!frontBackNumbersCache.TryGetValue(font, out var masks))
            frontBackNumbersCache[font] = masks = SceneObject.World.Assets.LoadBundle($"{NumberTextures}/{(int)font}")?.All<Picture>()
                ?? [];
        return masks;
    }

    /// <param name="isUpsideDown">The number stands on its head, so its digits follow each other the other way round.</param>
    void SetupNumbers(int number, bool isUpsideDown, Color[] colors, int centerX, int bottomRow, List<Picture> masks)
    {
        int[] digits = number < 10 ? [number] : isUpsideDown ? [number % 10, number / 10] : [number / 10, number % 10];
        var x = Scaled(centerX) - digits.Length * Scaled(CellWidth) / 2;
        foreach (var digit in digits)
        {
            if (digit >= masks.Count)
            {
                Log.Error($"There is no digit {digit} for the number of \"{jerseyTexture.Name}\".");
                return;
            }
            WriteMask(jerseyTexture.Width > JerseySize
                ? masks[digit].HighResolution ?? masks[digit]
                : masks[digit], isUpsideDown, colors, x, Scaled(bottomRow));
            x += Scaled(CellWidth);
        }
        jerseyTexture.Apply();
    }

    /// <summary>Green marks the outer outline, else blue the inner one, else red the fill. A missing color is the fill's.</summary>
    void WriteMask(Picture mask, bool isUpsideDown, Color[] colors, int startX, int startY)
    {
        var paints = Array.ConvertAll(colors, ToPixel);
        for (var i = 0; i < mask.Pixels.Length; i++)
        {
            var mark = mask.Pixels[isUpsideDown ? mask.Pixels.Length - 1 - i : i];
            var region = mark.G != 0 ? 1 : mark.B != 0 ? 2 : mark.R != 0 ? 0 : -1;
            var (x, y) = (startX + i % mask.Width, startY + i / mask.Width);
            if (region >= 0 && x >= 0 && x < jerseyTexture.Width && y < jerseyTexture.Height)
                jerseyTexture[x, y] = paints[region < paints.Length ? region : 0];
        }
    }

    int Scaled(int design) => (int)MathF.Round(design * (float)jerseyTexture.Width / DesignSize);

    /// <summary>Colors written as whole numbers come out exactly; of others the fraction is dropped.</summary>
    static Pixel ToPixel(Color color) => new(ToByte(color.R), ToByte(color.G), ToByte(color.B));

    static byte ToByte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255 + .001f);
}
