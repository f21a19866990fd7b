namespace Engine;

/// <summary>Bars and rings. The window sets their color and fill amount.</summary>
public sealed partial class Layout
{
    const float FillDuration = .3f;

    /// <summary>A slanted bar in its track; its fill amount is the value.</summary>
    public Image Bar(float x, float centerY, float width, float height = 10, Color? color = null)
    {
        Slant(x, centerY - height / 2, width, height, Palette.DarkBlue);
        var bar = Slant(x, centerY - height / 2, width, height, color ?? Palette.BrightBlue);
        bar.Fill = FillMode.FromLeft;
        bar.FillDuration = FillDuration;
        return bar;
    }

    /// <summary>A ring that fills clockwise.</summary>
    public Image Ring(float x, float y, float size, Color? color = null)
    {
        var track = Fill(x, y, size, size, Palette.DarkBlue);
        track.Fill = FillMode.Ring;
        var ring = Fill(x, y, size, size, color ?? Palette.BrightBlue);
        ring.Fill = FillMode.Ring;
        ring.FillDuration = FillDuration;
        return ring;
    }
}
