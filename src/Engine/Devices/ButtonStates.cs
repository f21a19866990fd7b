namespace Engine;

/// <summary>The button states of one device. A tap within a single frame still reads as pressed and released.</summary>
public sealed class ButtonStates<T> where T : struct, Enum
{
    readonly bool[] held = new bool[Enum.GetValues<T>().Length];
    readonly bool[] pressed = new bool[Enum.GetValues<T>().Length];
    readonly bool[] released = new bool[Enum.GetValues<T>().Length];
    readonly bool[] pressedOrRepeated = new bool[Enum.GetValues<T>().Length];

    internal ButtonStates() { }

    internal PressFilter Filter { get; } = new(Enum.GetValues<T>().Length);

    public bool IsHeld(T button) => held[IndexOf(button)];

    /// <summary>Also true for a tap within one frame, which <see cref="IsHeld"/> misses.</summary>
    public bool IsHeldOrTapped(T button) => IsHeld(button) || WasPressed(button);

    /// <summary>Went down in this frame, and the press is still good.</summary>
    public bool WasPressed(T button) => pressed[IndexOf(button)] && Filter.Allows(IndexOf(button));

    /// <summary>Went down in this frame or auto-repeats; for text editing.</summary>
    public bool WasPressedOrRepeated(T button) => pressedOrRepeated[IndexOf(button)];

    /// <summary>Went up in this frame, and not down again.</summary>
    public bool WasReleased(T button) => released[IndexOf(button)];

    internal void BeginFrame()
    {
        Filter.BeginFrame();
        Array.Clear(pressed);
        Array.Clear(released);
        Array.Clear(pressedOrRepeated);
    }

    internal void Set(T button, bool isDown)
    {
        var index = IndexOf(button);
        if (held[index] == isDown)
            return;
        held[index] = isDown;
        released[index] = !isDown;
        pressed[index] |= isDown;
        pressedOrRepeated[index] |= isDown;
        if (isDown)
            Filter.OnPress(index);
    }

    internal void Repeat(T button) => pressedOrRepeated[IndexOf(button)] = true;

    internal void ReleaseAll()
    {
        for (var index = 0; index < held.Length; index++)
        {
            released[index] |= held[index];
            held[index] = false;
        }
    }

    static int IndexOf(T button) => System.Runtime.CompilerServices.Unsafe.As<T, int>(ref button);
}
