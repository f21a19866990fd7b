namespace ZentrikFootball.Playtest;

/// <summary>The real game without a window, worked only through its input devices and as fast as the machine allows.</summary>
public sealed class GameSession : IDisposable
{
    /// <summary>A press lasts this long, and so does the pause after it: long enough for a new screen to take the focus.</summary>
    const int PressFrames = 3, PauseFrames = 6;

    /// <summary>A finger looks where the last tap has led before it comes down again; a quicker one would make a double tap.</summary>
    const int FramesAfterTap = 20;

    /// <summary>Two clicks within so many frames, and so many layout units of each other, make a double click.</summary>
    const int DoubleClickFrames = 22, DoubleClickReach = 16;

    const long Finger = 1;

    /// <summary>A player would think that a window which takes no press for longer is stuck.</summary>
    const int LongestLook = 2 * Clock.FramesPerSecond;

    readonly SessionOptions options;
    readonly TemporaryFolder? ownFolder;
    readonly Dictionary<int, Gamepad> gamepads = [];
    Vector2 finger, lastClick;
    long clickedAt, earlierFrames;

    public GameSession(SessionOptions? options = null)
    {
        this.options = options ?? new();
        ownFolder = this.options.DataFolder is null ? new() : null;
        DataFolder = this.options.DataFolder ?? ownFolder!.Path;
        World = Start();
    }

    /// <summary>Raised after every frame.</summary>
    public event Action? Stepped;

    public World World { get; private set; }
    public string DataFolder { get; }
    public bool AllowsControllers => options.AllowsControllers;

    /// <summary>Every error that the game has logged, across restarts.</summary>
    public List<string> Errors { get; } = [];

    public long Frames => earlierFrames + World.Clock.Frame;

    /// <summary>Milliseconds of processor time that the last logic frame took.</summary>
    public double LastFrame { get; private set; }

    /// <summary>The slowest <see cref="LastFrame"/> since this was last set to 0.</summary>
    public double SlowestFrame { get; set; }

    InputDevices Devices => World.Devices;

    public List<VisibleText> ReadTexts() => new ScreenReader(World).ReadTexts();

    /// <summary>Whether a visible text contains this one, whatever the case.</summary>
    public bool Shows(string text) =>
        ReadTexts().Exists(visible => !visible.IsName && visible.Text.Contains(text, StringComparison.OrdinalIgnoreCase));

    /// <summary>The visible texts, one a line: controls in brackets, unnamed ones also in parentheses, the focused one starred.</summary>
    public string Describe() => string.Join('\n', ReadTexts().Select(static visible =>
    {
        var text = visible.IsName ? $"({visible.Text})" : visible.Text.ReplaceLineEndings(" ");
        return visible.Control is { } control ? $"[{text}]{(control.IsFocused ? " *" : "")}" : text;
    }));

    public void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            var start = ThreadClock.Milliseconds;
            World.Step();
            LastFrame = ThreadClock.Milliseconds - start;
            SlowestFrame = Math.Max(SlowestFrame, LastFrame);
            Stepped?.Invoke();
        }
    }

    /// <summary>A calm press: whoever confirms something has looked at it first.</summary>
    public void Press(Key key)
    {
        if (key is Key.Enter or Key.Space)
            LookFirst();
        Tap(key);
    }

    /// <inheritdoc cref="Press(Key)"/>
    public void Press(int pad, GamepadButton button)
    {
        if (button == GamepadButton.South)
            LookFirst();
        Tap(pad, button);
    }

    /// <summary>A press by a quick thumb, which doesn't wait for anything.</summary>
    public void Tap(Key key) => Press(isDown => Devices.PostKey(key, isDown));

    /// <inheritdoc cref="Tap(Key)"/>
    public void Tap(int pad, GamepadButton button) => Press(isDown => Devices.PostButton(GetGamepad(pad), button, isDown));

    /// <summary>A calm click: it is never the second half of a double click.</summary>
    /// <param name="position">Pixels from the lower left corner.</param>
    public void Click(Vector2 position)
    {
        MovePointer(position);
        var isSamePlace = Vector2.Distance(position, lastClick) < DoubleClickReach * Measures.ScaleIn(World.Display.Size);
        while (isSamePlace && Frames < clickedAt + DoubleClickFrames)
            Step(1);
        lastClick = position;
        clickedAt = Frames;
        Press(HoldPointer);
        if (options.UsesFinger)
            Step(FramesAfterTap);
    }

    /// <param name="position">Pixels from the lower left corner.</param>
    public void DoubleClick(Vector2 position)
    {
        MovePointer(position);
        Press(HoldPointer);
        Press(HoldPointer);
    }

    /// <summary>Presses the left mouse button or puts the finger down, or lets go. No hand is still meanwhile: it slips by a pixel.</summary>
    public void HoldPointer(bool isDown)
    {
        if (options.UsesFinger)
            Devices.PostTouch(Finger, isDown ? TouchPhase.Began : TouchPhase.Ended, finger);
        else
            Devices.PostPointer(PointerButton.Left, isDown);
        PostMove(finger + (isDown ? Vector2.UnitY : -Vector2.UnitY));
    }

    public void MovePointer(Vector2 position)
    {
        PostMove(position);
        Step(1);
    }

    /// <summary>Like a real window, this delivers text only while the game asks for it.</summary>
    public void Type(string text)
    {
        if (Devices.WantsText)
            Devices.PostText(text);
        Step(PauseFrames);
    }

    public void Scroll(int notches)
    {
        Devices.PostWheel(notches);
        Step(PauseFrames);
    }

    /// <summary>Pulls a controller out; its next use plugs it in again.</summary>
    public void Unplug(int pad)
    {
        if (gamepads.Remove(pad, out var gamepad))
            Devices.PostDetached(gamepad);
        Step(PauseFrames);
    }

    public void SetStick(int pad, Vector2 direction, bool isRight = false)
    {
        Devices.PostAxis(GetGamepad(pad), isRight ? GamepadAxis.RightX : GamepadAxis.LeftX, direction.X);
        Devices.PostAxis(GetGamepad(pad), isRight ? GamepadAxis.RightY : GamepadAxis.LeftY, direction.Y);
        Step(1);
    }

    /// <summary>The controller with this number, which is plugged in when first used.</summary>
    public Gamepad GetGamepad(int pad)
    {
        if (gamepads.TryGetValue(pad, out var gamepad))
            return gamepad;
        gamepads[pad] = gamepad = new($"controller {pad}");
        Devices.PostAttached(gamepad);
        return gamepad;
    }

    /// <summary>From layout units, counted from the upper left corner, to pointer coordinates.</summary>
    public Vector2 ToPixels(float x, float y)
    {
        var size = World.Display.Size;
        var scale = Measures.ScaleIn(size);
        return size / 2 + new Vector2(x - Measures.Width / 2, Measures.Height / 2 - y) * scale;
    }

    /// <summary>Presses the window's close button. The game may ask something before it ends.</summary>
    public void Close()
    {
        World.Display.Close();
        Step(PauseFrames);
    }

    /// <summary>Closes the window, whatever the game asks, and starts the program anew with the same data folder.</summary>
    public void Restart()
    {
        while (!World.Display.WantsToQuit)
        {
            Close();
            for (var frame = 0; frame < Clock.FramesPerSecond && !World.Display.WantsToQuit; frame++)
                Step(1);
        }
        StartAnew();
    }

    /// <summary>The same without closing the window before, as after a crash.</summary>
    public void StartAnew()
    {
        earlierFrames = Frames;
        World.Dispose();
        gamepads.Clear();
        World = Start();
    }

    public void Dispose()
    {
        World.Dispose();
        ownFolder?.Dispose();
    }

    World Start()
    {
        var world = new World(new() { Seed = options.Seed, DataFolder = DataFolder });
        world.Log.Written += line =>
        {
            if (line.Level == LogLevel.Error)
                Errors.Add(line.Text);
        };
        world.Display.Size = options.ScreenSize;
        world.System<RenderSystem>().IsRendered = options.IsRendered;
        GameStart.Begin(world, options.Scene);
        if (options.AllowsControllers)
            SavedGameManager.self.gameSettings.ignoreControllers = false;
        return world;
    }

    /// <summary>Waits until every open window takes presses.</summary>
    void LookFirst()
    {
        for (var frame = 0; ReadTexts().Find(RefusesPress) is { } refusing; frame++)
        {
            if (frame == LongestLook)
                throw new ScriptException($"\"{refusing.Text}\" takes no press.");
            Step(1);
        }

        static bool RefusesPress(VisibleText visible) => visible.Control is { } control && !WidgetHost.Current.TakesPress(control);
    }

    void PostMove(Vector2 position)
    {
        finger = position;
        if (options.UsesFinger)
            Devices.PostTouch(Finger, TouchPhase.Moved, position);
        else
            Devices.PostPointer(position);
    }

    void Press(Action<bool> post)
    {
        post(true);
        Step(PressFrames);
        post(false);
        Step(PauseFrames);
    }
}
