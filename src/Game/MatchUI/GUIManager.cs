using System.Collections;

namespace ZentrikFootball;

/// <summary>Owns the match screen: the score bar's widgets and the links to every window.</summary>
public sealed partial class GUIManager : Component
{
    /// <summary>Real seconds until a window that was just shown can take the focus.</summary>
    const float SelectDelay = .02f;

    static readonly WorldSlot<GUIManager> current = new();

    public bool gameIsOver;

    /// <summary>Who opened the pause menu or the depth chart; player one at a break.</summary>
    public Player menuPlayer;

    /// <summary>Roster slots of the players that the stats popup may feature; -1 for none.</summary>
    public int qbIndexReference => MatchManager.instance.LastPlay.Passer;
    public int offPlayerReference => MatchManager.instance.LastPlay.Attacker;
    public int defPlayerReference => MatchManager.instance.LastPlay.Defender;

    /// <summary>Marks 0 to 2 are the home team's, 3 to 5 the away team's.</summary>
    [Length(6)] public Image[] timeouts = [];

    public Label homeScoreTxt = null!, awayScoreTxt = null!, homeAbbrev = null!, awayAbbrev = null!;
    public Label clockTxt = null!, quarterTxt = null!, downAndDistTxt = null!, yardLine = null!, playClock = null!;
    public Box ballOnArrow = null!;
    public Image sc_homeLogo = null!, sc_awayLogo = null!, homeBackground = null!, awayBackground = null!;
    public SceneObject scoreBar = null!, homePossession = null!, awayPossession = null!;
    public SceneObject formationInd = null!, formationAwaySpacer = null!, formationHomeSpacer = null!;
    public Label formationTxt = null!;

    public GUI_MatchupWindow matchupWindow = null!;
    public GUI_QuarterWindow quarterWindow = null!;
    public GUI_PlayerStatsWindow playerStatsWindow = null!;
    public GUI_PrePlayWindow prePlayWindow = null!, prePlayWindowP2 = null!;
    public GUI_DepthChartWindow depthChartWindow = null!;
    public GUI_PauseWindow pauseWindow = null!;
    public GUI_Penalties penaltyGUI = null!;
    public GUI_InjuryPopup injuryPopup = null!;
    public FeedbackManager feedback = null!;

    /// <summary>What lies over the field; it gives way to menus.</summary>
    public Group fieldOverlay = null!;

    /// <summary>The cards along the top; they give way to the banner.</summary>
    public Group topOverlay = null!;

    public Button pauseButton = null!;

    public static GUIManager instance => current.Value!;

    public SceneObject feedbackForm => feedback.feebackForm;

    /// <summary>Focuses a button a moment after its window was shown. While mouse or touch is in use, keys will start there.</summary>
    public IEnumerator DelayedSelectButton(Control b)
    {
        yield return RoutineUtil.WaitForRealSeconds(SelectDelay);
        if (Game.IsPlayerVsPlayer)
            WidgetHost.Current.Focus.Select(b);
        else
            WidgetHost.Current.Focus.StartAt(b);
    }

    public void SelectAfterDelay(Control control) => StartRoutine(DelayedSelectButton(control));

    public void SetPlaySelectDelay() => StartRoutine(ControllerManagerGame.self.SetPlaySelectDelay());

    public void ToggleCameraType() => MatchManager.instance.cameraScript.ToggleCameraType();

    public void SetFormationText(string t)
    {
        formationInd.SetActive(true);
        formationTxt.Text = t;
        formationHomeSpacer.SetActive(Game.IsPlayerOneOnOffense);
        formationAwaySpacer.SetActive(!Game.IsPlayerOneOnOffense);
    }

    protected override void OnCreated()
    {
        if (!instance)
            current.Value = this;
    }

    protected override void OnFirstFrame()
    {
        ShowOnScoreBar(MatchSide.Home, sc_homeLogo, homeBackground, homeAbbrev);
        ShowOnScoreBar(MatchSide.Away, sc_awayLogo, awayBackground, awayAbbrev);
        InitGameStats();
        prePlayWindow.SetLogo(MatchSide.User.IsHome);
        prePlayWindowP2.SetLogo(MatchSide.Comp.IsHome);
        matchupWindow.InitMatchupWindow();
        quarterWindow.InitWindow();
        PopupStats.self.InitWindow();
        pauseWindow.Init();
        playerStatsWindow.Init();
        depthChartWindow.Init();
    }

    protected override void OnFrame()
    {
        // The snap hides the pointer, but whoever plays with the mouse needs it to aim and to reach the receivers' buttons.
        var devices = SceneObject.World.Devices;
        devices.Pointer.IsVisible |= devices.Active == ActiveDevice.Pointer;
        if (devices.Keys.WasPressed(Key.Escape) && !WidgetHost.Current.ConsumedBack)
            HandleEscape();
    }

    protected override void OnLateFrame()
    {
        // Before the kickoff and in a break there is no down, and the window on the screen names the clubs and the score.
        scoreBar.SetActive(!matchupWindow.mainWindow.IsActive && !IsAtBreak);
        homePossession.SetActive(Game.Offense.IsHome);
        awayPossession.SetActive(!Game.Offense.IsHome);
        topOverlay.Alpha = ShowMessageScript.self.showingText ? 0 : 1;
        fieldOverlay.Alpha = Game.HasScreenOverlay ? 0 : 1;
        TrackOpenWindows();
        ShowPauseButton();
        WidgetHost.Current.WindowOwner = DescribeWindowOwner();
    }

    protected override void OnDisabled() => WidgetHost.Current.WindowOwner = null;

    static void ShowOnScoreBar(MatchSide side, Image logo, Image plate, Label abbreviation)
    {
        side.Show(logo, plate);
        abbreviation.Text = side.Abbreviation;
        if (side.Club.IsScoreboardLogoFlipped())
            logo.Box.LocalScale *= new Vector3(-1, 1, 1);
    }
}
