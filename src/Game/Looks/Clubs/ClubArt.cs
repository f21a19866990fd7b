using System;

namespace ZentrikFootball;

/// <summary>
/// Pictures that are drawn from short texts when they are first asked for: digits of jersey numbers, the pieces of uniforms, and what
/// a club has in its stadium.
/// </summary>
public sealed class ClubArt(Assets assets) : IAssetSource
{
    const string Digits = "front_back_number_textures/", Uniforms = "teamuniforms/", Kits = "kits/", Teams = "teams/";

    readonly Dictionary<string, KitFile> kits = [];
    NumberStyle[]? numberStyles;

    /// <summary>The end zone of a club that the user has given another name. Null for all others.</summary>
    public static Picture? PaintRenamedEndzone(TeamCharacteristics club)
    {
        var team = club.GetTeamNumber();
        if (TeamAssetManager.IsMod(ref team))
            return null;
        var file = TeamResourcesManager.LoadTeamFile(team);
        if (file.GetName() == club.GetName())
            return null;
        file.SetName(club.GetName());
        return PaintEndzone(file);
    }

    public bool HasFolder(string folder) =>
        folder.StartsWith(Digits, StringComparison.Ordinal)
        || KitOf(folder) is not null;

    public IEnumerable<string> Names(string folder, Type kind)
    {
        if (kind != typeof(Picture))
            return [];
        if (folder.StartsWith(Digits, StringComparison.Ordinal))
            return Enumerable.Range(0, 10).Select(static digit => $"{digit}");
        return KitOf(folder)?.Pieces.Select(NameOf) ?? [];
    }

    public object? Load(string path, Type kind)
    {
        var cut = path.LastIndexOf('/');
        if (kind != typeof(Picture) || cut < 0)
            return null;
        var (folder, name) = (path[..cut], path[(cut + 1)..]);
        if (folder.StartsWith(Digits, StringComparison.Ordinal) && int.TryParse(folder[Digits.Length..], out var font)
            && int.TryParse(name, out var digit))
            return DigitPainter.Paint(NumberStyles[font], digit);
        if (folder.StartsWith(Teams, StringComparison.Ordinal))
            return PaintForStadium(folder, name);
        var piece = KitOf(folder)?.Pieces.FirstOrDefault(piece => NameOf(piece) == name);
        return piece is null ? null : Paint(piece, folder[Uniforms.Length..]);
    }

    Picture? PaintForStadium(string folder, string name)
    {
        if (name is not ("crowd" or "endzone" or "midfield") || !assets.Has<string>($"{folder}/TEAM"))
            return null;
        var team = TeamFile.Parse(assets.Get<string>($"{folder}/TEAM")!);
        var (first, second) = (team.GetLogoBackground().ToSkia(), team.GetLogoAlternate().ToSkia());
        return name switch
        {
            "crowd" => SpectatorPainter.PaintAll(first, second),
            "endzone" => PaintEndzone(team),
            _ => MidfieldPainter.Paint(LogoOf(folder), first, second),
        };
    }

    static Picture PaintEndzone(TeamFile team) => EndzonePainter.Paint(
        team.GetName().ToUpperInvariant(), PatternOf(team), team.GetLogoBackground().ToSkia(), team.GetLogoAlternate().ToSkia());

    static EndzonePattern PatternOf(TeamFile team) =>
        Enum.TryParse<EndzonePattern>(team.SafeLoadValue("EndzonePattern"), true, out var pattern) ? pattern : EndzonePattern.Stripes;

    Picture? LogoOf(string folder) => assets.Has<Picture>($"{folder}/small_logo") ? assets.Get<Picture>($"{folder}/small_logo") : null;

    NumberStyle[] NumberStyles => numberStyles ??= NumberStyle.ReadAll(assets.Get<string>("lettering/numbers") ?? "");

    Picture Paint(KitPiece piece, string team)
    {
        var picture = piece.Kind switch
        {
            "helmet" => HelmetPainter.Paint(piece, LogoOf(Teams + team)),
            "jersey" => JerseyPainter.Paint(piece),
            _ => PantsPainter.Paint(piece),
        };
        picture.Name = NameOf(piece);
        return picture;
    }

    static string NameOf(KitPiece piece) =>
        $"{piece.Kind switch { "helmet" => "helmets", "jersey" => "jerseys", _ => "pants" }}_{piece.Name}".ToLowerInvariant();

    KitFile? KitOf(string folder)
    {
        if (!folder.StartsWith(Uniforms, StringComparison.Ordinal))
            return null;
        var team = folder[Uniforms.Length..];
        if (!kits.TryGetValue(team, out var kit) && assets.Has<string>(Kits + team))
            kits[team] = kit = new(assets.Get<string>(Kits + team)!);
        return kit;
    }
}
