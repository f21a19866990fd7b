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

    Direction? held;
    double repeatAt;

    /// <summary>Where the held direction has taken the focus. It goes no further through a window that has opened meanwhile.</summary>
    Control? reached;

    public bool IsBackPressed => World.Current.Devices.Keys.WasPressed(Key.Escape) || IsPressed(GamepadButton.East);

    public void Advance()
    {
        var devices = World.Current.Devices;
        var now = World.Current.Clock.RealTime;
        if (devices.AnythingWasPressed || devices.TypedText.Length > 0)
            host.Focus.ClearIfCovered();
        if (host.Focus.Current is { } current)
            current.OnKeys(devices);
        var direction = FindDirection(devices);
        var isRepeat = direction == held;
        if (direction is { } step && (!isRepeat || now >= repeatAt && host.Focus.Current == reached))
        {
            repeatAt = now + (isRepeat ? NextRepeat : FirstRepeat);
            host.Focus.Step(step, isRepeat);
            reached = host.Focus.Current;
        }
        held = direction;
        if (!IsConfirmed(devices) || host.Focus.Current is not { } chosen)
            return;
        host.HasPressedControl = true;
        chosen.Press();
    }

    Direction? FindDirection(InputDevices devices)
    {
        foreach (var (key, button, direction) in bindings)
        {
            if (IsDown(devices.Keys, key))
                return direction;
            for (var i = 0; i < devices.Gamepads.Count; i++)
                if (host.Obeys(devices.Gamepads[i]) && IsHeldTowards(direction, button, devices.Gamepads[i]))
                    return direction;
        }
        return null;
    }

    static bool IsHeldTowards(Direction direction, GamepadButton button, Gamepad gamepad) =>
        IsDown(gamepad.Buttons, button) || DirectionOf(gamepad.LeftStick) == direction;

    /// <summary>A tap may begin and end within one frame.</summary>
    static bool IsDown<T>(ButtonStates<T> row, T button) where T : struct, Enum => row.IsHeld(button) || row.WasPressed(button);

    static Direction? DirectionOf(Vector2 stick)
    {
        if (stick.Length() < StickThreshold)
            return null;
        if (MathF.Abs(stick.Y) >= MathF.Abs(stick.X))
            return stick.Y > 0 ? Direction.Up : Direction.Down;
        return stick.X < 0 ? Direction.Left : Direction.Right;
    }

    bool IsConfirmed(InputDevices devices)
    {
        if (devices.Keys.WasPressed(Key.Enter) || devices.Keys.WasPressed(Key.KeypadEnter))
            return true;
        if (devices.Keys.WasPressed(Key.Space) && host.Focus.Current is not TextField)
            return true;
        return IsPressed(GamepadButton.South);
    }

    bool IsPressed(GamepadButton button)
    {
        var gamepads = World.Current.Devices.Gamepads;
        for (var i = 0; i < gamepads.Count; i++)
            if (host.Obeys(gamepads[i]) && gamepads[i].Buttons.WasPressed(button))
                return true;
        return false;
    }
}
