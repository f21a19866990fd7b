namespace ZentrikFootball.Workbench;

/// <summary>Every kind of control in all its states.</summary>
sealed class WidgetSheet : ScreenPicture
{
    static readonly string[] states = ["Normal", "Hover", "Focus", "Pressed", "Disabled"];

    public override string Name => "widgets";

    public override string Usage => ": every control in every state";

    protected override void Build(string[] parts)
    {
        var screen = Layout.Screen("widgets");
        screen.Backdrop();
        BuildStates(screen.Panel(24, 24, 1064, 500));
        BuildKeyboard(screen.Panel(24, 540, 1064, 336));
        BuildDialog(screen.Area(1104, 364, 472, 264));
        BuildGlyphs(screen.Panel(1104, 644, 472, 232));
        var menu = screen.Panel(1104, 24, 472, 324);
        menu.Text(24, 28, 300, "Open drop-down", TextStyle.Caption, color: Palette.LightGray);
        var weather = menu.DropDown(24, 52, 424, ["Clear", "Rain", "Snow", "Overcast"]);
        weather.Value = 1;
        World.Current.Step();
        weather.Press();
    }

    static void BuildStates(Layout sheet)
    {
        string[] names = ["Main action", "Button", "Danger", "Drop-down", "Slider", "Toggle", "Text field"];
        for (var i = 0; i < names.Length; i++)
            sheet.Text(24, 76 + i * 64, 180, names[i], TextStyle.Button);
        for (var i = 0; i < states.Length; i++)
        {
            var x = 200 + i * 168;
            sheet.Text(x, 28, 144, states[i], TextStyle.Caption, color: Palette.LightGray);
            Put(sheet.Button(x, 52, 144, "Confirm", null, ButtonLook.Main), i);
            Put(sheet.Button(x, 116, 144, "Edit", null), i);
            Put(sheet.Button(x, 180, 144, "Release", null, ButtonLook.Danger), i);
            Put(sheet.DropDown(x, 244, 144, ["Overcast"]), i);
            var slider = Put(sheet.Slider(x, 308, 96), i);
            slider.Value = .65f;
            sheet.Text(x + 100, 332, 44, "65", TextStyle.Button, Align.Right, i == 4 ? Palette.MediumGray : null);
            Put(sheet.Toggle(x, 376), i).Value = i != 1;
            Put(sheet.Field(x, 436, 144, 25), i).Value = "Ashgrove";
        }
    }

    static T Put<T>(T control, int state) where T : Control
    {
        control.ShowHover(state == 1);
        control.ShowRing(state == 2);
        control.ShowPress(state == 3);
        control.IsInteractable = state != 4;
        return control;
    }

    static void BuildKeyboard(Layout panel)
    {
        panel.Field(24, 16, 808, 25).Value = "Spokane Storm";
        panel.Text(900, 40, 140, "13 / 25", TextStyle.Label, Align.Right, Palette.LightGray);
        var keys = panel.Keyboard(24, 80, ["1234567890", "qwertyuiop", "asdfghjkl'", "zxcvbnm-.&"], null).Box.Children;
        Put(keys[12].SceneObject.Get<Button>()!, 2);
        Put(keys[25].SceneObject.Get<Button>()!, 3);
        panel.Button(852, 80, 90, "Delete", null, height: 52);
        panel.Button(950, 80, 90, "Clear", null, height: 52);
        panel.Button(852, 140, 90, "Caps", null, height: 52);
        panel.Button(950, 140, 90, "Shift", null, height: 52);
        panel.Button(852, 200, 188, "Space", null, height: 52);
        panel.Button(852, 260, 188, "Done", null, ButtonLook.Main, height: 52);
    }

    static void BuildDialog(Layout dialog)
    {
        dialog.Fill(0, 0, dialog.Width, dialog.Height, Palette.MediumBlue, Measures.Radius);
        dialog.Fill(0, 0, dialog.Width, 4, Palette.Red);
        dialog.Text(24, 44, 424, "Release player?", TextStyle.Heading);
        dialog.Paragraph(
            24, 74, 424, 90, "K. Dallimore leaves the club at once. Paying out his contract costs <color=#F8E71C>$1,200,000</color>.")
            .HasMarkup = true;
        Put(dialog.Button(24, 192, 204, "Keep", null), 2);
        dialog.Button(244, 192, 204, "Release", null, ButtonLook.Danger);
    }

    static void BuildGlyphs(Layout panel)
    {
        panel.Text(24, 28, 424, "Keys and controller buttons", TextStyle.Caption, color: Palette.LightGray);
        ControlGlyph[] glyphs =
            [ControlGlyph.South, ControlGlyph.East, ControlGlyph.West, ControlGlyph.North, new("LB"), new("RT"), new("Esc"), new("Enter")];
        var left = 24f;
        foreach (var glyph in glyphs)
        {
            panel.Text(left, 68, glyph.Width, "").Glyph = glyph;
            left += glyph.Width + 14;
        }
        panel.Text(24, 124, 424, "Rank rings", TextStyle.Caption, color: Palette.LightGray);
        AddRing(panel, 24, 4, "Passing", "1,204 yds");
        AddRing(panel, 244, 23, "Rushing", "486 yds");
    }

    static void AddRing(Layout panel, float x, int rank, string title, string value)
    {
        panel.Ring(x, 146, 60).FillAmount = 1 - (rank - 1) / 36f;
        panel.Text(x, 176, 60, $"#{rank}", TextStyle.Label, Align.Center);
        panel.Text(x + 72, 163, 140, title, TextStyle.Caption, color: Palette.LightGray);
        panel.Text(x + 72, 188, 140, value, TextStyle.Button);
    }
}
