namespace ZentrikFootball.Playtest;

/// <summary>Sees the controls and windows on the screen, and remembers since when they have been there.</summary>
sealed class MonkeyMemory
{
    /// <summary>Looking takes as long as several frames of a menu.</summary>
    const int FramesBetweenLooks = 3;

    /// <summary>Windows that only lead on. What spends or simulates there is still judged by the club's books.</summary>
    static readonly string[] menus =
    [
        "main menu", "quick match types", "team select", "franchise slots", "dashboard", "statistics", "personnel", "front office",
    ];

    readonly GameSession session;
    Dictionary<Component, Memory> memories = [];
    long lastLook;

    public MonkeyMemory(GameSession session)
    {
        this.session = session;
        session.Stepped += () =>
        {
            if (session.Frames - lastLook >= FramesBetweenLooks)
                Look();
        };
    }

    public List<MonkeySight> Controls { get; private set; } = [];
    public List<MonkeyWindow> Windows { get; private set; } = [];

    /// <summary>When the newest window opened.</summary>
    public long LastOpening { get; private set; }

    public static List<Group> FindWindows(World world) => world.Scenes.FindAll<Group>().FindAll(static group => group.SlidesIn);

    /// <summary>Sees what is on the screen now.</summary>
    public void Observe()
    {
        var texts = Look();
        Windows = FindWindows(session.World).ConvertAll(See);
        Controls = session.World.Scenes.FindAll<Control>().ConvertAll(control => See(control, texts));
    }

    /// <summary>Notes what is new on the screen.</summary>
    public List<VisibleText> Look()
    {
        lastLook = session.Frames;
        var texts = session.ReadTexts();
        var before = memories;
        memories = [];
        foreach (var text in texts)
            if (text.Control is { } control)
                Remember(control, text.Text, before);
        foreach (var window in FindWindows(session.World))
            if (Remember(window, "", before))
                LastOpening = session.Frames;
        return texts;
    }

    /// <returns>Whether it is new.</returns>
    bool Remember(Component part, string text, Dictionary<Component, Memory> before)
    {
        if (memories.ContainsKey(part))
            return false;
        if (!before.TryGetValue(part, out var memory))
        {
            // A line that was only built anew looks the same to a player.
            var look = $"{part.SceneObject.Path} {text}";
            memory = before.Values.FirstOrDefault(known => known.Look == look) ?? new(look, session.Frames);
        }
        memories.Add(part, memory);
        return memory.Since == session.Frames;
    }

    MonkeyWindow See(Group group)
    {
        var place = group.SceneObject;
        var title = group.Name == "panel"
            ? place.AllInChildren<Label>(activeOnly: true).Find(static label => label.Text.Length > 0)?.Text
            : null;
        var allowsHaste = place.InParents<PlaybookManager>() || place.InParents<GUI_PrePlayWindow>() || menus.Contains(group.Name);
        return new(group, title ?? group.Name, place.Path, place.InChildren<Control>() is not null, allowsHaste, AgeOf(group));
    }

    MonkeySight See(Control control, List<VisibleText> texts)
    {
        var caption = control is Button ? texts.Find(text => text.Control == control)?.Text : null;
        var window = Windows.FindLast(window => control.Transform.IsDescendantOf(window.Group.Transform));
        // Nothing can be clicked in a window that lies behind another.
        var isInFront = window is null || texts.Exists(text => text.Control && text.Control.Transform.IsDescendantOf(window.Group.Transform));
        var isOutlined = control.IsOutlined && isInFront && control is not Button { Look: ButtonLook.Invisible };
        var path = control.SceneObject.Path;
        var look = string.Join(' ', texts.FindAll(text => text.Control == control).Select(static text => text.Text).Prepend(path));
        return new(control, $"\"{caption ?? control.Name}\"", path, look, window, isOutlined, AgeOf(control));
    }

    long AgeOf(Component part) => memories.TryGetValue(part, out var memory) ? session.Frames - memory.Since : 0;

    /// <param name="Look">Where it stands and what it says.</param>
    sealed record Memory(string Look, long Since);
}
