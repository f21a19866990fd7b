namespace ZentrikFootball.Playtest;

sealed class ControllerDriver(World world, Gamepad controller) : InputDriver(world)
{
    readonly HeldButtons<GamepadButton> buttons = new((button, isDown) => world.Devices.PostButton(controller, button, isDown));
    Vector2 wantedStick, stick;

    public override void Hold(Binding binding) => Hold(binding.Button);

    public void Hold(GamepadButton button) => buttons.Hold(button);

    public override void Steer(Vector2 direction) => wantedStick = Vector2.Normalize(direction);

    public override void Flush()
    {
        buttons.Flush();
        if (wantedStick != stick)
        {
            stick = wantedStick;
            World.Devices.PostAxis(controller, GamepadAxis.LeftX, stick.X);
            World.Devices.PostAxis(controller, GamepadAxis.LeftY, stick.Y);
        }
        wantedStick = default;
        base.Flush();
    }
}
