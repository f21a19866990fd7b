namespace Engine;

/// <summary>Values shown as figures. Colour and amount are set by the window.</summary>
public sealed partial class Layout
{
    const float FillDuration = .3f;

    /// <summary>A leaning bar in its track; its fill amount is the value.</summary>
    public Image Bar(float x, float centerY, float width, float height = 10, Color? color = null)
    {
        Slant(x, centerY - height / 2, width, height, Palette.DarkBlue);
        var bar = Slant(x, centerY - height / 2, width, height, color ?? Palette.BrightBlue);
        (bar.Fill, bar.FillDuration) = (FillMode.FromLeft, FillDuration);
        return bar;
    }

    /// <summary>A ring that fills clockwise, such as a place in the league.</summary>
    public Image Ring(float x, float y, float size, Color? color = null)
    {
        var track = Fill(x, y, size, size, Palette.DarkBlue);
        track.Fill = FillMode.Ring;
        var ring = Fill(x, y, size, size, color ?? Palette.BrightBlue);
        (ring.Fill, ring.FillDuration) = (FillMode.Ring, FillDuration);
        return ring;
    }
}
