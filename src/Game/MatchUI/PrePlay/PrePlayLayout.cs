using System;
using SkiaSharp;

namespace ZentrikFootball;

/// <summary>A pre-play window: a tab in a lower corner of the screen, with its panels opening upwards.</summary>
sealed class PrePlayLayout
{
    const float PanelWidth = 280;

    /// <summary>From the tab up to the panels, which clear the score bar's formation tab.</summary>
    public const float PanelLift = 36;

    const float Padding = 8;
    const float HeadHeight = 48;
    const float RowStep = Measures.ControlHeight + 4;
    const float RowWidth = PanelWidth - 2 * Padding;

    /// <param name="Pad">Only the hint: <see cref="GUI_PrePlayWindow"/> reads the controller.</param>
    /// <param name="IsKeyReadElsewhere">Another component reads the key, so the button must not.</param>
    /// <param name="IsPossible">The button is off while this is false.</param>
    sealed record Row(
        string Text, Action Action, ControlGlyph? Pad, Key Key, bool IsKeyReadElsewhere = false, Func<bool>? IsPossible = null);

    readonly GUI_PrePlayWindow window;
    readonly Layout root;
    readonly MatchUIManager hud;

    PrePlayLayout(Layout screen, MatchUIManager hud, Player player)
    {
        this.hud = hud;
        var holder = screen.Section($"pre-play {player}");
        window = holder.Add<GUI_PrePlayWindow>();
        window.player = player;
        window.pickedPlate = NamePlate.Build(holder, Palette.Yellow);
        var left = player == Player.One ? HudLayout.EdgeMargin : screen.Width - HudLayout.EdgeMargin - PanelWidth;
        root = holder.Area(left, ScoreBarLayout.Top, PanelWidth, ScoreBarLayout.Height, "window");
        window.mainWindow = root.Hidden();
    }

    Row Cancel => new("Cancel", window.CancelAdjustment, Glyphs.LeftBumper, Key.Backspace);

    Row Back => new("Back", window.ReturnToMainPrePlayControls, Glyphs.LeftBumper, Key.Backspace);

    public static void Build(Layout screen, GUIManager gui, MatchUIManager hud)
    {
        hud.audibleSelection = hud.Add<AudibleScript>();
        hud.hotRouteScript = hud.Add<HotRouteScript>();
        hud.defensiveHotRoutes = hud.Add<DefensiveHotRoutes>();
        hud.Add<DefensiveShiftsManager>();
        hud.hotRouteScript.selectRecBtns = AddPlayerButtons(
            screen, 5, "receiver", hud.hotRouteScript.ShowRoutesOnRec, static () => Game.Offense.Control.User);
        hud.defensiveHotRoutes.playerSelectButtons = AddPlayerButtons(
            screen, 6, "player", hud.defensiveHotRoutes.SelectPlayer, static () => Game.Defense.Control.User);
        gui.prePlayWindow = new PrePlayLayout(screen, hud, Player.One).Fill();
        gui.prePlayWindowP2 = new PrePlayLayout(screen, hud, Player.Two).Fill();
    }

    /// <summary>The buttons that are placed over players on the field.</summary>
    static Button[] AddPlayerButtons(Layout screen, int count, string name, Action<int> pick, Func<Player> findUser)
    {
        return [.. Enumerable.Range(0, count).Select(Add)];

        Button Add(int i)
        {
            var button = screen.Button(0, 0, Measures.ControlHeight, "", () => pick(i), ButtonLook.Main)
                .WithHint(Glyphs.PlayerPicks[i], Key.Digit1 + i);
            button.Get<DeviceHint>()!.Touch = DeviceHint.GlyphOf(Key.Digit1 + i);
            FieldMarker.AddTo(button.Inside(), Palette.BrightBlue);
            button.SceneObject.Name = $"{name} {i + 1}";
            button.SceneObject.ShowHintsTo(findUser);
            button.SceneObject.SetActive(false);
            return button;
        }
    }

    GUI_PrePlayWindow Fill()
    {
        AddTab();
        AddMainPanels();
        window.cancelControls = AddPanel("Pick a player", [Cancel]).Hidden();
        AddHotRoutes();
        AddAssignments();
        AddShifts();
        var presets = window.Add<TeamStrategy>();
        window.gui_TeamStrategyOffense = AddStrategy(presets, isOffense: true);
        window.gui_TeamStrategyDefense = AddStrategy(presets, isOffense: false);
        window.SceneObject.ShowHintsTo(() => window.player);
        return window;
    }

    void AddTab()
    {
        const float LogoWidth = 64;
        var left = window.player == Player.One ? 0 : PanelWidth - HudLayout.CornerWidth;
        window.teamBackground = root.Fill(left, 0, LogoWidth, root.Height, Palette.MediumBlue);
        window.teamLogo = root.Picture(left + 8, 6, 48, 48);
        window.zentrikFootballLogo = root.Sketch(left + 12, 12, 40, 36, static (painter, area) =>
        {
            for (var i = 0; i < 3; i++)
                painter.Slant(SKRect.Create(i * 12, 0, 15, area.Height), Color.Lerp(Palette.BrightBlue, Color.White, i * .4f));
        }, "product logo").SceneObject;
        root.Button(left + LogoWidth, 0, HudLayout.CornerWidth - LogoWidth, "Adjust", window.ToggleWindowCollapse, height: root.Height)
            .WithShortcut(Glyphs.RightStickButton, KeyOf(Key.Tab));
    }

    void AddMainPanels()
    {
        var player = window.player;
        var team = player == Player.One ? Team.Player1 : Team.Player2;
        var hotRoute = new Row("Hot route", hud.hotRouteScript.ToggleRecSelect, Glyphs.Action4, Key.H);
        var assignment = new Row("Assignment", window.ShowDefensivePlayerPositionSelect, Glyphs.Action4, Key.H);
        var shift = new Row("Shift", window.ShowShiftPlayersControls, Glyphs.Action3, Key.X);
        var camera = new Row("Camera", () => GUIManager.instance.ToggleCameraType(), Glyphs.Action2, Key.Z);
        var runClock = new Row("Run the clock", () => MobileControllerManager.instance.PlayerRunClock(), Glyphs.Action3, Key.X,
            IsKeyReadElsewhere: true, static () => TimeManager.CanRunClock);
        var hardCount = new Row("Hard count", window.RunHardCountCadence, Glyphs.LeftStickButton, Key.Z);
        Row[] common =
        [
            new("Audible", () => hud.audibleSelection.ShowAudibles((int)player + 1), Glyphs.LeftBumper, Key.V),
            new("Strategy", window.ShowStrategy, Glyphs.RightBumper, Key.G),
            new("Substitutions", window.OpenDepthChart, null, Key.B),
            new("Timeout", () => TimeoutManager.CallTimeOut(team), Glyphs.BothBumpers, Key.T,
                IsPossible: () => TimeoutManager.CanCallTimeOut(team)),
        ];
        window.offensiveControls = AddMainPanel([hotRoute, .. common, hardCount, runClock]).Hidden();
        window.defensiveControls = AddMainPanel([assignment, shift, .. common]).Hidden();
        window.offensiveControlsCoachMode = AddMainPanel([hotRoute, .. common, camera, runClock]).Hidden();
        window.defensiveControlsCoachMode = AddMainPanel([assignment, shift, .. common, camera]).Hidden();
        window.spectatorControls = AddMainPanel([camera]).Hidden();
    }

    void AddHotRoutes()
    {
        ControlGlyph[] pads = [new("Left"), new("Up"), new("Right"), new("Down"), Glyphs.Action1, Glyphs.Action2, Glyphs.Action3];
        var rows = pads.Select((pad, i) => new Row("", () => hud.hotRouteScript.SelectHotRoute(i), pad, Key.Digit1 + i, true));
        var panel = AddPanel("Hot route", [.. rows, Cancel]);
        var buttons = panel.SceneObject.AllInChildren<Button>(activeOnly: false)[..pads.Length];
        window.hotRouteTextBoxes = [.. buttons.Select(static button => button.Get<Label>()!)];
        window.hotRouteBlockBtn = buttons[^1].SceneObject;
        window.hotRouteControls = panel.Hidden();
    }

    void AddAssignments()
    {
        var assignments = hud.defensiveHotRoutes;
        var own = new Row("Your defender", assignments.SelectActivePlayer, Glyphs.Action2, Key.Digit4);
        window.defensivePlayerPositionSelect = AddPanel("Whose assignment?",
        [
            new("Line", assignments.ShowAvailablePlayers_DL, Glyphs.Action1, Key.Digit1),
            new("Linebackers", assignments.ShowAvailablePlayers_LB, Glyphs.Action3, Key.Digit2),
            new("Backs", assignments.ShowAvailablePlayers_DB, Glyphs.Action4, Key.Digit3),
            .. Game.IsCoachMode ? [] : new[] { own },
            Back,
        ]).Hidden();

        (string Text, ControlGlyph Pad)[] choices =
        [
            ("Deep zone", new("R up")), ("Middle zone", new("R left")), ("Flat zone", new("R down")),
            ("Blitz", Glyphs.Action1), ("Man coverage", Glyphs.Action3), ("Spy", Glyphs.Action4),
        ];
        var rows = choices.Select((choice, i) =>
            new Row(choice.Text, () => assignments.SelectHotRoute(i), choice.Pad, Key.Digit1 + i, true));
        window.defensiveHotRouteControls = AddPanel("Assignment", [.. rows, Cancel]).Hidden();
    }

    void AddShifts()
    {
        var shifts = hud.Get<DefensiveShiftsManager>()!;
        (string Name, ControlGlyph Pad, Action[] Shifts)[] groups =
        [
            ("Line", Glyphs.Action1, [shifts.DLs_ShiftLeft, shifts.DLs_Scatter, shifts.DLs_Pinch, shifts.DLs_ShiftRight]),
            ("Linebackers", Glyphs.Action3, [shifts.LBs_ShiftLeft, shifts.LBs_Scatter, shifts.LBs_Pinch, shifts.LBs_ShiftRight]),
            ("Backs", Glyphs.Action4, [shifts.DBs_ShiftLeft, shifts.DBs_Drop, shifts.DBs_Press, shifts.DBs_ShiftRight]),
        ];
        const float NoteHeight = 52, GroupHeight = 92;
        var panel = AddPanel("Shift", [Back], NoteHeight + groups.Length * GroupHeight);
        panel.Paragraph(Padding + 8, HeadHeight, RowWidth - 16, NoteHeight, "Click a move, or hold a group's button and push a direction.",
            TextStyle.Note, Palette.LightGray);
        for (var i = 0; i < groups.Length; i++)
        {
            var group = panel.Area(Padding, HeadHeight + NoteHeight + i * GroupHeight, RowWidth, GroupHeight, groups[i].Name);
            var isBacks = i == groups.Length - 1;
            group.Text(4, 18, RowWidth, groups[i].Name, TextStyle.Label).WithHint(groups[i].Pad, KeyOf(Key.Digit1 + i));
            group.IconButton(0, 36, Icon.Left, $"{groups[i].Name} left", groups[i].Shifts[0]);
            group.Button(52, 36, 78, isBacks ? "Drop" : "Spread", groups[i].Shifts[1]).Get<Label>()!.Style = TextStyle.Label;
            group.Button(134, 36, 78, isBacks ? "Press" : "Pinch", groups[i].Shifts[2]).Get<Label>()!.Style = TextStyle.Label;
            group.IconButton(216, 36, Icon.Right, $"{groups[i].Name} right", groups[i].Shifts[3]);
        }
        window.shiftControls = panel.Hidden();
    }

    GUI_TeamStrategy AddStrategy(TeamStrategy presets, bool isOffense)
    {
        GUI_TeamStrategy strategy = null!;
        var panel = AddPanel("Strategy",
        [
            new("Apply", () => strategy.ApplyCurrentStrategy(), Glyphs.Action1, Key.Enter),
            Back with { Pad = Glyphs.Action2 },
        ], 240);
        panel.Hidden();
        strategy = panel.Add<GUI_TeamStrategy>();
        strategy.window = window;
        strategy.strategyScript = presets;
        strategy.isOffense = isOffense;
        panel.IconButton(Padding, HeadHeight, Icon.Left, "previous strategy", strategy.ShowPreviousStrategy);
        panel.IconButton(PanelWidth - Padding - Measures.ControlHeight, HeadHeight, Icon.Right, "next strategy", strategy.ShowNextStrategy);
        strategy.strategyTitle = panel.Text(60, HeadHeight + 24, PanelWidth - 120, "", TextStyle.Button, Align.Center);
        strategy.strategyDescription = AddLines(HeadHeight + 56, TextStyle.Cell, Palette.LightGray);
        strategy.raisedText = AddLines(HeadHeight + 110, TextStyle.Note, Palette.Green);
        strategy.loweredText = AddLines(HeadHeight + 155, TextStyle.Note, Palette.Red);
        panel.Text(Padding, HeadHeight + 218, RowWidth, "Counts from the next play on", TextStyle.Note, Align.Center, Palette.LightGray);
        return strategy;

        Label AddLines(float top, TextStyle style, Color color)
        {
            var lines = panel.Paragraph(Padding, top, RowWidth, 2 * style.LineHeight, "", style, color);
            lines.Align = Align.Center;
            return lines;
        }
    }

    /// <summary>It is open while a player looks over the field, so it stays below the receivers: without a heading or gaps.</summary>
    Layout AddMainPanel(Row[] rows) => AddPanel("", rows, Padding, Measures.ControlHeight);

    /// <param name="room">Height left free between the heading and the rows.</param>
    Layout AddPanel(string title, Row[] rows, float room = 0) => AddPanel(title, rows, HeadHeight + room, RowStep);

    Layout AddPanel(string title, Row[] rows, float top, float step)
    {
        var height = top + rows.Length * step + Padding / 2;
        var panel = root.Panel(0, -height - PanelLift, PanelWidth, height, title).SlidingIn(takesPressesAtOnce: true);
        for (var i = 0; i < rows.Length; i++)
        {
            var row = rows[i];
            var button = panel.Button(Padding, top + i * step, RowWidth, row.Text, row.Action).LeftAligned();
            if (row.IsPossible is not null)
                button.EnabledWhile(row.IsPossible);
            button.WithHint(row.Pad, KeyOf(row.Key)).PressedBy(row.IsKeyReadElsewhere ? Key.None : KeyOf(row.Key));
        }
        return panel;
    }

    /// <summary>The keyboard is player one's.</summary>
    Key KeyOf(Key key) => window.player == Player.One ? key : Key.None;
}
