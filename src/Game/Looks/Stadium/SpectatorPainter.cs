using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Paints 32 spectators from the waist up, first from the front, below that from behind. The colors are not real ones: red is shirt,
/// green is skin and blue is hair, each with its own light and shade. The shader gives every seat colors of its own, so 32 figures make a
/// crowd of thousands.
/// </summary>
sealed class SpectatorPainter
{
    const int Width = 64, Height = 96, Columns = 16, Rows = 2;
    const int PaletteHeight = 64, PaletteField = 32;

    static readonly SKColor skin = new(0, 235, 0);
    static readonly SKColor shadedSkin = new(0, 185, 0);

    readonly SKCanvas canvas;
    readonly int figure;
    readonly bool isFromBehind;
    readonly SKColor shirt, sleeve, hair;
    readonly float center, face, halfWidth;
    readonly int gesture;

    SpectatorPainter(SKCanvas canvas, int figure, bool isFromBehind, Rng random)
    {
        this.canvas = canvas;
        this.figure = figure;
        this.isFromBehind = isFromBehind;
        var shirtLight = 190 + random.Int(0, 60);
        shirt = new((byte)shirtLight, 0, 0);
        sleeve = new((byte)(shirtLight * .72f), 0, 0);
        hair = new(0, 0, (byte)(120 + random.Int(0, 120)));
        center = 32 + random.Int(-4, 5);
        face = 28 + random.Int(-5, 7);
        halfWidth = 17 + random.Int(0, 5);
        gesture = random.Int(0, 7);
    }

    /// <summary>The whole crowd of a club: its colors are what most of it wears.</summary>
    public static Picture PaintAll(SKColor first, SKColor second) => Picture.Draw(
        Width * Columns, PaletteHeight + Height * Rows * 2, canvas =>
        {
            PaintShirtColors(canvas, first, second);
            canvas.Translate(0, PaletteHeight);
            PaintFigures(canvas, isFromBehind: false);
            canvas.Translate(0, Height * Rows);
            PaintFigures(canvas, isFromBehind: true);
        });

    static void PaintFigures(SKCanvas canvas, bool isFromBehind)
    {
        var random = new Rng(11); // the same people from both sides
        for (var figure = 0; figure < Columns * Rows; figure++)
        {
            canvas.Save();
            canvas.Translate(figure % Columns * Width, figure / Columns * Height);
            canvas.ClipRect(new(1, 0, Width - 1, Height)); // a gap, so that neighbours don't bleed into each other
            new SpectatorPainter(canvas, figure, isFromBehind, random).Paint();
            canvas.Restore();
        }
    }

    /// <summary>One of 32 fields for each color; how many fields a color has says how many people wear it.</summary>
    static void PaintShirtColors(SKCanvas canvas, SKColor first, SKColor second)
    {
        (SKColor Color, int Fields)[] shirts =
        [
            (first, 11), (second, 6), (new(216, 216, 216), 6), (first.Darker(.35f), 2), (new(62, 62, 68), 2), (new(140, 62, 56), 1),
            (new(96, 124, 170), 2), (new(134, 138, 138), 1), (new(198, 176, 140), 1),
        ];
        var field = 0;
        foreach (var (color, fields) in shirts)
        {
            canvas.FillBox(color, field * PaletteField, 0, fields * PaletteField, PaletteHeight / 2);
            field += fields;
        }
    }

    void Paint()
    {
        if (isFromBehind)
            PaintArms(); // of arms before the chest only the elbows are seen
        PaintTrunk();
        if (!isFromBehind)
            PaintArms();
        PaintHead();
    }

    void PaintTrunk()
    {
        var shoulder = face + 20;
        canvas.FillShape(shirt,
            new(center - halfWidth * .45f, face + 11), new(center + halfWidth * .45f, face + 11),
            new(center + halfWidth, shoulder), new(center + halfWidth * .9f, Height + 1),
            new(center - halfWidth * .9f, Height + 1), new(center - halfWidth, shoulder));
        canvas.FillBox(sleeve, center - halfWidth * .9f, 80, halfWidth * 1.8f, 17);
        if (figure % 4 == 1 && !isFromBehind)
            canvas.FillBox(new(0, 0, 150), center - halfWidth * .5f, face + 22, halfWidth, 14); // a print on the chest
    }

    void PaintArms()
    {
        float y = face + 22, left = center - halfWidth, right = center + halfWidth;
        switch (gesture)
        {
            case < 2: // both arms up
                Line(sleeve, left + 2, y, left - 2, face + 2);
                Line(skin, left - 2, face + 2, left + 3, face - 18);
                Line(sleeve, right - 2, y, right + 2, face + 2);
                Line(skin, right + 2, face + 2, right - 2, face - 19);
                break;
            case 2: // one arm up
                Line(sleeve, right - 2, y, right + 3, face);
                Line(skin, right + 3, face, right, face - 20);
                Line(shadedSkin, left + 2, y + 6, left + 4, y + 26, center, y + 30);
                break;
            case < 5: // clapping
                Line(sleeve, left + 2, y + 2, left, y + 20);
                Line(shadedSkin, left, y + 20, center - 2, y + 14);
                Line(sleeve, right - 2, y + 2, right, y + 20);
                Line(shadedSkin, right, y + 20, center + 2, y + 14);
                break;
            default: // arms down
                Line(sleeve, left + 3, y + 2, left + 2, y + 30);
                Line(sleeve, right - 3, y + 2, right - 2, y + 30);
                break;
        }
    }

    void PaintHead()
    {
        canvas.FillBox(shadedSkin, center - 4, face + 6, 8, 8); // neck
        if (figure % 3 == 0)
            Oval(face + 3, 12, 14, hair); // long hair, behind the face
        Oval(face, 9.5f, 12, isFromBehind ? hair : skin);

        var hasCap = figure % 5 == 2;
        canvas.Save();
        canvas.ClipRect(new(0, 0, Width, face - 3));
        Oval(face - 1, 11, 13, hasCap ? shirt : hair);
        canvas.Restore();
        if (isFromBehind)
            return;
        if (hasCap)
            canvas.FillBox(shirt, center - 11, face - 6, 22, 4);
        canvas.FillBox(shadedSkin, center - 5, face + 5, 10, 2); // mouth
        foreach (var eye in (float[])[-5.5f, 3])
            canvas.FillBox(new(0, 0, 140), center + eye, face - 1.5f, 2.5f, 2.5f);
    }

    void Oval(float y, float radiusX, float radiusY, SKColor color) => canvas.FillOval(color, center, y, radiusX, radiusY);

    /// <param name="points">x and y in turn.</param>
    void Line(SKColor color, params ReadOnlySpan<float> points)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(points[0], points[1]);
        for (var i = 2; i < points.Length; i += 2)
            builder.LineTo(points[i], points[i + 1]);
        using var path = builder.Detach();
        using var paint = Shapes.StrokePaint(color, 7.5f);
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        canvas.DrawPath(path, paint);
    }
}
