using System.Collections;

namespace ZentrikFootball;

// The game-statistics window, which is also the halftime and the end-of-game screen, and the way out of the match.
public sealed partial class GUIManager
{
    const int SecondHalfCountdown = 20;
    const float MinBarColorDistance = .35f;
    const float KickoffCameraHeight = 4;
    const float KickoffCameraSetback = 4;

    public SceneObject gameStatsWindow = null!, gsw_halftimeButton = null!, gsw_endGameButton = null!, gsw_closeButton = null!;
    public Image gsw_homeLogo = null!, gsw_awayLogo = null!, gsw_homeLogoBG = null!, gsw_awayLogoBG = null!;
    public Label gsw_title = null!, gsw_note = null!, gsw_homeName = null!, gsw_awayName = null!, secondHalfTimer = null!;
    public Button gsw_halfButton = null!, gsw_endButton = null!;
    [Length(9)] public Label[] homeGameStats = [], awayGameStats = [];

    /// <summary>One for each row below the score.</summary>
    [Length(8)] public SplitBar[] gameStatBars = [];

    Routine? secondHalfCountdown;
    bool isLeaving;

    /// <summary>Halftime or the end of the game: the statistics window stays open.</summary>
    public bool IsAtBreak => gsw_halftimeButton.ActiveSelf || gsw_endGameButton.ActiveSelf;

    /// <summary>Opens and fills the window; outside a break it closes an open one.</summary>
    public void ShowGameStats()
    {
        if (matchupWindow.mainWindow.IsActive)
            return;
        if (IsAtBreak)
        {
            pauseWindow.HidePauseWindow();
            SelectBreakButton();
        }
        else if (gameStatsWindow.IsActive)
        {
            HideGameStats();
            return;
        }
        else
        {
            HideAllMenus();
            SelectAfterDelay(gsw_closeButton.Get<Button>()!);
        }
        gameStatsWindow.SetActive(true);
        SceneObject.World.Devices.Pointer.IsVisible = true;
        StopTime();
        FillGameStats();
    }

    public void HideGameStats()
    {
        pauseWindow.ShowPauseWindow();
        gameStatsWindow.SetActive(false);
    }

    public void SelectBreakButton() => SelectAfterDelay(gsw_halftimeButton.ActiveSelf ? gsw_halfButton : gsw_endButton);

    public void ShowHalftime()
    {
        ShowBreak(gsw_halftimeButton);
        if (Game.IsAIvsAI)
            secondHalfCountdown = StartRoutine(ForceSecondHalfStart());
    }

    /// <summary>A franchise books the match at once, so that nothing that ends the program on this screen can lose it.</summary>
    public void ShowEndOfGame()
    {
        ShowBreak(gsw_endGameButton);
        RestorePlayers();
        if (!Game.IsSeasonMode)
            return;
        PersistentData.userTeamDepthChart = MatchSide.User.DepthChart;
        PersistentData.compTeamDepthChart = MatchSide.Comp.DepthChart;
        // Copies, because the last week of a season makes everybody a year older, and this screen still lists the players.
        PersistentData.userTeamAttributes = MatchSide.User.Roster.Copy();
        PersistentData.compTeamAttributes = MatchSide.Comp.Roster.Copy();
        StoreGameResults();
        FranchiseManager.BookFinishedMatch();
    }

    public void StartSecondHalf()
    {
        NotificationCenter<QuarterObject>.Broadcast(ZentrikFootballNotificationIDs.updateQuater, new(Quarter.Third, QuarterState.Start));
        secondHalfCountdown?.Stop();
        secondHalfTimer.Text = "";
        gsw_closeButton.SetActive(true);
        gsw_halftimeButton.SetActive(false);
        HideAllMenus();
        foreach (var mark in timeouts)
            mark.Enabled = true;
        PlaceCameraForKickoff();
        if (MatchManager.instance.getBallAtHalf)
            PlayManager.instance.ShowKickReturnPlays();
        else
            PlayManager.instance.ShowKickoffPlays();
    }

    public void EndGame()
    {
        HideAllMenus();
        ExitGame();
    }

    public void ExitGame()
    {
        if (isLeaving)
            return;
        MatchManager.instance.FinishIfDecided();
        isLeaving = true;
        MobileControllerManager.instance.ShowOnScreenControls(false);
        AudioManager.self.commentary.StopCurrentClip();
        FieldObjectsManager.instance.ClearTextures();
        PersistentData.ClearTextures();
        PersistentData.ClearUniform(UniformAssetType.USER);
        PersistentData.ClearUniform(UniformAssetType.COMP);
        SceneObject.World.Assets.UnloadUnused();
        PersistentData.showFranchise = Game.IsSeasonMode;
        if (!gameIsOver)
        {
            RestorePlayers();
            PersistentData.watchingNonUserMatch = PersistentData.simulateWeek = false;
        }
        LoadingScreenManager.self.LoadScene(SceneNames.Title, true, "LOADING TITLE SCREEN");
    }

    public void StoreGameResults()
    {
        PersistentData.userGameSummary = Summarize(MatchSide.User);
        PersistentData.compGameSummary = Summarize(MatchSide.Comp);

        static GameSummary Summarize(MatchSide side) => GameSummary.Create(side.TeamIndex, side.Roster, side.TeamStats, side.PlayerStats);
    }

    /// <summary>The game speed counts for matches alone.</summary>
    protected override void OnDestroyed() => SceneObject.World.Clock.TimeScale = SGD_GameSettings.DefaultGameSpeed;

    void InitGameStats()
    {
        MatchSide.Home.Show(gsw_homeLogo, gsw_homeLogoBG);
        MatchSide.Away.Show(gsw_awayLogo, gsw_awayLogoBG);
        gsw_homeName.Text = MatchSide.Home.ShortName;
        gsw_awayName.Text = MatchSide.Away.ShortName;
        var away = Palette.Readable(MatchSide.Away.Color, Palette.Panel);
        var home = Palette.Readable(MatchSide.Home.Color, Palette.Panel);
        // Similar colours would make the two ends of a bar look like one, so the visitors are white then, as on the field.
        var areSimilar = Vector3.Distance(new(away.R, away.G, away.B), new(home.R, home.G, home.B)) < MinBarColorDistance;
        foreach (var bar in gameStatBars)
        {
            bar.LeftColor = areSimilar ? Color.White : away;
            bar.RightColor = home;
        }
    }

    void FillGameStats()
    {
        gsw_title.Text = gsw_endGameButton.ActiveSelf ? "Final" : IsAtBreak ? "Halftime" : "Statistics";
        gsw_note.Text = DescribeState();
        var home = ColumnOf(MatchSide.Home.TeamStats);
        var away = ColumnOf(MatchSide.Away.TeamStats);
        for (var i = 0; i < home.Length; i++)
        {
            homeGameStats[i].Text = $"{home[i]}";
            awayGameStats[i].Text = $"{away[i]}";
            if (i > 0)
                gameStatBars[i - 1].Show(away[i], home[i]);
        }

        static int[] ColumnOf(TeamGameStats team) =>
        [
            team.score, team.totalRunPlays + team.totalPassPlays, team.totalRunPlays, team.totalPassPlays,
            team.passYards + team.rushYards, team.rushYards, team.passYards, team.sacks, team.turnovers,
        ];
    }

    string DescribeState()
    {
        if (gsw_endGameButton.ActiveSelf)
            return MatchSide.User.Lead == 0 ? "Tied" : $"{MatchSide.Of(MatchSide.User.Lead > 0).Name} win";
        return IsAtBreak ? $"{MatchSide.Of(MatchManager.instance.getBallAtHalf).Name} receive" : $"{quarterTxt.Text}  {clockTxt.Text}";
    }

    void ShowBreak(SceneObject continueButton)
    {
        menuPlayer = Player.One;
        PopupStats.self.HideWindow();
        HideAllMenus();
        formationInd.SetActive(false);
        gsw_closeButton.SetActive(false);
        PlayCallingScreens.Hide();
        continueButton.SetActive(true);
        ShowGameStats();
    }

    IEnumerator ForceSecondHalfStart()
    {
        for (var left = SecondHalfCountdown; left > 0; left--)
        {
            secondHalfTimer.Text = $"SECOND HALF BEGINS IN: {left}";
            yield return RoutineUtil.WaitForRealSeconds(1);
            while (Game.HasOpenMenu) // else the second half would close it
                yield return null;
        }
        StartSecondHalf();
    }

    static void PlaceCameraForKickoff()
    {
        var camera = MatchManager.instance.cameraScript;
        var spot = MatchManager.instance.kickoffLocation;
        camera.SetCameraTypeFromBefore();
        camera.MoveTo(camera.cameraType == CameraType.Normal
            ? spot + new Vector3(0, KickoffCameraHeight, -KickoffCameraSetback)
            : new(camera.trans.Position.X, KickoffCameraHeight, spot.Z));
    }

    /// <summary>Ends what counts only during the match: short injuries and the strategies' trades of ratings.</summary>
    void RestorePlayers()
    {
        MatchManager.instance.UpdateInjuries(true);
        foreach (var strategy in SceneObject.World.Scenes.FindAll<TeamStrategy>())
            strategy.RestoreRatings();
    }
}
