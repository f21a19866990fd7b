namespace ZentrikFootball;

/// <summary>The injured players of one team at a time.</summary>
public sealed class InjuryReportManager : HubWindow
{
    static readonly EmptyNote whenEmpty =
        new(Icon.FirstAid, "Nobody is injured", "Injured players are listed here until they are fit again.");

    public Label teamName_Txt = null!;

    CardGrid<InjuryReportItem> items = null!;
    int currentTeamIndex;

    protected override void Build(Layout window)
    {
        AddBanner("Injury report");
        teamName_Txt = window.Pager(Left + FullWidth - 400, 34, 400, "team", StepTeam);
        items = new(window, Top, columns: 1, cardHeight: 104, whenEmpty, static cell => new(cell));
        window.DisableFocus(); // so that up and down scroll the list
        Commands.Bumpers("team", StepTeam);
    }

    protected override void Open() => SelectTeam(League.UserTeam);

    protected override void Leave() => Franchise.ShowPersonnelTab();

    void StepTeam(int step) => SelectTeam(Cycle.Step(currentTeamIndex, step, Data.teamsInFranchise));

    void SelectTeam(int team)
    {
        currentTeamIndex = team;
        Banner.Show(team);
        teamName_Txt.Text = HubText.City(team);
        var players = team == League.UserTeam ? League.Moves.UserPlayers : RosterPlayer.AllOf(League.RosterOf(team));
        var weeksAfterThis = Data.weeksInSeason + SeasonCalendar.PlayoffRounds - Data.currentWeek;
        items.Show([.. players.Where(static player => player.IsInjured)], (item, player) => item.SetData(player, team, weeksAfterThis));
    }
}
