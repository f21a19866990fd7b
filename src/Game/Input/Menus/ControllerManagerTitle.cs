using System.Collections;

namespace ZentrikFootball;

/// <summary>
/// Switches the front end to controller mode when the first controller joins, and handles what the controller does on every title
/// menu: going back, quitting, changing the section and scrolling the credits.
/// </summary>
public sealed class ControllerManagerTitle : Component
{
    const float CreditsThreshold = .5f, CreditsScrollStep = .01f;

    static readonly WorldSlot<ControllerManagerTitle> current = new();

    public TitleScreenScript main = null!;
    public bool usingController, player1UsingController, player2UsingController;

    // The control that takes the focus when a menu opens. Without one it goes to the topmost control.
    public Control fs_mainMenu_play = null!, fs_mainMenu_customize = null!, fs_mainMenu_options = null!;
    public Control fs_quickMatchTypes = null!, fs_mods = null!;
    public Control? fs_franchiseFileSelect;
    public Control fs_confirmExit => main.confirmExit.safeAnswer;
    public ScrollBar creditsScroll = null!;

    // While one of these is active, it has all input.
    public PlayerEditorControllerManager playerEditorControllerManager = null!;
    public TeamEditorControllerManager teamEditorControllerManager = null!;
    public ControllerManagerOptions optionsControllerManager = null!;

    public bool allowMove, allowMoveP2;

    int lastSideways;
    Control? lastFocused;

    /// <summary>Null outside the title scene.</summary>
    public static ControllerManagerTitle self => current.Value is { } manager && manager ? manager : null!;

    static UserManager Users => UserManager.instance;

    bool IsInputTaken => playerEditorControllerManager.IsActiveAndEnabled || teamEditorControllerManager.IsActiveAndEnabled
        || optionsControllerManager.IsActiveAndEnabled;

    public IEnumerator DisableMove()
    {
        allowMove = false;
        yield return Wait.Seconds(StickLock.Duration);
        allowMove = true;
    }

    public IEnumerator DisableMoveP2()
    {
        allowMoveP2 = false;
        yield return Wait.Seconds(StickLock.Duration);
        allowMoveP2 = true;
    }

    public void CloseOptions() => main.ShowMainMenu_OptionsSection();

    protected override void OnCreated() => current.Value = this;

    protected override void OnFirstFrame() => Users.NumberByJoining();

    protected override void OnFrame()
    {
        CheckForConnectedController();
        if (TitleScreenScript.IsLoading)
            return;
        if (!main.IsForTwo)
            Users.FollowLastController();
        if (IsInputTaken)
            return;
        ManageBackButtonPress();
        ScrollCredits();
        ManageMainMenuToggles();
    }

    void CheckForConnectedController()
    {
        if (Users.IsControllerAttached(Player.One) && !player1UsingController)
        {
            ContollerButtonManager.EnableAll();
            usingController = player1UsingController = true;
            StartRoutine(DisableMove());
        }
        if (Users.IsControllerAttached(Player.Two) && !player2UsingController)
            allowMoveP2 = player2UsingController = true;
    }

    void ManageBackButtonPress()
    {
        if (WidgetHost.Current.ConsumedBack || main.LeftStartScreenThisFrame)
            return;
        if (Users.Action2WasPressed(Player.One))
            main.GoBack();
        else if (Users.Action2WasPressed(Player.Two) && main.backButton.IsActive)
            main.ReturnToPreviousMenu(2);
        else if ((Users.StartWasPressed(Player.One) || Users.BackWasPressed(Player.One)) && main.quitButton.IsActive)
            main.ToggleConfirmExit();
    }

    void ManageMainMenuToggles()
    {
        // A card has nothing to its left or right but the other sections, unless the step has just moved the focus.
        var focused = WidgetHost.Current.Focus.Current;
        var sideways = MenuInput.One.X;
        var stepsSideways = sideways != lastSideways && focused is MenuCard && focused == lastFocused;
        (lastSideways, lastFocused) = (sideways, focused);
        var step = stepsSideways && sideways != 0 ? sideways : MenuInput.One.Trigger;
        if (step != 0 && main.mainMenu.IsActive && !main.confirmExitGO.IsActive)
            main.StepSection(step);
    }

    void ScrollCredits()
    {
        if (!main.credits.IsActive)
            return;
        var step = Users.RightStickY(Player.One) > CreditsThreshold ? 1 : MenuInput.One.Y;
        if (step != 0)
            creditsScroll.Value += step * CreditsScrollStep;
    }
}
