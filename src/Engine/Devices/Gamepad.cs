namespace Engine;

/// <summary>One game controller. It stays valid after being detached, with every input released.</summary>
public sealed class Gamepad(string name)
{
    /// <summary>The two thresholds differ so that a trigger held near one of them does not flutter.</summary>
    const float TriggerPress = .5f, TriggerRelease = .35f;

    readonly float[] axes = new float[6];

    public string Name { get; } = name;

    public bool IsAttached { get; internal set; }

    /// <summary>It gave input after keyboard, mouse and touch did, whatever other controllers do.</summary>
    public bool IsInUse { get; internal set; }

    public ButtonStates<GamepadButton> Buttons { get; } = new();

    /// <summary>Each from -1 to 1, right and up positive.</summary>
    public Vector2 LeftStick => new(axes[0], axes[1]);

    public Vector2 RightStick => new(axes[2], axes[3]);

    internal void SetAxis(GamepadAxis axis, float value)
    {
        axes[(int)axis] = Math.Clamp(value, -1, 1);
        if (axis is not (GamepadAxis.LeftTrigger or GamepadAxis.RightTrigger))
            return;
        var button = axis == GamepadAxis.LeftTrigger ? GamepadButton.LeftTrigger : GamepadButton.RightTrigger;
        Buttons.Set(button, value > (Buttons.IsHeld(button) ? TriggerRelease : TriggerPress));
    }

    internal void ReleaseAll()
    {
        Buttons.ReleaseAll();
        Array.Clear(axes);
    }
}
