namespace ZentrikFootball;

/// <summary>Five weeks around the current one, or in the playoffs the bracket that concerns the user.</summary>
sealed class ScheduleCard
{
    const int WeeksShown = 5;

    readonly Layout weeks;
    readonly Layout playoffs;
    readonly TeamScheduleItem_Card[] lines;
    readonly BracketCard bracket;

    public ScheduleCard(Layout card)
    {
        weeks = card.Section("weeks");
        lines = [.. Enumerable.Range(0, WeeksShown).Select(i => new TeamScheduleItem_Card(weeks, 12, 56 + i * 51, card.Width - 24, 48))];
        playoffs = card.Section("bracket");
        bracket = new(playoffs);
    }

    public void Show(FranchiseLeague league)
    {
        var isRegularSeason = league.Calendar.InRegularSeason();
        weeks.SceneObject.SetActive(isRegularSeason);
        playoffs.SceneObject.SetActive(!isRegularSeason);
        if (!isRegularSeason)
        {
            bracket.Show(league);
            return;
        }
        var first = Math.Clamp(league.Calendar.Week - WeeksShown / 2, 1, league.Data.weeksInSeason - WeeksShown + 1);
        foreach (var (i, line) in lines.Index())
            line.Show(league, first + i);
    }
}
