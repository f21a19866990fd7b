using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>A ball on the turf of a full stadium in the evening, drawn flat.</summary>
static class EveningStadium
{
    const float Horizon = 400;

    /// <summary>Pixels below the horizon of a line one yard ahead.</summary>
    const float Depth = 1500;

    static readonly Color turf = Color.Of(30, 88, 46);
    static readonly Color chalk = Color.Of(214, 226, 216);
    static readonly SKPath hull = SKPath.ParseSvgPathData(
        "M-100 0 C-72 -50 -30 -61 0 -61 C30 -61 72 -50 100 0 C72 50 30 61 0 61 C-30 61 -72 50 -100 0 Z");
    static readonly SKPath stripes = SKPath.ParseSvgPathData("M-62 -60 Q-78 0 -62 60 M62 -60 Q78 0 62 60");
    static readonly SKPath seam = SKPath.ParseSvgPathData("M-100 0 C-60 -30 60 -30 100 0");
    static readonly SKPath laces = SKPath.ParseSvgPathData(
        "M-34 -21.5 Q0 -25 34 -21.5 M-30 -31 L-31 -13 M-20 -32 L-21 -14 M-10 -33 L-10 -15 M0 -33 L0 -15 "
        + "M10 -33 L10 -15 M20 -32 L21 -14 M30 -31 L31 -13");

    public static void Draw(Painter painter, SKRect area)
    {
        var all = painter.ToEdges(area);
        painter.Gradient(all with { Bottom = Horizon }, Color.Of(8, 12, 22), Color.Of(26, 42, 66));
        DrawStands(painter, all);
        foreach (var x in new[] { 860, 1120, 1380 })
            DrawFloodlight(painter, x, 108);
        DrawTurf(painter, all);
        DrawBall(painter, 1160, 600, 230);
    }

    static void DrawStands(Painter painter, SKRect all)
    {
        painter.Gradient(all with { Top = 236, Bottom = Horizon }, Color.Of(14, 20, 32), Color.Of(26, 36, 52));
        Color[] shirts = [Color.Of(198, 172, 84), Color.Of(64, 92, 160), Color.Of(170, 176, 188), Color.Of(150, 54, 62)];
        var rng = new Rng(7);
        using var dots = new SKPaint { StrokeWidth = 4.5f, StrokeCap = SKStrokeCap.Round, IsAntialias = true };
        foreach (var shirt in shirts)
        {
            var seats = new SKPoint[1500];
            for (var i = 0; i < seats.Length; i++)
                seats[i] = new(all.Left + rng.Int(0, (int)(all.Width / 6)) * 6, 246 + rng.Int(0, 17) * 8 + rng.Float(-1, 1));
            var pixel = Color.Lerp(Color.Of(20, 28, 42), shirt, .42f).ToPixel();
            dots.Color = new(pixel.R, pixel.G, pixel.B);
            painter.Canvas.DrawPoints(SKPointMode.Points, seats, dots);
        }
        painter.Gradient(all with { Top = 236, Bottom = 300 }, Color.Of(14, 20, 32), Color.Of(14, 20, 32).WithAlpha(0));
        painter.Fill(all with { Top = Horizon - 16, Bottom = Horizon + 1 }, Palette.MediumBlue, 0);
    }

    static void DrawFloodlight(Painter painter, float x, float y)
    {
        painter.Fill(SKRect.Create(x - 4, y + 20, 8, 120), Color.Of(24, 34, 48), 0);
        painter.Glow(x, y, 260, Color.Of(170, 205, 255, 130));
        for (var lamp = 0; lamp < 15; lamp++)
            painter.Disc(x - 44 + lamp % 5 * 22, y - 22 + lamp / 5 * 22, 8.5f, Color.Of(244, 249, 255));
    }

    static void DrawTurf(Painter painter, SKRect all)
    {
        for (var yard = 50; yard > 0; yard -= 5)
        {
            var shade = yard / 5 % 2 == 0 ? turf : Color.Lerp(turf, Color.White, .05f);
            painter.Fill(all with { Top = Row(yard), Bottom = yard == 5 ? all.Bottom : Row(yard - 5) }, shade, 0);
        }
        for (var yard = 50; yard > 1; yard--)
        {
            var thickness = MathF.Max(1, Depth / (yard * yard) * .16f);
            if (yard % 5 == 0)
                painter.Fill(SKRect.Create(all.Left, Row(yard), all.Width, thickness), chalk, 0);
            else
                foreach (var side in new[] { -3.1f, 3.1f })
                    painter.Fill(SKRect.Create(1160 + (side - .35f) * Depth / yard * .62f, Row(yard), Depth / yard * .43f, thickness),
                        chalk, 0);
        }
        painter.Gradient(all with { Top = Horizon, Bottom = Horizon + 120 }, Palette.DarkBlue.WithAlpha(.55f),
            Palette.DarkBlue.WithAlpha(0));

        static float Row(float yard) => Horizon + Depth / yard - Depth / 50;
    }

    static void DrawBall(Painter painter, float x, float y, float half)
    {
        painter.Oval(new(x - half * .92f, y + half * .44f, x + half * .95f, y + half * .74f), Color.Black.WithAlpha(.42f));
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(-14);
        canvas.Scale(half / 100);
        painter.Clipped(hull, () =>
        {
            painter.Fill(new(-100, -62, 100, 62), Color.Of(52, 24, 16), 0);
            painter.Glow(-14, -34, 150, Color.Of(206, 116, 66));
            painter.Glow(-14, -34, 120, Color.Of(160, 84, 48, 160));
            painter.Stroke(stripes, Color.Of(228, 228, 222), 9);
            painter.Stroke(seam, Color.Of(60, 28, 18), 1.6f);
            painter.Gradient(new(-100, 0, 100, 62), Color.Black.WithAlpha(0), Color.Black.WithAlpha(.5f));
        });
        painter.Stroke(laces, Color.White, 4, SKStrokeCap.Round);
        canvas.Restore();
    }
}
