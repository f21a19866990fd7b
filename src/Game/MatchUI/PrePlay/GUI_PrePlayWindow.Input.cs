namespace ZentrikFootball;

// The player's controller. Keys and clicks reach the window through its buttons.
public sealed partial class GUI_PrePlayWindow
{
    readonly StickRepeater stick = new();

    static UserManager Users => UserManager.instance;

    /// <summary>The controller's button for the snap applies a strategy instead.</summary>
    public bool UsesSnapButton => IsChoosingStrategy && Users.IsUsingController(player);

    protected override void OnFrame()
    {
        if (!mainWindow.IsActive || !GUIManager.instance.AcceptsMatchInput)
            return;
        if (IsChoosingStrategy)
            ReadStrategyInput();
        else if (defensivePlayerPositionSelect.IsActive)
            ReadGroupInput();
        else if (offensiveControls.IsActive || offensiveControlsCoachMode.IsActive)
            ReadOffenseInput();
        else if (defensiveControls.IsActive || defensiveControlsCoachMode.IsActive)
            ReadDefenseInput();
    }

    void ReadStrategyInput()
    {
        var step = stick.ReadStep(player);
        if (step == Direction.Right)
            Strategy.ShowNextStrategy();
        else if (step == Direction.Left)
            Strategy.ShowPreviousStrategy();
        if (Users.Action1WasPressed(player))
            Strategy.ApplyCurrentStrategy();
        else if (Users.Action2WasPressed(player))
            Strategy.HideStrategyWindow();
    }

    void ReadGroupInput()
    {
        var assignments = MatchUIManager.instance.defensiveHotRoutes;
        if (Users.Action1WasPressed(player))
            assignments.ShowAvailablePlayers_DL();
        else if (Users.Action3WasPressed(player))
            assignments.ShowAvailablePlayers_LB();
        else if (Users.Action4WasPressed(player))
            assignments.ShowAvailablePlayers_DB();
        else if (Users.Action2WasPressed(player))
            assignments.SelectActivePlayer();
    }

    void ReadOffenseInput()
    {
        if (Users.Action4WasPressed(player))
            MatchUIManager.instance.hotRouteScript.ToggleRecSelect();
        else if (Users.RightBumperWasPressed(player))
            ShowStrategy();
    }

    void ReadDefenseInput()
    {
        if (Users.Action4WasPressed(player))
            ShowDefensivePlayerPositionSelect();
        else if (Users.Action3WasPressed(player))
            ShowShiftPlayersControls();
        else if (Users.RightBumperWasPressed(player))
            ShowStrategy();
    }
}
