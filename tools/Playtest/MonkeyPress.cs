namespace ZentrikFootball.Playtest;

/// <summary>A key, a button of a controller or, without either, the mouse's, that a monkey with two devices presses.</summary>
readonly record struct MonkeyPress(Key Key, GamepadButton? Button = null, int Pad = 1)
{
    public static readonly MonkeyPress Click = new(Key.None);

    public bool IsClick => this == Click;

    public bool IsConfirm => Button is { } button
        ? button == GamepadButton.South
        : Key is Key.Enter or Key.KeypadEnter or Key.Space;

    public bool IsDirection => Button is { } button
        ? button is GamepadButton.Up or GamepadButton.Down or GamepadButton.Left or GamepadButton.Right
        : Key is Key.Up or Key.Down or Key.Left or Key.Right;

    public bool IsBack => Button is { } button
        ? button is GamepadButton.East or GamepadButton.Start or GamepadButton.Back
        : Key == Key.Escape;

    public void Post(GameSession session, bool isDown)
    {
        if (Button is { } button)
            session.World.Devices.PostButton(session.GetGamepad(Pad), button, isDown);
        else if (IsClick)
            session.HoldPointer(isDown);
        else
            session.World.Devices.PostKey(Key, isDown);
    }

    public override string ToString() => Button is { } button ? $"pad {button}" : IsClick ? "a click" : $"key {Key}";
}
