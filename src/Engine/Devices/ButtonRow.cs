namespace Engine;

/// <summary>The buttons of one device. A tap that began and ended within one frame still shows as pressed and released.</summary>
public sealed class ButtonRow<T> where T : struct, Enum
{
    readonly bool[] held = new bool[Enum.GetValues<T>().Length];
    readonly bool[] pressed = new bool[Enum.GetValues<T>().Length];
    readonly bool[] released = new bool[Enum.GetValues<T>().Length];
    readonly bool[] struck = new bool[Enum.GetValues<T>().Length];

    internal ButtonRow() { }

    public bool IsHeld(T button) => held[Place(button)];

    /// <summary>Went down in this frame.</summary>
    public bool WasPressed(T button) => pressed[Place(button)];

    /// <summary>Went down in this frame, or repeats because it is held; for typing.</summary>
    public bool WasStruck(T button) => struck[Place(button)];

    /// <summary>Went up in this frame.</summary>
    public bool WasReleased(T button) => released[Place(button)];

    public bool AnyWasPressed { get; private set; }

    internal void Forget()
    {
        Array.Clear(pressed);
        Array.Clear(released);
        Array.Clear(struck);
        AnyWasPressed = false;
    }

    internal void Set(T button, bool isDown)
    {
        var place = Place(button);
        if (held[place] == isDown)
            return;
        held[place] = isDown;
        (isDown ? pressed : released)[place] = true;
        struck[place] |= isDown;
        AnyWasPressed |= isDown;
    }

    internal void Repeat(T button) => struck[Place(button)] = true;

    internal void ReleaseAll()
    {
        for (var place = 0; place < held.Length; place++)
        {
            released[place] |= held[place];
            held[place] = false;
        }
    }

    static int Place(T button) => System.Runtime.CompilerServices.Unsafe.As<T, int>(ref button);
}
