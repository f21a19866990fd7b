using SkiaSharp;

namespace ZentrikFootball;

/// <summary>Black and white stripes for those who watch over the rules, laid out like jerseys and pants.</summary>
static class OfficialClothes
{
    public static Picture PaintShirt() => Picture.Draw(JerseyLayout.Side, JerseyLayout.Side, static canvas =>
    {
        canvas.Clear(new(0xffe8e8e8));
        for (var x = 4f; x < 144; x += 15)
            canvas.FillBox(new(0xff1a1a1c), x, 0, 7.5f, JerseyLayout.Side);
        var sleeve = JerseyLayout.Sleeve;
        for (var x = sleeve.Left; x < sleeve.Right; x += 14)
            canvas.FillBox(new(0xff1a1a1c), x, sleeve.Top, 7, sleeve.Height);
        canvas.FillBox(new(0xff1a1a1c), JerseyLayout.Collar.Left, JerseyLayout.Collar.Top, JerseyLayout.Collar.Width, JerseyLayout.Collar.Height);
    });

    /// <summary>Trousers reach down to the shoe, whose sole is white.</summary>
    public static Picture PaintTrousers() => Picture.Draw(64, 128, static canvas =>
    {
        canvas.Clear(new(0xff222226));
        canvas.FillBox(new(0xffe0e0e0), 0, 126, 64, 2);
    });
}
