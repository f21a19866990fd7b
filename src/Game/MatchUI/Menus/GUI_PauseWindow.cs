namespace ZentrikFootball;

/// <summary>The pause menu with the current drive's figures, and the pages of controls that it leads to.</summary>
public sealed class GUI_PauseWindow : Component
{
    public SceneObject parentPauseWindow = null!, mainPauseWindow = null!;
    public Confirmation confirmExit = null!;
    public Button pw_firstBtnSelected = null!, timeoutButton = null!, gameStatsButton = null!;
    public Label mainTitle = null!;
    public Label totalPlaysTxt = null!, passPlaysTxt = null!, runPlaysTxt = null!, firstDownsTxt = null!;
    public Label totalYardsTxt = null!, passYardsTxt = null!, runYardsTxt = null!, driveTeamTxt = null!, matchupTxt = null!;
    public SplitBar playsBar = null!, yardsBar = null!;
    public GUI_OptionsMenu optionsScript = null!;

    public SceneObject controlLayoutWindow = null!;
    public SceneObject[] layoutScreens = [];
    public string[] layoutTitles = [];
    public Label titleText = null!;
    public Button previousLayoutButton = null!, nextLayoutButton = null!;

    /// <summary>The page of controls that was shown last.</summary>
    public int layoutIndex;

    /// <summary>The button that led to another menu. The focus comes back to it: from the top, a step down would reach the timeout.</summary>
    public Button? lastOpened;

    bool mouseWasShown = true;

    static GUIManager gui => GUIManager.instance;

    static Team MenuTeam => gui.menuPlayer == Player.One ? Team.Player1 : Team.Player2;

    Pointer Pointer => SceneObject.World.Devices.Pointer;

    public void Init()
    {
        optionsScript.Init();
        matchupTxt.Text = $"{MatchSide.Away.City} at {MatchSide.Home.City}";
    }

    public void ShowPauseWindow()
    {
        // Coming back from another menu, the pointer is only visible because of that menu.
        if (!Game.HasScreenOverlay)
            mouseWasShown = Pointer.IsVisible;
        Pointer.IsVisible = true;
        PopupTutorialManager.instance.Dismiss();
        controlLayoutWindow.SetActive(false);
        ShowMainPauseWindow();
        parentPauseWindow.SetActive(true);
        gui.SelectAfterDelay(lastOpened ?? pw_firstBtnSelected);
        GUIManager.StopTime();
    }

    /// <summary>The player's controller works the lists behind the menu, and a timeout is charged to his team.</summary>
    public void ShowPauseWindowFor(Player player)
    {
        gui.menuPlayer = player;
        lastOpened = null;
        ShowPauseWindow();
    }

    public void HidePauseWindow()
    {
        // The play may have ended meanwhile, and between plays the pointer is always needed.
        Pointer.IsVisible = mouseWasShown || Game.IsPlayInactive;
        gui.SetPlaySelectDelay();
        parentPauseWindow.SetActive(false);
        GUIManager.ResumeTime();
    }

    /// <summary>Nothing is lost by leaving a match that is decided.</summary>
    public void AskToLeave()
    {
        if (MatchManager.instance.IsDecided)
            gui.ExitGame();
        else
            confirmExit.Show();
    }

    /// <summary>Withdraws the question about leaving, or else resumes the match.</summary>
    public void GoBack()
    {
        if (confirmExit.IsShown)
            ShowPauseWindow();
        else
            HidePauseWindow();
    }

    public void TogglePauseWindow()
    {
        if (Game.HasScreenOverlay)
            gui.HideMostMenus();
        else
            ShowPauseWindowFor(Player.One);
    }

    public void ShowMainPauseWindow()
    {
        UpdateDriveStats();
        if (Game.IsPlayerVsPlayer)
            mainTitle.Text = $"Paused: {MatchSide.Of(gui.menuPlayer).City}";
        var hasKickedOff = !gui.matchupWindow.mainWindow.IsActive;
        gameStatsButton.IsInteractable = hasKickedOff;
        timeoutButton.IsInteractable = hasKickedOff && Game.IsNotAIvsAI && !gui.IsAtBreak
            && !gui.penaltyGUI.scorebarIndicator.IsActive && TimeoutManager.CanCallTimeOut(MenuTeam);
        timeoutButton.SetCaption(Game.IsAIvsAI ? "Call timeout" : $"Call timeout ({TimeoutManager.CountLeft(MenuTeam)} left)");
        optionsScript.SceneObject.SetActive(false);
        confirmExit.Hide();
        mainPauseWindow.SetActive(true);
    }

    public void UpdateDriveStats()
    {
        var drive = MatchStatsManager.instance;
        driveTeamTxt.Text = gui.matchupWindow.mainWindow.IsActive ? "" : Game.Offense.City;
        totalPlaysTxt.Text = $"{drive.currentDrivePlays}";
        passPlaysTxt.Text = $"{drive.drivePassPlays}";
        runPlaysTxt.Text = $"{drive.driveRunPlays}";
        totalYardsTxt.Text = $"{drive.driveTotalYards}";
        passYardsTxt.Text = $"{drive.drivePassYards}";
        runYardsTxt.Text = $"{drive.driveRunYards}";
        firstDownsTxt.Text = $"{drive.driveFirstDowns}";
        playsBar.Show(drive.drivePassPlays, drive.driveRunPlays);
        yardsBar.Show(drive.drivePassYards, drive.driveRunYards);
    }

    /// <summary>For the side of whoever opened the menu. Both players can work it, but the other one can't spend this timeout.</summary>
    public void CallTimeout()
    {
        var opponent = MatchSide.Of(gui.menuPlayer).Opponent.Control.User;
        if (Game.IsAIvsAI || Game.IsPlayerVsPlayer && UserManager.instance.Action1WasPressed(opponent))
            return;
        TimeoutManager.CallTimeOut(MenuTeam);
        HidePauseWindow();
    }

    public void ShowOptions()
    {
        GiveWayToMenu();
        optionsScript.ShowWindow();
    }

    public void HideOptions()
    {
        ShowPauseWindow();
        SavedGameManager.self.SaveGameSettings();
    }

    public void ShowControlLayouts()
    {
        GiveWayToMenu();
        ShowLayout(layoutIndex);
        controlLayoutWindow.SetActive(true);
        gui.SelectAfterDelay(PopupTutorialManager.instance.backButton);
    }

    public void HideControlLayouts() => ShowPauseWindow();

    /// <summary>Back to where the pages were opened from: the match for the tutorial, else the pause menu.</summary>
    public void CloseControlLayouts()
    {
        if (PopupTutorialManager.instance.ShowingPopup)
            PopupTutorialManager.instance.HidePopup();
        else
            HideControlLayouts();
    }

    public void ShowNextControlLayout() => ShowLayout(Math.Min(layoutIndex + 1, layoutScreens.Length - 1));

    public void ShowPrevControlLayout() => ShowLayout(Math.Max(layoutIndex - 1, 0));

    /// <summary>Closes the pause menu for a window that keeps the match stopped and the pointer visible.</summary>
    public void GiveWayToMenu()
    {
        HidePauseWindow();
        Pointer.IsVisible = true;
        GUIManager.StopTime();
    }

    void ShowLayout(int index)
    {
        layoutIndex = index;
        layoutScreens.ShowOnly(index);
        titleText.Text = layoutTitles[index];
        previousLayoutButton.IsInteractable = index > 0;
        nextLayoutButton.IsInteractable = index < layoutScreens.Length - 1;
    }
}
