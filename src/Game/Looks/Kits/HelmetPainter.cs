using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Paints a helmet in a picture of 512 x 512 pixels, as the body's helmet shader reads it: below, its left and its right side as seen from
/// there; above them the band that runs from the brow (right) over the crown to the
/// nape; at the top the colors of face mask and chin strap.
/// Parts: shell, stripe (half widths from the middle, widest first), mask, strap, logo.
/// </summary>
static class HelmetPainter
{
    const int Side = 512;
    const float BandCenter = 300, BandPixelsPerMetre = 1060;

    /// <summary>Middle of the logo: behind the ear hole and above it. Pixels from the lower edge.</summary>
    const float LogoHeight = 122, LogoBack = 22, LogoSize = 112;

    public static Picture Paint(KitPiece piece, Picture? logo) => Picture.Draw(Side, Side, canvas =>
    {
        var shell = piece.Color("shell", SKColors.White);
        canvas.Clear(shell);
        foreach (var (half, color) in piece.Stripes("stripe"))
        {
            var reach = half / 1000 * BandPixelsPerMetre;
            canvas.FillBox(color, 0, Side - BandCenter - reach, Side, reach * 2);
        }
        canvas.FillBox(piece.Color("mask", shell), 0, 0, 128, 84);
        canvas.FillBox(piece.Color("strap", SKColors.White), 128, 0, 128, 84);
        if (piece.Has("logo") && logo is not null)
        {
            // Ahead is left on the left side and right on the right one, and logos look to the right.
            DrawLogo(canvas, logo, 384 - LogoBack);
            canvas.Scale(-1, 1, Side / 2f, 0);
            DrawLogo(canvas, logo, 384 - LogoBack);
        }
    });

    static void DrawLogo(SKCanvas canvas, Picture logo, float middle)
    {
        using var image = logo.ToSkia();
        canvas.DrawImage(image, new SKRect(
            middle - LogoSize / 2, Side - LogoHeight - LogoSize / 2, middle + LogoSize / 2, Side - LogoHeight + LogoSize / 2),
            SKSamplingOptions.Default);
    }
}
