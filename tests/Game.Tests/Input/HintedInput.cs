namespace ZentrikFootball.Tests;

/// <summary>Does on one device what the game's own hints say.</summary>
abstract class HintedInput(World world)
{
    protected World World { get; } = world;

    protected InputDevices Devices => World.Devices;

    /// <returns>"-" when the device has nothing for it.</returns>
    public abstract string HintOf(ControlSheet.Entry entry);

    /// <summary>What the icon over a receiver shows.</summary>
    public virtual string HintOf(int receiver, Player user) => ReceiverBindings.GlyphOf(receiver, user).Text;

    /// <summary>Presses a control and keeps it, or lets it go.</summary>
    public abstract void Hold(string hint, bool isDown = true);

    /// <param name="direction">On the screen: y is up.</param>
    public abstract void Steer(Vector2 direction);

    /// <summary>Moves the pass circle towards a place on the field.</summary>
    public abstract void Aim(Vector3 spot);

    public void Press(string hint)
    {
        Hold(hint);
        Hold(hint, isDown: false);
    }

    protected Vector2 ToPixel(Vector3 spot) => MatchManager.instance.mainCamera.ToScreen(spot).AsVector2();
}
