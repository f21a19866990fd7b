using System;

namespace ZentrikFootball;

/// <summary>A portrait on the colour of a club, with the club's logo in a corner.</summary>
public sealed class PortraitPlate
{
    /// <summary>As a team: a free agent or a prospect.</summary>
    public const int NoClub = -1;

    static readonly Color NoClubColor = Color.Lerp(Palette.MediumGray, Palette.MediumBlue, .4f);

    readonly Image background;
    readonly Image portrait;
    readonly Image logo;

    public PortraitPlate(Layout parent, float x, float y, float width, float height)
    {
        background = parent.Fill(x, y, width, height, NoClubColor, Measures.Radius);
        var inside = new Layout(background.Box);
        var size = MathF.Min(width, height);
        var logoSize = MathF.Round(size * .24f);
        portrait = inside.Picture((width - size) / 2, height - size, size, size);
        logo = inside.Picture(size * .03f, size * .03f, logoSize, logoSize);
    }

    public static Sprite PortraitOf(RosterPlayer player) =>
        PortraitManager.self.LoadPlayerPortrait(player.Roster.skinColor[player.Slot], player.Roster.portraitID[player.Slot]);

    public static Color ColorOf(int team) => team == NoClub ? NoClubColor : TeamPlate.ColorOf(team);

    public void Show(RosterPlayer player, int team) => Show(PortraitOf(player), team);

    public void Show(CoachData? coach, int team) =>
        Show(coach is null ? null : PortraitManager.self.LoadCoachPortrait(coach.Skin, coach.Portrait, coach.Age), team);

    public void Show(Sprite? picture, int team)
    {
        portrait.Show(picture);
        portrait.Color = Color.White;
        background.Color = ColorOf(team);
        logo.Show(team == NoClub ? null : logo.Box.Width > 48 ? AssetManager.GetMediumTeamLogo(team) : AssetManager.GetTinyTeamLogo(team));
    }

    /// <summary>A faint league logo, where nobody stands yet.</summary>
    public void ShowPlaceholder()
    {
        Show(HubArt.LeagueLogo, NoClub);
        portrait.Color = Color.White.WithAlpha(.15f);
        background.Color = Palette.MediumBlue;
    }

    /// <summary>The club's logo in the place of a portrait.</summary>
    public void ShowClub(int team)
    {
        Show(AssetManager.GetMediumTeamLogo(team), team);
        logo.Enabled = false;
    }
}
