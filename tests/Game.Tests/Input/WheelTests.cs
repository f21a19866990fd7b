using SDL;
using ZentrikFootball.Desktop;

namespace ZentrikFootball.Tests;

public sealed class WheelTests
{
    /// <summary>The wheel as SDL reports it, where natural scrolling turns all signs round.</summary>
    [Theory]
    [InlineData(1, 1, false, 1, 1)]
    [InlineData(-1, -1, true, -1, 1)]
    [InlineData(.02f, 0, false, 0, 0)]
    [InlineData(-.5f, -1, false, -1, -1)]
    public void Lists_follow_the_scrolling_direction_and_moves_the_finger_by_whole_notches(
        float lines, int notches, bool isNatural, int listSteps, int turns)
    {
        using var world = new World();
        var wheel = new SDL_MouseWheelEvent
        {
            type = SDL_EventType.SDL_EVENT_MOUSE_WHEEL,
            y = lines,
            integer_y = notches,
            direction = isNatural ? SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED : SDL_MouseWheelDirection.SDL_MOUSEWHEEL_NORMAL,
        };
        new WindowInput(world).Handle(new SDL_Event { wheel = wheel });
        world.Step();
        var pointer = world.Devices.Pointer;
        Assert.Equal((lines, listSteps, turns), (pointer.Wheel, pointer.WheelNotches, pointer.RawWheelNotches));
        world.Step();
        Assert.Equal((0, 0, 0), (pointer.Wheel, pointer.WheelNotches, pointer.RawWheelNotches));
    }
}
