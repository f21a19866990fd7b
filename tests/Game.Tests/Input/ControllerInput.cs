namespace ZentrikFootball.Tests;

sealed class ControllerInput(World world, Gamepad pad) : HintedInput(world)
{
    public override string HintOf(ControlSheet.Entry entry) => entry.Pad.Text;

    public override void Hold(string hint, bool isDown = true)
    {
        foreach (var button in hint.Split(" + "))
        {
            Devices.PostButton(pad, ButtonOf(button), isDown);
            World.Step();
        }
    }

    public override void Steer(Vector2 direction)
    {
        Devices.PostAxis(pad, GamepadAxis.LeftX, direction.X);
        Devices.PostAxis(pad, GamepadAxis.LeftY, direction.Y);
        World.Step();
    }

    public override void Aim(Vector3 spot)
    {
        var way = Vector3.Normalize(spot - PlayersManager.instance.passCircleTrans.Position);
        Devices.PostAxis(pad, GamepadAxis.RightX, way.X);
        Devices.PostAxis(pad, GamepadAxis.RightY, way.Z);
        World.Run(.1f);
        Devices.PostAxis(pad, GamepadAxis.RightX, 0);
        Devices.PostAxis(pad, GamepadAxis.RightY, 0);
        World.Step();
    }

    static GamepadButton ButtonOf(string hint) => hint switch
    {
        "LB" => GamepadButton.LeftShoulder,
        "RB" => GamepadButton.RightShoulder,
        "LT" => GamepadButton.LeftTrigger,
        "RT" => GamepadButton.RightTrigger,
        "L3" => GamepadButton.LeftStick,
        "R3" => GamepadButton.RightStick,
        _ => Enum.Parse<GamepadButton>(hint, ignoreCase: true),
    };
}
