namespace ZentrikFootball;

/// <summary>A team and its starting quarterback on the set-up screen.</summary>
public sealed class QuarterbackCard
{
    static readonly string[] gradeNames = ["Throwing power", "Throwing accuracy", "Awareness", "Speed", "Fitness"];

    public Image teamBackground = null!, teamLogo = null!, background = null!, logo = null!, portrait = null!;
    public Label teamCity = null!, teamName = null!;

    /// <summary>Name, jersey number and the five grades.</summary>
    [Length(7)] public Label[] playerTextFields = [];

    public static QuarterbackCard Build(Layout panel)
    {
        const float Inset = 24;
        var width = panel.Width;
        var bannerFill = panel.Fill(0, 0, width, 168, Palette.MediumBlue);
        var banner = bannerFill.Inside();
        var card = new QuarterbackCard
        {
            teamBackground = bannerFill,
            teamLogo = banner.Picture(16, 12, 144, 144),
            teamCity = banner.Text(176, 60, width - 200, "", TextStyle.Button),
            teamName = banner.Text(176, 100, width - 200, "", TextStyle.Title),
            background = panel.Fill(Inset, 192, 144, 144, Palette.MediumBlue, Measures.Radius),
            portrait = panel.Picture(Inset, 192, 144, 144),
            logo = panel.Picture(width - Inset - 56, 272, 56, 56),
        };
        panel.Caption(192, 212, 300, "Starting quarterback");
        var name = panel.Text(192, 248, width - 192 - Inset, "", TextStyle.Heading);
        panel.Text(192, 302, 28, "#", TextStyle.Heading, color: Palette.LightGray);
        var number = panel.Text(214, 300, 120, "", TextStyle.Score);
        var grades = gradeNames.Select((grade, i) =>
        {
            var middle = 386 + i * 54;
            panel.Fill(Inset, middle - 27, width - 2 * Inset, 1, Palette.Line);
            panel.Text(Inset, middle, 300, grade, TextStyle.Label, color: Palette.LightGray);
            return panel.Text(width - Inset - 48, middle, 48, "", TextStyle.Heading);
        });
        card.playerTextFields = [name, number, .. grades];
        return card;
    }

    public void Show(int teamIndex, TeamAttributes roster, int slot, bool isUser)
    {
        var team = SavedGameManager.self.LoadTeamCharacteristics(teamIndex);
        teamLogo.Sprite = logo.Sprite = AssetManager.GetLargeTeamLogo(teamIndex);
        teamBackground.Color = background.Color = team.GetLogoBackground();
        teamCity.Text = team.GetCity();
        teamName.Text = team.GetName();
        teamCity.Color = teamName.Color = Palette.On(teamBackground.Color);
        portrait.Sprite = PortraitManager.self.GetPlayerPortrait(roster.skinColor[slot], roster.portraitID[slot], slot, isUser);

        playerTextFields[0].Text = roster.fullName[slot]?.ToUpperInvariant() ?? "";
        playerTextFields[1].Text = $"{roster.number[slot]}";
        int[][] attributes = [roster.throwingPower, roster.throwingAccuracy, roster.awareness, roster.speed, roster.fitness];
        foreach (var (label, values) in playerTextFields.Skip(2).Zip(attributes))
        {
            label.Text = TeamAttributes.GetAttributeGradeFromNumber(values[slot]);
            label.Color = label.Text[0] switch
            {
                'A' or 'B' => Palette.Green,
                'C' => Palette.Yellow,
                'D' => Palette.Orange,
                _ => Palette.Red,
            };
        }
    }
}
