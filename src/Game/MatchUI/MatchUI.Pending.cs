using System;
using System.Collections;

namespace ZentrikFootball;

static partial class MatchScreenLayout { public static void Build(MatchManager match) { } }

public sealed partial class GUIManager : Component
{
    public static GUIManager instance => World.Current.Scenes.FindFirst<GUIManager>()!;
    public bool gameIsOver;
    public int qbIndexReference, offPlayerReference, defPlayerReference;
    public Label homeScoreTxt = null!, awayScoreTxt = null!, clockTxt = null!, quarterTxt = null!, downAndDistTxt = null!, yardLine = null!, playClock = null!;
    public Image[] timeouts = [];
    public Box ballOnArrow = null!;
    public SceneObject formationInd = null!, gameStatsWindow = null!, gsw_halftimeButton = null!, gsw_endGameButton = null!, feedbackForm = null!;
    public GUI_MatchupWindow matchupWindow = null!;
    public GUI_QuarterWindow quarterWindow = null!;
    public GUI_PlayerStatsWindow playerStatsWindow = null!;
    public GUI_PrePlayWindow prePlayWindow = null!, prePlayWindowP2 = null!;
    public GUI_DepthChartWindow depthChartWindow = null!;
    public GUI_PauseWindow pauseWindow = null!;
    public GUI_Penalties penaltyGUI = null!;
    public GUI_InjuryPopup injuryPopup = null!;
    public void ShowPrePlayOptions() { }
    public void HidePrePlayOptions() { }
    public void HidePrePlayWindows() { }
    public void ShowCancelOption() { }
    public void CancelAction() { }
    public void SetFormationText(string t) { }
    public void ShowHalftime() { }
    public void ShowEndOfGame() { }
    public void HideAllMenus() { }
    public void HideMostMenus() { }
    public void HideGameStats() { }
    public void SetPlaySelectDelay() { }
}

public sealed partial class MatchUIManager : SingletonBehaviour<MatchUIManager>
{
    public int visibleTimer { get; set; }
    public int displaySeconds, displayMinutes;
    public bool twoMinWarnDone, showTwoMinWarningAfterPlay;
    public SceneObject ins1 = null!;
    public static bool hotRouteScriptSelectingHTRec => false;
    public static bool defensiveHotRoutesIsSelectingPlayer => false;
    public void SetVisibleTimer(int time) { }
    public void RunClock(float clockTimer) { }
    public void UpdatePlayerNamesAndStatuses(bool userOnOffense) { }
    public void ShowActivePlayerNameAndStatus(PlayerAI player) { }
    public void ShowActivePlayerNameAndStatusP2(PlayerAI player) { }
    public void HideActivePlayerNameAndStatus() { }
    public void HideActivePlayerNameAndStatusP2() { }
    public void HideOnScreenButtons() { }
    public void HideMobileButtons() { }
    public void ShowOffensiveMobileButtons() { }
    public void ShowDefensiveMobileButtons() { }
    public void SetRecieverButtons(bool active) { }
}

public sealed partial class GUI_PrePlayWindow : Component
{
    public SceneObject mainWindow = null!, offensiveControls = null!, defensiveControls = null!, offensiveControlsCoachMode = null!;
    public SceneObject defensiveControlsCoachMode = null!, shiftControls = null!, spectatorControls = null!, cancelControls = null!;
    public SceneObject defensiveHotRouteControls = null!, defensivePlayerPositionSelect = null!, hotRouteControls = null!, hotRouteBlockBtn = null!;
    public Label[] hotRouteTextBoxes = [];
    public void ShowOffensiveControls() { }
    public void ShowDefensiveControls() { }
    public void ShowCancelControls() { }
    public void ShowHotRouteControls() { }
    public void ShowDefensiveHotRouteControls() { }
    public void ToggleWindowCollapse() { }
    public void Hide() { }
}

public sealed partial class GUI_Penalties : Component
{
    public SceneObject penaltyInformation = null!;
    public IEnumerator ShowPenalty(float showInBarWaitTime) { yield break; }
    public void ShowPenaltyInScoreClock() { }
    public void HidePenaltyInScoreClock() { }
}

public sealed partial class GUI_QuarterWindow : Component
{
    public SceneObject mainWindow = null!;
    public void ShowWindow(int homeScoreValue, int awayScoreValue, string announcement, int quarter) { }
}

public sealed partial class GUI_InjuryPopup : Component
{
    public void ShowInjuredPlayer(TeamAttributes teamAttributes, int playerIndex, bool isUserTeam) { }
    public void ShowReturningPlayer(TeamAttributes teamAttributes, int playerIndex, bool isUserTeam) { }
}

public sealed partial class GUI_MatchupWindow : Component
{
    public void StartAIVsAIGame() { }
    public SceneObject mainWindow = null!;
}

public sealed partial class GUI_PauseWindow : Component
{
    public SceneObject parentPauseWindow = null!, mainPauseWindow = null!, controlLayoutWindow = null!;
    public GUI_OptionsMenu optionsScript = null!;
    public void ShowPauseWindow() { }
    public void HidePauseWindow() { }
}

public sealed partial class GUI_OptionsMenu : Component
{
    public Slider sensitivitySliderP1 = null!, sensitivitySliderP2 = null!, cameraHeightSlider = null!, cameraZoomSlider = null!;
    public SceneObject audioContent = null!, videoContent = null!, gameContent = null!, penaltyContent = null!;
    public bool IsVisible() => false;
    public void Init() { }
    public void ShowWindow() { }
    public void HideWindow() { }
    public void ShowMods() { }
    public void SetupUsingController() { }
    public void ShowAudioContent() { }
    public void ShowVideoContent() { }
    public void ShowGameContent() { }
    public void ShowPenaltyContent() { }
    public void HideConfirmDeleteWindow() { }
}

static partial class OptionsLayout { public static GUI_OptionsMenu Build(Layout screen, bool inGameScene) => screen.Window("options").Add<GUI_OptionsMenu>(); }

static partial class DepthChartLayout
{
    public static GUI_DepthChartWindow Build(Layout screen)
    {
        var window = screen.Add<GUI_DepthChartWindow>();
        window.mainWindow = screen.Window("depth chart").SceneObject;
        return window;
    }
}

static partial class PlayerStatsLayout
{
    public static GUI_PlayerStatsWindow Build(Layout screen)
    {
        var window = screen.Add<GUI_PlayerStatsWindow>();
        window.mainWindow = screen.Window("player statistics").SceneObject;
        return window;
    }
}

public sealed partial class GUI_DepthChartWindow : Component
{
    public SceneObject mainWindow = null!;
    public void Init() { }
    public bool IsVisible() => false;
    public void ShowDepthChart() { }
    public void HideDepthChart() { }
}

public sealed partial class GUI_PlayerStatsWindow : Component
{
    public SceneObject mainWindow = null!;
    public void Init() { }
    public bool IsVisible() => false;
    public void ShowPlayerStats() { }
    public void HidePlayerStats() { }
    public void SetTeamReferences(SGD_PlayerStats playerStats, SGD_TeamRosters rosters) { }
    public void SetTeamReferences(TeamAttributes userTeam, PlayerStats userStats, TeamAttributes compTeam, PlayerStats compStats) { }
}

public sealed partial class PopupStats : Component
{
    public static PopupStats self => World.Current.Scenes.FindFirst<PopupStats>()!;
    public void ShowWindow() { }
    public void HideWindow() { }
    public void UpdateStats() { }
    public void UpdateDriveStats() { }
}

public sealed partial class ShowMessageScript : Component
{
    public static ShowMessageScript self => World.Current.Scenes.FindFirst<ShowMessageScript>()!;
    public void ShowMessage(string m, int numberOfFrames) { }
}

public sealed partial class PlaybookManager : Component
{
    public SceneObject mainWindow = null!, playSelectWindow = null!;
    public Image teamLogo = null!, teamBackground = null!;
    public FormationData? formation { get; set; }
    public bool audible;
    public void SetToOffense() { }
    public void SetToDefense() { }
    public void ShowPlaybook() { }
    public void HidePlaybook() { }
    public void ForceKickoffPlays() { }
    public void ForceKickReturnPlays() { }
    public void ForceOffFormation(FormationType type) { }
    public void ForceDefFormation(FormationType type) { }
    public void ShowPlaySelectWindow() { }
    public void HideFormationSelectWindow() { }
    public void HideFlipBtns() { }
    public void ShowFlipBtns() { }
    public void HideSubstitutionButton() { }
    public void HideAudibles() { }
}

public sealed partial class PlayArtManager : Component
{
    public static PlayArtManager self => World.Current.Scenes.FindFirst<PlayArtManager>()!;
    public bool showingOffense, showingDefense, allowShowPlayArt;
    public void EnableOffensiveLines() { }
    public void EnableDefensiveLines() { }
    public void DisableOffensiveLines() { }
    public void DisableDefensiveLines() { }
    public void DisableAllLines() { }
}

public sealed partial class PlayArtLines : Component
{
    public PlayerAI player = null!;
    public void DrawOffRoute(PlayType play, int assignment, short[] path) { }
    public void DrawMan(Vector3 coverageOn) { }
    public void DrawZone(Vector3 homePos) { }
    public void DrawBlitz(Vector3 target) { }
}

public sealed partial class ControllerManagerGame : Component
{
    public static ControllerManagerGame self => World.Current.Scenes.FindFirst<ControllerManagerGame>()!;
    public static bool usingController { get => false; set { } }
    public static bool playSelectedWithController { get => false; set { } }
    public bool leftStickLeft, leftStickRight, leftStickUp, leftStickDown, allowPlaySelect = true;
    public IEnumerator SetPlaySelectDelay() { yield break; }
}

public sealed partial class ControllerAssignmentManager : Component
{
    public static ControllerAssignmentManager instance => World.Current.Scenes.FindFirst<ControllerAssignmentManager>()!;
    public void ShowWindow() { }
    public bool IsVisible() => false;
}

public sealed partial class ContollerButtonManager : Component
{
    public static void EnableAll() { }
    public static void DisableAll() { }
}

public sealed partial class MobileControllerManager : SingletonBehaviour<MobileControllerManager>
{
    public void ShowOnScreenControls(bool show) { }
    public void EnableTouches(bool enable) { }
    public Vector2 GetAnologInput() => default;
    public bool TapDown() => false;
    public bool TapUp() => false;
    public Vector2 TapTouchPosition() => default;
}

public sealed partial class MobileTutorialManager : Component
{
    public static MobileTutorialManager instance => World.Current.Scenes.FindFirst<MobileTutorialManager>()!;
    public SceneObject runningInstructions = null!, passingInstructions = null!;
    public void ShowRunningInstructions() { }
    public void ShowPassingInstructions() { }
    public void ShowDefenseInstructions() { }
}

public sealed partial class ADManager : Component
{
    public static ADManager instance => World.Current.Scenes.FindFirst<ADManager>()!;
    public static float beforeAdAnnouncerClipLength { get => 0; set { } }
    public bool inTitleScreen;
    public void ShowAd(Action<bool> complete) => complete(true);
}
