namespace Engine.Tests;

public sealed class InputDevicesTests : IDisposable
{
    readonly World world = new();

    InputDevices Devices => world.Devices;

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_tap_within_one_frame_is_seen()
    {
        Devices.PostKey(Key.Space, true);
        Devices.PostKey(Key.Space, false);
        Devices.PostText("a");
        Devices.PostText("b");
        world.Step();
        Assert.True(Devices.Keys.WasPressed(Key.Space) && Devices.Keys.WasReleased(Key.Space) && !Devices.Keys.IsHeld(Key.Space));
        Assert.True(Devices.AnythingWasPressed);
        Assert.Equal("ab", Devices.TypedText);

        world.Step();
        Assert.False(Devices.Keys.WasPressed(Key.Space) || Devices.AnythingWasPressed);
        Assert.Equal("", Devices.TypedText);
    }

    /// <summary>"d" is down, "u" is up, and a point ends a frame. The states are those of the last frame.</summary>
    [Theory]
    [InlineData("d.ud", true, true, false)]
    [InlineData("d.udu", false, true, true)]
    [InlineData("dud", true, true, false)]
    [InlineData("dudu", false, true, true)]
    public void The_last_change_within_a_frame_decides_whether_a_key_is_held(string events, bool isHeld, bool wasPressed, bool wasReleased)
    {
        foreach (var item in events + '.')
            if (item == '.')
                world.Step();
            else
                Devices.PostKey(Key.Space, item == 'd');
        Assert.Equal((isHeld, wasPressed, wasReleased),
            (Devices.Keys.IsHeld(Key.Space), Devices.Keys.WasPressed(Key.Space), Devices.Keys.WasReleased(Key.Space)));
    }

    /// <summary>Letters are presses, a point is a tenth of a second, "&gt;" opens a panel and "&lt;" closes it, "!" begins something else.</summary>
    [Theory]
    [InlineData("a>a", "aa")]
    [InlineData("a<a", "a")]
    [InlineData("a<b", "ab")]
    [InlineData("a<b.a", "ab")]
    [InlineData("a<b>a", "aba")]
    [InlineData("a>b<a", "aba")]
    [InlineData("a.b.<a.b", "ab")]
    [InlineData("a<....a", "aa")]
    [InlineData("a.a.a.a<a.a.a.a.a.a.a", "aaaaaa")]
    [InlineData("a.a!a.a.a.a.a.a.a.a.a....a", "aaa")]
    [InlineData("a!a...a...a...a...a...a...a...a...a...a...a...a", "aaa")]
    public void A_press_counts_only_for_what_the_player_saw(string events, string expected)
    {
        var moment = new PressMoment(0, 1, null);
        Devices.FindMoment = _ => moment;
        var counted = "";
        foreach (var item in events)
            switch (item)
            {
                case '.':
                    world.Run(.1f);
                    break;
                case '>' or '<':
                    moment = moment with { Depth = moment.Depth + (item == '>' ? 1 : -1) };
                    break;
                case '!':
                    moment = new(1, 0, null, NeedsLook: true);
                    break;
                default:
                    counted += Press(Key.A + (item - 'a')) ? item : "";
                    break;
            }
        Assert.Equal(expected, counted);

        bool Press(Key key)
        {
            Devices.PostKey(key, true);
            Devices.PostKey(key, false);
            world.Step();
            var (counts, before) = (Devices.Keys.WasPressed(key), moment);
            moment = moment with { Panel = world }; // Whatever acts on a press changes the moment.
            Assert.False(Devices.Keys.WasPressed(key));
            moment = before;
            return counts;
        }
    }

    [Fact]
    public void A_controller_torn_out_lets_go_of_its_buttons()
    {
        var gamepad = new Gamepad("test");
        Gamepad? lost = null;
        Devices.Detached += gone => lost = gone;
        Devices.PostAttached(gamepad);
        Devices.PostButton(gamepad, GamepadButton.South, true);
        Devices.PostAxis(gamepad, GamepadAxis.LeftX, 1);
        world.Step();
        Assert.Equal((ActiveDevice.Gamepad, gamepad), (Devices.Active, Devices.LastGamepad));
        Assert.True(gamepad.Buttons.IsHeld(GamepadButton.South) && gamepad.LeftStick.X == 1);

        Devices.PostDetached(gamepad);
        Devices.PostButton(gamepad, GamepadButton.East, true);
        world.Step();
        Assert.Same(gamepad, lost);
        Assert.Empty(Devices.Gamepads);
        Assert.False(gamepad.Buttons.IsHeld(GamepadButton.South) || gamepad.Buttons.IsHeld(GamepadButton.East) || gamepad.IsAttached);
        Assert.Equal(Vector2.Zero, gamepad.LeftStick);
        Assert.True(gamepad.Buttons.WasReleased(GamepadButton.South));
        world.Step();
        Assert.False(gamepad.Buttons.WasReleased(GamepadButton.South));
    }

    [Fact]
    public void The_left_mouse_button_is_a_finger()
    {
        Devices.PostPointer(new(10, 20));
        Devices.PostPointer(PointerButton.Left, true);
        world.Step();
        Assert.Equal(new Touch(0, TouchPhase.Began, new(10, 20), default), Assert.Single(Devices.Touches));

        Devices.PostPointer(new(15, 20));
        world.Step();
        Assert.Equal(new Touch(0, TouchPhase.Moved, new(15, 20), new(5, 0)), Assert.Single(Devices.Touches));

        Devices.PostKey(Key.W, true);
        world.Step();
        Devices.PostLostFocus();
        world.Step();
        Assert.False(Devices.Keys.IsHeld(Key.W));
        Assert.Equal(TouchPhase.Canceled, Assert.Single(Devices.Touches).Phase);
        Assert.False(Devices.Pointer.Buttons.IsHeld(PointerButton.Left));
        world.Step();
        Assert.Empty(Devices.Touches);
    }

    /// <summary>On a slow computer a frame brings many events. On a touch screen each tap is another finger's.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, false)]
    [InlineData(3, false)]
    [InlineData(10, false)]
    [InlineData(10, true)]
    public void A_click_counts_where_it_was_given_though_the_hand_moves_on(int eventsPerFrame, bool isOnTouchScreen)
    {
        var (finger, hand) = (0, Vector2.Zero);
        Action[] events = [Move(10), Press, Move(15), Release, Move(30), Press, Release, Move(50), Press, Move(60)];
        var clicks = new List<(TouchPhase, float)>();
        var dragged = 0f;
        foreach (var frame in events.Chunk(eventsPerFrame).Concat(Enumerable.Repeat(Array.Empty<Action>(), 5)))
        {
            foreach (var post in frame)
                post();
            world.Step();
            foreach (var touch in Devices.Touches)
            {
                dragged += touch.Delta.X;
                if (touch.Phase is TouchPhase.Began or TouchPhase.Ended)
                    clicks.Add((touch.Phase, touch.Position.X));
            }
        }
        Assert.Equal(
            [(TouchPhase.Began, 10), (TouchPhase.Ended, 15), (TouchPhase.Began, 30), (TouchPhase.Ended, 30), (TouchPhase.Began, 50)], clicks);
        Assert.Equal((60, 15), (Assert.Single(Devices.Touches).Position.X, dragged));

        Action Move(float x) => () =>
        {
            hand = new(x, 20);
            if (isOnTouchScreen)
                Devices.PostTouch(finger, TouchPhase.Moved, hand);
            else
                Devices.PostPointer(hand);
        };

        void Press() => Hold(true);
        void Release() => Hold(false);
        void Hold(bool isDown)
        {
            finger += isDown ? 1 : 0;
            if (isOnTouchScreen)
                Devices.PostTouch(finger, isDown ? TouchPhase.Began : TouchPhase.Ended, hand);
            else
                Devices.PostPointer(PointerButton.Left, isDown);
        }
    }

    [Fact]
    public void Clicks_that_come_faster_than_the_frames_do_not_pile_up()
    {
        for (var frame = 0; frame < 10; frame++)
        {
            for (var click = 0; click < 20; click++)
            {
                Devices.PostPointer(PointerButton.Left, true);
                Devices.PostPointer(PointerButton.Left, false);
            }
            world.Step();
        }
        world.Run(.2f);
        Assert.Empty(Devices.Touches);
    }
}
