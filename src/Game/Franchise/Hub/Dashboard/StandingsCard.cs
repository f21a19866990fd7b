namespace ZentrikFootball;

/// <summary>The top of the user's tier. When his team is further down, it takes the last line.</summary>
sealed class StandingsCard
{
    const int TeamsShown = 5;
    const float LineStep = 51;

    readonly Label title;
    readonly Line[] lines;
    readonly Image spacer;

    public StandingsCard(Layout card, Label title)
    {
        this.title = title;
        foreach (var (i, name) in new[] { "Record", "+/-", "Streak" }.Index())
            card.Caption(12 + Line.FiguresLeft + i * Line.FigureWidth, 28, Line.FigureWidth, name, Align.Center);
        lines = [.. Enumerable.Range(0, TeamsShown).Select(i =>
            new Line(card.Fill(12, 56 + i * LineStep, card.Width - 24, 48, Color.Clear, 4)))];
        spacer = card.Fill(12, 53 + (TeamsShown - 1) * LineStep, card.Width - 24, 2, Palette.LightGray);
    }

    public void Show(FranchiseLeague league)
    {
        var teams = league.Standings.GetRegularSeasonTable(league.Data.currentTier);
        var userPlace = teams.FindIndex(entry => entry.Team == league.UserTeam);
        title.Text = HubText.TitleOfTable(league, league.Data.currentTier);
        spacer.Enabled = userPlace >= TeamsShown;
        foreach (var (i, line) in lines.Index())
        {
            var place = i == TeamsShown - 1 ? Math.Max(i, userPlace) : i;
            line.Show(teams[place].Team, teams[place].Season, place + 1, teams[place].Team == league.UserTeam);
        }
    }

    sealed class Line
    {
        public const float FiguresLeft = 436, FigureWidth = 80;

        readonly Image background;
        readonly TeamPlate plate;
        readonly Label rank;
        readonly Label city;
        readonly Label[] figures;

        public Line(Image background)
        {
            this.background = background;
            var line = background.Inside();
            rank = line.Text(8, 24, 36, "", TextStyle.Button, Align.Center);
            plate = new(line, 56, 5, 52, 38);
            city = line.Text(124, 24, 300, "", TextStyle.Button);
            figures = [.. Enumerable.Range(0, 3).Select(i =>
                line.Text(FiguresLeft + i * FigureWidth, 24, FigureWidth, "", TextStyle.Button, Align.Center))];
        }

        public void Show(int team, TeamSeasonStats season, int place, bool isUsers)
        {
            background.Color = isUsers ? HubLine.Highlighted : HubLayoutExtensions.Raised;
            rank.Text = $"{place}";
            plate.Show(team);
            city.Text = HubText.City(team);
            figures[0].Text = HubText.Record(season);
            figures[1].Text = HubText.Signed(season.teamPlusMinus);
            HubText.ShowStreak(figures[2], season.streak);
        }
    }
}
