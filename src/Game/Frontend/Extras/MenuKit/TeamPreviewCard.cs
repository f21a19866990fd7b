namespace ZentrikFootball;

/// <summary>A team's logo, name and ratings.</summary>
public sealed class TeamPreviewCard
{
    public Image teamBackBG = null!, teamBackImg = null!;
    public Label teamCity = null!, teamName = null!;
    [Length(3)] public RatingBar[] ratings = [];

    public static TeamPreviewCard Build(Layout panel)
    {
        const float Inset = 24, BannerHeight = 240, LogoSize = 208;
        return new()
        {
            teamBackBG = panel.Fill(0, 0, panel.Width, BannerHeight, Palette.MediumBlue),
            teamBackImg = panel.Picture((panel.Width - LogoSize) / 2, (BannerHeight - LogoSize) / 2, LogoSize, LogoSize),
            teamCity = panel.Text(Inset, 272, panel.Width - 2 * Inset, "", TextStyle.Label, color: Palette.LightGray),
            teamName = panel.Text(Inset, 306, panel.Width - 2 * Inset, "", TextStyle.Title),
            ratings = RatingBar.BuildAll(panel, Inset, 364, panel.Width - 2 * Inset),
        };
    }

    public void Show(int teamIndex)
    {
        var team = SavedGameManager.self.LoadTeamCharacteristics(teamIndex);
        teamBackImg.Sprite = AssetManager.GetLargeTeamLogo(teamIndex);
        teamBackBG.Color = team.GetLogoBackground();
        teamCity.Text = team.GetCity();
        teamName.Text = team.GetName();
        RatingBar.ShowAll(ratings, team.CalculateTeamRatings());
    }
}
