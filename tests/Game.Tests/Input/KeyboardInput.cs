namespace ZentrikFootball.Tests;

sealed class KeyboardInput(World world) : HintedInput(world)
{
    public override string HintOf(ControlSheet.Entry entry) => entry.Keys;

    public override void Hold(string hint, bool isDown = true)
    {
        if (hint == "Click")
            Devices.PostPointer(PointerButton.Left, isDown);
        else if (hint == "Wheel up")
            Devices.PostWheel(isDown ? 1 : 0);
        else
            Devices.PostKey(KeyOf(hint), isDown);
        World.Step();
    }

    public override void Steer(Vector2 direction)
    {
        Devices.PostKey(Key.A, direction.X < 0);
        Devices.PostKey(Key.D, direction.X > 0);
        Devices.PostKey(Key.S, direction.Y < 0);
        Devices.PostKey(Key.W, direction.Y > 0);
        World.Step();
    }

    public override void Aim(Vector3 spot)
    {
        Devices.PostPointer(ToPixel(spot));
        World.Step();
    }

    static Key KeyOf(string hint) => hint switch
    {
        "Shift" => Key.LeftShift,
        "Esc" => Key.Escape,
        "Bksp" => Key.Backspace,
        [>= '0' and <= '9'] => Key.Digit0 + (hint[0] - '0'),
        _ => Enum.Parse<Key>(hint),
    };
}
