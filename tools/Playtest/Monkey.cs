namespace ZentrikFootball.Playtest;

/// <summary>
/// Presses what is on the screen at random, preferring controls that it has used least. It starts the game anew after a dead end, and
/// when it has forbidden its own controller; with mixed devices also when it has quit, which it otherwise ignores.
/// </summary>
public sealed partial class Monkey(GameSession session, MonkeyInput input, ulong seed)
{
    /// <summary>A screen that stays the same for so long, whatever is pressed, is a dead end.</summary>
    const int DeadEndFrames = 120 * Clock.FramesPerSecond;

    const int MaxFocusSteps = 10;

    static readonly Key[] arrows = [Key.Up, Key.Down, Key.Left, Key.Right];
    static readonly GamepadButton[] directions = [GamepadButton.Up, GamepadButton.Down, GamepadButton.Left, GamepadButton.Right];
    static readonly Key[] commonKeys = [.. arrows, Key.Enter, Key.Enter, Key.Space, Key.Space, Key.Escape, Key.Q, Key.E];
    static readonly Key[] allKeys = Enum.GetValues<Key>()[1..];
    static readonly GamepadButton[] allButtons = Enum.GetValues<GamepadButton>();
    static readonly string[] inputs = ["7", "150", "-3", "abc", " ", "a,b=c", "\"'", "../x\\y", "Zoë 球", "99999999999999", new('W', 60)];

    readonly Rng random = new(seed);
    readonly Dictionary<string, int> uses = [];
    int pad = 1;

    public SortedSet<string> Windows { get; } = new(StringComparer.Ordinal);

    /// <summary>The visible texts of each dead end.</summary>
    public List<string> DeadEnds { get; } = [];

    /// <summary>Set, it plays nothing but matches. With controllers it uses both of two people's, and now and then pulls one out.</summary>
    public MatchWatchdog? Matches { get; init; }

    /// <summary>Set, it is put back into a franchise whenever it has left. A broken invariant counts as a dead end.</summary>
    public FranchiseWatchdog? Franchise { get; init; }

    public void Run(float minutes)
    {
        if (HasPad && SavedGameManager.self.gameSettings.ignoreControllers)
            throw new InvalidOperationException("A monkey with a controller needs a session that allows controllers.");
        var end = session.Frames + (long)(minutes * 60 * Clock.FramesPerSecond);
        var lastScreen = "";
        var lastChange = session.Frames;
        while (session.Frames < end)
        {
            var stuck = Matches?.Watch() ?? Franchise?.Watch();
            var texts = session.ReadTexts();
            Windows.UnionWith(new ScreenReader(session.World).ReadWindows());
            var screen = string.Join('\n', texts.Select(static visible => visible.Text));
            if (screen != lastScreen)
            {
                lastScreen = screen;
                lastChange = session.Frames;
            }
            if (HasPad && SavedGameManager.self.gameSettings.ignoreControllers && !TryAllowControllers(texts))
            {
                session.Restart(); // it has switched its own controller off, which is no fault of the game
                continue;
            }
            if (stuck is null && session.Frames - lastChange < DeadEndFrames)
            {
                Act(texts);
                continue;
            }
            DeadEnds.Add($"Scene {session.World.Scenes.Active.Name}, frame {lastChange}. {stuck}\n{session.Describe()}");
            session.Restart();
            lastChange = session.Frames;
        }
    }

    void Act(List<VisibleText> texts)
    {
        if (input == MonkeyInput.Mixed)
        {
            MixDevices(texts);
            return;
        }
        if (Matches is not null && TryKeepPlaying(texts))
            return;
        if (input != MonkeyInput.Pad && session.World.Devices.WantsText && random.Chance(25))
            session.Type(random.Pick(inputs));
        else if (random.Chance(input == MonkeyInput.Mouse ? 80 : 50) && PickControl(texts) is { } target)
            Use(target);
        else if (input == MonkeyInput.Mouse)
            UseMouse();
        else if (input == MonkeyInput.Keys)
            session.Press(random.Chance(70) ? random.Pick(commonKeys) : random.Pick(allKeys));
        else
            UsePad();
        session.Step(random.Int(0, 12));
    }

    /// <summary>One of the controls that the device can reach; the less it was used, the likelier.</summary>
    VisibleText? PickControl(List<VisibleText> texts) => texts
        .Where(visible => visible.Control is { } control && (HasMouse || control.CanTakeFocus))
        .DistinctBy(static visible => visible.Control)
        .MinBy(visible => (UsesOf(visible.Control!) + 1) * random.Float(.05f, 1) * CostOf(visible));

    void Use(VisibleText target)
    {
        CountUse(target.Control!);
        if (input == MonkeyInput.Mouse)
        {
            session.Click(target.Position);
            return;
        }
        for (var i = 0; i < MaxFocusSteps && target.Control && !target.Control.IsFocused; i++)
        {
            var direction = DirectionTo(target);
            Press(arrows[direction], directions[direction]);
        }
        Press(Key.Enter, GamepadButton.South);
    }

    /// <summary>The index of an arrow that leads from the focus towards a control: up, down, left or right.</summary>
    int DirectionTo(VisibleText target)
    {
        var from = session.ReadTexts().Find(static visible => visible.Control is { IsFocused: true })?.Position ?? target.Position;
        var offset = target.Position - from;
        if (random.Float(0, MathF.Abs(offset.X) + MathF.Abs(offset.Y)) <= MathF.Abs(offset.Y))
            return offset.Y > 0 ? 0 : 1;
        return offset.X < 0 ? 2 : 3;
    }

    void Press(Key key, GamepadButton button)
    {
        if (input == MonkeyInput.Keys)
            session.Press(key);
        else
            session.Press(pad, button);
    }

    void UseMouse()
    {
        if (random.Chance(25))
            session.Scroll(random.Between(-5, 5));
        else
            session.Click(session.ToPixels(random.Float(0, Measures.Width), random.Float(0, Measures.Height)));
    }

    void UsePad()
    {
        if (random.Chance(85))
        {
            session.Press(pad, random.Chance(20) ? GamepadButton.South : random.Pick(allButtons));
            return;
        }
        var isRight = random.Chance(30);
        session.SetStick(pad, new(random.Float(-1, 1), random.Float(-1, 1)), isRight);
        session.Step(random.Int(5, 40));
        session.SetStick(pad, Vector2.Zero, isRight);
    }

    int UsesOf(Control control) => uses.GetValueOrDefault(KeyOf(control));

    void CountUse(Control control) => uses[KeyOf(control)] = UsesOf(control) + 1;

    /// <summary>Survives a reload of the scene. Lines of a list share their path, so a long list doesn't crowd out the rest.</summary>
    static string KeyOf(Control control) => control.SceneObject.Path;
}
