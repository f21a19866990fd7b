using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Turns the input events of the event bus into match actions: snap, kick, switching, play art, audibles and swipes.</summary>
public sealed class MatchInput : Component
{
    const float HardCountInterval = .5f;

    /// <summary>Real seconds between two bumpers that are pressed together.</summary>
    const double ChordInterval = .1;

    /// <summary>The last press of either, for each player.</summary>
    readonly (bool IsLeft, double At)[] bumpers = new (bool, double)[2];

    readonly List<Action> unsubscribe = [];
    double lastHardCount;

    protected override void OnEnabled()
    {
        Listen<Key>(NotificationIDs.keyDown, KeyDown);
        Listen<Key>(NotificationIDs.keyUp, KeyUp);
        Listen(NotificationIDs.getMouseInputDown, static () => Players.controlP1.TakeClosestPlayer());
        Listen<Vector2>(NotificationIDs.inputDown, InputDown);
        Listen<Vector2>(NotificationIDs.inputUp, static point => Players.InputUp(point));
        Listen(NotificationIDs.swipeLeft, static () => Players.controlP1.Swipe(RunnerAction.CutLeft));
        Listen(NotificationIDs.swipeRight, static () => Players.controlP1.Swipe(RunnerAction.CutRight));
        Listen(NotificationIDs.swipeDown, static () => Players.controlP1.Swipe(RunnerAction.Spin));
        Listen(NotificationIDs.swipeUp, static () => Players.controlP1.Swipe(RunnerAction.Dive));
        Listen(NotificationIDs.cycleDefensePlayerRight, static () => Players.CycleDefensePlayerRight());
        Listen(NotificationIDs.cycleDefensePlayerLeft, static () => Players.CycleDefensePlayerLeft());
        Listen<Player>(NotificationIDs.action1WasPressed, Action1WasPressed);
        Listen<Player>(NotificationIDs.action2WasPressed, static _ => ToggleCamera());
        Listen<Player>(NotificationIDs.leftStickButtonWasPressed, RunHardCountCadence);
        Listen<Player>(NotificationIDs.leftBumperWasPressed, LeftBumperWasPressed);
        Listen<Player>(NotificationIDs.rightBumperWasPressed, user => CallsTimeout(user, isLeft: false));
        Listen<Player>(NotificationIDs.leftTriggerWasPressed, static user => ShowPlayArt(user, true));
        Listen<Player>(NotificationIDs.leftTriggerWasReleased, static user => ShowPlayArt(user, false));
        Listen<Player>(NotificationIDs.rightStickButtonWasPressed, RightStickButtonWasPressed);
    }

    protected override void OnDisabled()
    {
        unsubscribe.ForEach(static remove => remove());
        unsubscribe.Clear();
    }

    static bool IsPlaying(Player user) => user == Player.One || Game.IsPlayerVsPlayer;

    static void KeyDown(Key code)
    {
        if (code == Key.LeftShift)
            ShowPlayArt(Player.One, true);
        else if (code == Key.Space)
            Match.KickBallFromButton();
        else if (code == Key.F)
            Players.controlP1.TakeClosestPlayer();
    }

    static void KeyUp(Key code)
    {
        if (code == Key.LeftShift)
            ShowPlayArt(Player.One, false);
    }

    static void InputDown(Vector2 point)
    {
        Players.controlP1.TakeClosestPlayer();
        Players.InputDown(point);
    }

    static void Action1WasPressed(Player user)
    {
        var side = MatchSide.Of(user);
        if (Game.IsPlayActive)
            side.Control.TakeClosestPlayer();
        else if (Match.IsFieldInputOpen && ControllerManagerGame.self.allowPlaySelect && !side.PrePlayWindow.IsChoosingStrategy)
            Match.SnapOrKick(side);
    }

    static void ToggleCamera()
    {
        var window = Gui.prePlayWindow;
        if (window.offensiveControlsCoachMode.IsActive || window.defensiveControlsCoachMode.IsActive || window.spectatorControls.IsActive)
            Match.cameraScript.ToggleCameraType();
    }

    void RunHardCountCadence(Player user)
    {
        var now = SceneObject.World.Clock.Time;
        if (Game.IsPlayActive || Game.DoNotAllowSnap || !IsPlaying(user) || !MatchSide.Of(user).IsOnOffense
            || now - lastHardCount <= HardCountInterval)
            return;
        lastHardCount = now;
        AudioManager.self.qbAudio.PlaySnap();
    }

    /// <summary>Both bumpers call a timeout. Whichever came first may have opened the audibles or the strategies by now.</summary>
    bool CallsTimeout(Player user, bool isLeft)
    {
        var now = SceneObject.World.Clock.RealTime;
        var last = bumpers[(int)user];
        bumpers[(int)user] = (isLeft, now);
        var isChord = last.IsLeft != isLeft && now <= last.At + ChordInterval || !isLeft && Users.LeftBumperIsPressed(user);
        if (!isChord || Game.IsPlayActive || Game.IsAIvsAI || !IsPlaying(user))
            return false;
        var side = MatchSide.Of(user);
        if (side.PlayCalling.IsShowingAudibles)
            side.PlayCalling.CancelAudible();
        side.PrePlayWindow.CancelAdjustment();
        if (side.PrePlayWindow.mainWindow.IsActive)
            TimeoutManager.CallTimeOut(side.IsUser ? Team.Player1 : Team.Player2);
        return true;
    }

    void LeftBumperWasPressed(Player user)
    {
        var window = MatchSide.Of(user).PrePlayWindow;
        if (CallsTimeout(user, isLeft: true) || !window.mainWindow.IsActive || window.IsChoosingStrategy || Game.IsAIvsAI)
            return;
        if (window.IsAdjusting)
            window.CancelAdjustment();
        else if (!window.isCollapsed)
            Hud.audibleSelection.ShowAudibles(user == Player.One ? 1 : 2);
    }

    static void RightStickButtonWasPressed(Player user)
    {
        if (IsPlaying(user))
            MatchSide.Of(user).PrePlayWindow.ToggleWindowCollapse();
    }

    static void ShowPlayArt(Player user, bool show)
    {
        if (Game.IsPlayActive || !IsPlaying(user) || !Game.IsRunOrPass || show && Game.IsAIvsAI)
            return;
        var art = PlayArtManager.self;
        var isOnOffense = MatchSide.Of(user).IsOnOffense;
        if (show == (isOnOffense ? art.showingOffense : art.showingDefense))
            return;
        Action change = isOnOffense
            ? show ? art.EnableOffensiveLines : art.DisableOffensiveLines
            : show ? art.EnableDefensiveLines : art.DisableDefensiveLines;
        change();
    }

    void Listen(string key, Callback handler)
    {
        NotificationCenter.AddListener(key, handler);
        unsubscribe.Add(() => NotificationCenter.RemoveListener(key, handler));
    }

    void Listen<T>(string key, Callback<T> handler)
    {
        NotificationCenter<T>.AddListener(key, handler);
        unsubscribe.Add(() => NotificationCenter<T>.RemoveListener(key, handler));
    }
}
