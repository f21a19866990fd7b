namespace ZentrikFootball;

// Opening and closing menus, and what that means for game time and for the input of the match.
public sealed partial class GUIManager
{
    bool wasHeld;

    /// <summary>Keys and buttons belong to the match, and not to a menu above it.</summary>
    public bool AcceptsMatchInput => !(IsMatchHeld && !IsAudibleOpen || Game.HasScreenOverlay || matchupWindow.mainWindow.IsActive);

    /// <summary>
    /// An open window keeps the match standing still, but for the statistics of a break: behind them the stadium is alive.
    /// </summary>
    public bool IsMatchHeld => IsMenuOpen || IsAudibleOpen || isLeaving
        || ControllerAssignmentManager.instance.IsVisible() || MobileTutorialManager.instance.IsHoldingMatch;

    bool IsMenuOpen => IsAtBreak ? Game.HasOpenMenu && !playerStatsWindow.IsVisible() : Game.HasScreenOverlay;

    static bool IsAudibleOpen => PlayerOnePlayCalling.IsShowingAudibles || MatchManager.instance.playsSelectionP2.IsShowingAudibles;

    static PlaybookManager PlayerOnePlayCalling => MatchManager.instance.playsSelection;

    public static void StopTime() => World.Current.Clock.TimeScale = 0;

    /// <summary>While the camera swings round, time stands still until it has arrived.</summary>
    public static void ResumeTime()
    {
        if (!MatchManager.Exists() || MatchManager.instance.cameraScript.cameraType != CameraType.Flip)
            World.Current.Clock.TimeScale = PersistentData.globalTimeScale;
    }

    public void ShowFeedbackForm() => feedback.ShowForm();

    /// <summary>Also closes the options, which writes the settings file.</summary>
    public void HideAllMenus()
    {
        pauseWindow.HideOptions();
        HideMostMenus();
    }

    /// <summary>Closes the menus and resumes the match. The halftime or end-of-game screen stays.</summary>
    public void HideMostMenus()
    {
        if (IsAtBreak)
            SelectBreakButton();
        else
            gameStatsWindow.SetActive(false);
        playerStatsWindow.mainWindow.SetActive(false);
        depthChartWindow.HideDepthChart();
        feedbackForm.SetActive(false);
        PopupTutorialManager.instance.Dismiss();
        pauseWindow.controlLayoutWindow.SetActive(false);
        pauseWindow.HidePauseWindow();
    }

    /// <summary>Pauses a running match, so that the question whether to leave it can be shown. Null before it and after it.</summary>
    public Confirmation? PrepareToLeave()
    {
        if (gameIsOver || isLeaving || matchupWindow.mainWindow.IsActive || LoadingScreenManager.self.background.Enabled)
            return null;
        if (!pauseWindow.confirmExit.IsShown)
        {
            HideAllMenus();
            pauseWindow.ShowPauseWindowFor(Player.One);
        }
        return pauseWindow.confirmExit;
    }

    /// <summary>Whether a player may work the open window.</summary>
    public bool IsOpenTo(Player player) => FindOwnedWindow() is not { } owned || owned.Owner == player;

    /// <summary>Any other window closes, since it would cover the pause menu.</summary>
    public void PauseFor(Player player)
    {
        HideMostMenus();
        pauseWindow.ShowPauseWindowFor(player);
    }

    /// <summary>
    /// Backs out of player one's innermost window or pre-snap choice, since the keyboard is his. With none open, pauses the match.
    /// </summary>
    public void HandleEscape()
    {
        if (isLeaving)
            return;
        if (ControllerAssignmentManager.instance.IsVisible())
            ControllerAssignmentManager.instance.Cancel();
        else if (!IsOpenTo(Player.One))
            PauseFor(Player.One);
        else if (!CloseTopWindow())
            EscapeOnField();
    }

    /// <summary>Closes the innermost open window. The halftime and end-of-game screens stay.</summary>
    /// <returns>False when none is open.</returns>
    public bool CloseTopWindow()
    {
        if (feedbackForm.IsActive)
            feedback.CloseFeedback();
        else if (feedback.feedbackSuccess.IsActive)
            feedback.CloseFeedbackSuccess();
        else if (pauseWindow.optionsScript.IsVisible())
            pauseWindow.HideOptions();
        else if (pauseWindow.parentPauseWindow.IsActive)
            pauseWindow.GoBack();
        else if (pauseWindow.controlLayoutWindow.IsActive)
            pauseWindow.CloseControlLayouts();
        else if (playerStatsWindow.IsVisible())
            playerStatsWindow.HidePlayerStats();
        else if (depthChartWindow.IsVisible())
            depthChartWindow.HideDepthChart();
        else if (!gameStatsWindow.IsActive)
            return false;
        else if (!IsAtBreak)
            HideGameStats();
        return true;
    }

    void EscapeOnField()
    {
        if (MobileTutorialManager.instance.IsHoldingMatch)
            MobileTutorialManager.instance.HideInstructions();
        else if (PlayerOnePlayCalling.IsShowingAudibles)
            PlayerOnePlayCalling.CancelAudible();
        else if (prePlayWindow.IsAdjusting)
            prePlayWindow.CancelAdjustment();
        else
            pauseWindow.ShowPauseWindowFor(Player.One);
    }

    /// <summary>The button names Escape or Start only while that pauses the match. During a play a controller has no use for it.</summary>
    void ShowPauseButton()
    {
        var isEscapeTaken =
            MobileTutorialManager.instance.IsHoldingMatch || PlayerOnePlayCalling.IsShowingAudibles || prePlayWindow.IsAdjusting;
        var hint = pauseButton.Get<DeviceHint>()!;
        hint.Keyboard = isEscapeTaken ? null : Glyphs.Escape;
        hint.Pad = ControllerManagerGame.CanPause ? Glyphs.Start : null;
        var playsWithController = Game.IsPlayActive && UserManager.instance.IsUsingController(Player.One);
        pauseButton.SceneObject.SetActive(!Game.HasScreenOverlay && !playsWithController);
    }

    /// <summary>In a two-player match: the open window that one of them has to answer. Menus that concern both are open to both.</summary>
    (Player Owner, SceneObject Window)? FindOwnedWindow()
    {
        if (Game.IsNotPlayerVsPlayer)
            return null;
        if (depthChartWindow.IsVisible())
            return (menuPlayer, depthChartWindow.mainWindow);
        if (Game.HasScreenOverlay)
            return null;
        if (matchupWindow.mainWindow.IsActive)
            return (matchupWindow.Chooser.Control.User, matchupWindow.mainWindow);
        return penaltyGUI.penaltyDecision.IsActive ? (penaltyGUI.Decider.Control.User, penaltyGUI.penaltyDecision) : null;
    }

    /// <summary>Null also while the owner has nothing to work the window with.</summary>
    WindowOwner? DescribeWindowOwner()
    {
        if (FindOwnedWindow() is not { } owned)
            return null;
        var controller = UserManager.instance.GetController(owned.Owner);
        var hasKeyboard = owned.Owner == Player.One;
        return hasKeyboard || controller is not null ? new(owned.Window, controller, hasKeyboard) : null;
    }

    /// <summary>
    /// Windows overlap, and the camera sets the time scale too. Whatever order they end in, the last open window decides.
    /// </summary>
    void TrackOpenWindows()
    {
        var isHeld = IsMatchHeld;
        if (isHeld)
            StopTime();
        else if (wasHeld || IsAtBreak)
            ResumeTime();
        wasHeld = isHeld;
    }
}
