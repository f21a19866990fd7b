using SkiaSharp;

namespace ZentrikFootball;

/// <summary>The program's icon: the first letter of its name with the three stripes of the logo.</summary>
public static class GameIcon
{
    /// <summary>The drawing's own units.</summary>
    const float Side = 64;

    const float Margin = 11;

    /// <summary>In pixels. The stripes of a smaller icon would blur into one.</summary>
    const int SmallestWithStripes = 32;

    /// <param name="size">Width and height in pixels.</param>
    public static Picture Draw(int size) => Picture.Draw(size, size, canvas =>
    {
        canvas.Scale(size / Side);
        using (var plate = Shapes.FillPaint(Palette.BrightBlue.ToSkia()))
            canvas.DrawRoundRect(0, 0, Side, Side, Margin, Margin, plate);
        var hasStripes = size >= SmallestWithStripes;
        for (var i = 0; i < 3 && hasStripes; i++)
            DrawStripe(canvas, 4.5f + i * 7.5f, Color.Lerp(Palette.MediumBlue, Palette.BrightBlue, i * .3f));
        canvas.DrawSign("Z", FontFace.Display, Side - 2 * Margin, hasStripes ? 43 : Side / 2, Side / 2, Side, SKColors.White);
    });

    static void DrawStripe(SKCanvas canvas, float left, Color color)
    {
        const float Width = 4.5f, Lean = (Side - 2 * Margin) * Measures.Slope;
        canvas.FillShape(color.ToSkia(), new(left + Lean, Margin), new(left + Lean + Width, Margin),
            new(left + Width, Side - Margin), new(left, Side - Margin));
    }
}
