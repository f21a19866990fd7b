namespace Engine.Tests;

public sealed class WidgetTests : IDisposable
{
    readonly World world = new();
    readonly Layout screen;
    readonly List<string> told = [];

    public WidgetTests()
    {
        world.Display.Size = new(Measures.Width, Measures.Height);
        screen = Layout.Screen("screen");
    }

    public void Dispose() => world.Dispose();

    Button AddButton(float x, float y, string name) => screen.Button(x, y, 200, name, () => told.Add(name));

    /// <summary>Moves the pointer to a place counted from the upper left, and lets a frame pass.</summary>
    void Point(float x, float y)
    {
        world.Devices.PostPointer(new Vector2(x, Measures.Height - y));
        world.Step();
    }

    void Hold(bool isDown)
    {
        world.Devices.PostPointer(PointerButton.Left, isDown);
        world.Step();
    }

    void Click(float x, float y)
    {
        Point(x, y);
        Hold(true);
        Hold(false);
    }

    void Tap(params Key[] keys)
    {
        foreach (var key in keys)
        {
            // Both within one frame, as quick fingers do.
            world.Devices.PostKey(key, true);
            world.Devices.PostKey(key, false);
            world.Step();
            world.Step();
        }
    }

    [Theory]
    [InlineData("stays", 2)]
    [InlineData("shows its next value", 2)]
    [InlineData("uncovers another", 1)]
    [InlineData("uncovers another over the field", 1)]
    [InlineData("is covered by another", 1)]
    [InlineData("now lists somebody else", 1)]
    public void A_double_click_reaches_only_what_was_there_at_its_first_half(string pressed, int presses)
    {
        var behind = pressed.EndsWith("the field", StringComparison.Ordinal) ? Layout.Screen("field", order: -1, takesFocus: false) : screen;
        behind.Button(100, 100, 200, "another", () => told.Add("another"));
        var button = AddButton(100, 100, "button");
        var line = screen.List(100, 300, 220, 48, out _).HitArea(0, 0, 200, 48, () => told.Add("line"));
        var name = new Layout(line.Box).Text(0, 24, 200, "Adams", TextStyle.Cell);
        var isLine = pressed.StartsWith("now", StringComparison.Ordinal);
        button.Clicked += () =>
        {
            if (pressed.StartsWith("shows", StringComparison.Ordinal))
                button.Get<Label>()!.Text += "+";
            else if (pressed.StartsWith("uncovers", StringComparison.Ordinal))
                button.SceneObject.SetActive(false);
            else if (pressed.StartsWith("is covered", StringComparison.Ordinal))
                AddButton(100, 100, "another");
        };
        line.Clicked += () => name.Text = "Baker";

        Click(150, isLine ? 320 : 120);
        Click(150, isLine ? 320 : 120);
        Assert.Equal(Enumerable.Repeat(isLine ? "line" : "button", presses), told);
        for (var frame = 0; frame < 30; frame++)
            world.Step();
        Click(150, isLine ? 320 : 120);
        Assert.Equal(presses + 1, told.Count);
    }

    [Fact]
    public void A_click_reaches_the_front_control_and_only_it()
    {
        AddButton(100, 100, "behind");
        AddButton(100, 100, "front").Clicked += () => throw new InvalidOperationException("on purpose");
        screen.Text(100, 124, 200, "a text takes no clicks");
        Click(150, 120);
        Assert.Equal(["front"], told);
        Assert.Contains(world.Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains("on purpose"));

        Point(150, 120);
        Hold(true);
        Point(700, 500);
        Hold(false);
        Point(150, 120);
        Hold(true);
        world.Devices.PostLostFocus();
        world.Step();
        Assert.Single(told);

        screen.Blocker();
        Click(150, 120);
        Assert.Single(told);
    }

    [Fact]
    public void The_pointer_finds_a_control_at_any_size_of_the_window()
    {
        world.Display.Size = new(1000, 900);
        AddButton(1400, 100, "right");
        // The layout is 1000 x 562.5 pixels and stands in the middle.
        world.Devices.PostPointer(new Vector2(1500 * .625f, 900 - (168.75f + 120 * .625f)));
        Hold(true);
        Hold(false);
        Assert.Equal(["right"], told);
    }

    [Fact]
    public void Arrow_keys_move_the_focus_to_what_is_in_reach()
    {
        var a = AddButton(100, 100, "a");
        AddButton(400, 100, "b");
        AddButton(100, 200, "c");
        var off = AddButton(100, 300, "off");
        off.IsInteractable = false;
        var d = AddButton(100, 400, "d");
        Tap(Key.Down, Key.Enter, Key.Right, Key.Enter, Key.Left, Key.Down, Key.Down, Key.Enter);
        Assert.Equal(["a", "b", "d"], told);

        d.Up = a;
        Tap(Key.Up);
        Assert.True(a.IsFocused);

        var blocker = screen.Blocker();
        Tap(Key.Enter);
        Assert.Equal(3, told.Count);
        var dialog = AddButton(700, 440, "dialog");
        Tap(Key.Right, Key.Left, Key.Up);
        Assert.True(dialog.IsFocused);
        dialog.SceneObject.SetActive(false);
        world.Step();
        Assert.Null(world.System<WidgetHost>().Focus.Current);
        blocker.SceneObject.DestroyNow();
        Tap(Key.Up);
        Assert.True(a.IsFocused);
        world.System<WidgetHost>().Focus.Clear();

        screen.SceneObject.Get<ScreenLayer>()!.TakesFocus = false;
        dialog.SceneObject.SetActive(true);
        Tap(Key.Down, Key.Enter);
        Assert.Equal(3, told.Count);
    }

    [Theory]
    [InlineData(200, "far")]
    [InlineData(230, "near")] // as in a bracket, where the next column stands half a row higher and lower
    public void Sideways_the_same_row_comes_before_what_is_nearer(float farTop, string reached)
    {
        AddButton(400, 120, "near");
        AddButton(1200, farTop, "far");
        world.System<WidgetHost>().Focus.Select(AddButton(100, 200, "start"));
        Tap(Key.Right, Key.Right, Key.Enter); // the first only shows the focus
        Assert.Equal([reached], told);
    }

    [Fact]
    public void Keys_press_what_is_outlined()
    {
        AddButton(100, 100, "a");
        AddButton(100, 200, "b");
        AddButton(100, 300, "tab").TakesFocus = false;
        Click(150, 120);
        Point(150, 220);
        Tap(Key.Enter);
        Assert.Equal(["a", "b"], told);
        Point(150, 320);
        Tap(Key.Space);
        Assert.Equal("tab", told[^1]);

        Point(900, 700);
        Tap(Key.Enter); // only shows the focus
        Assert.Equal(3, told.Count);
        world.Run(.5f);
        Tap(Key.Enter);
        Assert.Equal("b", told[^1]);
        Point(898, 703); // somebody has bumped against the table
        Tap(Key.Up, Key.Enter);
        Assert.Equal("a", told[^1]);

        Point(150, 220);
        Tap(Key.Up, Key.Enter);
        Assert.Equal((6, "a"), (told.Count, told[^1]));

        var field = screen.Field(600, 100, 300, 5);
        field.Submitted += () => told.Add("submitted");
        Click(700, 120);
        Point(150, 220);
        Tap(Key.Enter);
        Assert.Equal("submitted", told[^1]);
    }

    [Theory]
    [InlineData(true, .45f, .1f)]
    [InlineData(false, .95f, .1f)]
    public void A_window_that_has_just_opened_takes_no_quick_press(bool isOpenedByPress, float ignored, float rest)
    {
        var focus = world.System<WidgetHost>().Focus;
        var window = screen.Window("question");
        window.Blocker();
        var buy = window.Button(600, 400, 200, "buy", () => told.Add("buy"));
        var opener = AddButton(100, 100, "ask");
        opener.Clicked += Open;
        focus.Select(opener);
        Tap(Key.Up);
        if (isOpenedByPress)
            Tap(Key.Enter, Key.Enter, Key.Enter, Key.Enter);
        else
            Open();
        told.Clear();

        world.Run(ignored - .15f);
        Tap(Key.Enter);
        Assert.Empty(told);
        Click(650, 420);
        Assert.Equal(["buy"], told);
        world.Run(.4f + rest);
        Tap(Key.Enter);
        Assert.Equal(["buy", "buy"], told);

        // What stood behind it takes no press that was meant for it either.
        buy.Clicked += () => window.SceneObject.SetActive(false);
        world.Run(.4f);
        Tap(Key.Enter, Key.Enter, Key.Enter);
        Assert.Equal(["buy", "buy", "buy"], told);
        world.Run(.4f);
        Tap(Key.Enter);
        Assert.Equal("ask", told[^1]);

        void Open()
        {
            window.SceneObject.SetActive(true);
            focus.Select(buy);
        }
    }

    [Fact]
    public void Whoever_knows_a_menu_presses_on_at_once()
    {
        var focus = world.System<WidgetHost>().Focus;
        var menu = screen.Window("menu");
        var card = menu.Button(100, 200, 200, "card", () => told.Add("card"));
        card.TakesPressesAtOnce = true;
        var opener = AddButton(100, 100, "open");
        opener.Clicked += () => Open(menu, card);
        focus.Select(opener);
        Tap(Key.Up, Key.Enter, Key.Enter);
        Assert.Equal(["open", "card"], told);

        var dialog = screen.Window("dialog");
        dialog.Blocker();
        Open(dialog, dialog.Button(600, 400, 200, "close", () => dialog.SceneObject.SetActive(false)));
        world.Run(2);
        Tap(Key.Enter, Key.Enter); // the second tap is not meant for what the dialog had covered
        Assert.Equal((card, 2), (focus.Current, told.Count));
        world.Run(.4f);
        Tap(Key.Enter);
        Assert.Equal(3, told.Count);

        void Open(Layout window, Button first)
        {
            window.SceneObject.SetActive(true);
            focus.Select(first);
        }
    }

    [Fact]
    public void A_held_direction_repeats_but_not_in_a_window_that_opens_meanwhile()
    {
        AddButton(100, 100, "a");
        AddButton(100, 200, "b");
        var last = AddButton(100, 300, "c");
        world.Devices.PostKey(Key.Down, true);
        world.Run(1);
        Assert.True(last.IsFocused);

        screen.Blocker();
        var first = AddButton(500, 100, "first");
        AddButton(500, 200, "second");
        world.Run(1);
        Assert.False(first.IsFocused);
        world.System<WidgetHost>().Focus.Select(first);
        world.Run(1);
        Assert.True(first.IsFocused);
    }

    [Fact]
    public void A_controller_steers_unless_controllers_are_ignored()
    {
        var host = world.System<WidgetHost>();
        var pad = new Gamepad("pad");
        world.Devices.PostAttached(pad);
        host.Focus.Select(AddButton(100, 100, "a"));
        AddButton(100, 200, "b");
        host.IgnoresControllers = true;
        Press();
        Assert.Empty(told);
        host.IgnoresControllers = false;
        Point(150, 120);
        world.Devices.PostButton(pad, GamepadButton.South, true); // whoever has just allowed it shows that it is there
        world.Step();
        world.Devices.PostButton(pad, GamepadButton.South, false);
        world.Step();
        Assert.Empty(told);
        host.Focus.Clear();
        Press();
        Press();
        Assert.Equal(["a", "b"], told);

        void Press()
        {
            world.Devices.PostAxis(pad, GamepadAxis.LeftY, -1);
            world.Step();
            world.Devices.PostAxis(pad, GamepadAxis.LeftY, 0);
            world.Devices.PostButton(pad, GamepadButton.South, true);
            world.Step();
            world.Devices.PostButton(pad, GamepadButton.South, false);
            world.Step();
        }
    }

    [Fact]
    public void Values_set_by_code_are_silent()
    {
        var toggle = screen.Toggle(100, 100, () => told.Add("toggle"));
        var slider = screen.Slider(100, 200, 218, 0, 10, () => told.Add("slider"));
        slider.WholeNumbers = true;
        var list = screen.DropDown(100, 300, 200, ["x", "y", "z"], () => told.Add("list"));
        toggle.Value = true;
        slider.Value = 99;
        list.Value = 7;
        Assert.Equal((true, 10, 2), (toggle.Value, slider.Value, list.Value));
        Assert.Empty(told);

        Click(120, 120);
        Click(100 + 9 + 62, 224); // the middle of the thumb runs from 9 to 209
        Assert.Equal((false, 3), (toggle.Value, slider.Value));
        Click(150, 320);
        Assert.True(list.IsOpen);
        // The keys stay within the open list, though there are controls above it.
        Tap(Key.Up, Key.Up, Key.Up, Key.Up, Key.Down, Key.Enter);
        Assert.Equal((1, false), (list.Value, list.IsOpen));
        Assert.Equal(["toggle", "slider", "list"], told);

        Click(150, 320);
        Click(900, 800);
        Assert.Equal((1, false), (list.Value, list.IsOpen));
        Click(150, 320);
        world.Devices.PostKey(Key.Escape, true);
        world.Step();
        Assert.Equal((true, false), (world.System<WidgetHost>().ConsumedBack, list.IsOpen));

        var low = screen.DropDown(100, 840, 200, ["x", "y", "z"], null);
        Click(150, 860);
        Click(150, 810); // its list opens upwards
        Assert.Equal(2, low.Value);
    }

    [Fact]
    public void A_color_is_mixed_by_three_sliders()
    {
        var picker = screen.ColorPicker(100, 100, 218, () => told.Add("mixed"));
        picker.Value = Color.Of(0, 128, 255);
        Assert.Empty(told);
        Click(100 + 9, 164); // hue to red: the middle of the thumb runs from 9 to 209
        Assert.Equal(new Pixel(255, 0, 0), picker.Value.ToPixel());
        Click(100 + 109, 260); // half the brightness
        Assert.Equal(new Pixel(128, 0, 0), picker.Value.ToPixel());
        Assert.Equal(["mixed", "mixed"], told);
    }

    [Fact]
    public void A_field_takes_what_is_typed()
    {
        var field = screen.Field(100, 100, 300, 5, () => told.Add("changed"));
        field.EditEnded += () => told.Add("ended");
        Click(200, 120);
        Assert.True(world.Devices.WantsText);
        world.Devices.PostText("ABCDEFG");
        Tap(Key.Backspace, Key.Left, Key.Left, Key.Delete);
        world.Devices.PostText("x");
        Tap(Key.Enter);
        Assert.Equal("ABxD", field.Value);
        Assert.Equal("ended", told[^1]);
        Click(110, 120); // before the first letter
        world.Devices.PostText("y");
        world.Step();
        Assert.Equal("yABxD", field.Value);

        field.DigitsOnly = true;
        field.Value = "";
        world.Devices.PostText("1a2");
        world.Step();
        Assert.Equal("12", field.Value);
    }

    [Fact]
    public void Tab_walks_through_a_form_and_back()
    {
        AddButton(100, 300, "send");
        Tap(Key.Tab);
        Assert.Null(world.System<WidgetHost>().Focus.Current); // without a field it is free for other uses

        var name = screen.Field(100, 100, 300, 5);
        var text = screen.Field(100, 200, 300, 5);
        Click(200, 120);
        world.Devices.PostText("a");
        Tap(Key.Tab);
        world.Devices.PostText("b");
        world.Step();
        Assert.Equal(("a", "b"), (name.Value, text.Value));

        Tap(Key.Tab, Key.Enter);
        Assert.Equal(["send"], told);
        world.Devices.PostKey(Key.LeftShift, true);
        Tap(Key.Tab, Key.Tab);
        Assert.True(name.IsFocused);
    }

    [Fact]
    public void A_list_scrolls_by_wheel_bar_finger_and_focus()
    {
        var list = screen.List(100, 100, 320, 200, out var bar);
        var lines = Enumerable.Range(0, 20).Select(i => list.HitArea(0, 0, 300, 40, () => told.Add($"{i}"))).ToArray();
        lines[1].SceneObject.SetActive(false);
        world.Step();
        Point(200, 150);
        Assert.Equal((19 * 40, 1), (list.Height, bar.Value));

        world.Devices.PostWheel(-2);
        world.Step();
        Click(200, 110); // 80 units down, the hidden line takes no room
        Assert.Equal(["3"], told);

        bar.Value = 0;
        Click(200, 290);
        Assert.Equal("19", told[^1]);

        Point(200, 150);
        Hold(true);
        Point(200, 190);
        Point(200, 230);
        Hold(false);
        Assert.Equal(2, told.Count);
        Assert.InRange(bar.Value, .05f, .2f);

        world.System<WidgetHost>().Focus.Select(lines[0]);
        Assert.Equal(1, bar.Value);
        world.System<WidgetHost>().Focus.Select(list.HitArea(0, 0, 300, 40, null)); // it has no place yet
        Assert.Equal((20 * 40, 0), (list.Height, bar.Value));
    }

    [Fact]
    public void Only_what_has_changed_is_drawn_again()
    {
        screen.Backdrop();
        var panel = screen.Panel(100, 100, 600, 400, "Panel");
        var clock = panel.Text(20, 100, 100, "4:37");
        panel.Text(80, 106, 100, "in front of it");
        AddButton(900, 600, "button");
        using var surface = new WidgetSurface();
        Assert.NotEmpty(surface.Update(world, 1600, 900));
        world.Step();
        Assert.Empty(surface.Update(world, 1600, 900));

        clock.Text = "4:36";
        var part = Assert.Single(surface.Update(world, 1600, 900));
        Assert.InRange(part.Width * part.Height, 1, 20_000);
        Point(950, 620);
        world.Run(.2f);
        surface.Update(world, 1600, 900);
        panel.Fill(300, 100, 50, 50, Palette.Red);
        panel.SceneObject.Transform.LocalPosition += new Vector3(3, 5, 0);
        surface.Update(world, 1600, 900);

        using var whole = new WidgetSurface();
        whole.Update(world, 1600, 900);
        Assert.True(surface.Pixels.SequenceEqual(whole.Pixels));
    }

    [Fact]
    public void The_focus_shows_on_an_open_tab()
    {
        var open = screen.Tabs(100, 100, 200, ["Open"], static _ => { }, out _)[0];
        using var before = new WidgetSurface();
        before.Update(world, 1600, 900);
        Tap(Key.Up);
        world.Run(.2f);
        using var after = new WidgetSurface();
        after.Update(world, 1600, 900);
        Assert.True(open.IsFocused && !after.Pixels.SequenceEqual(before.Pixels));
    }

    [Fact]
    public void Every_painted_pixel_lies_in_exactly_one_covered_region()
    {
        const int Width = 800, Height = 450;
        screen.Panel(100, 100, 600, 400, "Panel");
        for (var i = 0; i < 20; i++)
            screen.Text(60 + i * 70, 60 + i % 3 * 400, 50, "Wqj");
        using var surface = new WidgetSurface();
        surface.Update(world, Width, Height);

        for (var pixel = 0; pixel < Width * Height; pixel++)
            if (surface.Pixels[pixel * 4 + 3] > 0)
                Assert.Single(surface.Covered, region => region.Contains(pixel % Width, pixel / Width));
        Assert.InRange(surface.Covered.Sum(static region => region.Width * region.Height), 1, Width * Height * 3 / 4);
    }

    [Theory]
    [InlineData(0, 0, 0, 0, -100, -50)] // tied to the lower left
    [InlineData(1, 1, 1, 1, 100, 50)]
    [InlineData(.5f, .5f, .5f, .5f, 0, 0)]
    [InlineData(0, 0, 1, 1, 0, 0)]
    public void A_box_keeps_its_distance_to_its_anchors(float minX, float minY, float maxX, float maxY, float movedX, float movedY)
    {
        var parent = screen.Area(0, 0, 400, 300);
        var box = (Box)SceneObject.With<Box>("child", parent.Box).Transform;
        box.AnchorMin = new(minX, minY);
        box.AnchorMax = new(maxX, maxY);
        box.OffsetMin = new(10, 20);
        box.OffsetMax = new(-30, -40);
        var (min, max, place) = (box.OffsetMin, box.OffsetMax, box.LocalPosition);
        parent.Box.Size += new Vector2(200, 100);

        Assert.Equal((min, max), (box.OffsetMin, box.OffsetMax));
        Assert.Equal(new Vector3(movedX, movedY, 0), box.LocalPosition - place);
        Assert.Equal(minX == maxX ? new Vector2(-40, -60) : new Vector2(560, 340), box.Size);
    }
}
