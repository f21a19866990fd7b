namespace Engine;

public sealed class Pointer
{
    internal Pointer() { }

    /// <summary>Where the mouse or the first finger was last, in pixels from the lower left corner of the window.</summary>
    public Vector2 Position { get; internal set; }

    public Vector2 Delta { get; internal set; }

    /// <summary>Lines that the wheel was turned in this frame, up positive.</summary>
    public float Wheel { get; internal set; }

    public ButtonStates<PointerButton> Buttons { get; } = new();

    /// <summary>The window shows the arrow only while this is set.</summary>
    public bool IsVisible { get; set; } = true;
}
