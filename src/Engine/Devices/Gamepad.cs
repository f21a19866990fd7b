namespace Engine;

/// <summary>One game controller. It stays valid after being detached, with every input released.</summary>
public sealed class Gamepad(string name)
{
    readonly float[] axes = new float[6];

    public string Name { get; } = name;

    public bool IsAttached { get; internal set; }

    public ButtonStates<GamepadButton> Buttons { get; } = new();

    /// <summary>Each from -1 to 1, right and up positive.</summary>
    public Vector2 LeftStick => new(axes[0], axes[1]);

    public Vector2 RightStick => new(axes[2], axes[3]);

    /// <summary>0 to 1.</summary>
    public float LeftTrigger => axes[4];

    public float RightTrigger => axes[5];

    internal void SetAxis(GamepadAxis axis, float value) => axes[(int)axis] = Math.Clamp(value, -1, 1);

    internal void ReleaseAll()
    {
        Buttons.ReleaseAll();
        Array.Clear(axes);
    }
}
