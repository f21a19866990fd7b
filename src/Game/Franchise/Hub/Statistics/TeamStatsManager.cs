/*
 * Fills a table with one row per team and one column per statistic, ordered by a single chosen
 * column. The column headers, the bumpers, the tier tabs and the opening of the window change the
 * shared sort state, which is the category and whether its order is reversed, and then call
 * ShowRanking. That method redraws the sort marks and the rows from this state, so a change to it
 * shows only after that call.
 */
using System;

namespace ZentrikFootball;

/// <summary>Ranks the teams of the league, or of one tier, by the column that the user picks.</summary>
public sealed class TeamStatsManager : HubWindow
{
    /// <summary>
    /// Columns 0 to 2 hold rank, team and city, so table column 3 belongs to categories[0].
    /// </summary>
    const int FirstFigure = 3;
    const float TableTop = Top + Measures.ControlHeight + Measures.Gap;

    /// <summary>
    /// Leaves out the enum's first value. The titles below pair with these by position, so both
    /// need the same order and length.
    /// </summary>
    static readonly TeamStatCategory[] categories = Enum.GetValues<TeamStatCategory>()[1..];

    static readonly string[] titles =
        ["Yards", "Pass", "Rush", "Yds alwd", "Pass alwd", "Rush alwd", "Sacks", "TO +/-", "Points", "Pts alwd"];

    HubTable<int> table = null!;
    TabStrip tiers = null!;
    TeamStatCategory sortingOnField;
    bool reversedSort;

    protected override Control? DefaultControl => table.SelectedButton;

    /// <summary>The same column again reverses the order; another one starts with its best team.</summary>
    public void SortTeamsByStat(TeamStatCategory category)
    {
        // Has to run before sortingOnField is overwritten, because it compares with the old
        // column. Picking a new column three times in a row gives best, worst, then best first.
        reversedSort = category == sortingOnField && !reversedSort;
        sortingOnField = category;
        ShowRanking();
    }

    protected override void Build(Layout window)
    {
        AddBanner("Team statistics");
        tiers = new(window, Left, Top, 900, ["League", "Tier 1", "Tier 2", "Tier 3"], _ =>
        {
            // Another tier keeps the column but starts again with its best team.
            reversedSort = false;
            ShowRanking();
        });
        TableColumn[] columns =
            [new("", 48), new("", 48), new("", 228, Align.Left), .. titles.Select(static title => new TableColumn(title, 118))];
        table = new(window, Left, TableTop, FullWidth, Measures.ContentBottom - TableTop, columns,
            sort: column => SortTeamsByStat(categories[column - FirstFigure]));
        table.Frame.Legend.Text = "Season totals, playoffs included. ALWD: allowed to opponents. TO +/-: turnovers won minus lost.";
        Commands.Bumpers("column", StepColumn).Action4("Change tier", () => tiers.StepAround(1));
    }

    protected override void Open()
    {
        tiers.Mark(Standings.WholeLeague);
        reversedSort = false;
        sortingOnField = TeamStatCategory.Total_Yards;
        ShowRanking();
    }

    protected override void Leave() => Franchise.ShowStatisticsTab();

    void StepColumn(int step) =>
        SortTeamsByStat(categories[Cycle.Step(Array.IndexOf(categories, sortingOnField), step, categories.Length)]);

    void ShowRanking()
    {
        // Where more is better, best first means descending; where less is better, false != false
        // gives ascending and the lowest figure leads. Reversing flips either case.
        var isDescending = Standings.IsMoreBetter(sortingOnField) != reversedSort;
        var teams = League.Standings.OrderTeamsByStat(sortingOnField, isDescending, tiers.Index);
        Banner.ShowLeague(tiers.Index);
        foreach (var (i, category) in categories.Index())
        {
            table.Frame.SortMarks[FirstFigure + i].SetActive(category == sortingOnField);
            table.Frame.SortArrows[FirstFigure + i].LocalScale = new(1, reversedSort ? -1 : 1, 1);
        }
        table.Show(teams, (line, team) =>
        {
            // The rank is the row's place in the order shown, so after a reversal the worst team
            // is number 1.
            line.Set([teams.IndexOf(team) + 1, "", HubText.City(team), .. categories.Select(category => TextOf(team, category))]);
            line.ShowTeam(1, team);
            line.Highlight(team == League.UserTeam);
        });
    }

    string TextOf(int team, TeamStatCategory category)
    {
        var value = League.SeasonOf(team).GetCategoryValue(category);
        return category == TeamStatCategory.Turnover_Margin ? HubText.Signed(value) : $"{value}";
    }
}
