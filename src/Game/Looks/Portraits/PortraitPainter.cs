using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Draws head and shoulders on a clear ground. The shirt is a shade that lets the ground through, so on a club's colour the man
/// wears the club's colour.
/// </summary>
static class PortraitPainter
{
    const int Size = 320;
    const int GlassesEvery = 4;
    const int CapEvery = 5;

    static readonly Color[] skins =
        [Color.Of(244, 208, 178), Color.Of(226, 180, 142), Color.Of(196, 142, 102), Color.Of(154, 104, 70), Color.Of(112, 72, 48),
            Color.Of(82, 52, 38)];

    /// <summary>The last ones go with light skin only.</summary>
    static readonly Color[] hairs = [Color.Of(32, 26, 24), Color.Of(48, 34, 27), Color.Of(78, 48, 29), Color.Of(134, 88, 46),
        Color.Of(186, 140, 78), Color.Of(122, 52, 26)];

    static readonly Color gray = Color.Of(196, 196, 194);
    static readonly Color eye = Color.Of(20, 22, 28);

    public static Picture Paint(Face face) => Picture.Draw(Size, Size, canvas =>
    {
        // Closer than the field of the outlines: the shoulders run out of the picture.
        canvas.Scale(Size / 84f);
        canvas.Translate(-8, -4);
        var skin = skins[face.Skin - 1];
        var shadow = Color.Lerp(skin, Color.Black, .22f);
        var hair = Color.Lerp(hairs[face.Variant % (face.Skin switch { < 3 => hairs.Length, 3 => 3, 4 => 2, _ => 1 })], gray,
            face.Age switch { 2 => .25f, 3 => .6f, 4 => .9f, _ => 0 });
        var (behind, front) = FaceShapes.Haircuts[face.Haircut];
        var isCoach = face.Age > 0;
        var hasCap = isCoach && face.Variant % CapEvery == 0;

        if (!hasCap)
            Fill(behind, Color.Lerp(hair, Color.Black, .12f));
        Fill(FaceShapes.Shoulders, Color.Black.WithAlpha(.25f));
        Fill(FaceShapes.ShouldersShade, Color.Black.WithAlpha(.2f));
        if (!isCoach)
            Fill(FaceShapes.Collar, Color.White.WithAlpha(.85f));
        canvas.Scale(.94f + face.Variant % 5 * .035f, 1, 50, 0);
        Fill(FaceShapes.Neck, shadow);
        if (isCoach)
            Fill(FaceShapes.PoloCollar, Color.White.WithAlpha(.92f));
        Fill(FaceShapes.Ears, shadow);
        Fill(FaceShapes.Head, skin);
        Fill(FaceShapes.HeadShade, Color.Lerp(skin, shadow, .35f));
        if (face.Age > 2)
            Fill(FaceShapes.Wrinkles, Color.Lerp(skin, shadow, .8f));
        Fill(FaceShapes.Beards[face.Beard], face.Beard == FaceShapes.Stubble ? Color.Lerp(skin, hair, .3f) : hair);
        Fill(FaceShapes.Mouths[face.Variant % FaceShapes.Mouths.Length], Color.Lerp(shadow, Color.Of(120, 40, 40), .4f));
        Fill(FaceShapes.Nose, shadow);
        Fill(FaceShapes.Brows[face.Variant / 2 % FaceShapes.Brows.Length], hair);
        Dot(42);
        Dot(58);
        if (hasCap)
            Fill(FaceShapes.Cap, Color.Lerp(Palette.DarkBlue, Color.White, .12f));
        else
            Fill(front, hair);
        if (isCoach && face.Variant % GlassesEvery == 1)
            Fill(FaceShapes.Glasses, eye);

        void Dot(float x)
        {
            using var white = Brush(Color.Lerp(skin, Color.White, .75f));
            canvas.DrawOval(x, 43.7f, 2.9f, 1.8f, white);
            using var pupil = Brush(eye);
            canvas.DrawCircle(x, 43.7f, 1.7f, pupil);
        }

        void Fill(string outline, Color color)
        {
            if (outline == "")
                return;
            using var path = SKPath.ParseSvgPathData(outline);
            path.FillType = SKPathFillType.EvenOdd;
            using var paint = Brush(color);
            canvas.DrawPath(path, paint);
        }
    });

    static SKPaint Brush(Color color)
    {
        var (r, g, b, a) = color.ToPixel();
        return new() { Color = new(r, g, b, a), IsAntialias = true };
    }
}
