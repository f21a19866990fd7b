namespace Engine;

/// <summary>One queued input event.</summary>
readonly record struct DeviceEvent(
    DeviceEvent.Kind Type, int Code = 0, Vector2 Value = default, long Finger = 0, Gamepad? Gamepad = null, string? Text = null)
{
    public enum Kind
    {
        KeyDown, KeyUp, KeyRepeat, Text, PointerMove, PointerDown, PointerUp, Wheel, Finger,
        GamepadAttached, GamepadDetached, GamepadDown, GamepadUp, GamepadAxis, LostFocus,
    }
}
