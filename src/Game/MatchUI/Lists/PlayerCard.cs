namespace ZentrikFootball;

/// <summary>The card beside a list of players: portrait, name, position and measurements.</summary>
public sealed class PlayerCard : Component
{
    public const float Width = 344;
    public const float Left = Measures.Width - Measures.Margin - Width;

    public Image logoBackground = null!, logoImage = null!, playerPortrait = null!;
    public Label playerName_Txt = null!, playerPosition_Txt = null!, playerNumber_Txt = null!;
    public Label playerHeight_Txt = null!, playerWeight_Txt = null!, playerAge_Txt = null!;

    /// <param name="footer">The free area at the bottom of the card.</param>
    public static PlayerCard Build(Layout window, out Layout footer, float top = Measures.ContentTop, float pictureHeight = 392)
    {
        var panel = window.Panel(Left, top, Width, Measures.ContentBottom - top);
        var card = panel.Add<PlayerCard>();
        card.logoBackground = panel.Fill(0, 0, Width, pictureHeight, Palette.MediumBlue);
        var picture = card.logoBackground.Inside();
        card.playerPortrait = picture.Picture(0, pictureHeight - Width, Width, Width);
        card.logoImage = picture.Picture(14, 14, 72, 72);
        card.playerNumber_Txt = picture.Text(Width - 140, 42, 120, "", pictureHeight > Width ? TextStyle.Score : TextStyle.Title,
            Align.Right);
        card.playerName_Txt = panel.Text(20, pictureHeight + 36, Width - 40, "", TextStyle.Heading);
        panel.Fill(20, pictureHeight + 68, Width - 40, 1, Palette.Line);

        const float FactWidth = (Width - 24) / 4;
        var factsY = pictureHeight + 104;
        card.playerPosition_Txt = panel.Figure(12, factsY, FactWidth, "Pos", TextStyle.Heading);
        card.playerHeight_Txt = panel.Figure(12 + FactWidth, factsY, FactWidth, "Height", TextStyle.Heading);
        card.playerWeight_Txt = panel.Figure(12 + 2 * FactWidth, factsY, FactWidth, "Weight", TextStyle.Heading);
        card.playerAge_Txt = panel.Figure(12 + 3 * FactWidth, factsY, FactWidth, "Age", TextStyle.Heading);
        footer = panel.Area(20, pictureHeight + 168, Width - 40, panel.Height - pictureHeight - 188, "footer");
        return card;
    }

    public static string FormatHeight(int inches) =>
        $"{PlayerCharacteristics.HeightToFeet(inches)}'{PlayerCharacteristics.HeightToModInches(inches)}\"";

    public void Show(TeamAttributes roster, int slot, bool onUserTeam, int teamIndex, TeamCharacteristics team)
    {
        ShowFacts(roster, slot);
        playerPortrait.Sprite = PortraitManager.self.GetPlayerPortrait(roster.skinColor[slot], roster.portraitID[slot], slot, onUserTeam);
        logoImage.Sprite = AssetManager.GetSmallTeamLogo(teamIndex);
        logoBackground.Color = team.GetLogoBackground();
    }

    /// <summary>The texts alone.</summary>
    public void ShowFacts(TeamAttributes roster, int slot)
    {
        playerName_Txt.Text = roster.fullName[slot] ?? "";
        playerPosition_Txt.Text = $"{roster.pos[slot]}";
        playerNumber_Txt.Text = $"#{roster.number[slot]}";
        playerHeight_Txt.Text = FormatHeight(roster.height[slot]);
        playerWeight_Txt.Text = $"{roster.weight[slot]}";
        playerAge_Txt.Text = $"{roster.age[slot]}";
    }
}
