namespace ZentrikFootball;

// Keys and controllers, and the back action.
public sealed partial class TeamSelectManager
{
    readonly StickLock stickLock = new(), stickLockP2 = new();

    /// <summary>The panel that player one's keys and buttons work. Without a second controller he also picks for player two.</summary>
    public TeamSelectSide SideOfPlayerOne => selectComp || home.IsConfirmed && !HasPlayerTwo ? away : home;

    /// <summary>The clubs of a franchise's game are given, so before a side is ready there is no step to take back.</summary>
    bool IsAsOpened => Game.IsSeasonMode && !home.IsConfirmed && !away.IsConfirmed;

    static bool HasPlayerTwo => Game.IsPlayerVsPlayer && UserManager.instance.IsControllerAttached(Player.Two);

    /// <summary>What the confirm button does on a panel in its present state.</summary>
    public void Confirm(TeamSelectSide side)
    {
        if (side.selectIndicator.IsActive)
            SelectTeam(side);
        else if (side.uniformSelector.IsActive)
            side.SelectUniform();
        else if (side.playbookSelector.IsActive)
            side.SelectPlaybooks();
        else if (side.readyButton.IsActive)
            DeclareReady(side);
    }

    /// <summary>One step back, asked for by player 1 or 2.</summary>
    public void GoBack(int player)
    {
        if (player == 1)
            GoBackAsPlayerOne();
        else if (player == 2 && away.readyWindow.IsActive)
            away.Unlock();
        else if (player == 2 && away.uniformSelector.IsActive)
            away.SelectUniform();
    }

    protected override void OnFrame()
    {
        if (!mainWindow.IsActive || TitleScreenScript.IsCovered)
            return;
        if (UserManager.instance.Action4WasPressed(Player.One) || MenuInput.One.Pressed(Key.V))
            SwitchHomeTeam();
        var side = SideOfPlayerOne;
        home.activeMarker.SetActive(PicksInTurn && side == home);
        away.activeMarker.SetActive(HasPlayerTwo || PicksInTurn && side == away);
        ManageTeamSelectControls(Player.One, side, stickLock);
        if (HasPlayerTwo && !TitleScreenScript.IsCovered)
            ManageTeamSelectControls(Player.Two, away, stickLockP2);
    }

    void ManageTeamSelectControls(Player player, TeamSelectSide side, StickLock stick)
    {
        var input = new MenuInput(player);
        var users = UserManager.instance;
        if (side.selectIndicator.IsActive && (users.Action3WasPressed(player) || input.Pressed(Key.R)))
            side.SetRandomTeam();

        if (stick.AllowsStep(input) && side.Navigate(input.X, input.Y))
            stick.Lock();

        if (input.IsConfirmed || player == Player.Two && side.playbookSelector.IsActive && users.Action2WasPressed(player))
            Confirm(side);
        else if (input.Bumper != 0 && side.selectIndicator.IsActive && AssetManager.useModsAssets)
            StepLeague(side, input.Bumper);
        else if (input.Bumper < 0)
            side.ShowUniformSelect();
        else if (input.Bumper > 0)
            side.ShowPlaybookSelect();
    }

    void SelectTeam(TeamSelectSide side)
    {
        if (side == home)
            SelectHomeTeam();
        else
            SelectAwayTeam();
    }

    void DeclareReady(TeamSelectSide side)
    {
        if (side == home)
            HomeTeamIsReady();
        else
            AwayTeamIsReady();
    }

    void GoBackAsPlayerOne()
    {
        var ownsAway = !HasPlayerTwo;
        if (ownsAway && away.uniformSelector.IsActive)
            away.SelectUniform();
        else if (home.uniformSelector.IsActive)
            home.SelectUniform();
        else if (ownsAway && away.playbookSelector.IsActive)
            away.SelectPlaybooks();
        else if (home.playbookSelector.IsActive)
            home.SelectPlaybooks();
        else if (ownsAway && away.readyWindow.IsActive && !IsAsOpened)
            GoBackFromAwayReady();
        else if (home.readyWindow.IsActive)
            GoBackFromHomeReady();
        else
            Leave();
    }

    void GoBackFromAwayReady()
    {
        away.Unlock();
        if (!Game.IsSeasonMode)
            return;

        // A franchise opponent can't be changed, so the step goes back to the home side.
        away.selectIndicator.SetActive(false);
        home.SetConfirmed(false);
        selectComp = false;
    }

    void GoBackFromHomeReady()
    {
        if (Game.IsSeasonMode)
        {
            TitleScreenScript.instance.ReturnToFranchiseMode();
            return;
        }
        home.Unlock();
        selectComp = false;
        if (!Game.IsPlayerVsPlayer && PicksInTurn)
            away.selectIndicator.SetActive(false);
    }

    void Leave()
    {
        mainWindow.SetActive(false);
        TitleScreenScript.instance.ShowQuickMatchTypes();
    }
}
