using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>Paints a club's end zone: its name over a pattern. 53 yards wide and 10 deep, read from the field.</summary>
sealed class EndzonePainter
{
    const int Width = 1488, Height = 272, Border = 12, Rows = 6;

    readonly SKCanvas canvas;
    readonly SKColor color;

    EndzonePainter(SKCanvas canvas, SKColor color)
    {
        this.canvas = canvas;
        this.color = color;
    }

    public static Picture Paint(string name, EndzonePattern pattern, SKColor first, SKColor second) => Picture.Draw(Width, Height, canvas =>
    {
        canvas.Clear(first);
        new EndzonePainter(canvas, first.Darker(.3f)).PainterOf(pattern)();
        canvas.FillBox(second, 0, 0, Width, Border);
        canvas.FillBox(second, 0, Height - Border, Width, Border);

        var edge = second.IsLight() ? first.Darker(.6f) : second;
        if (!BlockLetters.CanWrite(name))
        {
            canvas.DrawSign(name, FontFace.Display, 178, Width / 2, Height / 2, 1340, SKColors.White, (edge, 10));
            return;
        }

        // Long names get narrower letters.
        var advance = MathF.Min(190, 1340f / name.Length);
        var letters = new BlockLetters(178, advance, SKColors.White)
        {
            Edge = edge,
            EdgeWidth = .42f,
            Width = MathF.Min(1, advance / 158),
        };
        letters.Draw(canvas, name, Width / 2, Height / 2);
    });

    /// <summary>The left edges of tiles of that width, with enough beyond both ends for slanted ones.</summary>
    static IEnumerable<float> Columns(int step)
    {
        for (var x = -step; x < Width + Height; x += step)
            yield return x;
    }

    Action PainterOf(EndzonePattern pattern) => pattern switch
    {
        EndzonePattern.Chevrons => PaintChevrons,
        EndzonePattern.Checkers => PaintCheckers,
        EndzonePattern.Waves => PaintWaves,
        EndzonePattern.Scales => PaintScales,
        EndzonePattern.Bricks => PaintBricks,
        EndzonePattern.Peaks => PaintPeaks,
        EndzonePattern.Rays => PaintRays,
        EndzonePattern.Plaid => PaintPlaid,
        EndzonePattern.Dots => PaintDots,
        EndzonePattern.Hoops => PaintHoops,
        EndzonePattern.Planks => PaintPlanks,
        _ => PaintStripes,
    };

    void PaintStripes()
    {
        foreach (var x in Columns(110))
            canvas.FillShape(color, new(x - Height, Height), new(x, 0), new(x + 55, 0), new(x + 55 - Height, Height));
    }

    void PaintChevrons()
    {
        const float Tip = Height / 2;
        foreach (var x in Columns(120))
            canvas.FillShape(color, new(x, 0), new(x + 60, 0), new(x + 130, Tip), new(x + 60, Height), new(x, Height), new(x + 70, Tip));
    }

    void PaintCheckers()
    {
        const int Side = Height / 4;
        foreach (var x in Columns(2 * Side))
            for (var row = 0; row < 4; row++)
                canvas.FillBox(color, x + row % 2 * Side, row * Side, Side, Side);
    }

    void PaintWaves()
    {
        using var paint = Shapes.StrokePaint(color, 20);
        for (var y = 30; y < Height + 40; y += 62)
        {
            using var builder = new SKPathBuilder();
            builder.MoveTo(-40, y);
            for (var x = -40; x < Width; x += 160)
            {
                builder.CubicTo(x + 40, y - 36, x + 70, y - 36, x + 80, y);
                builder.CubicTo(x + 90, y + 12, x + 130, y + 12, x + 160, y);
            }
            using var wave = builder.Detach();
            canvas.DrawPath(wave, paint);
        }
    }

    void PaintScales()
    {
        using var paint = Shapes.StrokePaint(color, 9);
        for (var row = 0; row < Rows; row++)
            foreach (var x in Columns(96))
                canvas.DrawArc(SKRect.Create(x + row % 2 * 48, Height - row * 48 - 72, 96, 96), 0, 180, false, paint);
    }

    void PaintBricks()
    {
        for (var row = 0; row < Rows; row++)
        {
            canvas.FillBox(color, 0, row * 46, Width, 7);
            foreach (var x in Columns(124))
                canvas.FillBox(color, x + row % 2 * 62, row * 46, 7, 46);
        }
    }

    void PaintPeaks()
    {
        foreach (var x in Columns(186))
        {
            canvas.FillShape(color, new(x, Height), new(x + 93, 40), new(x + 186, Height));
            canvas.FillShape(color.Darker(.2f), new(x + 93, 40), new(x + 186, Height), new(x + 110, Height));
        }
    }

    void PaintRays()
    {
        const float Center = Width / 2f;
        for (var ray = -12; ray <= 12; ray += 2)
            canvas.FillShape(color, new(Center, Height * 1.6f), new(Center + ray * 150 - 70, -40), new(Center + ray * 150 + 70, -40));
    }

    void PaintPlaid()
    {
        var dark = color.Darker(.25f);
        foreach (var x in Columns(124))
        {
            canvas.FillBox(color, x, 0, 40, Height);
            canvas.FillBox(dark, x + 62, 0, 12, Height);
        }
        for (var y = 20; y < Height; y += 124)
        {
            canvas.FillBox(color.WithAlpha(170), 0, y, Width, 40);
            canvas.FillBox(dark.WithAlpha(170), 0, y + 62, Width, 12);
        }
    }

    void PaintDots()
    {
        for (var row = 0; row < Rows; row++)
            foreach (var x in Columns(70))
                canvas.FillCircle(color, x + row % 2 * 35, 16 + row * 48, 7 + row * 2.6f);
    }

    void PaintHoops()
    {
        for (var y = 34; y < Height; y += 68)
            canvas.FillBox(color, 0, y, Width, 34);
    }

    void PaintPlanks()
    {
        foreach (var x in Columns(84))
        {
            canvas.FillBox(color, x, 0, 8, Height);
            canvas.FillBox(color.WithAlpha(110), x + 8, 0, 30, Height);
        }
    }
}
