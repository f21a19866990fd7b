namespace Engine;

public sealed class Pointer
{
    internal Pointer() { }

    /// <summary>Where the mouse or the first finger was last, in pixels from the lower left corner of the window.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>
    /// Lines to scroll in this frame, up positive, in the direction that the player has chosen in the system. A touchpad gives fractions.
    /// </summary>
    public float Wheel { get; internal set; }

    /// <summary>Whole notches of <see cref="Wheel"/>, for lists that move by steps.</summary>
    public int WheelNotches { get; internal set; }

    /// <summary>
    /// Whole notches that the finger turned the wheel, away from the player positive, whatever direction the system scrolls in.
    /// </summary>
    public int RawWheelNotches { get; internal set; }

    public ButtonStates<PointerButton> Buttons { get; } = new();

    /// <summary>The window shows the arrow only while this is set.</summary>
    public bool IsVisible { get; set; } = true;
}
