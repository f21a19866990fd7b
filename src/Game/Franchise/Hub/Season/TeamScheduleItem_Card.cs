namespace ZentrikFootball;

/// <summary>One week of the user's regular season: the opponent and, once it is played, the result.</summary>
sealed class TeamScheduleItem_Card
{
    readonly Image background;
    readonly TeamPlate plate;
    readonly Label week;
    readonly Label opponent;
    readonly Label club;
    readonly Label winOrLoss;
    readonly Label score;

    public TeamScheduleItem_Card(Layout parent, float x, float y, float width, float height)
    {
        background = parent.Fill(x, y, width, height, Color.Clear, Measures.Radius);
        var line = background.Inside();
        week = line.Caption(20, height / 2, 90, "");
        plate = new(line, 120, 5, (height - 10) * 1.37f, height - 10);
        var nameLeft = 124 + height * 1.37f;
        opponent = line.Text(nameLeft, height / 2, 80, "", TextStyle.Button);
        club = line.Text(nameLeft + 84, height / 2, width - nameLeft - 228, "", TextStyle.Label, color: Palette.LightGray);
        winOrLoss = line.Text(width - 140, height / 2, 30, "", TextStyle.Button, Align.Center);
        score = line.Text(width - 110, height / 2, 90, "", TextStyle.Button, Align.Right);
    }

    public void Show(FranchiseLeague league, int weekNumber)
    {
        var user = league.UserTeam;
        var game = league.Schedule.FindFixture(user, weekNumber)!;
        var other = game.OpponentOf(user);
        var isPast = weekNumber < league.Calendar.Week;
        var isNext = weekNumber == league.Calendar.Week;
        background.Color = isNext ? HubLine.Highlighted : HubLayoutExtensions.Raised;
        week.Text = $"Week {weekNumber}";
        plate.Show(other);
        opponent.Text = $"{(game.Home == user ? "" : "@")}{HubText.Abbreviation(other)}";
        club.Text = HubText.Club(other);
        winOrLoss.Show(!isPast ? "" : game.IsWonBy(user) ? "W" : "L", game.IsWonBy(user) ? Palette.Green : Palette.Red);
        score.Text = isPast ? $"{game.ScoreOf(user)}-{game.ScoreOf(other)}" : isNext ? "NEXT" : "-";
    }
}
