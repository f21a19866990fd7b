using SkiaSharp;

namespace ZentrikFootball;

/// <summary>Signs on the wall round the field, the ribbon of lights on the upper deck, and what the video board shows by itself.</summary>
static class SignPainter
{
    static readonly SKColor paper = new(235, 235, 230), ink = new(20, 22, 26), night = new(8, 12, 26);

    static readonly string[] slogans = ["KICKOFF", "FAIR PLAY", "GET LOUD", "TOUCHDOWN", "STAND UP", "WELCOME"];

    /// <summary>Metres that the pictures of the wall's signs and of the ribbon cover.</summary>
    public const float WallLength = 40, RibbonLength = 34;

    /// <summary>Each pixel is twice as wide as high on the wall.</summary>
    public static Picture PaintWall(string city, string name, Color firstColor, Color secondColor) => Picture.Draw(2048, 128, canvas =>
    {
        const int Panel = 256;
        var (first, second) = (firstColor.ToSkia(), secondColor.ToSkia());
        SKColor[] grounds = [first, paper, second, ink, paper, first, second, ink];
        for (var i = 0; i < 8; i++)
        {
            var text = i switch { 1 => city, 5 => name, _ => slogans[i * 5 % slogans.Length] };
            canvas.FillBox(grounds[i], i * Panel, 0, Panel, 128);
            canvas.Save();
            canvas.Translate((i + .5f) * Panel, 64);
            canvas.Scale(.5f, 1);
            canvas.DrawSign(text, FontFace.Display, 62, 0, 0, Panel * 1.8f, grounds[i].IsLight() ? ink : SKColors.White);
            canvas.Restore();
        }
    });

    public static Picture PaintRibbon(string name, Color first, Color second) => Picture.Draw(2048, 128, canvas =>
    {
        const int Message = 512;
        string[] texts = [name, "DEFENSE", name, "GET LOUD"];
        canvas.Clear(night);
        for (var i = 0; i < texts.Length; i++)
        {
            canvas.DrawSign(texts[i], FontFace.Display, 74, (i + .5f) * Message + 8, 64, Message - 60, i % 2 == 0
                ? Bright(second.ToSkia())
                : SKColors.White);
            canvas.FillBox(Bright(first.ToSkia()), i * Message, 22, 14, 84);
        }
    });

    /// <summary>What a video board shows by itself: the name of its stadium over a field of lights.</summary>
    public static Picture PaintBoard(string name) => Picture.Draw(1024, 512, canvas =>
    {
        canvas.Clear(night);
        for (var x = -512; x < 1024; x += 96)
            canvas.FillShape(new(18, 40, 92), new(x, 512), new(x + 512, 0), new(x + 552, 0), new(x + 40, 512));
        canvas.FillBox(new(230, 180, 50), 0, 150, 1024, 8);
        canvas.FillBox(new(230, 180, 50), 0, 354, 1024, 8);
        canvas.FillBox(night, 0, 158, 1024, 196);
        canvas.DrawSign(name, FontFace.Display, 120, 512, 256, 940, SKColors.White);
    });

    /// <summary>Lamps can't show dark colors.</summary>
    static SKColor Bright(SKColor color)
    {
        var strongest = Math.Max(Math.Max(color.Red, color.Green), Math.Max(color.Blue, (byte)1));
        var gain = 235f / strongest;
        return new((byte)(color.Red * gain), (byte)(color.Green * gain), (byte)(color.Blue * gain));
    }
}
