namespace ZentrikFootball;

/// <summary>This year's balance, and three years of every kind of income and expense.</summary>
public sealed class FinancialReportsManager : HubWindow
{
    const int Years = 3;
    const float TotalsHeight = 132, TablesTop = Top + TotalsHeight + Measures.Gap, YearWidth = 150, RowStep = 80;

    static readonly Dictionary<FinancialCategory, string> names = new()
    {
        [FinancialCategory.TicketSales] = "Ticket sales",
        [FinancialCategory.Merchandise] = "Merchandise",
        [FinancialCategory.FoodAndBeverage] = "Food and beverage",
        [FinancialCategory.PlayoffBonus] = "Playoff bonus",
        [FinancialCategory.LeagueShare] = "League share",
        [FinancialCategory.PlayerSalaries] = "Player salaries",
        [FinancialCategory.CoachSalaries] = "Coach salaries",
        [FinancialCategory.Facilities] = "Facilities",
        [FinancialCategory.Scouting] = "Scouting",
    };

    public Label funds_Txt = null!, revenue_Txt = null!, expenses_Txt = null!, profit_Txt = null!;

    readonly List<Label[]> yearHeaders = [];
    readonly List<(FinancialCategory[] Categories, Label[] Cells)> rows = [];

    protected override void Build(Layout window)
    {
        AddBanner("Finances");
        funds_Txt = AddTotal(window, 0, "Available funds");
        revenue_Txt = AddTotal(window, 1, "Revenue this year");
        expenses_Txt = AddTotal(window, 2, "Expenses this year");
        profit_Txt = AddTotal(window, 3, "Profit this year");
        AddTable(window.Panel(Left, TablesTop, HalfWidth, Measures.ContentBottom - TablesTop, "Revenue"), Finances.Income);
        var expenses = window.Panel(RightHalf, TablesTop, HalfWidth, Measures.ContentBottom - TablesTop, "Expenses");
        AddTable(expenses, Finances.Expenses);
        expenses.Advice(32, 404, HalfWidth - 64, 56, "A year's salaries are paid in advance, after the last game of the year before. "
            + "Revenue comes with each game, and the league share at the end: most in tier 3, least in tier 2.");
    }

    protected override void Open()
    {
        var finances = League.Finances;
        var revenue = finances.Total(Finances.Income);
        var expenses = Math.Abs(finances.Total(Finances.Expenses));
        funds_Txt.Text = Money.Long(finances.Funds);
        revenue_Txt.Text = Money.Long(revenue);
        expenses_Txt.Text = Money.Long(expenses);
        profit_Txt.Show(Money.Long(revenue - expenses), Money.ColorOf(revenue - expenses));
        for (var yearsAgo = 0; yearsAgo < Years; yearsAgo++)
        {
            foreach (var headers in yearHeaders)
                headers[yearsAgo].Text = $"{League.Calendar.FinancialYear - yearsAgo}";
            foreach (var (categories, cells) in rows)
                cells[yearsAgo].Text = Money.ShortOrDash(Math.Abs(finances.Total(categories, yearsAgo)));
        }
    }

    protected override void Leave() => Franchise.ShowFrontOfficeTab();

    static Label AddTotal(Layout window, int place, string caption)
    {
        const float Step = (FullWidth + Measures.Gap) / 4;
        var panel = window.Panel(Left + place * Step, Top, Step - Measures.Gap, TotalsHeight);
        panel.Caption(24, 36, panel.Width - 48, caption);
        return panel.Text(24, 82, panel.Width - 48, "", TextStyle.Title);
    }

    static Label[] AddYears(Layout line, float centerY, float right, TextStyle style) =>
        [.. Enumerable.Range(0, Years).Select(i => line.Text(right - (Years - i) * YearWidth, centerY, YearWidth, "", style, Align.Right))];

    void AddTable(Layout panel, FinancialCategory[] categories)
    {
        yearHeaders.Add(AddYears(panel, 28, panel.Width - 32, TextStyle.Label));
        foreach (var (i, category) in categories.Index())
            AddRow(i, names[category], [category], HubLayoutExtensions.Raised);
        AddRow(Finances.Income.Length, "Total", categories, HubLine.Highlighted);

        void AddRow(int place, string name, FinancialCategory[] summed, Color fill)
        {
            var line = panel.Tile(12, 64 + place * (RowStep + 2), panel.Width - 24, RowStep - 6, fill);
            line.Text(20, line.Height / 2, 230, name, TextStyle.Label);
            rows.Add((summed, AddYears(line, line.Height / 2, line.Width - 20, TextStyle.Button)));
        }
    }
}
