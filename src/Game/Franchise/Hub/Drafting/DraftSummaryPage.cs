namespace ZentrikFootball;

/// <summary>Every pick of one round, once the order is known.</summary>
sealed class DraftSummaryPage
{
    static readonly TableColumn[] columns =
    [
        new("Pick", 100), new("", 60), new("Team", 90, Align.Left), new("", 380, Align.Left), new("Overall", 160),
        new("Player", 400, Align.Left), new("Pos", 140), new("OVR", 140),
    ];

    static readonly EmptyNote whenEmpty =
        new(Icon.Clipboard, "The order is set when the season is over", "The last club of tier 3 picks first in every round.");

    readonly Label title;
    readonly Layout roundSelector;
    readonly Label roundText;
    readonly HubTable<int> table;
    int round;

    public DraftSummaryPage(Layout page, float top)
    {
        var tableTop = top + 64;
        title = page.Text(Measures.Margin, top + 32, 700, "", TextStyle.Heading);
        roundSelector = page.Section("round selector");
        roundText = roundSelector.Pager(Measures.Width - Measures.Margin - 300, top + 8, 300, "round", StepRound);
        table = new(page, Measures.Margin, tableTop, 1504, Measures.ContentBottom - tableTop, columns, whenEmpty);
    }

    public void StepRound(int step)
    {
        var league = FranchiseManager.self.League;
        round = Math.Clamp(round + step, 0, league.Data.numberOfDraftRounds - 1);
        Show(league);
    }

    public void Show(FranchiseLeague league)
    {
        title.Text = $"{league.Calendar.SeasonYear} DRAFT SUMMARY";
        roundText.Text = $"ROUND {round + 1}";
        roundSelector.SceneObject.SetActive(league.Data.draftStarted);
        table.Show(league.Data.draftStarted ? [.. league.Teams] : [], (line, place) => FillLine(league, line, place));
    }

    void FillLine(FranchiseLeague league, HubLine line, int place)
    {
        var team = league.Data.draftOrder[place, round];
        var player = new RosterPlayer(league.DraftClass, league.Data.draftPicks[place, round]);
        object[] taken = player.Slot == Draft.None ? ["-", "-", "-"]
            : player.Position == Position.None ? ["RELEASED", "-", "-"] : [player.FullName, player.Position, player.Grade];
        var overall = league.Draft.OverallPickOf(round, place);
        line.Set([$"#{place + 1}", "", HubText.Abbreviation(team), HubText.Club(team), $"#{overall}", .. taken]);
        line.Cells[3].Color = Palette.LightGray;
        line.ShowTeam(1, team);
        line.Highlight(team == league.UserTeam);
    }
}
