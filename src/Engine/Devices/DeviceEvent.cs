namespace Engine;

/// <summary>One thing that happened on a device.</summary>
readonly record struct DeviceEvent(DeviceEvent.Kind What, int Code = 0, Vector2 Place = default, long Finger = 0, Gamepad? Gamepad = null, string? Text = null)
{
    public enum Kind
    {
        KeyDown, KeyUp, KeyRepeat, Text, PointerMove, PointerDown, PointerUp, Wheel, Finger,
        GamepadIn, GamepadOut, GamepadDown, GamepadUp, GamepadAxis, LostFocus,
    }
}
