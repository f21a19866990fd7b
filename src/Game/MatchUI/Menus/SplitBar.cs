using SkiaSharp;

namespace ZentrikFootball;

/// <summary>A bar that shows the balance of two figures. Negative figures count as 0.</summary>
public sealed class SplitBar : Widget
{
    const float Seam = 2;

    (int Left, int Right) values;

    public Color LeftColor { get; set => Set(ref field, value); } = Palette.BrightBlue;

    public Color RightColor { get; set => Set(ref field, value); } = Palette.Orange;

    public void Show(int left, int right) => Set(ref values, (Math.Max(left, 0), Math.Max(right, 0)));

    protected override void Paint(Painter painter, SKRect area)
    {
        if (values is (0, 0))
        {
            painter.Fill(area, Palette.Line, 0);
            return;
        }
        var split = area.Width * values.Left / (values.Left + values.Right);
        if (values.Left > 0)
            painter.Slant(area with { Right = split - Seam }, LeftColor, left: false, right: values.Right > 0);
        if (values.Right > 0)
            painter.Slant(area with { Left = split }, RightColor, left: values.Left > 0, right: false);
    }
}
