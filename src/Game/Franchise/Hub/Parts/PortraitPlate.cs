using System;

namespace ZentrikFootball;

/// <summary>A portrait on the color of a club, with the club's logo in a corner.</summary>
public sealed class PortraitPlate
{
    /// <summary>As a team: a free agent or a prospect.</summary>
    public const int NoClub = -1;

    const float MaxZoom = 1.07f;

    static readonly Color noClubColor = Color.Lerp(Palette.MediumGray, Palette.MediumBlue, .4f);

    readonly Image background;
    readonly Image portrait;
    readonly Image logo;

    /// <summary>A logo in the place of the portrait.</summary>
    readonly Image emblem;

    public PortraitPlate(Layout parent, float x, float y, float width, float height)
    {
        background = parent.Fill(x, y, width, height, noClubColor, Measures.Radius);
        var inside = background.Inside();
        var size = MathF.Min(width, height);
        var logoSize = MathF.Round(size * .24f);
        var emblemSize = size * .76f;

        // On a wide plate the shoulders would end short of its sides, so the portrait is enlarged and cropped above their ends.
        var portraitSize = MathF.Min(width, height * MaxZoom);
        inside.Add<ClipArea>();
        portrait = inside.Picture((width - portraitSize) / 2, MathF.Max(0, height - portraitSize), portraitSize, portraitSize);
        logo = inside.Picture(size * .03f, size * .03f, logoSize, logoSize);
        emblem = inside.Picture((width - emblemSize) / 2, (height - emblemSize) / 2, emblemSize, emblemSize);
    }

    static PortraitQueue Queue => FranchiseManager.self.portraitQueue;

    public static Sprite PortraitOf(RosterPlayer player) =>
        PortraitManager.self.LoadPlayerPortrait(player.Roster.skinColor[player.Slot], player.Roster.portraitID[player.Slot]);

    public static Color ColorOf(int team) => team == NoClub ? noClubColor : TeamPlate.ColorOf(team);

    public void Show(RosterPlayer player, int team) => Show(() => PortraitOf(player), team);

    /// <param name="coach">Null for a vacant role.</param>
    public void Show(CoachData? coach, int team)
    {
        if (coach is null)
            ShowPlaceholder();
        else
            Show(() => PortraitManager.self.LoadCoachPortrait(coach.Skin, coach.Portrait, coach.Age), team);
    }

    public void Show(Func<Sprite> loadPortrait, int team)
    {
        Clear(ColorOf(team));
        Queue.Add(portrait, loadPortrait);
        if (team != NoClub)
            logo.Show(logo.Box.Width > 48 ? AssetManager.GetMediumTeamLogo(team) : AssetManager.GetTinyTeamLogo(team));
    }

    /// <summary>A faint league logo, where nobody stands yet.</summary>
    public void ShowPlaceholder() => ShowEmblem(HubArt.LeagueLogo, Color.White.WithAlpha(.15f), Palette.MediumBlue);

    /// <summary>The club's logo in the place of a portrait.</summary>
    public void ShowClub(int team) => ShowEmblem(AssetManager.GetMediumTeamLogo(team), Color.White, ColorOf(team));

    void ShowEmblem(Sprite? picture, Color tint, Color fill)
    {
        Clear(fill);
        emblem.Show(picture);
        emblem.Color = tint;
    }

    void Clear(Color fill)
    {
        Queue.Remove(portrait);
        background.Color = fill;
        portrait.Enabled = logo.Enabled = emblem.Enabled = false;
    }
}
