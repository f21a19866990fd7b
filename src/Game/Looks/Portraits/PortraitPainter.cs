using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Draws head and shoulders on a transparent background. The shirt is translucent, so on a club's color the player
/// wears the club's color.
/// </summary>
sealed class PortraitPainter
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

    readonly SKCanvas canvas;
    readonly Face face;
    readonly Color skin, shadow, hair;

    PortraitPainter(SKCanvas canvas, Face face)
    {
        this.canvas = canvas;
        this.face = face;
        skin = skins[face.Skin - 1];
        shadow = Color.Lerp(skin, Color.Black, .22f);
        var hairChoices = face.Skin switch { < 3 => hairs.Length, 3 => 3, 4 => 2, _ => 1 };
        var grayness = face.Age switch { 2 => .25f, 3 => .6f, 4 => .9f, _ => 0 };
        hair = Color.Lerp(hairs[face.Variant % hairChoices], gray, grayness);
    }

    bool IsCoach => face.Age > 0;
    bool HasCap => IsCoach && face.Variant % CapEvery == 0;

    public static Picture Paint(Face face) => Picture.Draw(Size, Size, canvas => new PortraitPainter(canvas, face).Paint());

    void Paint()
    {
        // Closer than the field of the outlines: the shoulders run out of the picture.
        canvas.Scale(Size / 84f);
        canvas.Translate(-8, -4);
        if (!HasCap)
            Fill(FaceShapes.Haircuts[face.Haircut].Behind, Color.Lerp(hair, Color.Black, .12f));
        PaintShirt();

        var headWidth = .94f + face.Variant % 5 * .035f;
        canvas.Scale(headWidth, 1, 50, 0);
        PaintHead();
        PaintFeatures();
        if (HasCap)
            Fill(FaceShapes.Cap, Color.Lerp(Palette.DarkBlue, Color.White, .12f));
        else
            Fill(FaceShapes.Haircuts[face.Haircut].Front, hair);
        if (IsCoach && face.Variant % GlassesEvery == 1)
            Fill(FaceShapes.Glasses, eye);
    }

    void PaintShirt()
    {
        Fill(FaceShapes.Shoulders, Color.Black.WithAlpha(.25f));
        Fill(FaceShapes.ShouldersShade, Color.Black.WithAlpha(.2f));
        if (!IsCoach)
            Fill(FaceShapes.Collar, Color.White.WithAlpha(.85f));
    }

    void PaintHead()
    {
        Fill(FaceShapes.Neck, shadow);
        if (IsCoach)
            Fill(FaceShapes.PoloCollar, Color.White.WithAlpha(.92f));
        Fill(FaceShapes.Ears, shadow);
        Fill(FaceShapes.Head, skin);
        Fill(FaceShapes.HeadShade, Color.Lerp(skin, shadow, .35f));
    }

    void PaintFeatures()
    {
        if (face.Age > 2)
            Fill(FaceShapes.Wrinkles, Color.Lerp(skin, shadow, .8f));
        Fill(FaceShapes.Beards[face.Beard], face.Beard == FaceShapes.Stubble ? Color.Lerp(skin, hair, .3f) : hair);
        Fill(FaceShapes.Mouths[face.Variant % FaceShapes.Mouths.Length], Color.Lerp(shadow, Color.Of(120, 40, 40), .4f));
        Fill(FaceShapes.Nose, shadow);
        Fill(FaceShapes.Brows[face.Variant / 2 % FaceShapes.Brows.Length], hair);
        PaintEye(42);
        PaintEye(58);
    }

    void PaintEye(float x)
    {
        const float Y = 43.7f;
        canvas.FillOval(Color.Lerp(skin, Color.White, .75f).ToSkia(), x, Y, 2.9f, 1.8f);
        canvas.FillCircle(eye.ToSkia(), x, Y, 1.7f);
    }

    void Fill(string outline, Color color)
    {
        if (outline == "")
            return;
        using var path = SKPath.ParseSvgPathData(outline);
        path.FillType = SKPathFillType.EvenOdd;
        using var paint = Shapes.FillPaint(color.ToSkia());
        canvas.DrawPath(path, paint);
    }
}
