using SkiaSharp;

namespace ZentrikFootball;

/// <summary>The game's name with its three stripes.</summary>
static class GameMark
{
    public const float Width = 400;
    public const float Height = 132;

    /// <param name="shown">How far it has been wiped in from the left, 0 to 1.</param>
    public static void Draw(Painter painter, SKRect area, float shown = 1)
    {
        for (var i = 0; i < 3; i++)
        {
            var rise = Math.Clamp(shown * 3 - i * .4f, 0, 1) * Height;
            painter.Slant(SKRect.Create(area.Left + i * 24 + (Height - rise) * Measures.Slope * .5f, area.Top + (Height - rise) / 2,
                8 + rise * Measures.Slope, rise),
                Color.Lerp(Palette.BrightBlue, Palette.DarkBlue, i * .34f));
        }
        var edge = Math.Clamp(shown * 2 - .6f, 0, 1) * (Width + 60);
        if (edge == 0)
            return;
        painter.Clipped(SKRect.Create(area.Left + 90, area.Top - 20, edge, Height + 40), () =>
        {
            painter.Text("Zentrik", area.Left + 124, area.Top + 38, TextStyle.Hero, Color.White);
            painter.Text("Football", area.Left + 110, area.Top + 98, TextStyle.Hero,
                Palette.Readable(Palette.BrightBlue, Palette.DarkBlue));
        }, 0);
    }
}
