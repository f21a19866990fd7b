using SkiaSharp;

namespace ZentrikFootball;

/// <summary>Paints the yard numbers along one sideline, as they are read from there: 100 yards across, 2.5 up.</summary>
static class NumberPainter
{
    const int Width = 4096, Height = 128;
    const float Length = 100, Depth = 2.5f;

    public static Picture Paint() => Picture.Draw(Width, Height, static canvas =>
    {
        canvas.Clear(SKColors.Black);
        canvas.Scale(Width / Length, Height / Depth);
        for (var line = 10; line <= 90; line += 10)
        {
            canvas.Save();
            canvas.Translate(line, Depth / 2);
            PaintNumber(canvas, line);
            canvas.Restore();
        }
    });

    /// <summary>The digits stand apart, one on each side of the line; an arrow points to the nearer goal.</summary>
    static void PaintNumber(SKCanvas canvas, int line)
    {
        var yards = 50 - Math.Abs(line - 50);
        var letters = new BlockLetters(2, 1.3f, SKColors.White) { Stroke = 1.2f };
        letters.Draw(canvas, $"{yards / 10}", -.95f, 0);
        letters.Draw(canvas, "0", .95f, 0);
        if (yards == 50)
            return;
        var towardsGoal = line < 50 ? -1 : 1;
        canvas.FillShape(SKColors.White, new(towardsGoal * 1.85f, -.32f), new(towardsGoal * 2.5f, -.05f), new(towardsGoal * 1.85f, .22f));
    }
}
