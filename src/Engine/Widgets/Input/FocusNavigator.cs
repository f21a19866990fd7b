namespace Engine;

/// <summary>Turns arrow keys, direction pads, sticks and confirm buttons into focus moves and presses.</summary>
sealed class FocusNavigator(WidgetHost host)
{
    const float StickThreshold = .5f;

    // Seconds that a direction is held before it repeats, and between repeats.
    const double FirstRepeat = .4;
    const double NextRepeat = .12;

    static readonly (Key Key, GamepadButton Button, Direction Direction)[] bindings =
    [
        (Key.Up, GamepadButton.Up, Direction.Up), (Key.Down, GamepadButton.Down, Direction.Down),
        (Key.Left, GamepadButton.Left, Direction.Left), (Key.Right, GamepadButton.Right, Direction.Right),
    ];

    /// <summary>The focus could be seen before the keys of this frame were pressed.</summary>
    bool wasShown;

    Direction? held;
    double repeatAt;

    /// <summary>Where the held direction has taken the focus. It goes no further through a window that has opened meanwhile.</summary>
    Control? reached;

    public bool IsBackPressed => WasPressed(Key.Escape) || IsPressed(GamepadButton.East);

    /// <param name="pointed">The control that the mouse pointed at before the keys of this frame were pressed.</param>
    public void Advance(Control? pointed)
    {
        var devices = World.Current.Devices;
        if (devices.AnythingWasPressed || devices.TypedText.Length > 0)
            host.Focus.ClearIfCovered();
        if (host.Focus.Current is { } current)
            current.OnKeys(devices);
        if (IsConfirmed())
            Confirm(FindOutlined(pointed));
        if (WasPressed(Key.Tab) && host.Focus.StepThroughForm(devices.Keys.IsHeld(Key.LeftShift) || devices.Keys.IsHeld(Key.RightShift)))
            host.Focus.WasChosenByPlayer = true;
        if (FindDirection(devices) is { } direction)
            Step(direction, pointed);
        else
            held = null;
        wasShown = host.IsNavigating;
    }

    /// <summary>
    /// Keys work what the player sees outlined: the focus, or the control under the mouse if that was used last. Null when there is
    /// neither. A text field keeps the keys while somebody types, wherever the mouse lies.
    /// </summary>
    Control? FindOutlined(Control? pointed)
    {
        var focus = host.Focus;
        if (wasShown || focus.Current is TextField)
            return focus.Current;
        return pointed && pointed.IsOutlinedUnderPointer && focus.CanReach(pointed) ? pointed : null;
    }

    void Confirm(Control? outlined)
    {
        if (outlined)
            TakeUp(outlined);
        else
            host.Focus.Show();
        host.HasPressedControl |= outlined;
        var isTaken = outlined && host.TakesPress(outlined);
        host.Guard.OnPress(isTaken ? outlined : null);
        if (!isTaken)
            return;
        host.Focus.WasChosenByPlayer = true;
        outlined!.Press();
    }

    void Step(Direction direction, Control? pointed)
    {
        var now = World.Current.Clock.RealTime;
        var isRepeat = direction == held;
        held = direction;
        if (isRepeat && (now < repeatAt || host.Focus.Current != reached))
            return;
        repeatAt = now + (isRepeat ? NextRepeat : FirstRepeat);
        var outlined = FindOutlined(pointed);
        if (outlined)
            TakeUp(outlined);
        if (host.Focus.Current is { } hidden && hidden != outlined)
            host.Focus.Show();
        else
            host.Focus.Step(direction, isRepeat);
        reached = host.Focus.Current;
        if (!reached)
            return; // in a match, directions steer the players
        host.Focus.WasChosenByPlayer = true;
        host.Guard.OnStep();
    }

    /// <summary>The focus follows from the mouse to the keys.</summary>
    void TakeUp(Control outlined)
    {
        if (outlined == host.Focus.Current || !outlined.CanTakeFocus)
            return;
        host.Focus.Select(outlined);
        host.Focus.WasChosenByPlayer = true;
    }

    Direction? FindDirection(InputDevices devices)
    {
        foreach (var (key, button, direction) in bindings)
        {
            if (host.ObeysKeyboard && devices.Keys.IsHeldOrTapped(key))
                return direction;
            for (var i = 0; i < devices.Gamepads.Count; i++)
                if (host.Obeys(devices.Gamepads[i]) && IsHeldTowards(direction, button, devices.Gamepads[i]))
                    return direction;
        }
        return null;
    }

    static bool IsHeldTowards(Direction direction, GamepadButton button, Gamepad gamepad) =>
        gamepad.Buttons.IsHeldOrTapped(button) || DirectionOf(gamepad.LeftStick) == direction;

    static Direction? DirectionOf(Vector2 stick)
    {
        if (stick.Length() < StickThreshold)
            return null;
        if (MathF.Abs(stick.Y) >= MathF.Abs(stick.X))
            return stick.Y > 0 ? Direction.Up : Direction.Down;
        return stick.X < 0 ? Direction.Left : Direction.Right;
    }

    bool IsConfirmed()
    {
        if (WasPressed(Key.Enter) || WasPressed(Key.KeypadEnter))
            return true;
        if (WasPressed(Key.Space) && host.Focus.Current is not TextField)
            return true;
        return IsPressed(GamepadButton.South);
    }

    bool WasPressed(Key key) => host.ObeysKeyboard && World.Current.Devices.Keys.WasPressed(key);

    bool IsPressed(GamepadButton button)
    {
        var gamepads = World.Current.Devices.Gamepads;
        for (var i = 0; i < gamepads.Count; i++)
            if (host.Obeys(gamepads[i]) && gamepads[i].Buttons.WasPressed(button))
                return true;
        return false;
    }
}
