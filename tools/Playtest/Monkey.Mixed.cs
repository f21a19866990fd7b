namespace ZentrikFootball.Playtest;

// Two devices at once, a quick thumb and a mouse that gets nudged.
public sealed partial class Monkey
{
    /// <summary>A tempting control seems to have been used so much less often than it was.</summary>
    const float TemptingCost = .15f;

    /// <summary>Actions. A match takes long, and there is an option to play nothing else.</summary>
    const int LeavesMatchOneIn = 150;

    /// <summary>Nobody types a word any faster.</summary>
    const int TypingFrames = 20;

    /// <summary>Frames in which a thumb that is tapping anyway hits a new window.</summary>
    const int SurpriseFrames = 3;

    static readonly MonkeyInput[][] pairs =
        [[MonkeyInput.Keys, MonkeyInput.Pad], [MonkeyInput.Mouse, MonkeyInput.Keys], [MonkeyInput.Mouse, MonkeyInput.Pad]];

    /// <summary>Captions of what can't be taken back, and on the way to the switch that turns controllers off.</summary>
    static readonly string[] temptations =
    [
        "install", "repair", "purchase", "draft", "simulate", "sign", "release", "offer", "trade", "hire",
        "options", "settings", "video", "ignore controllers",
    ];

    static readonly Key[] confirmKeys = [Key.Enter, Key.Enter, Key.Space];
    static readonly Key[] playKeys = [Key.Enter, Key.Space, Key.Space, Key.Digit1, Key.Digit2, Key.Digit3];
    static readonly GamepadButton[] playButtons = [GamepadButton.South, GamepadButton.South, GamepadButton.West, GamepadButton.North];

    /// <summary>Set, some clicks are double ones.</summary>
    public bool DoubleClicks { get; init; }

    MonkeyJudge? judge;
    int weeksFinished;

    /// <summary>What presses did that no player could have meant.</summary>
    public IReadOnlyCollection<MonkeyFinding> Findings => judge?.Findings ?? [];

    bool HasMouse => DevicesOf(input, seed).Contains(MonkeyInput.Mouse);

    bool HasPad => DevicesOf(input, seed).Contains(MonkeyInput.Pad);

    /// <summary>What a monkey uses: its one device, or the two that the seed mixes.</summary>
    public static MonkeyInput[] DevicesOf(MonkeyInput input, ulong seed) =>
        input == MonkeyInput.Mixed ? pairs[seed % (ulong)pairs.Length] : [input];

    void MixDevices(List<VisibleText> texts)
    {
        judge ??= new(session, $"seed {seed} {string.Join('+', DevicesOf(input, seed)).ToLowerInvariant()}");
        if (session.World.Display.WantsToQuit)
        {
            session.Restart();
            return;
        }
        if (Franchise is not null && Franchise.WeeksFinished != weeksFinished)
        {
            weeksFinished = Franchise.WeeksFinished;
            judge.Forgive();
            session.Step(Clock.FramesPerSecond); // until all that the new week brings is on the screen
            return;
        }
        if (GUIManager.instance)
            HurryMatch();
        pad = Game.IsPlayerVsPlayer ? random.Between(1, 2) : 1;
        PickAction(texts);
        Idle(random.Int(0, 40));
    }

    void HurryMatch()
    {
        MatchManager.instance.gameLength = Math.Min(MatchManager.instance.gameLength, MatchWatchdog.ShortQuarter);
        if (Matches is null && random.Int(0, LeavesMatchOneIn) == 0)
            GUIManager.instance.ExitGame();
    }

    void PickAction(List<VisibleText> texts)
    {
        var isPaused = GUIManager.instance && Game.HasScreenOverlay;
        if (GUIManager.instance && !isPaused && random.Chance(95))
            Burst(random.Chance(50) ? Confirm() : PressOf(random.Pick(playKeys), random.Pick(playButtons)));
        else if (random.Chance(isPaused ? 45 : 12))
            Tap(PressOf(Key.Escape, GamepadButton.East));
        else if (PickControl(texts) is not { } target || random.Chance(10))
            Burst(PressOf(random.Pick(random.Chance(70) ? commonKeys : allKeys), random.Pick(allButtons)));
        else if (HasMouse && (!target.Control!.CanTakeFocus || random.Chance(50)))
            ClickThenPress(target, texts);
        else
            WalkThenPress(target);
    }

    /// <summary>Whoever has a mouse clicks the switch again, and goes on with the controller.</summary>
    bool TryAllowControllers(List<VisibleText> texts)
    {
        if (input != MonkeyInput.Mixed || texts.Find(static text => text.Control?.Name == "Ignore controllers") is not { } target)
            return false;
        ClickThenPress(target, texts);
        return true;
    }

    void ClickThenPress(VisibleText target, List<VisibleText> texts)
    {
        CountUse(target.Control!);
        judge!.Forgive();
        judge.BeginBurst();
        session.MovePointer(target.Position);
        Tap(MonkeyPress.Click);
        if (DoubleClicks && random.Chance(30))
            Tap(MonkeyPress.Click);
        if (session.World.Devices.WantsText && random.Chance(50))
        {
            session.Type(random.Pick(inputs));
            session.Step(TypingFrames);
        }
        Idle(random.Int(0, 60));
        if (random.Chance(70))
            session.MovePointer(random.Pick(texts).Position);
        else
            Nudge();
        Idle(random.Int(0, 20));
        Burst(Confirm());
    }

    void WalkThenPress(VisibleText target)
    {
        CountUse(target.Control!);
        for (var i = 0; i < MaxFocusSteps && target.Control && !target.Control.IsFocused; i++)
        {
            var direction = DirectionTo(target);
            Tap(PressOf(arrows[direction], directions[direction]));
        }
        if (HasMouse && random.Chance(30))
            Nudge();
        Burst(Confirm());
    }

    /// <summary>Somebody bumps against the table.</summary>
    void Nudge() =>
        session.MovePointer(session.World.Devices.Pointer.Position + new Vector2(random.Between(-3, 3), random.Between(-3, 3)));

    void Burst(MonkeyPress press)
    {
        judge!.BeginBurst();
        for (var left = random.Chance(50) ? random.Between(2, 6) : 1; left > 0; left--)
            Tap(press, random.Between(3, 15));
    }

    void Tap(MonkeyPress press, int frames = 9)
    {
        judge!.Watch(press);
        session.Step(frames - MonkeyJudge.PressFrames);
    }

    void Idle(int frames)
    {
        for (; frames > 0; frames--)
        {
            session.Step(1);
            if (judge!.SinceOpening > SurpriseFrames || !random.Chance(20))
                continue;
            Burst(Confirm());
            return;
        }
    }

    MonkeyPress Confirm() => PressOf(random.Pick(confirmKeys), GamepadButton.South);

    /// <summary>Presses the key, or the button when it takes the controller.</summary>
    MonkeyPress PressOf(Key key, GamepadButton button)
    {
        var usesPad = HasPad && (HasMouse || random.Chance(50));
        return usesPad ? new(Key.None, button, pad) : new(key);
    }

    float CostOf(VisibleText target) => input == MonkeyInput.Mixed && IsTempting(target) ? TemptingCost : 1;

    static bool IsTempting(VisibleText target)
    {
        var name = $"{target.Control!.Name} {target.Text}";
        return Array.Exists(temptations, word => name.Contains(word, StringComparison.OrdinalIgnoreCase));
    }
}
