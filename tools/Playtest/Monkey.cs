namespace ZentrikFootball.Playtest;

/// <summary>
/// Presses what is on the screen at random, preferring controls that it has used least. Requests to quit are ignored; after a dead
/// end it starts the game anew.
/// </summary>
public sealed class Monkey(GameSession session, MonkeyInput input, ulong seed)
{
    /// <summary>A screen that stays the same for so long, whatever is pressed, is a dead end.</summary>
    const int DeadEndFrames = 120 * Clock.FramesPerSecond;

    const int Pad = 1;

    static readonly Key[] arrows = [Key.Up, Key.Down, Key.Left, Key.Right];
    static readonly GamepadButton[] directions = [GamepadButton.Up, GamepadButton.Down, GamepadButton.Left, GamepadButton.Right];
    static readonly Key[] allKeys = Enum.GetValues<Key>()[1..];
    static readonly GamepadButton[] allButtons = Enum.GetValues<GamepadButton>();
    static readonly string[] inputs = ["7", "150", "-3", "abc", " ", "a,b=c", "\"'", "../x\\y", "Zoë 球", "99999999999999", new('W', 60)];

    readonly Rng random = new(seed);
    readonly Dictionary<string, int> uses = [];

    public SortedSet<string> Windows { get; } = new(StringComparer.Ordinal);

    /// <summary>The visible texts of each dead end.</summary>
    public List<string> DeadEnds { get; } = [];

    public void Run(float minutes)
    {
        var end = session.Frames + (long)(minutes * 60 * Clock.FramesPerSecond);
        var lastScreen = "";
        var lastChange = session.Frames;
        while (session.Frames < end)
        {
            var texts = session.ReadTexts();
            Windows.UnionWith(new ScreenReader(session.World).ReadWindows());
            var screen = string.Join('\n', texts.Select(static visible => visible.Text));
            if (screen != lastScreen)
            {
                lastScreen = screen;
                lastChange = session.Frames;
            }
            if (session.Frames - lastChange < DeadEndFrames)
            {
                Act(texts);
                continue;
            }
            DeadEnds.Add(session.Describe());
            session.Restart();
            lastChange = session.Frames;
        }
    }

    void Act(List<VisibleText> texts)
    {
        if (input != MonkeyInput.Pad && session.World.Devices.WantsText && random.Chance(25))
            session.Type(random.Pick(inputs));
        else if (input == MonkeyInput.Mouse)
            UseMouse(texts);
        else if (input == MonkeyInput.Keys)
            UseKeys();
        else
            UsePad();
        session.Step(random.Int(0, 12));
    }

    void UseMouse(List<VisibleText> texts)
    {
        var controls = texts.Where(static visible => visible.Control is not null).DistinctBy(static visible => visible.Control).ToList();
        if (controls.Count > 0 && random.Chance(80))
        {
            var target = controls.MinBy(visible => (UsesOf(visible.Control!) + 1) * random.Float(.05f, 1))!;
            CountUse(target.Control!);
            session.Click(target.Position);
        }
        else if (random.Chance(25))
        {
            session.Scroll(random.Between(-5, 5));
        }
        else
        {
            session.Click(session.ToPixels(random.Float(0, Measures.Width), random.Float(0, Measures.Height)));
        }
    }

    void UseKeys()
    {
        if (TryUseFocused())
            session.Press(Key.Enter);
        else if (random.Chance(70))
            session.Press(random.Pick(arrows));
        else
            session.Press(random.Chance(25) ? Key.Space : random.Chance(8) ? Key.Escape : random.Pick(allKeys));
    }

    void UsePad()
    {
        if (TryUseFocused())
        {
            session.Press(Pad, GamepadButton.South);
        }
        else if (random.Chance(60))
        {
            session.Press(Pad, random.Pick(directions));
        }
        else if (random.Chance(70))
        {
            session.Press(Pad, random.Pick(allButtons));
        }
        else
        {
            var isRight = random.Chance(30);
            session.SetStick(Pad, new(random.Float(-1, 1), random.Float(-1, 1)), isRight);
            session.Step(random.Int(5, 40));
            session.SetStick(Pad, Vector2.Zero, isRight);
        }
    }

    /// <summary>Decides whether to confirm now, the likelier the less the focused control was used, and counts the use.</summary>
    bool TryUseFocused()
    {
        const int BaseChance = 15, NoveltyChance = 70;
        if (WidgetHost.Current.Focus.Current is not { } focused)
            return random.Chance(BaseChance);
        if (!random.Chance(BaseChance + NoveltyChance / (UsesOf(focused) + 1)))
            return false;
        CountUse(focused);
        return true;
    }

    int UsesOf(Control control) => uses.GetValueOrDefault(KeyOf(control));

    void CountUse(Control control) => uses[KeyOf(control)] = UsesOf(control) + 1;

    /// <summary>Survives a reload of the scene. Lines of a list share their path, so a long list doesn't crowd out the rest.</summary>
    static string KeyOf(Control control) => control.SceneObject.Path;
}
