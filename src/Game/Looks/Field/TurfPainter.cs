using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Paints how a field is mown and worn, from above with its length across: 147 by 73 yards round midfield, so 7 pixels per yard.
/// </summary>
static class TurfPainter
{
    public static readonly string[] Patterns = ["stripes", "wide", "checks", "plain", "late"];

    const int Width = 1024, Height = 512;
    const float Yard = Width / 146.7f;

    // Light thrown back by the two ways that the blades lean, as screen colors.
    static readonly SKColor dark = new(58, 78, 43), light = new(81, 100, 53);

    /// <param name="pattern">
    /// "stripes" every five yards, "wide" ones every ten, "checks", "plain", or "late" for a worn field in autumn.
    /// </param>
    public static Picture Paint(string pattern) => Picture.Draw(Width, Height, canvas =>
    {
        canvas.Clear(pattern == "late" ? new(86, 92, 52) : Lerp(dark, light, .45f));
        var step = pattern == "wide" ? 10 : 5;
        for (var yards = -75; yards < 75; yards += step)
        {
            var isLight = (yards / step & 1) == 0;
            switch (pattern)
            {
                case "stripes" or "wide":
                    Fill(canvas, yards, -37, step, 74, isLight ? light : dark);
                    break;
                case "checks":
                    for (var across = -40; across < 40; across += 5)
                        Fill(canvas, yards, across, 5, 5, isLight == ((across / 5 & 1) == 0) ? light : dark);
                    break;
                case "late":
                    Fill(canvas, yards, -37, step, 74, isLight ? new(92, 96, 54) : new(74, 84, 46));
                    break;
            }
        }
        if (pattern == "late")
            AddWear(canvas);
    });

    /// <summary>Between the hash marks the ground shows.</summary>
    static void AddWear(SKCanvas canvas)
    {
        using var paint =
            new SKPaint { Color = new(112, 92, 58, 16), IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6) };
        var random = new Rng(17);
        for (var i = 0; i < 130; i++)
        {
            var (x, y) = (random.Float(-46, 46), random.Float(-6, 6) + random.Float(-5, 5));
            canvas.DrawOval(Width / 2f + x * Yard, Height / 2f + y * Yard, random.Float(2, 7) * Yard, random.Float(1, 3.5f) * Yard, paint);
        }
    }

    static void Fill(SKCanvas canvas, float x, float y, float width, float height, SKColor color) =>
        canvas.FillBox(color, Width / 2f + x * Yard, Height / 2f + y * Yard, width * Yard, height * Yard);

    static SKColor Lerp(SKColor a, SKColor b, float t) => new(
        (byte)float.Lerp(a.Red, b.Red, t), (byte)float.Lerp(a.Green, b.Green, t), (byte)float.Lerp(a.Blue, b.Blue, t));
}
