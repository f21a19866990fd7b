using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>
/// Pictures that every stadium has, drawn when they are first asked for: turf, video boards, clothes of those round the field.
/// </summary>
public sealed class StadiumArt : IAssetSource
{
    const string Turf = "fieldtextures", Boards = "jumbotron", Clothes = "clothes", Fans = "shared fan textures";

    static readonly Dictionary<string, Func<Picture>> clothes = new()
    {
        ["official shirt"] = PaintOfficialShirt,
        ["trousers"] = PaintTrousers,
    };

    /// <summary>Of fans who don't wear the club's, in colors that are also seen in the stands.</summary>
    static readonly Dictionary<string, SKColor> plainShirts = new()
    {
        ["white"] = new(0xffd8d8d8),
        ["sand"] = new(0xffc6b08c),
        ["denim"] = new(0xff607caa),
        ["charcoal"] = new(0xff3e3e44),
    };

    public bool HasFolder(string folder) => folder is Turf or Boards or Clothes or Fans;

    public IEnumerable<string> Names(string folder, Type kind) => kind != typeof(Picture) ? []
        : folder switch { Turf => TurfPainter.Patterns, Clothes => clothes.Keys, Fans => plainShirts.Keys, _ => [] };

    public object? Load(string path, Type kind)
    {
        if (kind != typeof(Picture) || path.Split('/') is not [var folder, var name])
            return null;
        return folder switch
        {
            Turf when TurfPainter.Patterns.Contains(name) => TurfPainter.Paint(name),
            Boards => SignPainter.PaintBoard(name.ToUpperInvariant()),
            Clothes => clothes.GetValueOrDefault(name)?.Invoke(),
            Fans when plainShirts.TryGetValue(name, out var color) => Picture.Draw(1, 1, canvas => canvas.Clear(color)),
            _ => null,
        };
    }

    /// <summary>Black and white stripes, laid out like a jersey.</summary>
    static Picture PaintOfficialShirt() => Picture.Draw(JerseyLayout.Side, JerseyLayout.Side, static canvas =>
    {
        SKColor black = new(0xff1a1a1c);
        canvas.Clear(new(0xffe8e8e8));
        for (var x = 4f; x < 144; x += 15)
            canvas.FillBox(black, x, 0, 7.5f, JerseyLayout.Side);
        var (sleeve, collar) = (JerseyLayout.Sleeve, JerseyLayout.Collar);
        for (var x = sleeve.Left; x < sleeve.Right; x += 14)
            canvas.FillBox(black, x, sleeve.Top, 7, sleeve.Height);
        canvas.FillBox(black, collar.Left, collar.Top, collar.Width, collar.Height);
    });

    /// <summary>They reach down to the shoe, whose sole is white.</summary>
    static Picture PaintTrousers() => Picture.Draw(64, 128, static canvas =>
    {
        canvas.Clear(new(0xff222226));
        canvas.FillBox(new(0xffe0e0e0), 0, 126, 64, 2);
    });
}
