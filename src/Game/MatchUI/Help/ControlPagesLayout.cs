namespace ZentrikFootball;

/// <summary>The pages of controls. The pause menu and the tutorial popup both show them.</summary>
static class ControlPagesLayout
{
    public const float RowHeight = 52;

    const float RowGap = 4, GlyphWidth = 152;

    public static void Build(Layout screen, GUI_PauseWindow pause)
    {
        var window = screen.Window("controls");
        window.Blocker(.75f);
        var panel = window.Panel(350, 74, 900, 724);
        panel.Text(0, 28, panel.Width, "Controls", TextStyle.Caption, Align.Center, Palette.LightGray);
        pause.controlLayoutWindow = window.SceneObject;
        pause.titleText = panel.Text(88, 62, panel.Width - 176, "", TextStyle.Title, Align.Center);
        pause.previousLayoutButton = panel.IconButton(24, 28, Icon.Left, "previous page", pause.ShowPrevControlLayout)
            .PressedBy(Key.Left).WithoutFocus();
        pause.nextLayoutButton = panel.IconButton(panel.Width - 72, 28, Icon.Right, "next page", pause.ShowNextControlLayout)
            .PressedBy(Key.Right).WithoutFocus();
        var pages = ControlSheet.PagesFor(PersistentData.quickMatchType);
        pause.layoutTitles = [.. pages.Select(static page => page.Title)];
        pause.layoutScreens = new SceneObject[pages.Length];
        for (var i = 0; i < pages.Length; i++)
        {
            var page = panel.Section(pages[i].Title);
            AddEntries(page.Area(24, 108, panel.Width - 48, 0, "entries"), pages[i].Entries);
            var number = $"Page {i + 1} of {pages.Length}";
            page.Text(24, panel.Height - 48, 400, number, TextStyle.Caption, color: Palette.LightGray);
            pause.layoutScreens[i] = page.Hidden();
        }
        var close = panel.Button(panel.Width - 264, panel.Height - 72, 240, "Continue", pause.CloseControlLayouts, ButtonLook.Main);
        screen.Add<PopupTutorialManager>().backButton = close.WithShortcut(Glyphs.Action1, Key.Enter);
    }

    /// <summary>One row for each control, from the top of the area.</summary>
    public static void AddEntries(Layout area, IReadOnlyList<ControlSheet.Entry> entries)
    {
        area.Add<Stack>().Gap = RowGap;
        var touchFilter = area.Add<TouchFilter>();
        foreach (var entry in entries)
        {
            var row = area.Fill(0, 0, area.Width, RowHeight - RowGap, Palette.MediumBlue, Measures.Radius).Inside();
            entry.AddTo(row.Text(0, row.Height / 2, GlyphWidth, "", align: Align.Right));
            row.Text(GlyphWidth + 16, row.Height / 2, row.Width - GlyphWidth - 24, entry.Text);
            if (!entry.WorksByTouch)
                touchFilter.HideByTouch(row.SceneObject);
        }
    }
}
