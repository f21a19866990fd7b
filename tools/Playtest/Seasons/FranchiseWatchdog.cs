namespace ZentrikFootball.Playtest;

/// <summary>
/// Keeps the monkey in the franchise of the first slot, and checks the league's invariants whenever the dashboard is up. A monkey
/// releases more players than it signs, so an <see cref="AutoManager"/> takes over a week that lasts too long.
/// </summary>
public sealed class FranchiseWatchdog(GameSession session)
{
    const int LongestWeek = 60 * Clock.FramesPerSecond;

    readonly HashSet<(int Season, int Week)> weeks = [];
    long weekBegan;

    public int WeeksSeen => weeks.Count;

    /// <summary>Weeks in which an <see cref="AutoManager"/> had to help.</summary>
    public int WeeksFinished { get; private set; }

    bool IsOverdue => session.Frames - weekBegan > LongestWeek;

    /// <returns>The broken invariants, or why the franchise can't go on; null when all is well.</returns>
    public string? Watch()
    {
        if (GUIManager.instance && (IsOverdue || !Game.IsSeasonMode))
            GUIManager.instance.ExitGame();
        if (session.World.Scenes.Active.Name != SceneNames.Title || TitleScreenScript.IsLoading)
            return null;
        var title = TitleScreenScript.instance;
        if (title.mainMenu.IsActive || !Game.IsSeasonMode && !IsChoosingFranchise(title))
        {
            title.HideAllMenus(); // A team select that stayed open could still start a match with other clubs.
            title.ShowFranchiseFileSelect();
            title.SelectSlot(1);
            return null;
        }
        if (IsOverdue && title.franchiseHome.IsActive)
            title.franchiseManager.Show<DashboardTabManager>();
        if (!title.franchiseManager.Window<DashboardTabManager>().IsVisible())
            return null;
        var league = title.franchiseManager.League;
        if (weeks.Add((league.Calendar.SeasonYear, league.Calendar.Week)))
            weekBegan = session.Frames;
        if (LeagueInvariants.Check(league) is [_, ..] faults)
            return string.Join(' ', faults);
        return IsOverdue ? FinishWeek(title.franchiseManager) : null;
    }

    static bool IsChoosingFranchise(TitleScreenScript title) => title.franchiseFileSelect.IsActive || title.franchiseTeamSelect.IsVisible();

    /// <returns>Why the week can't be finished, or null.</returns>
    string? FinishWeek(FranchiseManager franchise)
    {
        var league = franchise.League;
        weekBegan = session.Frames;
        WeeksFinished++;
        if (league.Calendar.IsSeasonOver())
        {
            new AutoManager(league).RunOffseason();
            franchise.StartNextSeason();
            return league.Seasons.FindUnfinishedBusiness();
        }
        new AutoManager(league).PrepareWeek();
        franchise.PlayWeek_Simulate();
        return league.Week.FindRosterProblem();
    }
}
