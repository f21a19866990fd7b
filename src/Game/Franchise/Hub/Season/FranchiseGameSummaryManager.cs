using System;

namespace ZentrikFootball;

/// <summary>The two sides of a finished game, the away team at the left.</summary>
sealed class FranchiseGameSummaryManager
{
    const float SideWidth = 440, RowsTop = 232, RowStep = 46;

    static readonly (string Name, Func<TeamGameStats, int> Value)[] rows =
    [
        ("Total plays", static stats => stats.totalPassPlays + stats.totalRunPlays),
        ("Rush plays", static stats => stats.totalRunPlays),
        ("Pass plays", static stats => stats.totalPassPlays),
        ("Total yards", static stats => stats.rushYards + stats.passYards),
        ("Rush yards", static stats => stats.rushYards),
        ("Pass yards", static stats => stats.passYards),
        ("Sacks", static stats => stats.sacks),
        ("Turnovers", static stats => stats.turnovers),
    ];

    readonly HubDialog dialog;
    readonly Side away;
    readonly Side home;

    public FranchiseGameSummaryManager(HubWindow owner)
    {
        dialog = owner.AddDialog("Game summary", 1400, 700);
        dialog.RenameCancel("Close");
        var body = dialog.Body;
        var middle = body.Width / 2;
        foreach (var (i, row) in rows.Index())
            body.Text(middle - 90, RowsTop + i * RowStep, 180, row.Name, TextStyle.Label, Align.Center, Palette.LightGray);
        body.Text(middle - 40, 140, 80, "at", TextStyle.Subheading, Align.Center, Palette.LightGray);
        away = new(body, HubDialog.Padding, middle - 200);
        home = new(body, body.Width - HubDialog.Padding - SideWidth, middle + 80);
    }

    public void Show(Fixture game)
    {
        away.Show(game.AwaySummary!, game.IsWonBy(game.Away));
        home.Show(game.HomeSummary!, game.IsWonBy(game.Home));
        dialog.Show();
    }

    sealed class Side
    {
        readonly TeamPlate plate;
        readonly Label club;
        readonly Label score;
        readonly Label[] values;
        readonly AwardSlot[] leaders;

        public Side(Layout body, float left, float figuresLeft)
        {
            plate = new(body, left, 84, 130, 110);
            club = body.Paragraph(left + 146, 100, SideWidth - 146, 90, "", TextStyle.Heading);
            score = body.Text(figuresLeft, 140, 120, "", TextStyle.Hero, Align.Center);
            values = [.. rows.Select((_, i) => body.Text(figuresLeft, RowsTop + i * RowStep, 120, "", TextStyle.Heading, Align.Center))];
            leaders = [.. Enumerable.Range(0, 3).Select(i => new AwardSlot(body, left, 212 + i * 126, SideWidth, 116, hasTitle: false))];
        }

        public void Show(GameSummary summary, bool hasWon)
        {
            plate.Show(summary.TeamIndex);
            club.Text = $"{HubText.City(summary.TeamIndex)}\n{HubText.Nickname(summary.TeamIndex)}";
            score.Show($"{summary.TeamGameStats!.score}", hasWon ? Palette.Green : Color.White);
            foreach (var (label, row) in values.Zip(rows))
                label.Text = $"{row.Value(summary.TeamGameStats)}";
            leaders[0].SetStatHighlightView(summary.QBStatSummary);
            leaders[1].SetStatHighlightView(summary.RBStatSummary);
            leaders[2].SetStatHighlightView(summary.WRStatSummary);
        }
    }
}
