using SkiaSharp;

namespace ZentrikFootball.Workbench;

sealed class NumberFontsPicture : IPictureKind
{
    const int Columns = 5, CellWidth = 330, CellHeight = 74;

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
                        mask.Pixels[i] = mask.Pixels[i] switch
                            { { G: > 0 } => new(20, 20, 30), { B: > 0 } => new(255, 123, 82), { R: > 0 } => new(255, 255, 255),
                                _ => Pixel.Clear };
                    using var image = mask.ToSkia();
                    canvas.DrawImage(image, new SKRect(0, 0, 60, 60) with { Left = Left(font, digit), Right = Left(font, digit) + 60,
                        Top = Top(font), Bottom = Top(font) + 60 },
                        SKSamplingOptions.Default);
                }
        });
    }

    static float Left(FontType font, int digit) => (int)font % Columns * CellWidth + digit * 31.5f - 8;

    static float Top(FontType font) => (int)font / Columns * CellHeight + 6;
}
