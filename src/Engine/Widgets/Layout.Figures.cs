namespace Engine;

/// <summary>Values shown as figures. Colour and amount are set by the window.</summary>
public sealed partial class Layout
{
    const float FillTime = .3f;

    /// <summary>A leaning bar in its track; its fill amount is the value.</summary>
    public Image Bar(float x, float middle, float width, float height = 10, Color? color = null)
    {
        Slant(x, middle - height / 2, width, height, Palette.DarkBlue);
        var bar = Slant(x, middle - height / 2, width, height, color ?? Palette.BrightBlue);
        (bar.Fill, bar.FillTime) = (FillMode.FromLeft, FillTime);
        return bar;
    }

    /// <summary>A ring that fills clockwise, such as a place in the league.</summary>
    public Image Ring(float x, float y, float size, Color? color = null)
    {
        var track = Fill(x, y, size, size, Palette.DarkBlue);
        track.Fill = FillMode.Ring;
        var ring = Fill(x, y, size, size, color ?? Palette.BrightBlue);
        (ring.Fill, ring.FillTime) = (FillMode.Ring, FillTime);
        return ring;
    }
}
