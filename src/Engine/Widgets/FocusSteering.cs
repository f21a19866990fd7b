namespace Engine;

/// <summary>Turns arrow keys, direction pads, sticks and confirm buttons into steps and presses of the focus.</summary>
sealed class FocusSteering(WidgetHost host)
{
    const float StickThreshold = .5f;

    // Seconds that a direction is held before it repeats, and between repeats.
    const double FirstRepeat = .4;
    const double NextRepeat = .12;

    Direction? held;
    double repeatAt;

    public bool IsBackPressed => World.Current.Devices.Keys.WasPressed(Key.Escape) || IsPressed(GamepadButton.East);

    public void Advance()
    {
        var devices = World.Current.Devices;
        var now = World.Current.Clock.RealTime;
        if (host.Focus.Current is { } current)
            current.OnKeys(devices);
        var direction = FindDirection(devices);
        if (direction is { } step && (direction != held || now >= repeatAt))
        {
            repeatAt = now + (direction == held ? NextRepeat : FirstRepeat);
            host.Focus.Step(step);
        }
        held = direction;
        if (IsConfirmed(devices) && host.Focus.Current is { } chosen)
            chosen.Press();
    }

    Direction? FindDirection(InputDevices devices)
    {
        var keys = devices.Keys;
        if (keys.IsHeld(Key.Up)) return Direction.Up;
        if (keys.IsHeld(Key.Down)) return Direction.Down;
        if (keys.IsHeld(Key.Left)) return Direction.Left;
        if (keys.IsHeld(Key.Right)) return Direction.Right;
        if (host.IgnoresControllers)
            return null;
        foreach (var gamepad in devices.Gamepads)
        {
            var stick = gamepad.LeftStick;
            if (gamepad.Buttons.IsHeld(GamepadButton.Up) || stick.Y > StickThreshold && stick.Y >= MathF.Abs(stick.X)) return Direction.Up;
            if (gamepad.Buttons.IsHeld(GamepadButton.Down) || stick.Y < -StickThreshold && -stick.Y >= MathF.Abs(stick.X)) return Direction.Down;
            if (gamepad.Buttons.IsHeld(GamepadButton.Left) || stick.X < -StickThreshold) return Direction.Left;
            if (gamepad.Buttons.IsHeld(GamepadButton.Right) || stick.X > StickThreshold) return Direction.Right;
        }
        return null;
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
        if (!host.IgnoresControllers)
            foreach (var gamepad in World.Current.Devices.Gamepads)
                if (gamepad.Buttons.WasPressed(button))
                    return true;
        return false;
    }
}
