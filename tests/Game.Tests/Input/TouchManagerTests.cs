using Vanta;

namespace ZentrikFootball.Tests;

public sealed class TouchManagerTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(0, 0, SwipeDirection.None)]
    [InlineData(-3, 2, SwipeDirection.Left)]
    [InlineData(3, -2, SwipeDirection.Right)]
    [InlineData(123.4f, 123.4f, SwipeDirection.Up)]
    [InlineData(-123.4f, -123.4f, SwipeDirection.Down)]
    public void A_swipe_goes_to_the_nearest_side_and_a_diagonal_up_or_down(float x, float y, SwipeDirection direction) =>
        Assert.Equal(direction, TouchManager.SnapToDirection(new(x, y)));

    [Fact]
    public void A_finger_that_still_moves_at_its_end_swipes_and_one_at_the_edge_does_nothing()
    {
        TouchManager.instance.touchEdgeInsets = new(20, .2f);
        TouchManager.instance.EnableTouches();
        var heard = new List<string>();
        NotificationCenter.AddListener(NotificationIDs.swipeUp, () => heard.Add("swipe"));
        NotificationCenter<Vector2>.AddListener(NotificationIDs.inputUp, _ => heard.Add("tap"));

        Drag(new(.5f, .5f), new(.5f, .5f));
        Drag(new(.5f, .5f), new(.5f, .7f));
        Drag(new(.1f, .5f), new(.1f, .7f));

        Assert.Equal(["tap", "swipe"], heard);
    }

    void Drag(Vector2 from, Vector2 to)
    {
        world.Devices.PostTouch(1, TouchPhase.Began, from * world.Display.Size);
        world.Step();
        world.Devices.PostTouch(1, TouchPhase.Ended, to * world.Display.Size);
        world.Step();
    }
}
