namespace ZentrikFootball.Playtest;

/// <summary>What does one thing in a match: a key, and the controller button that does the same.</summary>
readonly record struct Binding(Key Key, GamepadButton Button)
{
    public static readonly Binding Snap = new(Key.Space, GamepadButton.South);
    public static readonly Binding Sprint = new(Key.Space, GamepadButton.RightTrigger);
    public static readonly Binding SwitchPlayer = new(Key.F, GamepadButton.South);
    public static readonly Binding ShedBlocker = new(Key.E, GamepadButton.East);

    /// <summary>Throws to a receiver, by the number of his button.</summary>
    public static readonly Binding[] Throws =
    [
        new(Key.Digit1, GamepadButton.South),
        new(Key.Digit2, GamepadButton.West),
        new(Key.Digit3, GamepadButton.North),
        new(Key.Digit4, GamepadButton.East),
        new(Key.Digit5, GamepadButton.RightShoulder),
    ];
}
