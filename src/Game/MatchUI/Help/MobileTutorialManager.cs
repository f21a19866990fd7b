namespace ZentrikFootball;

/// <summary>Explains running, passing and defending once each. The first two stop the play until they are closed.</summary>
public sealed class MobileTutorialManager : Component
{
    static readonly WorldSlot<MobileTutorialManager> current = new();

    public SceneObject runningInstructions = null!, passingInstructions = null!, defenceInstructions = null!;
    public SceneObject buttonPassingControls = null!, aimedPassingControls = null!;
    public Label passingText = null!;

    bool mouseWasShown;

    public static MobileTutorialManager instance => current.Value!;

    public bool IsHoldingMatch => runningInstructions.IsActive || passingInstructions.IsActive;

    SceneObject OpenPanel => runningInstructions.IsActive ? runningInstructions : passingInstructions;

    static SGD_GameSettings Settings => SavedGameManager.self.gameSettings;

    public void ShowRunningInstructions() => ShowOnce(runningInstructions, ControlPage.Running);

    public void ShowPassingInstructions()
    {
        passingText.Text = Settings.ButtonPassingP1
            ? "TAP ON THE ICON FLOATING ABOVE THE PLAYER YOU WOULD LIKE TO PASS TO"
            : "TAP ON THE SCREEN WHERE YOU WOULD LIKE TO THROW THE BALL";
        buttonPassingControls.SetActive(Settings.ButtonPassingP1);
        aimedPassingControls.SetActive(!Settings.ButtonPassingP1);
        ShowOnce(passingInstructions, Settings.ButtonPassingP1 ? ControlPage.ButtonPassing : ControlPage.AimedPassing);
    }

    public void ShowDefenseInstructions() => ShowOnce(defenceInstructions, ControlPage.Defense);

    public void HideInstructions()
    {
        if (IsHoldingMatch)
            SceneObject.World.Devices.Pointer.IsVisible = mouseWasShown;
        runningInstructions.SetActive(false);
        passingInstructions.SetActive(false);
        defenceInstructions.SetActive(false);
    }

    /// <summary>For a click on the field, also on a receiver. One that was on its way when the tip came doesn't close it.</summary>
    public void HideOnceRead()
    {
        if (WidgetHost.Current.HasJustOpened(OpenPanel))
            return;
        HideInstructions();
        ReceiverButton.ThrowToClicked();
    }

    public void DisableTutorial()
    {
        GUIManager.instance.pauseWindow.optionsScript.tutorialToggle.Choose(false);
        SavedGameManager.self.SaveGameSettings();
        HideInstructions();
    }

    protected override void OnCreated() => current.Value = this;

    protected override void OnLateFrame()
    {
        // The defense panel doesn't stop the match; it gives way to the snap and to the next call.
        if (Game.IsPlayActive || Game.IsPlaybookVisible || GUIManager.instance.penaltyGUI.penaltyInformation.IsActive)
            defenceInstructions.SetActive(false);
        if (!IsHoldingMatch || WidgetHost.Current.HasJustOpened(OpenPanel))
            return;
        if (UserManager.instance.Action1WasPressed(Player.One) || passingInstructions.IsActive && ReceiverBindings.IsAnyPressed())
            HideInstructions();
        else if (UserManager.instance.LeftTriggerWasPressed(Player.One))
            DisableTutorial();
    }

    void ShowOnce(SceneObject panel, ControlPage page)
    {
        if (!Game.HasHumanControl || !Settings.TutorialEnabled || !Settings.TryMarkSeen(page.ToString()))
            return;
        var pointer = SceneObject.World.Devices.Pointer;
        mouseWasShown = pointer.IsVisible;
        pointer.IsVisible = true;
        panel.SetActive(true);
    }
}
