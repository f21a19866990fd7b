using SkiaSharp;

namespace Engine;

/// <summary>
/// The glyph of a key or controller button. Face buttons show their position among the four, so they fit every make of
/// controller.
/// </summary>
public sealed record ControlGlyph(string Text)
{
    public static readonly ControlGlyph South = new("south");
    public static readonly ControlGlyph East = new("east");
    public static readonly ControlGlyph West = new("west");
    public static readonly ControlGlyph North = new("north");

    public const float Height = 28;

    static readonly (ControlGlyph Button, int X, int Y)[] face = [(South, 0, 1), (East, 1, 0), (West, -1, 0), (North, 0, -1)];

    /// <summary>Measured once: labels ask for it in every frame.</summary>
    public float Width { get; } = NamesFaceButton(Text) ? Height : MathF.Max(Height, TextStyle.Caption.WidthOf(Text) + 14);

    bool IsFaceButton => NamesFaceButton(Text);

    static bool NamesFaceButton(string text) => text is "south" or "east" or "west" or "north";

    public void Draw(Painter painter, float left, float centerY)
    {
        if (!IsFaceButton)
        {
            painter.Fill(SKRect.Create(left, centerY - Height / 2, Width, Height), Color.White);
            painter.Text(Text, left + Width / 2, centerY, TextStyle.Caption, Palette.DarkBlue, Align.Center);
            return;
        }
        var x = left + Height / 2;
        painter.Disc(x, centerY, Height / 2, Color.White);
        foreach (var (button, right, down) in face)
        {
            var isThis = button == this;
            painter.Disc(x + right * 7, centerY + down * 7, isThis ? 4.6f : 2.2f, isThis ? Palette.DarkBlue : Palette.LightGray);
        }
    }
}
