namespace ZentrikFootball;

/// <summary>Turns a held stick or direction key into steps through a list, one every 0.2 real seconds.</summary>
/// <param name="threshold">How far the stick must be pushed, 0 to 1.</param>
public sealed class StickRepeater(float threshold = .5f)
{
    const int FramesBetweenSteps = Clock.FramesPerSecond / 5;

    readonly StickGuard guard = new();
    long nextStepFrame;

    /// <summary>The direction keys as a stick. A tap within one frame counts.</summary>
    public static Vector2 KeyboardDirection =>
        new(Axis(Key.Right, Key.D) - Axis(Key.Left, Key.A), Axis(Key.Up, Key.W) - Axis(Key.Down, Key.S));

    /// <summary>Call once a frame. Releasing the stick ends the pause, so that quick taps are not lost.</summary>
    public Direction? ReadStep(Player player)
    {
        var stick = UserManager.instance.LeftStick(player);
        if (player == Player.One && KeyboardDirection != Vector2.Zero)
            stick = KeyboardDirection;
        var direction = DirectionOf(stick);
        var frame = World.Current.Clock.Frame;
        if (!guard.Allows(direction is not null) || direction is not null && frame < nextStepFrame)
            return null;
        nextStepFrame = direction is null ? 0 : frame + FramesBetweenSteps;
        return direction;
    }

    Direction? DirectionOf(Vector2 stick)
    {
        if (Math.Abs(stick.Y) > threshold && Math.Abs(stick.Y) >= Math.Abs(stick.X))
            return stick.Y > 0 ? Direction.Up : Direction.Down;
        if (Math.Abs(stick.X) > threshold)
            return stick.X > 0 ? Direction.Right : Direction.Left;
        return null;
    }

    static float Axis(Key arrow, Key letter) => IsDown(arrow) || IsDown(letter) ? 1 : 0;

    static bool IsDown(Key key) => World.Current.Devices.Keys.IsHeldOrTapped(key);
}
