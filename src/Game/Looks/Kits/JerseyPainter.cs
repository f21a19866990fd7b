using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Paints a jersey without its number. Parts: cloth, collar, yoke, flanks (width, colour), shoulders, sleeves (bands down the arm: width,
/// colour), cuffs, gloves (back, palm).
/// </summary>
static class JerseyPainter
{
    /// <summary>A finer one is four times as large.</summary>
    public static Picture Paint(KitPiece piece)
    {
        var jersey = Paint(piece, 1);
        jersey.OfferHighResolution(() => Paint(piece, 4));
        return jersey;
    }

    static Picture Paint(KitPiece piece, int scale) => Picture.Draw(JerseyLayout.Side * scale, JerseyLayout.Side * scale, canvas =>
    {
        canvas.Scale(scale);
        var cloth = piece.Color("cloth", SKColors.White);
        canvas.Clear(cloth);
        PaintTrunk(canvas, piece, cloth);
        PaintSleeve(canvas, piece, cloth);
        var glove = piece.Color("gloves", SKColors.White);
        Fill(canvas, JerseyLayout.BackOfHand, glove);
        Fill(canvas, JerseyLayout.Palm, piece.Color("gloves", Darker(glove, .55f), place: 1));
        Fill(canvas, JerseyLayout.BackOfHand with { Bottom = JerseyLayout.Row(JerseyLayout.GloveTop - 16) }, Darker(glove, .25f));
        Fill(canvas, JerseyLayout.Collar, piece.Color("collar", cloth));
    });

    static void PaintTrunk(SKCanvas canvas, KitPiece piece, SKColor cloth)
    {
        if (piece.Has("yoke"))
        {
            // From the line between the shoulders up, where back and front meet.
            var yoke = piece.Color("yoke", cloth);
            Fill(canvas, new(JerseyLayout.Back.Left, JerseyLayout.Row(121), JerseyLayout.Back.Right, JerseyLayout.Row(97)), yoke);
            Fill(canvas, new(JerseyLayout.Front.Left, JerseyLayout.Row(134), JerseyLayout.Front.Right, JerseyLayout.Row(97)), yoke);
        }
        foreach (var (width, color) in piece.Stripes("flanks"))
        {
            AddFlanks(canvas, JerseyLayout.Back, JerseyLayout.BackX, JerseyLayout.BackWidth, width, color);
            AddFlanks(canvas, JerseyLayout.Front, JerseyLayout.FrontX, JerseyLayout.FrontWidth, width, color);
        }
    }

    /// <summary>The trunk is about 19 cm wide to each side where front and back meet.</summary>
    static void AddFlanks(SKCanvas canvas, SKRect area, float middle, float pointsPerMetre, float width, SKColor color)
    {
        var inner = (.185f - width / 1000) * pointsPerMetre;
        Fill(canvas, area with { Right = middle - inner }, color);
        Fill(canvas, area with { Left = middle + inner }, color);
    }

    static void PaintSleeve(SKCanvas canvas, KitPiece piece, SKColor cloth)
    {
        var sleeve = JerseyLayout.Sleeve;
        Fill(canvas, sleeve, piece.Color("shoulders", cloth));
        var top = JerseyLayout.Row(JerseyLayout.SleeveTop);
        foreach (var (width, color) in piece.Stripes("sleeves"))
        {
            var bottom = top + width / 1000 * JerseyLayout.SleeveLength;
            Fill(canvas, sleeve with { Top = top, Bottom = bottom }, color);
            top = bottom;
        }
        if (piece.Has("cuffs"))
            Fill(canvas, sleeve with { Top = JerseyLayout.Row(14) }, piece.Color("cuffs", cloth));
    }

    static void Fill(SKCanvas canvas, SKRect area, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.DrawRect(area, paint);
    }

    static SKColor Darker(SKColor color, float part) =>
        new((byte)(color.Red * (1 - part)), (byte)(color.Green * (1 - part)), (byte)(color.Blue * (1 - part)));
}
