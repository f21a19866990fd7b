using System;

namespace ControllerSupport;

/// <summary>A named input with its bindings. It keeps no state of its own, so it is current whenever in a frame it is read.</summary>
public sealed class UserAction(UserActions set, string name)
{
    public string Name { get; } = name;
    public GamepadButton? Button { get; init; }
    public Key[] Keys { get; init; } = [];

    /// <summary>One direction of a stick: positive while the stick points that way.</summary>
    public Func<Gamepad, float>? Axis { get; init; }

    /// <summary>0 to 1.</summary>
    public float Value => IsPressed ? 1 : Axis is not null && set.Device is { } device ? MathF.Max(0, Axis(device)) : 0;

    public bool IsPressed
    {
        get
        {
            var devices = World.Current.Devices;
            foreach (var key in Keys)
                if (devices.Keys.IsHeldOrTapped(key))
                    return true;
            return Button is { } button && set.Device?.Buttons.IsHeldOrTapped(button) == true;
        }
    }

    public bool WasPressed => Button is { } button && set.Device?.Buttons.WasPressed(button) == true;

    public bool WasReleased => Button is { } button && set.Device?.Buttons.WasReleased(button) == true;
}
