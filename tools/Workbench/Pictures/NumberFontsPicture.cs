using SkiaSharp;

namespace ZentrikFootball.Workbench;

sealed class NumberFontsPicture : IPictureKind
{
    const int Columns = 5, CellWidth = 330, CellHeight = 74, DigitSize = 60;

    public string Name => "numbers";

    public string Usage => ": the digits of all number fonts, with both outlines";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        GameStart.Prepare(World.Current);
        var fonts = Enum.GetValues<FontType>();
        return Picture.Draw(Columns * CellWidth, (fonts.Length + Columns - 1) / Columns * CellHeight, canvas =>
        {
            canvas.Clear(new(0xff1f4e79));
            foreach (var font in fonts)
                for (var digit = 0; digit < 10; digit++)
                {
                    var mask = World.Current.Assets.Get<Picture>($"front_back_number_textures/{(int)font}/{digit}")!.Copy();
                    for (var i = 0; i < mask.Pixels.Length; i++)
                        mask.Pixels[i] = Colorize(mask.Pixels[i]);
                    var left = (int)font % Columns * CellWidth + digit * 31.5f - 8;
                    var top = (int)font / Columns * CellHeight + 6;
                    canvas.DrawCell(mask, SKRect.Create(left, top, DigitSize, DigitSize));
                }
        });
    }

    /// <summary>A digit is a mask: red marks its fill, green and blue its two outlines.</summary>
    static Pixel Colorize(Pixel mask) => mask switch
    {
        { G: > 0 } => new(20, 20, 30),
        { B: > 0 } => new(255, 123, 82),
        { R: > 0 } => Pixel.White,
        _ => Pixel.Clear,
    };
}
