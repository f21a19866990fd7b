namespace ZentrikFootball;

/// <summary>The five best players in one category.</summary>
sealed class LeagueLeaderBlock
{
    const int Leaders = 5;
    const float LineHeight = 33;

    readonly Label title;
    readonly List<(Image Ground, TeamPlate Plate, Label Name, Label Value)> lines = [];

    public LeagueLeaderBlock(Layout tile)
    {
        Button = tile.AsButton();
        title = tile.Text(16, 22, tile.Width - 32, "", TextStyle.Label, color: Palette.BrightBlue);
        for (var i = 0; i < Leaders; i++)
        {
            var ground = tile.Fill(8, 40 + i * LineHeight, tile.Width - 16, LineHeight - 2, Color.Clear, Measures.Radius);
            var line = new Layout(ground.Box);
            var name = line.Text(62, line.Height / 2, 280, "", TextStyle.Cell);
            lines.Add((ground, new(line, 8, 2, 40, line.Height - 4), name,
                line.Text(line.Width - 112, line.Height / 2, 100, "", TextStyle.Button, Align.Right)));
        }
    }

    public Button Button { get; }

    public void SetLeagueLeaders(FranchiseLeague league, LeaderCategory category)
    {
        var leaders = category.FindTop(league, Leaders);
        title.Text = category.BlockTitle;
        foreach (var (i, line) in lines.Index())
            line.Ground.SceneObject.SetActive(i < leaders.Count);
        foreach (var ((ground, plate, name, value), leader) in lines.Zip(leaders))
        {
            ground.Color = leader.Team == league.UserTeam ? HubLine.Highlighted : Color.Clear;
            plate.Show(leader.Team);
            name.Text = league.RosterOf(leader.Team).GetFirstLetterAndLastName(leader.Slot);
            value.Text = category.TextOf(leader);
        }
    }
}
