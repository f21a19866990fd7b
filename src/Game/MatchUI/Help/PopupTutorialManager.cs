namespace ZentrikFootball;

/// <summary>Stops the match and shows the controls the first time that player one lines up on offense, and on defense.</summary>
public sealed class PopupTutorialManager : Component
{
    /// <summary>A press that was meant for the match must not close the popup.</summary>
    const float MinSecondsShown = .25f;

    static readonly WorldSlot<PopupTutorialManager> current = new();

    public Button backButton = null!;
    public bool tutorialEnabled;

    double shownAt;
    bool isCheckDue;

    public static PopupTutorialManager instance => current.Value!;

    public bool ShowingPopup { get; private set; }

    public void CheckForPopup()
    {
        if (!tutorialEnabled || ShowingPopup || !Game.IsRunOrPass || !Game.HasHumanControl)
            return;
        var page = Game.IsPlayerOneOnOffense ? ControlPage.OffenseBeforeSnap : ControlPage.DefenseBeforeSnap;
        if (SavedGameManager.self.gameSettings.TryMarkSeen(page.ToString()))
            ShowPopup(page);
    }

    public void ShowPopup(ControlPage page)
    {
        MatchManager.instance.DisallowSnap();
        ShowingPopup = true;
        shownAt = SceneObject.World.Clock.RealTime;
        GUIManager.instance.pauseWindow.layoutIndex = (int)page;
        GUIManager.instance.pauseWindow.ShowControlLayouts();
    }

    public void HidePopup()
    {
        if (SceneObject.World.Clock.RealTime - shownAt >= MinSecondsShown)
            Dismiss();
    }

    /// <summary>Closes the popup at once, if it is shown.</summary>
    public void Dismiss()
    {
        if (!ShowingPopup)
            return;
        ShowingPopup = false;
        MatchManager.instance.AllowSnap(0);
        GUIManager.instance.pauseWindow.controlLayoutWindow.SetActive(false);
        GUIManager.instance.SetPlaySelectDelay();
        GUIManager.ResumeTime();
    }

    protected override void OnCreated() => current.Value = this;

    protected override void OnEnabled() => NotificationCenter.AddListener(ZentrikFootballNotificationIDs.setupPlayBegin, RequestCheck);

    protected override void OnDisabled() => NotificationCenter.RemoveListener(ZentrikFootballNotificationIDs.setupPlayBegin, RequestCheck);

    protected override void OnFirstFrame() => tutorialEnabled = SavedGameManager.self.gameSettings.TutorialEnabled;

    /// <summary>The event comes before the play is set up, so the check waits for the end of the frame.</summary>
    protected override void OnLateFrame()
    {
        if (isCheckDue && GUIManager.instance.AcceptsMatchInput)
            CheckForPopup();
        isCheckDue = false;
    }

    void RequestCheck() => isCheckDue = true;
}
