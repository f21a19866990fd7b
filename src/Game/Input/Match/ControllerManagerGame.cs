using System.Collections;

namespace ZentrikFootball;

/// <summary>The controller's part in the match screen: pause, back and turning pages.</summary>
public sealed class ControllerManagerGame : Component
{
    /// <summary>Real seconds after a menu in which a button can't snap the ball.</summary>
    const float PlaySelectDelay = .4f;

    static readonly WorldSlot<ControllerManagerGame> current = new();

    readonly StickRepeater[] pageSticks = [new(), new()];

    public bool allowPlaySelect = true;

    bool usedFirstController;
    bool hadSecondController;

    public static ControllerManagerGame self => current.Value!;

    /// <summary>The match stands still because player one has lost the controller that he used.</summary>
    public bool AwaitsController { get; private set; }

    /// <summary>Start pauses the match now. During a play and before the kickoff it does nothing.</summary>
    public static bool CanPause => !(Game.IsPlayActive && !Game.HasScreenOverlay || gui.matchupWindow.mainWindow.IsActive);

    static UserManager Users => UserManager.instance;

    static GUIManager gui => GUIManager.instance;

    public IEnumerator SetPlaySelectDelay()
    {
        allowPlaySelect = false;
        yield return Wait.RealSeconds(PlaySelectDelay);
        allowPlaySelect = true;
    }

    public void CloseOptions() => gui.pauseWindow.ShowPauseWindow();

    protected override void OnCreated() => current.Value = this;

    protected override void OnFrame()
    {
        PauseWithoutController();
        if (Game.IsNotPlayerVsPlayer)
            ChooseController();
        if (ControllerAssignmentManager.instance.IsVisible() || gui.pauseWindow.optionsScript.IsVisible())
            return;
        CheckForPause();
        TurnControlPages();
        if (WentBack(Player.One) || WentBack(Player.Two))
            gui.CloseTopWindow();
    }

    /// <summary>The match pauses when a player loses the controller that he uses.</summary>
    void PauseWithoutController()
    {
        var hasFirst = Users.IsControllerAttached(Player.One);
        var hasSecond = Game.IsPlayerVsPlayer && Users.IsControllerAttached(Player.Two);
        var isFirstLost = usedFirstController && !hasFirst;
        if ((isFirstLost || hadSecondController && !hasSecond) && !Game.HasScreenOverlay)
            gui.pauseWindow.ShowPauseWindowFor(Player.One);
        AwaitsController = (isFirstLost || AwaitsController) && !hasFirst && Game.HasScreenOverlay;
        usedFirstController = Users.IsUsingController(Player.One);
        hadSecondController = hasSecond;
    }

    /// <summary>
    /// One person plays with the controller that last worked a menu or paused the match. While he has it, a spare one does nothing else.
    /// </summary>
    void ChooseController()
    {
        var pausesWithSpare = CanPause && (Users.StartWasPressed(Player.Two) || Users.BackWasPressed(Player.Two));
        var worksMenu = !gui.AcceptsMatchInput || WidgetHost.Current.HasPressedControl; // such as "Resume"
        if (pausesWithSpare || worksMenu || !Users.IsControllerAttached(Player.One))
            Users.FollowLastController();
    }

    void CheckForPause()
    {
        if (!CanPause)
            return;
        CheckForPlayerPause(Player.One);
        if (Game.IsPlayerVsPlayer)
            CheckForPlayerPause(Player.Two);
    }

    void CheckForPlayerPause(Player userIndex)
    {
        if (!Users.StartWasPressed(userIndex) && !Users.BackWasPressed(userIndex))
            return;
        if (Game.HasScreenOverlay && userIndex == gui.menuPlayer)
        {
            gui.HideMostMenus();
            return;
        }
        allowPlaySelect = false;
        gui.PauseFor(userIndex);
    }

    static bool WentBack(Player userIndex) => Users.Action2WasPressed(userIndex) && gui.IsOpenTo(userIndex);

    void TurnControlPages()
    {
        if (!gui.pauseWindow.controlLayoutWindow.IsActive || StickRepeater.KeyboardDirection != Vector2.Zero)
            return;
        var step = pageSticks[0].ReadStep(Player.One) ?? pageSticks[1].ReadStep(Player.Two);
        if (step == Direction.Left)
            gui.pauseWindow.ShowPrevControlLayout();
        else if (step == Direction.Right)
            gui.pauseWindow.ShowNextControlLayout();
    }
}
