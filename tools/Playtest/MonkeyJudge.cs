namespace ZentrikFootball.Playtest;

/// <summary>
/// Judges what a press did by what a player could have seen: whether that was outlined or under the mouse, and whether it had been
/// there long enough to be noticed. It knows nothing of how the game decides what to press.
/// </summary>
sealed class MonkeyJudge
{
    /// <summary>Frames that a press lasts. Windows that it opens or closes have done so by then.</summary>
    public const int PressFrames = 2;

    /// <summary>Nobody reacts to a new window any faster.</summary>
    const int UnseenFrames = 18;

    /// <summary>Nobody reads what money, players or a week are about to be spent on any faster.</summary>
    const int UnreadFrames = 57;

    /// <summary>A week is simulated behind a popup.</summary>
    const int LongestEffect = 120;

    const int FramesBetweenAudits = 6;

    readonly GameSession session;
    readonly string origin;
    readonly MonkeyMemory memory;
    readonly Dictionary<string, MonkeyFinding> findings = [];
    FranchiseLeague? league;
    ClubBooks books;
    Deed? lastDeed;

    /// <summary>What there was to be seen at the first click of a burst.</summary>
    List<MonkeySight> atFirstClick = [];
    bool isJudging;

    /// <summary>The player has pressed a button since controllers were allowed, so he no longer tries whether his works.</summary>
    bool hasTriedController;

    long burstBegan;
    long? lastDirection;

    /// <param name="origin">Begins every finding.</param>
    public MonkeyJudge(GameSession session, string origin)
    {
        this.session = session;
        this.origin = origin;
        memory = new(session);
        session.Stepped += () =>
        {
            hasTriedController &= !WidgetHost.Current.IgnoresControllers;
            if (session.Frames % FramesBetweenAudits == 0 && !isJudging)
                AuditBooks();
        };
    }

    public IReadOnlyCollection<MonkeyFinding> Findings => findings.Values;

    /// <summary>Frames since a window opened.</summary>
    public long SinceOpening => session.Frames - memory.LastOpening;

    public void BeginBurst()
    {
        memory.Look();
        burstBegan = session.Frames;
        atFirstClick = [];
    }

    /// <summary>What has happened by itself, or happens next, is no press's doing.</summary>
    public void Forgive()
    {
        lastDeed = null;
        AuditBooks();
        lastDirection = null;
    }

    /// <summary>Presses and lets go, which takes <see cref="PressFrames"/>.</summary>
    public void Watch(MonkeyPress press)
    {
        var isTrial = press.Button is not null && !hasTriedController;
        hasTriedController |= press.Button is not null;
        if (press.IsDirection || session.World.Display.WantsToQuit)
        {
            lastDirection = press.IsDirection ? session.Frames : lastDirection;
            press.Post(session, isDown: true);
            session.Step(PressFrames);
            press.Post(session, isDown: false);
            return;
        }
        AuditBooks();
        memory.Observe();
        var wasPointing = session.World.Devices.Active == ActiveDevice.Pointer;
        var time = session.Frames;
        isJudging = true;
        var recorder = new PressRecorder(memory.Controls.Select(static sight => sight.Control));
        press.Post(session, isDown: true);
        session.Step(1);
        // A control takes a click when the button is let go.
        if (press.IsClick)
        {
            press.Post(session, isDown: false);
            session.Step(1);
        }
        var pressed = recorder.Stop().ConvertAll(control => memory.Controls.Find(sight => ReferenceEquals(sight.Control, control))!);
        if (!press.IsClick)
        {
            session.Step(PressFrames - 1);
            press.Post(session, isDown: false);
        }
        if (press.IsClick)
            JudgeClick(pressed, time);
        else if (pressed.Count > 0)
            Judge(press, pressed, time);
        else if (memory.Windows.Find(window => window.WasClosed && IsAnswer(press, window)) is { } closed)
            CheckAge(lastDeed = new($"{press} closed \"{closed.Title}\"", closed.Path, time, closed.Age), closed);
        if (pressed.Count > 0 && isTrial && wasPointing && WidgetHost.Current.IgnoresControllers)
            Report(lastDeed!, "which forbade the controller that pressed it");
        isJudging = false;
        lastDirection = null;
    }

    /// <summary>The second half of a double click may only reach what was there at the first.</summary>
    void JudgeClick(List<MonkeySight> pressed, long time)
    {
        var isSecond = atFirstClick.Count > 0;
        if (!isSecond)
            atFirstClick = memory.Controls;
        if (pressed.Count == 0)
            return;
        var subject = pressed[^1];
        lastDeed = new($"{(isSecond ? "the second half of a double click" : "a click")} pressed {subject}", subject.Path, time, subject.Age);
        var isLive = GUIManager.instance && Game.IsPlayActive;
        if (isSecond && !isLive && !atFirstClick.Exists(IsSame))
            Report(lastDeed, "which wasn't there at the first");

        // A button may show its own new value, but a line of a list that says something else stands for something else.
        // Each page has a hint of its own for the same command.
        bool IsSame(MonkeySight seen) => seen.Look == subject.Look
            || seen.Caption == subject.Caption && seen.Control is Button { IsHint: true } && subject.Control is Button { IsHint: true }
            || ReferenceEquals(seen.Control, subject.Control) && !(subject.Control && subject.Control.SceneObject.InParents<ScrollView>());
    }

    void Judge(MonkeyPress press, List<MonkeySight> pressed, long time)
    {
        var meant = pressed.Find(sight => sight.IsOutlined || IsShortcut(sight.Control, press));
        var subject = meant ?? pressed[^1];
        var outlined = string.Join(" and ", memory.Controls.Where(static sight => sight.IsOutlined).Select(static sight => sight.Caption));
        var description = $"{press} with {(outlined.Length > 0 ? outlined : "nothing")} outlined pressed {subject}";
        lastDeed = new(description, subject.Path, time, subject.Age);
        if (meant is null)
            Report(lastDeed, "which was not outlined");
        else if (subject.Window is { AllowsHaste: false } window && !press.IsBack && HasEffect(subject.Control))
            CheckAge(lastDeed, window);
    }

    /// <summary>Players may go on as fast as they like with what they reached by a direction.</summary>
    void CheckAge(Deed deed, MonkeyWindow window)
    {
        if (window.Age < UnseenFrames && !(lastDirection >= deed.Frame - window.Age))
            Report(deed, "which had only just opened", $" ({window.Age} frames)");
    }

    void AuditBooks()
    {
        if (!FranchiseManager.self || FranchiseManager.self.League is not { } current)
            return;
        var (formerLeague, before) = (league, books);
        league = current;
        books = ClubBooks.Of(current);
        if (league != formerLeague || books == before || lastDeed is not { } deed || session.Frames - deed.Frame > LongestEffect)
            return;
        if (deed.Age < UnreadFrames && deed.Frame - deed.Age > burstBegan)
            Report(deed, "though nobody could have read for what", $" ({deed.Age} frames): {books.DescribeChange(before)}");
    }

    void Report(Deed deed, string fault, string detail = "")
    {
        if (findings.TryGetValue(deed.Path + fault, out var known))
        {
            known.Count++;
            return;
        }
        var time = TimeSpan.FromSeconds(deed.Frame / (double)Clock.FramesPerSecond);
        findings.Add(deed.Path + fault, new($"{time:h\\:mm\\:ss\\.ff} {origin}: {deed.Description}, {fault}{detail}"));
    }

    static bool IsShortcut(Control control, MonkeyPress press) =>
        press.Button is null && control && control.Get<KeyShortcut>()?.IsPressedBy(press.Key) == true;

    /// <summary>Whether this press could answer the window without a control. Players may go back as fast as they like.</summary>
    static bool IsAnswer(MonkeyPress press, MonkeyWindow window)
    {
        var isDeclined = press.IsBack && GUIManager.instance
            && window.Group.SceneObject == GUIManager.instance.penaltyGUI.penaltyDecision;
        return window.HasControls && !window.AllowsHaste && (press.IsConfirm || isDeclined);
    }

    /// <summary>A window may ignore what is pressed in it too early.</summary>
    bool HasEffect(Control pressed) => pressed is not Button || LoadingScreenManager.self.background.Enabled
        || !MonkeyMemory.FindWindows(session.World).SequenceEqual(memory.Windows.Select(static window => window.Group));

    sealed record Deed(string Description, string Path, long Frame, long Age);
}
