using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Paints a jersey without its number. Parts: cloth, collar, yoke, flanks (width, color), shoulders, sleeves (bands down the arm: width,
/// color), cuffs, gloves (back, palm).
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
        canvas.FillBox(glove, JerseyLayout.BackOfHand);
        canvas.FillBox(piece.Color("gloves", glove.Darker(.55f), place: 1), JerseyLayout.Palm);
        canvas.FillBox(glove.Darker(.25f), JerseyLayout.BackOfHand with { Bottom = JerseyLayout.Row(JerseyLayout.GloveTop - 16) });
        canvas.FillBox(piece.Color("collar", cloth), JerseyLayout.Collar);
    });

    static void PaintTrunk(SKCanvas canvas, KitPiece piece, SKColor cloth)
    {
        if (piece.Has("yoke"))
        {
            // From the line between the shoulders up, where back and front meet.
            var yoke = piece.Color("yoke", cloth);
            canvas.FillBox(yoke, new(JerseyLayout.Back.Left, JerseyLayout.Row(121), JerseyLayout.Back.Right, JerseyLayout.Row(97)));
            canvas.FillBox(yoke, new(JerseyLayout.Front.Left, JerseyLayout.Row(134), JerseyLayout.Front.Right, JerseyLayout.Row(97)));
        }
        foreach (var (width, color) in piece.Stripes("flanks"))
        {
            var back = JerseyLayout.Back with { Top = JerseyLayout.Row(JerseyLayout.BackArmpit) };
            var front = JerseyLayout.Front with { Bottom = JerseyLayout.Row(JerseyLayout.FrontArmpit) };
            AddFlanks(canvas, back, JerseyLayout.BackX, JerseyLayout.BackWidth, width, color);
            AddFlanks(canvas, front, JerseyLayout.FrontX, JerseyLayout.FrontWidth, width, color);
        }
    }

    /// <summary>The trunk is about 19 cm wide to each side where front and back meet.</summary>
    static void AddFlanks(SKCanvas canvas, SKRect area, float middle, float pointsPerMetre, float width, SKColor color)
    {
        var inner = (.185f - width / 1000) * pointsPerMetre;
        canvas.FillBox(color, area with { Right = middle - inner });
        canvas.FillBox(color, area with { Left = middle + inner });
    }

    static void PaintSleeve(SKCanvas canvas, KitPiece piece, SKColor cloth)
    {
        var sleeve = JerseyLayout.Sleeve;
        canvas.FillBox(piece.Color("shoulders", cloth), sleeve);
        var top = JerseyLayout.Row(JerseyLayout.SleeveTop);
        foreach (var (width, color) in piece.Stripes("sleeves"))
        {
            var bottom = top + width / 1000 * JerseyLayout.SleeveLength;
            canvas.FillBox(color, sleeve with { Top = top, Bottom = bottom });
            top = bottom;
        }
        if (piece.Has("cuffs"))
            canvas.FillBox(piece.Color("cuffs", cloth), sleeve with { Top = JerseyLayout.Row(14) });
    }
}
