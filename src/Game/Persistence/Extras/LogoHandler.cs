namespace ZentrikFootball;

/// <summary>Makes a logo ready to be painted on the field.</summary>
public sealed class LogoHandler
{
    readonly Picture modifiedLogo;

    /// <param name="logoWidth">With a height, the new size; else the logo is scaled.</param>
    /// <param name="rotateLogoDegrees">Counter-clockwise, in multiples of 90.</param>
    public LogoHandler(
        Picture logo, int logoWidth, int logoHeight, float logoScale, int rotateLogoDegrees, int logoCenterX, int logoCenterY)
    {
        // The source logo is shared.
        modifiedLogo = logo.Copy();
        if (logoWidth > 0 && logoHeight > 0)
            modifiedLogo.Resize(logoWidth, logoHeight);
        else if (logoScale != 1)
            modifiedLogo.Resize((int)(logo.Width * logoScale), (int)(logo.Height * logoScale));
        modifiedLogo.Rotate(-rotateLogoDegrees / 90);
        this.logoCenterX = logoCenterX;
        this.logoCenterY = logoCenterY;
    }

    public int logoCenterX { get; }

    public int logoCenterY { get; }

    public Picture GetTexture() => modifiedLogo;
}
