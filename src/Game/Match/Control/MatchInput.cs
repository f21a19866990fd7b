using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Turns the input events of the event bus into match actions: snap, kick, switching, play art and swipes.</summary>
public sealed class MatchInput : Component
{
    readonly List<Action> unsubscribe = [];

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
        Listen<Player>(NotificationIDs.leftTriggerWasPressed, static user => ShowPlayArt(user, true));
        Listen<Player>(NotificationIDs.leftTriggerWasReleased, static user => ShowPlayArt(user, false));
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
