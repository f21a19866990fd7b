using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Paints one leg from hip to sole, cut open along its inner side and spread out, and the shoe seen from the side; both legs look alike.
/// The body's pants shader reads it so: 256 pixels round the leg with the outer side in the middle and the front right of it, 512 pixels
/// for 1.06 m up. Parts: cloth, belt, stripe (half widths on the outer side, widest first), socks, hoops (from the knee down: width,
/// color), shoes (upper, sole, flash).
/// </summary>
static class PantsPainter
{
    const int Width = 256, Height = 512;
    const float PixelsPerMetre = Height / 1.06f;

    /// <summary>Heights in metres: where the hem ends on the sock, and where the picture changes to the shoe.</summary>
    const float Hem = .447f, ShoeTop = .136f;

    /// <summary>How far round the leg a pixel reaches, in millimetres at the thigh.</summary>
    const float MillimetresPerPixel = 2.5f;

    public static Picture Paint(KitPiece piece) => Picture.Draw(Width, Height, canvas =>
    {
        var cloth = piece.Color("cloth", SKColors.White);
        canvas.Clear(cloth);
        foreach (var (half, color) in piece.Stripes("stripe"))
            Fill(canvas, Width / 2f - half / MillimetresPerPixel, 1.0f, Width / 2f + half / MillimetresPerPixel, Hem, color);
        Fill(canvas, 0, 1.046f, Width, 1.012f, piece.Color("belt", new(0xff161616)));
        Fill(canvas, 214, 1.044f, 240, 1.014f, new(0xffb0b0b0)); // the buckle, in front of both halves

        var sock = piece.Color("socks", SKColors.White);
        Fill(canvas, 0, Hem, Width, ShoeTop, sock);
        var top = Hem - .02f;
        foreach (var (width, color) in piece.Stripes("hoops"))
        {
            Fill(canvas, 0, top, Width, top - width / 1000, color);
            top -= width / 1000;
        }
        PaintShoe(canvas, piece, sock);
    });

    /// <summary>The toe is at the right, 853 pixels per metre along the foot.</summary>
    static void PaintShoe(SKCanvas canvas, KitPiece piece, SKColor sock)
    {
        var upper = piece.Color("shoes", new(0xff202020));
        Fill(canvas, 0, ShoeTop, Width, 0, upper);
        Fill(canvas, 0, ShoeTop, Width, .114f, sock);
        canvas.FillShape(piece.Color("shoes", SKColors.White, place: 2), new(70, Row(.088f)), new(150, Row(.034f)), new(176, Row(.034f)),
            new(96, Row(.088f)));

        // Tongue with laces, toe cap, heel and the groove above the sole, so that a shoe of one color still looks made of parts.
        canvas.FillShape(upper.Darker(.28f), new(118, Row(.114f)), new(138, Row(.114f)), new(212, Row(.062f)), new(196, Row(.054f)));
        for (var i = 0; i < 5; i++)
            canvas.FillBox(new(0xffe4e4e4), 124 + i * 15, Row(.104f - i * .0095f), 9, 4);
        canvas.FillShape(upper.Darker(.16f), new(222, Row(.062f)), new(Width, Row(.045f)), new(Width, Row(.020f)), new(214, Row(.020f)));
        canvas.FillShape(upper.Darker(.16f), new(0, Row(.100f)), new(48, Row(.100f)), new(40, Row(.020f)), new(0, Row(.020f)));
        Fill(canvas, 0, .026f, Width, .020f, upper.Darker(.45f));
        Fill(canvas, 0, .020f, Width, 0, piece.Color("shoes", SKColors.White, place: 1));
    }

    static float Row(float height) => Height - height * PixelsPerMetre;

    static void Fill(SKCanvas canvas, float left, float top, float right, float bottom, SKColor color) =>
        canvas.FillBox(color, new SKRect(left, Row(top), right, Row(bottom)));
}
