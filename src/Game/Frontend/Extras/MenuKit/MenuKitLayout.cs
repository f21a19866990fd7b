namespace ZentrikFootball;

/// <summary>A menu of three pages that uses every part of the menu-page kit.</summary>
static class MenuKitLayout
{
    const float Top = Measures.ContentTop, CardWidth = 480, CardHeight = 320, RowWidth = 640, RowHeight = 64;
    const int RowCount = 16;

    public static void Build(Layout screen)
    {
        var shared = screen.Add<TitleScreen_Shared>();
        shared.header = screen.Header("", "Menu kit");
        var (first, firstPage) = AddPage(screen, shared, "Main menu", "Select", null);
        var (teams, teamsPage) = AddPage(screen, shared, "Teams", "", first);
        var (effects, effectsPage) = AddPage(screen, shared, "Effects", "Select, Scroll", first);
        shared.firstMenu = first;
        AddCard(firstPage, 0, teams, "Two clubs side by side");
        AddCard(firstPage, 1, effects, "What rows do under pointer and focus");
        BuildTeams(teamsPage);
        BuildEffects(effectsPage);
        BuildFooter(BottomBar.Build(screen), shared);
        shared.exitMenu = Confirmation.Build(
            screen, "Leave?", "", "Stay", () => shared.exitMenu.SetActive(false), "Quit", World.Current.Display.Quit).window;
    }

    static (TitleScreen_Menu, Layout) AddPage(Layout screen, TitleScreen_Shared shared, string header, string hints, TitleScreen_Menu? back)
    {
        var page = screen.Window(header);
        var menu = page.Add<TitleScreen_Menu>();
        menu.shared = shared;
        menu.header = header;
        menu.controllerButtons = hints;
        menu.previousMenu = back;
        return (menu, page);
    }

    static void AddCard(Layout page, int column, TitleScreen_Menu target, string description)
    {
        const float MaskHeight = 8;
        var x = Measures.Margin + column * (CardWidth + Measures.Gap);
        var button = page.Button(x, Top, CardWidth, "", () => target.shared.NavigateTo(target), height: CardHeight);
        var place = button.Inside();
        var card = button.Add<MainMenuCard>();
        card.buttonMask = place.Fill(0, CardHeight - MaskHeight, CardWidth, MaskHeight, Palette.BrightBlue).Box;
        card.defaultColor = Palette.LightGray;
        card.titleText = place.Text(24, 240, CardWidth - 48, target.header, TextStyle.Title, color: card.defaultColor);
        card.descriptionText = place.Text(24, 280, CardWidth - 48, description, color: card.defaultColor);
        card.offset = 112;
        card.timeToMove = .12f;
        card.Bind(button);
    }

    static void BuildTeams(Layout page)
    {
        const float Height = 480;
        var preview = page.Add<TitleScreen_SelectTeam>();
        preview.home = TeamPreviewCard.Build(page.Panel(Measures.Margin, Top, CardWidth, Height));
        preview.away = TeamPreviewCard.Build(page.Panel(Measures.Margin + CardWidth + Measures.Gap, Top, CardWidth, Height));
    }

    static void BuildEffects(Layout page)
    {
        var list = page.Panel(Measures.Margin, Top, RowWidth, 10 * RowHeight).List(0, 0, RowWidth, 10 * RowHeight, out var bar);
        for (var i = 0; i < RowCount; i++)
            AddRow(list, bar, $"Row {i + 1}");

        var panel = page.Panel(Measures.Margin + RowWidth + Measures.Gap, Top, CardWidth, 200, "Pulse and width");
        var pulse = panel.Fill(24, 72, CardWidth - 48, 32, Palette.BrightBlue).Add<ChangeColor>();
        pulse.animateMe = pulse.Get<Image>()!;
        pulse.color1 = Palette.BrightBlue;
        pulse.color2 = Color.White;
        var width = pulse.Add<ScaleSlider>();
        var slider = panel.Slider(24, 128, CardWidth - 48);
        slider.Value = width.scale;
        slider.Changed += () => width.scale = slider.Value;
    }

    static void AddRow(Layout list, ScrollBar bar, string text)
    {
        var button = list.HitArea(0, 0, list.Width, RowHeight, null, text);
        var row = button.Inside();

        var tab = button.Add<MainMenuTab>();
        tab.myText = row.Text(80, RowHeight / 2, 400, text, TextStyle.Button);
        tab.fontIncrease = 6;
        tab.timeToIncrease = .1f;
        tab.Bind(button);

        var dot = button.Add<ColorOnSelect>();
        dot.baseColor = Palette.MediumGray;
        dot.highlightColor = Palette.Yellow;
        dot.colorize = row.Fill(28, 20, 24, 24, dot.baseColor, 12);
        button.Focused += dot.SelectThis;
        button.Unfocused += dot.DeselectThis;

        var swell = button.Add<EnlargeOnSelect>();
        swell.enlargeThis = dot.colorize;
        swell.endingSize = new(1.6f, 1.6f, 1);
        swell.timeToIncrease = .3f;
        swell.Bind(button);
        button.Action = swell.EnterHover;

        var follower = button.Add<ScrollingButton>();
        follower.parentTrans = button.Transform;
        follower.scrollArea = bar;
        follower.scrollHeight = (int)(RowCount * RowHeight);
    }

    static void BuildFooter(Layout bar, TitleScreen_Shared shared)
    {
        shared.footerButtons = bar.Add<TitleScreen_FooterButtons>();
        shared.footerButtons.buttons =
        [
            HintBar.Build(bar.Area(Measures.Margin, 8, 180, 40, "select"))
                .With("Select", ControlGlyph.South, Glyphs.Enter).SceneObject,
            HintBar.Build(bar.Area(Measures.Margin + 180, 8, 180, 40, "scroll"))
                .With("Scroll", new("L stick"), new("Wheel")).SceneObject,
        ];
        shared.backButton = BottomBar.AddExit(bar, "Back", shared.GoBack);
        shared.exitButton = BottomBar.AddExit(bar, "Exit", shared.GoBack);
    }
}
