using System;

namespace ZentrikFootball;

/// <summary>
/// Draws what lies in the content as a vector drawing or a short text when it is first asked for: the logos of the clubs in four
/// sizes, the clothes of their supporters, the badges of coaches and the pictures of the franchise hub.
/// </summary>
public sealed class TeamArt(Assets assets) : IAssetSource
{
    const string Teams = "teams/", Badges = "badges/", Franchise = "franchise/";
    const int BadgeSize = 256, FranchiseSize = 384;

    static readonly Dictionary<string, int> logoSizes = new()
    {
        ["tiny_logo"] = 64,
        ["medium_logo"] = 256,
        ["small_logo"] = 512,
        ["large_logo"] = 1024,
    };

    public bool HasFolder(string folder) => false;

    public IEnumerable<string> Names(string folder, Type kind) => [];

    public object? Load(string path, Type kind)
    {
        if (kind != typeof(Picture))
            return null;
        var cut = path.LastIndexOf('/') + 1;
        var (folder, name) = (path[..cut], path[cut..]);
        if (folder == Badges)
            return Draw(path, BadgeSize);
        if (folder == Franchise)
            return Draw(path, FranchiseSize);
        if (!folder.StartsWith(Teams, StringComparison.Ordinal))
            return null;
        return logoSizes.TryGetValue(name, out var size) ? Draw(folder + "logo", size)
            : name is "fan1" or "fan2" or "cheerleader" ? PaintClothes(folder, name) : null;
    }

    Picture? Draw(string path, int size)
    {
        if (!assets.Has<string>(path))
            return null;
        var drawing = new VectorDrawing(assets.Get<string>(path)!);
        return Picture.Draw(size, size, canvas => drawing.Draw(canvas, new(0, 0, size, size)));
    }

    /// <summary>Cut like a jersey, in the colors of the club.</summary>
    Picture? PaintClothes(string folder, string name)
    {
        if (!assets.Has<string>(folder + "TEAM"))
            return null;
        var team = TeamFile.Parse(assets.Get<string>(folder + "TEAM")!);
        var colors = $"color first {Hex(team.GetLogoBackground())}\ncolor second {Hex(team.GetLogoAlternate())}\n";
        var clothes = new KitFile(colors + assets.Get<string>("kits/supporters"));
        return JerseyPainter.Paint(clothes.Pieces.First(piece => piece.Name == name));

        static string Hex(Color color) => $"{(uint)color.ToSkia() & 0xffffff:x6}";
    }
}
