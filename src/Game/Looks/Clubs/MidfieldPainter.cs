using SkiaSharp;

namespace ZentrikFootball;

/// <summary>Paints a club's badge at midfield: its logo on a disc in its colors.</summary>
static class MidfieldPainter
{
    const int Size = 512, Center = Size / 2, LogoSize = 330;

    public static Picture Paint(Picture? logo, SKColor first, SKColor second) => Picture.Draw(Size, Size, canvas =>
    {
        canvas.FillCircle(SKColors.White, Center, Center, 250);
        canvas.FillCircle(first, Center, Center, 236);
        using var ring = Shapes.StrokePaint(second, 8);
        canvas.DrawCircle(Center, Center, 218, ring);
        if (logo is null)
            return;
        using var image = logo.ToSkia();
        var area = SKRect.Create(Center - LogoSize / 2, Center - LogoSize / 2, LogoSize, LogoSize);
        canvas.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    });
}
