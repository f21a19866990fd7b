using System;

namespace ZentrikFootball;

// The player's controller, and the key that runs the clock. Other keys and clicks reach the window through its buttons.
public sealed partial class GUI_PrePlayWindow
{
    const float HardCountInterval = .5f;

    /// <summary>Clock seconds for each frame in which the button or key is held.</summary>
    const float RunClockStep = .2f;

    /// <summary>Real seconds between two bumpers that are pressed together.</summary>
    const double ChordInterval = .1;

    readonly StickRepeater stick = new();
    readonly List<Action> unsubscribe = [];
    double lastHardCount;
    (bool IsLeft, double At) lastBumper;

    static UserManager Users => UserManager.instance;

    /// <summary>The controller's button for the snap applies a strategy instead.</summary>
    public bool UsesSnapButton => IsChoosingStrategy && Users.IsUsingController(player);

    bool ShowsOffensiveControls => offensiveControls.IsActive || offensiveControlsCoachMode.IsActive;

    /// <summary>By controller before a kick too, where this window is closed.</summary>
    bool HoldsRunClock => Game.IsNotAIvsAI && IsOnOffense() && MatchSide.Of(player).HasUser && !IsAdjusting
        && (Users.Action3IsPressed(player) || HoldsRunClockKey);

    /// <summary>The key lies under the hand that steers, so it counts only while the panel shows it.</summary>
    bool HoldsRunClockKey => player == Player.One && ShowsOffensiveControls && SceneObject.World.Devices.Keys.IsHeld(Key.X);

    public void RunHardCountCadence()
    {
        var now = SceneObject.World.Clock.Time;
        if (Game.IsPlayActive || Game.DoNotAllowSnap || !IsOnOffense() || now - lastHardCount <= HardCountInterval)
            return;
        lastHardCount = now;
        AudioManager.self.qbAudio.PlaySnap();
    }

    /// <summary>The event bus tells of a button before any window acts on it, so the one that closes a menu does nothing here.</summary>
    protected override void OnEnabled()
    {
        Listen(NotificationIDs.action2WasPressed, ToggleCamera);
        Listen(NotificationIDs.leftStickButtonWasPressed, RunHardCountCadence);
        Listen(NotificationIDs.leftBumperWasPressed, LeftBumperWasPressed);
        Listen(NotificationIDs.rightBumperWasPressed, () => CallsTimeout(isLeft: false));
        Listen(NotificationIDs.rightStickButtonWasPressed, ToggleWindowCollapse);
    }

    protected override void OnDisabled()
    {
        unsubscribe.ForEach(static remove => remove());
        unsubscribe.Clear();
    }

    protected override void OnFrame()
    {
        if (!GUIManager.instance.AcceptsMatchInput)
            return;
        if (HoldsRunClock)
            TimeManager.RunClockIfAllowed(RunClockStep);
        if (!mainWindow.IsActive)
            return;
        if (IsChoosingStrategy)
            ReadStrategyInput();
        else if (defensivePlayerPositionSelect.IsActive)
            ReadGroupInput();
        else if (ShowsOffensiveControls)
            ReadOffenseInput();
        else if (defensiveControls.IsActive || defensiveControlsCoachMode.IsActive)
            ReadDefenseInput();
    }

    void Listen(string id, Action action)
    {
        Callback<Player> handler = user =>
        {
            if (user == player && MatchSide.Of(player).HasUser)
                action();
        };
        NotificationCenter<Player>.AddListener(id, handler);
        unsubscribe.Add(() => NotificationCenter<Player>.RemoveListener(id, handler));
    }

    void ToggleCamera()
    {
        if (offensiveControlsCoachMode.IsActive || defensiveControlsCoachMode.IsActive || spectatorControls.IsActive)
            GUIManager.instance.ToggleCameraType();
    }

    void LeftBumperWasPressed()
    {
        if (CallsTimeout(isLeft: true) || !mainWindow.IsActive || IsChoosingStrategy || Game.IsAIvsAI)
            return;
        if (IsAdjusting)
            CancelAdjustment();
        else if (!isCollapsed)
            MatchUIManager.instance.audibleSelection.ShowAudibles((int)player + 1);
    }

    /// <summary>Both bumpers call a timeout. Whichever came first may have opened the audibles or the strategies by now.</summary>
    bool CallsTimeout(bool isLeft)
    {
        var now = SceneObject.World.Clock.RealTime;
        var last = lastBumper;
        lastBumper = (isLeft, now);
        var isChord = last.IsLeft != isLeft && now <= last.At + ChordInterval || !isLeft && Users.LeftBumperIsPressed(player);
        if (!isChord || Game.IsPlayActive || Game.IsAIvsAI)
            return false;
        var playCalling = MatchSide.Of(player).PlayCalling;
        if (playCalling.IsShowingAudibles)
            playCalling.CancelAudible();
        CancelAdjustment();
        if (mainWindow.IsActive)
            TimeoutManager.CallTimeOut(player == Player.One ? Team.Player1 : Team.Player2);
        return true;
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
