using System.Collections;

namespace ZentrikFootball;

/// <summary>Introduces both teams and runs the coin toss: the away team calls, the winner chooses to kick or to receive.</summary>
public sealed class GUI_MatchupWindow : Component
{
    // Game seconds that the computer takes before it calls, and between marking a choice and applying it.
    const float CallDelay = 4;
    const float ChoiceDelay = 1;

    const float CoinStartAngle = 90;
    const float CoinDegreesPerSecond = 600;
    const int HalfTurnsForHeads = 8;

    readonly StickRepeater stick = new(MenuInput.StickThreshold);

    public SceneObject mainWindow = null!, coinTossChoices_GO = null!, kickoffChoices_GO = null!, headsFace = null!, tailsFace = null!;
    public Image awayLogo = null!, awayBackground = null!, homeLogo = null!, homeBackground = null!;
    public Label awayRecordTxt = null!, awayCityTxt = null!, awayNameTxt = null!;
    public Label homeRecordTxt = null!, homeCityTxt = null!, homeNameTxt = null!;
    public Button kickButton = null!, receiveButton = null!, startGameButton = null!, headsButton = null!, tailsButton = null!;
    public Label stadiumLocationTxt = null!, coinTossTeamText_Txt = null!, kickOptionsTeamText_Txt = null!;
    public Image coinTossTeamBackground_Img = null!, kickOptionsTeamBackground_Img = null!;
    public Box coin_Trans = null!;

    bool selectedHeads;

    public bool awayTeamWonToss { get; private set; }

    /// <summary>The side that calls the toss or, after it, chooses.</summary>
    public MatchSide Chooser => coinTossChoices_GO.IsActive ? MatchSide.Away : Winner;

    MatchSide Winner => awayTeamWonToss ? MatchSide.Away : MatchSide.Home;

    public void InitMatchupWindow()
    {
        if (Game.IsSeasonMode)
        {
            homeRecordTxt.Text = PersistentData.homeRecord;
            awayRecordTxt.Text = PersistentData.awayRecord;
        }
        var title = Game.IsSeasonMode ? PersistentData.matchTitle.ToUpperInvariant() : "";
        stadiumLocationTxt.Text = $"{title}  {PersistentData.stadiumSet.stadiumName}";
        ShowTeam(MatchSide.Home, homeLogo, homeBackground, homeCityTxt, homeNameTxt);
        ShowTeam(MatchSide.Away, awayLogo, awayBackground, awayCityTxt, awayNameTxt);
        mainWindow.SetActive(true);
        startGameButton.SceneObject.SetActive(Game.IsAIvsAI);
        if (Game.IsNotAIvsAI)
            ShowCoinTossOptions();
        StartDefaultControllerSelection();
    }

    public void HideMatchupWindow() => mainWindow.SetActive(false);

    public void SelectHeads() => Call(heads: true);

    public void SelectTails() => Call(heads: false);

    public void SelectKickoff() => StartMatch(deciderKicks: true);

    public void SelectKickReturn() => StartMatch(deciderKicks: false);

    public void StartAIVsAIGame()
    {
        MatchManager.instance.cameraScript.SetCameraType(CameraType.Coach);
        HideMatchupWindow();
        MatchManager.instance.StartAIVsAIGame();
        FieldObjectsManager.instance.SetBallOnTee();
    }

    /// <summary>Focuses the first button that is on offer, if any.</summary>
    public void StartDefaultControllerSelection()
    {
        Button[] candidates = [startGameButton, headsButton, receiveButton];
        if (candidates.FirstOrDefault(static button => button.SceneObject.IsActive && button.IsInteractable) is { } first)
            GUIManager.instance.SelectAfterDelay(first);
    }

    protected override void OnFrame()
    {
        if (!mainWindow.IsActive || Game.HasScreenOverlay || ControllerAssignmentManager.instance.IsVisible())
            return;
        var isCalling = coinTossChoices_GO.IsActive;
        var step = stick.ReadStep(Chooser.Control.User);
        if (step == Direction.Left)
            WidgetHost.Current.Focus.Select(isCalling ? headsButton : receiveButton);
        else if (step == Direction.Right)
            WidgetHost.Current.Focus.Select(isCalling ? tailsButton : kickButton);
        else if (!WidgetHost.Current.Focus.Current && WidgetHost.Current.IsNavigating)
            StartDefaultControllerSelection();
    }

    static void ShowTeam(MatchSide side, Image logo, Image plate, Label city, Label name)
    {
        side.Show(logo, plate);
        city.Text = side.City;
        name.Text = side.Name;
    }

    void ShowCoinTossOptions()
    {
        coinTossChoices_GO.SetActive(true);
        coinTossTeamBackground_Img.Color = MatchSide.Away.Color;
        coinTossTeamText_Txt.Text = MatchSide.Away.City.ToUpperInvariant() + " CALLS";
        if (!MatchSide.Away.HasUser)
            StartRoutine(CallForComputer());
    }

    IEnumerator CallForComputer()
    {
        headsButton.IsInteractable = tailsButton.IsInteractable = false;
        yield return RoutineUtil.WaitAtDefaultSpeed(CallDelay);
        var heads = SceneObject.World.Random.Int(0, 2) == 0;
        (heads ? headsButton : tailsButton).Fill = Palette.BrightBlue;
        yield return RoutineUtil.WaitAtDefaultSpeed(ChoiceDelay);
        Call(heads);
    }

    void Call(bool heads)
    {
        coinTossChoices_GO.SetActive(false);
        selectedHeads = heads;
        StartRoutine(SpinCoin());
    }

    IEnumerator SpinCoin()
    {
        coin_Trans.SceneObject.SetActive(true);
        var halfTurns = SceneObject.World.Random.Between(HalfTurnsForHeads, HalfTurnsForHeads + 1);
        for (var angle = CoinStartAngle; Math.Round(angle / 180) < halfTurns; angle += CoinDegreesPerSecond * RoutineUtil.DefaultSpeedDelta)
        {
            TurnCoin(angle);
            yield return null;
        }
        TurnCoin(halfTurns * 180);
        awayTeamWonToss = selectedHeads == (halfTurns == HalfTurnsForHeads);
        ShowKickOptions();
    }

    void TurnCoin(float angle)
    {
        coin_Trans.LocalEulerAngles = new(angle, 0, 0);
        var showsHeads = Math.Round(angle / 180) % 2 == 0;
        headsFace.SetActive(showsHeads);
        tailsFace.SetActive(!showsHeads);
    }

    void ShowKickOptions()
    {
        kickoffChoices_GO.SetActive(true);
        kickOptionsTeamBackground_Img.Color = Winner.Color;
        kickOptionsTeamText_Txt.Text = Winner.City.ToUpperInvariant() + " SELECTS";
        if (Winner.HasUser)
            StartDefaultControllerSelection();
        else
            StartRoutine(ChooseForComputer());
    }

    /// <summary>The computer always receives.</summary>
    IEnumerator ChooseForComputer()
    {
        receiveButton.IsInteractable = kickButton.IsInteractable = false;
        yield return RoutineUtil.WaitAtDefaultSpeed(ChoiceDelay);
        receiveButton.Fill = Palette.BrightBlue;
        yield return RoutineUtil.WaitAtDefaultSpeed(ChoiceDelay);
        SelectKickReturn();
    }

    void StartMatch(bool deciderKicks)
    {
        var match = MatchManager.instance;
        FieldObjectsManager.instance.SetBallOnTee();
        match.cameraScript.SetCameraType(Game.IsCoachMode ? CameraType.Coach : CameraType.Normal);
        HideMatchupWindow();
        match.StartGame(playerOneKicks: deciderKicks == Winner.IsUser);
    }
}
