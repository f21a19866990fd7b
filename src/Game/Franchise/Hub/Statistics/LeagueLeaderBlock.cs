namespace ZentrikFootball;

/// <summary>The five best players in one category.</summary>
sealed class LeagueLeaderBlock
{
    const int Leaders = 5;

    readonly Label title;
    readonly Label emptyText;
    readonly List<(Image Background, TeamPlate Plate, Label Name, Label Value)> lines = [];

    public LeagueLeaderBlock(Layout tile)
    {
        Button = tile.AsButton();
        title = tile.Text(16, 22, tile.Width - 56, "", TextStyle.Label, color: Palette.BrightBlue);
        title.HasMarkup = true;
        tile.Symbol(tile.Width - 36, 12, 20, Icon.Right, Palette.LightGray);
        emptyText = tile.Text(0, tile.Height / 2 + 12, tile.Width, "Nobody qualifies yet", TextStyle.Cell, Align.Center, Palette.LightGray);
        var lineHeight = (tile.Height - 46) / Leaders;
        for (var i = 0; i < Leaders; i++)
        {
            var background = tile.Fill(8, 40 + i * lineHeight, tile.Width - 16, lineHeight - 2, Color.Clear, Measures.Radius);
            var line = background.Inside();
            var plateWidth = line.Height * 1.3f;
            var name = line.Text(plateWidth + 22, line.Height / 2, 260, "", TextStyle.Cell);
            lines.Add((background, new(line, 8, 2, plateWidth, line.Height - 4), name,
                line.Text(line.Width - 112, line.Height / 2, 100, "", TextStyle.Button, Align.Right)));
        }
    }

    public Button Button { get; }

    public void SetLeagueLeaders(FranchiseLeague league, LeaderCategory category)
    {
        var leaders = category.FindTop(league, Leaders);
        title.Text = category.Heading;
        emptyText.Enabled = leaders.Count == 0;
        foreach (var (i, line) in lines.Index())
            line.Background.SceneObject.SetActive(i < leaders.Count);
        foreach (var ((background, plate, name, value), leader) in lines.Zip(leaders))
        {
            background.Color = leader.Team == league.UserTeam ? HubLine.Highlighted : Color.Clear;
            plate.Show(leader.Team);
            name.Text = league.RosterOf(leader.Team).GetFirstLetterAndLastName(leader.Slot);
            value.Text = category.TextOf(leader);
        }
    }
}
