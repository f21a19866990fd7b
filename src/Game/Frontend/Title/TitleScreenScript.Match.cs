using System.Collections;

namespace ZentrikFootball;

// From the choice of a match type through team select and set-up to the match scene.
public sealed partial class TitleScreenScript
{
    /// <summary>Two people are choosing their teams or setting up their match.</summary>
    public bool IsForTwo => Game.IsPlayerVsPlayer && (teamSelect.mainWindow.IsActive || gameSetup.mainWindow.IsActive);

    public void ShowQuickMatchTypes()
    {
        PersistentData.gameType = GameType.QuickMatch;
        StartDepthChart(isUser: true);
        StartDepthChart(isUser: false);
        SetControllerButtonHelp(MenuHints);
        LeaveMainMenu(quickMatchSelect);
        teamSelect.selectComp = false;
        StartRoutine(DelayedButtonSelect(navigation.fs_quickMatchTypes));
    }

    public void SelectPvP()
    {
        UserManager.instance.NumberByJoining();
        SelectMatchType(QuickMatchType.PlayerVsPlayer, "P1", "P2");
    }

    public void SelectPvAI() => SelectMatchType(QuickMatchType.PlayerVsAI, "P1", "CPU");

    public void SelectCoachMode() => SelectMatchType(QuickMatchType.CoachMode, "P1", "CPU");

    public void SelectAIvAI() => SelectMatchType(QuickMatchType.AIVsAI, "CPU", "CPU");

    public void ProceedToTeamSelect()
    {
        quickMatchSelect.SetActive(false);
        teamSelect.Activate();
    }

    public void ProceedToGameSetup()
    {
        PopupLoadingScreen.self.ShowPopupLoadingScreen("LOADING GAME OPTIONS");
        gameSetup.Init();
        StartRoutine(Continue_ProceedToGameSetup());
    }

    public static void StartMatch()
    {
        SavedGameManager.self.SaveExhibitionSettings();
        SavedGameManager.self.SaveGameSettings();
        StadiumSetDatabase.ClearStadiumDatabase();
        LoadingScreenManager.self.LoadScene(SceneNames.Game, true, "(1/2) LOADING TEAM AND PLAYER DATA");
    }

    /// <summary>With a new chart, since the one in use may belong to a franchise.</summary>
    static void StartDepthChart(bool isUser)
    {
        var chart = new DepthChart();
        DepthChartManager.self.SetGameDepthChart(chart, isUser);
        Plays.self.SetPlayersInFormation(chart, isUser);
    }

    static void LineUp(int team, bool isUser)
    {
        StartDepthChart(isUser); // The last one may have been put in order for another club.
        var charts = DepthChartManager.self;
        var chart = isUser ? charts.userDepthChart : charts.compDepthChart;
        DepthChartManager.LineUpEditedClub(team, chart, PlayersManager.LoadRoster(team), isUser);
    }

    void SelectMatchType(QuickMatchType type, string homeLabel, string awayLabel)
    {
        teamSelect.homePlayer.Text = homeLabel;
        teamSelect.awayPlayer.Text = awayLabel;
        PersistentData.quickMatchType = type;
        ProceedToTeamSelect();
    }

    IEnumerator Continue_ProceedToGameSetup()
    {
        yield return null;
        PersistentData.userIsHome = !teamSelect.homeTeamSwitched;
        PersistentData.userTeamIndex = teamSelect.homeIndex;
        PersistentData.compTeamIndex = teamSelect.awayIndex;
        teamSelect.SwapIndexesIfSwitched();
        SetControllerButtonHelp(MenuHints);
        teamSelect.mainWindow.SetActive(false);

        PortraitManager.self.ClearTeamPlayerPortraits();
        PersistentData.stadiumSet = StadiumSetDatabase.GetStadiumData();
        MatchHandOff.StoreTeams(teamSelect.homeIndex, teamSelect.awayIndex);

        // The left panel is always player one's, wherever he plays.
        Plays.self.SetOffensivePlaybookP1(teamSelect.home.offPlaybook_Txt.Text);
        Plays.self.SetDefensivePlaybookP1(teamSelect.home.defPlaybook_Txt.Text);
        Plays.self.SetOffensivePlaybookP2(teamSelect.away.offPlaybook_Txt.Text);
        Plays.self.SetDefensivePlaybookP2(teamSelect.away.defPlaybook_Txt.Text);

        if (!Game.IsSeasonMode)
        {
            LineUp(PersistentData.userTeamIndex, isUser: true);
            LineUp(PersistentData.compTeamIndex, isUser: false);
        }

        gameSetup.Activate(teamSelect.homeIndex, teamSelect.awayIndex);
        PopupLoadingScreen.self.HidePopupLoadingScreen();
    }

    void ReturnFromGameSetup()
    {
        gameSetup.HideMainWindow();
        teamSelect.SwapIndexesIfSwitched(); // undoes the hand-off's swap, so that each player keeps his club
        if (Game.IsSeasonMode)
            ReturnToFranchiseMode();
        else
            teamSelect.Activate(isReturn: true);
    }
}
