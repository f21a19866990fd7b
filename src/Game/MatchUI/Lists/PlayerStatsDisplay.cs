namespace ZentrikFootball;

/// <summary>A card for the leader of one statistic in the franchise.</summary>
public sealed class PlayerStatsDisplay : Component
{
    public SceneObject mainWindow = null!;
    public Label title_Txt = null!, player_Txt = null!, stats_Txt = null!;
    public Image portrait_Img = null!, logoBackground_Img = null!, logo_Img = null!;

    /// <summary>Fills an area that is at least 88 high and about four times as wide.</summary>
    public static PlayerStatsDisplay Build(Layout area)
    {
        var display = area.Add<PlayerStatsDisplay>();
        var card = area.Fill(0, 0, area.Width, area.Height, Palette.MediumBlue, Measures.Radius).Inside();
        var size = card.Height;
        var textLeft = size * 1.2f + 12;
        var textWidth = card.Width - textLeft - 12;
        display.mainWindow = card.SceneObject;
        display.logoBackground_Img = card.Slant(0, 0, size * 1.2f, size, Palette.Panel, left: false);
        display.portrait_Img = card.Picture(0, 0, size, size);
        display.logo_Img = card.Picture(card.Width - 44, 6, 36, 36);
        display.title_Txt = card.Text(textLeft, size * .2f, textWidth - 36, "", TextStyle.Caption, color: Palette.LightGray);
        display.player_Txt = card.Text(textLeft, size * .5f, textWidth, "", TextStyle.Subheading);
        display.stats_Txt = card.Text(textLeft, size * .8f, textWidth, "", TextStyle.Cell);
        return display;
    }

    public void SetValues(string title, int teamIndex, int playerIndex, string statText)
    {
        var franchise = FranchiseManager.self;
        var roster = franchise.teamRosters.GetTeamRoster(teamIndex);
        ShowWindow();
        title_Txt.Text = title;
        player_Txt.Text = roster.GetFirstLetterAndLastName(playerIndex);
        stats_Txt.Text = statText;
        logoBackground_Img.Color = franchise.GetTeamCharacteristics(teamIndex).GetLogoBackground();
        logo_Img.Sprite = AssetManager.GetSmallTeamLogo(teamIndex);
        portrait_Img.Sprite = PortraitManager.self.LoadPlayerPortrait(roster.skinColor[playerIndex], roster.portraitID[playerIndex]);
    }

    public void ShowWindow() => mainWindow.SetActive(true);

    public void HideWindow() => mainWindow.SetActive(false);
}
