using System;
using static Vanta.NotificationIDs;

namespace ZentrikFootball;

/// <summary>Broadcasts the controllers' buttons and the keyboard's keys on the event bus, once a frame.</summary>
public sealed class ActionListenerManager : SingletonBehaviour<ActionListenerManager>
{
    static readonly (string Id, Func<UserManager, Player, bool> IsDue)[] buttons =
    [
        (startWasPressed, static (users, p) => users.StartWasPressed(p) || users.MenuWasPressed(p) || users.OptionWasPressed(p)),
        (action1WasPressed, static (users, p) => users.Action1WasPressed(p)),
        (action1IsPressed, static (users, p) => users.Action1IsPressed(p)),
        (action2WasPressed, static (users, p) => users.Action2WasPressed(p)),
        (action2IsPressed, static (users, p) => users.Action2IsPressed(p)),
        (action3WasPressed, static (users, p) => users.Action3WasPressed(p)),
        (action3IsPressed, static (users, p) => users.Action3IsPressed(p)),
        (action4WasPressed, static (users, p) => users.Action4WasPressed(p)),
        (action4IsPressed, static (users, p) => users.Action4IsPressed(p)),
        (backWasPressed, static (users, p) => users.BackWasPressed(p)),
        (viewWasPressed, static (users, p) => users.ViewWasPressed(p)),
        (rightBumperWasPressed, static (users, p) => users.RightBumperWasPressed(p)),
        (rightBumperIsPressed, static (users, p) => users.RightBumperIsPressed(p)),
        (leftBumperWasPressed, static (users, p) => users.LeftBumperWasPressed(p)),
        (leftBumperIsPressed, static (users, p) => users.LeftBumperIsPressed(p)),
        (rightTriggerWasPressed, static (users, p) => users.RightTriggerWasPressed(p)),
        (rightTriggerIsPressed, static (users, p) => users.RightTriggerIsPressed(p)),
        (rightTriggerWasReleased, static (users, p) => users.RightTriggerWasReleased(p)),
        (leftTriggerWasPressed, static (users, p) => users.LeftTriggerWasPressed(p)),
        (leftTriggerIsPressed, static (users, p) => users.LeftTriggerIsPressed(p)),
        (leftTriggerWasReleased, static (users, p) => users.LeftTriggerWasReleased(p)),
        (rightStickButtonIsPressed, static (users, p) => users.RightStickButtonIsPressed(p)),
        (rightStickButtonWasPressed, static (users, p) => users.RightStickButtonWasPressed(p)),
        (leftStickButtonIsPressed, static (users, p) => users.LeftStickButtonIsPressed(p)),
        (leftStickButtonWasPressed, static (users, p) => users.LeftStickButtonWasPressed(p)),
        (dPadLeftWasPressed, static (users, p) => users.DPadButtonLeftWasPressed(p)),
        (dPadRightWasPressed, static (users, p) => users.DPadButtonRightWasPressed(p)),
    ];

    static readonly Player[] players = Enum.GetValues<Player>();

    static readonly Key[] keys =
        [.. Enumerable.Range((int)Key.A, 26).Cast<Key>(), Key.Escape, Key.Enter, Key.Space, Key.LeftShift, Key.RightShift];

    protected override void OnInstanceInit() => SceneObject.KeepAcrossScenes();

    /// <summary>While a menu covers the match only releases are sent: the key that works a menu must not snap the ball.</summary>
    protected override void OnFrame()
    {
        var isCovered = GUIManager.instance && !GUIManager.instance.AcceptsMatchInput;
        var users = UserManager.instance;
        foreach (var (id, isDue) in buttons)
        {
            if (isCovered && id is not (leftTriggerWasReleased or rightTriggerWasReleased))
                continue;
            foreach (var player in players)
                if (isDue(users, player))
                    NotificationCenter<Player>.Broadcast(id, player);
        }
        var keyboard = SceneObject.World.Devices.Keys;
        foreach (var key in keys)
        {
            if (!isCovered && keyboard.WasPressed(key))
                NotificationCenter<Key>.Broadcast(keyDown, key);
            if (keyboard.WasReleased(key))
                NotificationCenter<Key>.Broadcast(keyUp, key);
        }
    }
}
