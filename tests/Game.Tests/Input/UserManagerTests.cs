using ControllerSupport;

namespace ZentrikFootball.Tests;

public sealed class UserManagerTests : IDisposable
{
    readonly World world = new();
    readonly UserManager users = UserManager.instance;

    public void Dispose() => world.Dispose();

    Gamepad Use(GamepadButton button = GamepadButton.South)
    {
        var gamepad = new Gamepad("test");
        world.Devices.PostAttached(gamepad);
        world.Devices.PostButton(gamepad, button, true);
        world.Step();
        return gamepad;
    }

    Gamepad? DeviceOf(Player player) => users.GetUser(player)?.Actions?.Device;

    [Fact]
    public void The_keyboard_moves_player_one_until_a_controller_is_allowed_to_join()
    {
        world.Devices.PostKey(Key.A, true);
        Use();
        Assert.Equal((-1f, 0f, false), (users.LeftStickX(Player.One), users.LeftStickX(Player.Two), users.Action1IsPressed(Player.One)));

        SavedGameManager.self.gameSettings.ignoreControllers = false;
        Use(GamepadButton.Up);
        Assert.Equal(Vector2.UnitY, users.LeftStick(Player.One));
        Assert.True(users.DPadButtonUpIsPressed(Player.One) && users.GetUser(Player.Two) is null);
    }

    [Fact]
    public void Two_controllers_join_in_order_and_the_remaining_one_becomes_player_one()
    {
        SavedGameManager.self.gameSettings.ignoreControllers = false;
        var first = Use();
        users.SwapUsersRealIndex();
        var second = Use();
        var third = Use();
        Assert.Equal((first, second), (DeviceOf(Player.One), DeviceOf(Player.Two)));

        users.SwapUsersRealIndex();
        Assert.Equal((second, first), (DeviceOf(Player.One), DeviceOf(Player.Two)));

        world.Devices.PostDetached(third);
        world.Devices.PostDetached(second);
        world.Step();
        Assert.Equal((first, null), (DeviceOf(Player.One), DeviceOf(Player.Two)));
    }

    [Fact]
    public void A_tap_within_one_frame_moves_the_stick()
    {
        world.Devices.PostKey(Key.A, true);
        world.Devices.PostKey(Key.A, false);
        world.Step();
        Assert.Equal(-Vector2.UnitX, users.LeftStick(Player.One));

        SavedGameManager.self.gameSettings.ignoreControllers = false;
        var gamepad = Use();
        world.Devices.PostButton(gamepad, GamepadButton.Up, true);
        world.Devices.PostButton(gamepad, GamepadButton.Up, false);
        world.Step();
        Assert.Equal(Vector2.UnitY, users.LeftStick(Player.One));
    }

    [Fact]
    public void A_trigger_is_pressed_once_however_it_trembles()
    {
        SavedGameManager.self.gameSettings.ignoreControllers = false;
        var gamepad = Use();
        var events = "";
        foreach (var pull in new[] { .2f, .55f, .45f, .6f, 0 })
        {
            world.Devices.PostAxis(gamepad, GamepadAxis.RightTrigger, pull);
            world.Step();
            events += users.RightTriggerWasPressed(Player.One) ? 'P' : users.RightTriggerWasReleased(Player.One) ? 'R' : '-';
        }
        Assert.Equal("-P--R", events);
    }
}
