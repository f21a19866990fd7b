using System;

namespace ZentrikFootball;

/// <summary>Draws the pictures of the clubs, such as <c>teams/team_4/large_logo</c>, when they are first asked for.</summary>
public sealed class TeamArt(Assets assets) : IAssetSource
{
    const string Teams = "teams/";

    static readonly Dictionary<string, int> logoSizes = new()
        { ["tiny_logo"] = 64, ["medium_logo"] = 256, ["small_logo"] = 512, ["large_logo"] = 1024 };

    public bool HasFolder(string folder) => false;

    public IEnumerable<string> Names(string folder, Type kind) =>
        (kind == typeof(Picture) || kind == typeof(Sprite)) && folder.StartsWith(Teams, StringComparison.Ordinal) ? logoSizes.Keys : [];

    public object? Load(string path, Type kind)
    {
        var cut = path.LastIndexOf('/');
        if (!path.StartsWith(Teams, StringComparison.Ordinal) || !logoSizes.TryGetValue(path[(cut + 1)..], out var size))
            return null;
        if (kind == typeof(Sprite))
            return assets.Get<Picture>(path) is { } picture ? new Sprite(picture) : null;
        if (kind != typeof(Picture) || !assets.Has<string>(path[..cut] + "/logo"))
            return null;
        var logo = new VectorDrawing(assets.Get<string>(path[..cut] + "/logo")!);
        return Picture.Draw(size, size, canvas => logo.Draw(canvas, new(0, 0, size, size)));
    }
}
