namespace ZentrikFootball;

/// <summary>One player's menu between the call and the snap. It shows one panel at a time, and starts collapsed to its tab.</summary>
public sealed partial class GUI_PrePlayWindow : Component
{
    public SceneObject mainWindow = null!, offensiveControls = null!, defensiveControls = null!;
    public SceneObject offensiveControlsCoachMode = null!, defensiveControlsCoachMode = null!, spectatorControls = null!;
    public SceneObject shiftControls = null!, cancelControls = null!, hotRouteControls = null!, hotRouteBlockBtn = null!;
    public SceneObject defensiveHotRouteControls = null!, defensivePlayerPositionSelect = null!;
    [Length(7)] public Label[] hotRouteTextBoxes = [];
    public Image teamLogo = null!, teamBackground = null!;
    public SceneObject zentrikFootballLogo = null!;
    public GUI_TeamStrategy gui_TeamStrategyOffense = null!, gui_TeamStrategyDefense = null!;
    public Player player;

    /// <summary>Marks the player whose route or assignment is being chosen.</summary>
    public NamePlate pickedPlate = null!;

    PlayerAI? pickedPlayer;
    SceneObject? shownPanel;

    public bool isCollapsed { get; private set; } = true;

    /// <summary>A panel other than the main one is shown.</summary>
    public bool IsAdjusting => IsChoosing || shiftControls.IsActive || defensivePlayerPositionSelect.IsActive || IsChoosingStrategy;

    /// <summary>The shown panel, unless it is the main one.</summary>
    public SceneObject? OpenPanel => IsAdjusting ? shownPanel : null;

    /// <summary>A hot route or an assignment is under way; only its component can end it.</summary>
    public bool IsChoosing => cancelControls.IsActive || hotRouteControls.IsActive || defensiveHotRouteControls.IsActive;

    /// <summary>The stick or the direction keys work the shown panel, and not the defender.</summary>
    public bool UsesMoveStick => shiftControls.IsActive || IsChoosingStrategy;

    public bool IsChoosingStrategy => Strategy.showingOptions;

    GUI_TeamStrategy Strategy => IsOnOffense() ? gui_TeamStrategyOffense : gui_TeamStrategyDefense;

    public bool IsOnOffense() => MatchSide.Of(player).IsOnOffense;

    public void SetLogo(bool homeTeam)
    {
        zentrikFootballLogo.SetActive(Game.IsAIvsAI);
        teamLogo.Enabled = Game.IsNotAIvsAI;
        if (Game.IsAIvsAI)
            teamBackground.Color = new(.2f, .2f, .2f);
        else
            (homeTeam ? MatchSide.Home : MatchSide.Away).Show(teamLogo, teamBackground);
    }

    public void ShowOffensiveControls() => ShowMainPanel(Game.IsCoachMode ? offensiveControlsCoachMode : offensiveControls);

    public void ShowDefensiveControls() => ShowMainPanel(Game.IsCoachMode ? defensiveControlsCoachMode : defensiveControls);

    public void ReturnToMainPrePlayControls()
    {
        if (IsOnOffense())
            ShowOffensiveControls();
        else
            ShowDefensiveControls();
    }

    /// <summary>Backs out of whatever this player is adjusting.</summary>
    public void CancelAdjustment()
    {
        if (!IsAdjusting)
            return;
        ReturnToMainPrePlayControls();
        if (IsOnOffense())
            MatchUIManager.instance.ShowOffensiveMobileButtons();
    }

    public void ShowCancelControls() => ShowPanel(cancelControls);

    public void ShowHotRouteControls(PlayerAI receiver) => ShowChoices(receiver, hotRouteControls);

    public void ShowDefensiveHotRouteControls(PlayerAI defender) => ShowChoices(defender, defensiveHotRouteControls);

    public void ShowDefensivePlayerPositionSelect() => ShowPanel(defensivePlayerPositionSelect);

    public void ShowShiftPlayersControls() => ShowPanel(shiftControls);

    public void ShowStrategy() => ShowPanel(Strategy.SceneObject);

    public void Hide()
    {
        EndPick();
        mainWindow.SetActive(false);
    }

    public void HideAllWindows()
    {
        SceneObject[] panels =
        [
            offensiveControls, defensiveControls, offensiveControlsCoachMode, defensiveControlsCoachMode, spectatorControls, cancelControls,
            hotRouteControls, shiftControls, defensiveHotRouteControls, defensivePlayerPositionSelect,
            gui_TeamStrategyOffense.SceneObject, gui_TeamStrategyDefense.SceneObject,
        ];
        foreach (var panel in panels)
            panel.SetActive(false);
    }

    public void ToggleWindowCollapse()
    {
        if (!mainWindow.IsActive || IsChoosing)
            return;
        isCollapsed = !isCollapsed;
        ReturnToMainPrePlayControls();
    }

    public void OpenDepthChart()
    {
        ShowCancelControls();
        GUIManager.instance.depthChartWindow.ShowDepthChartFor(player);
    }

    protected override void OnLateFrame()
    {
        var isShown = hotRouteControls.IsActive || defensiveHotRouteControls.IsActive;
        pickedPlate.SceneObject.SetActive(isShown);
        if (isShown)
            pickedPlate.Follow(pickedPlayer!, pickedPlayer!.trans.Position);
    }

    /// <summary>
    /// A hot route or an assignment can be picked only while its panel is shown. Left open by whatever closes the panel, the pick would
    /// hold up the snap.
    /// </summary>
    void EndPick()
    {
        if (IsOnOffense())
            MatchUIManager.instance.hotRouteScript.HideRecSelectBtns();
        else
            MatchUIManager.instance.defensiveHotRoutes.HidePlayerSelectButtons();
    }

    void ShowChoices(PlayerAI player, SceneObject panel)
    {
        pickedPlayer = player;
        pickedPlate.marker.panel = (Box)panel.Transform;
        ShowPanel(panel);
    }

    void ShowMainPanel(SceneObject panel)
    {
        EndPick();
        ShowPanel(Game.IsAIvsAI ? spectatorControls : panel);
        if (isCollapsed)
            HideAllWindows();
    }

    void ShowPanel(SceneObject panel)
    {
        var isReplacement = shownPanel is { IsActive: true };
        shownPanel = panel;
        mainWindow.SetActive(true);
        HideAllWindows();
        panel.SetActive(true);
        if (isReplacement)
            panel.Get<Group>()!.SkipEntrance(); // or the field would show through for a moment
    }
}
