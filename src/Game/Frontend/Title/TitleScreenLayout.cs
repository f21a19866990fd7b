using System;

namespace ZentrikFootball;

/// <summary>Builds the title scene: start screen, main menu with its sections, quick-match types, credits and the bar of hints.</summary>
static class TitleScreenLayout
{
    const float MenuWidth = 560;
    const float MenuTop = 428;
    const float CardStep = MenuCard.CardHeight + Measures.Gap;
    const int HintBars = 16;

    public static void Build()
    {
        LoadingScreenLayout.Build();
        TitleBackdrop.Build();
        var screen = Layout.Screen("Main GUI");
        var title = screen.Add<TitleScreenScript>();
        title.navigation = screen.Add<ControllerManagerTitle>();
        title.version_Txt = screen.Text(Measures.Margin, 818, 200, "", TextStyle.Note, color: Palette.LightGray);
        BuildStartScreen(screen, title);
        BuildMainMenu(screen, title);
        BuildQuickMatchTypes(screen, title);
        title.credits = CreditsLayout.Build(screen);
        BuildBottomBar(screen, title);
        BuildConfirmExit(screen, title);
    }

    static void BuildStartScreen(Layout screen, TitleScreenScript title)
    {
        var start = screen.Area(0, 0, screen.Width, screen.Height, "start screen");
        title.startScreen = start.SceneObject;
        AddMark(start, 300);
        start.Text(Measures.Margin, 520, MenuWidth, "Press any key", TextStyle.Heading);
    }

    static void BuildMainMenu(Layout screen, TitleScreenScript title)
    {
        var menu = screen.Window("main menu");
        title.mainMenu = menu.SceneObject;
        AddMark(menu, 76);
        Action[] open = [title.ShowMainMenu_PlaySection, title.ShowMainMenu_CustomizeSection, title.ShowMainMenu_OptionsSection];
        menu.Tabs(Measures.Margin, 352, MenuWidth, ["Play", "Customize", "Options"], i => open[i](), out title.sectionMarkers, 52);

        var play = menu.Area(0, 0, menu.Width, menu.Height, "play section");
        title.mainMenu_playSection = play.SceneObject;
        title.navigation.fs_mainMenu_play = AddCard(play, 0, "Quick match", "Two teams, one game, your rules", Icon.Play, title.ShowQuickMatchTypes);
        AddCard(play, 1, "Franchise", "Lead a club from tier 3 to the title", Icon.Trophy);

        var customize = menu.Area(0, 0, menu.Width, menu.Height, "customize section");
        title.mainMenu_customizeSection = customize.SceneObject;
        title.navigation.fs_mainMenu_customize = AddCard(customize, 0, "Players", "Names, faces and ratings", Icon.Person);
        AddCard(customize, 1, "Teams", "Cities, colours and playbooks", Icon.Shield);
        AddCard(customize, 2, "Uniforms", "Helmet to shoes, piece by piece", Icon.Jersey);

        var options = menu.Area(0, 0, menu.Width, menu.Height, "options section");
        title.mainMenu_optionsSection = options.SceneObject;
        AddCard(options, 0, "Settings", "Sound, picture, rules and penalties", Icon.Sliders);
        title.navigation.fs_mainMenu_options = AddCard(options, 1, "Credits", "Who made this, and with what", Icon.Star, title.ShowCredits);
        AddCard(options, 2, "Mods", "Teams and uniforms of your own", Icon.Puzzle);
    }

    static void BuildQuickMatchTypes(Layout screen, TitleScreenScript title)
    {
        var window = screen.Window("quick match types");
        title.quickMatchSelect = window.SceneObject;
        window.Header("Who plays?", "Quick match");
        title.navigation.fs_quickMatchTypes = AddCard(window, -2, "Two players", "Side by side on one screen", Icon.Swap);
        AddCard(window, -1, "Against the computer", "You call the plays and run them", Icon.Person);
        AddCard(window, 0, "Coach", "You call the plays, your men run them", Icon.Clipboard);
        AddCard(window, 1, "Watch", "The computer plays both sides", Icon.Eye);
    }

    static void BuildBottomBar(Layout screen, TitleScreenScript title)
    {
        var bar = screen.Area(0, screen.Height - Measures.HintBarHeight, screen.Width, Measures.HintBarHeight, "bottom bar");
        title.bottomBar = bar.SceneObject;
        var surface = bar.Fill(0, 0, bar.Width, bar.Height, Palette.DarkBlue);
        (surface.ReachesEdges, surface.BlocksPointer) = (true, true);
        var edge = bar.Fill(0, 0, bar.Width, 1, Palette.Line);
        edge.ReachesEdges = true;

        title.controllerButtonHelp = new SceneObject[HintBars];
        for (var i = 0; i < HintBars; i++)
        {
            var hints = HintBar.Build(bar.Area(Measures.Margin, 8, 1200, 40, $"hints {i}"));
            title.controllerButtonHelp[i] = hints.SceneObject;
            if (i == 0)
                hints.With("Select", ControlGlyph.South, new("Enter"), PressFocused);
        }
        title.quitButton = AddExit(bar, "Quit", title.ToggleConfirmExit);
        title.backButton = AddExit(bar, "Back", () => title.ReturnToPreviousMenu(1));
        title.backButton.SetActive(false);
        bar.SceneObject.SetActive(false);
    }

    static void BuildConfirmExit(Layout screen, TitleScreenScript title)
    {
        var window = screen.Window("confirm exit");
        title.confirmExitGO = window.SceneObject;
        var dialog = window.Dialog("Leave the game?", "Your saved games stay as they are.", isDanger: true);
        title.navigation.fs_confirmExit = dialog.Button(24, dialog.Height - 72, 216, "Stay", title.HideConfirmExit);
        dialog.Button(256, dialog.Height - 72, 216, "Quit", title.QuitGame, ButtonLook.Danger);
    }

    /// <summary>A choice without a screen to open is off.</summary>
    static MenuCard AddCard(Layout place, int row, string name, string line, Icon icon, Action? open = null)
    {
        var card = place.Area(Measures.Margin, MenuTop + row * CardStep, MenuWidth, MenuCard.CardHeight, name).Add<MenuCard>();
        (card.Title, card.Line, card.Icon, card.Action, card.IsInteractable) = (name, line, icon, open, open is not null);
        return card;
    }

    static SceneObject AddExit(Layout bar, string text, Action press)
    {
        var place = bar.Area(bar.Width - Measures.Margin - 300, 8, 300, 40, text);
        HintBar.Build(place, Align.Right).With(text, ControlGlyph.East, new("Esc"), press);
        return place.SceneObject;
    }

    static void AddMark(Layout place, float y) => place.Sketch(Measures.Margin, y, GameMark.Width, GameMark.Height, static (painter, area) => GameMark.Draw(painter, area));

    static void PressFocused()
    {
        if (WidgetHost.Current.Focus.Current is { } focused)
            focused.Press();
    }
}
