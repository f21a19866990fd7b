using SkiaSharp;

namespace Engine;

/// <summary>
/// Renders the interface and reports texts that are too small, truncated, or too low in contrast with what lies behind them.
/// </summary>
public static class LegibilityAudit
{
    const float MinSize = 16;
    const float LargeSize = 28;

    public static List<string> Run(World world, int width, int height)
    {
        var findings = new List<string>();
        var window = SKRect.Create(width, height);
        var list = new WidgetList();
        using var painter = new WidgetPainter();
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(Palette.DarkBlue.ToSkia());
        list.Read(world.System<WidgetHost>().Layers, new(width, height));
        for (var i = 0; i < list.Items.Length; i++)
        {
            if (list.Items[i].Widget is Label { Text.Length: > 0 } label)
                Check(label, list.Items[i], bitmap, findings);
            painter.Draw(list.Items.Slice(i, 1), canvas, world.Clock.RealTime, window, window);
        }
        return findings;
    }

    static void Check(Label label, in WidgetItem item, SKBitmap behind, List<string> findings)
    {
        var (style, area, isTruncated) = label.Measure();
        if (style.Size < MinSize)
            findings.Add($"{label} is too small ({style.Size:0.#}): {label.Text}");
        if (isTruncated)
            findings.Add($"{label} is cut short: {label.Text}");
        var ink = Palette.Readable(item.IsDisabled ? Palette.MediumGray : label.Color, item.Background);
        var worst = LowestContrast(ink, SKRect.Intersect(WidgetItem.Map(area, item.ToPixels), item.Clip), behind);
        if (worst < (style.Size >= LargeSize ? 3 : 4.4f))
            findings.Add($"{label} is faint ({worst:0.0} to 1): {label.Text}");
    }

    static float LowestContrast(Color ink, SKRect pixels, SKBitmap behind)
    {
        var worst = float.MaxValue;
        for (var column = 0; column <= 6; column++)
            for (var row = 0; row <= 2; row++)
            {
                var x = (int)(pixels.Left + pixels.Width * column / 6);
                var y = (int)(pixels.Top + pixels.Height * row / 2);
                if (x < 0 || y < 0 || x >= behind.Width || y >= behind.Height)
                    continue;
                var seen = behind.GetPixel(x, y);
                worst = MathF.Min(worst, Palette.Contrast(ink, Color.Of(seen.Red, seen.Green, seen.Blue)));
            }
        return worst;
    }
}
