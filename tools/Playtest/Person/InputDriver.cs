namespace ZentrikFootball.Playtest;

/// <summary>What a scripted player presses: the mouse, and in derived classes a keyboard or controller.</summary>
abstract class InputDriver(World world)
{
    readonly HeldButtons<PointerButton> mouse = new(world.Devices.PostPointer);

    protected World World => world;

    /// <summary>He throws with the mouse on a receiver's mark instead of its key.</summary>
    public virtual bool ClicksMarks => false;

    public abstract void Hold(Binding binding);

    /// <param name="direction">On the screen: y is up.</param>
    public abstract void Steer(Vector2 direction);

    public void Point(Vector2 pixel) => world.Devices.PostPointer(pixel);

    public void HoldMouse() => mouse.Hold(PointerButton.Left);

    /// <summary>Sends what has changed since the last frame.</summary>
    public virtual void Flush() => mouse.Flush();
}
