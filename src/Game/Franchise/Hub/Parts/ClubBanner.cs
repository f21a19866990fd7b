namespace ZentrikFootball;

/// <summary>The head of a window: a club's logo on a slanted plate in its colors, a title, and a small line above it.</summary>
public sealed class ClubBanner
{
    readonly Image plate;
    readonly Image stripe;
    readonly Image logo;

    public ClubBanner(Layout window, float height)
    {
        var width = height * 1.5f;
        var logoSize = height * .84f;
        plate = window.Slant(0, 0, width, height, Palette.MediumBlue, left: false);
        stripe = window.Slant(width + 8 - height * Measures.Slope, 0, height * Measures.Slope + 8, height, Palette.BrightBlue);
        logo = window.Picture((width - logoSize) / 2 - 6, (height - logoSize) / 2, logoSize, logoSize);
        Context = window.Caption(width + 42, 30, 600, "");
        Title = window.Text(width + 40, 62, 760, "", TextStyle.Title);
    }

    public Label Context { get; }

    public Label Title { get; }

    public void Show(int team)
    {
        plate.Color = TeamPlate.ColorOf(team);
        stripe.Color = AssetManager.instance.GetTeam(team).GetLogoAlternate();
        logo.Show(AssetManager.GetMediumTeamLogo(team));
        Context.Text = HubText.Club(team);
    }

    /// <summary>For a window about the league or one of its tiers.</summary>
    public void ShowLeague(int tier)
    {
        plate.Color = Palette.MediumBlue;
        stripe.Color = Palette.BrightBlue;
        logo.Show(tier == Standings.WholeLeague ? HubArt.LeagueLogo : HubArt.TierLogo(tier));
        Context.Text = "LEAGUE";
    }
}
