using System;

namespace ZentrikFootball;

/// <summary>Builds the title scene: start screen, main menu, the screens that hang on it, and the bar of hints below them.</summary>
static class TitleScreenLayout
{
    const float MenuWidth = 560;
    const float MenuTop = 428;
    const float CardStep = MenuCard.CardHeight + Measures.Gap;
    const int HintBars = 16;

    public static void Build()
    {
        LoadingScreenLayout.Build();
        var popup = PopupLoadingScreen.Build();
        var backdrop = TitleBackdrop.Build();
        var screen = Layout.Screen("Main GUI");
        var title = screen.Add<TitleScreenScript>();
        title.navigation = screen.Add<ControllerManagerTitle>();
        title.navigation.main = title;
        screen.Add<DropdownControllerManager>();
        screen.Add<PopupTutorialControllerManager>();
        var bottomBar = BuildBottomBar(screen, title);

        BuildStartScreen(screen, title);
        BuildMainMenu(screen, title);
        BuildMusicDisplay(screen, title);
        BuildQuickMatchTypes(screen, title);
        title.teamSelect = TeamSelectLayout.Build(screen, HintsOf(title, TeamSelectManager.HintBarIndex));
        title.gameSetup = GameSetupLayout.Build(screen);
        title.franchiseFileSelect = screen.Window("franchise slots").SceneObject;
        title.franchiseHome = screen.Window("franchise").SceneObject;
        FranchiseLayout.Build(title);
        BuildEditors(screen, title);
        BuildOptions(screen, title);
        title.credits = CreditsLayout.Build(screen, out title.navigation.creditsScroll);
        title.mods = ModsLayout.Build(screen, title);

        bottomBar.Box.SetAsLastSibling();
        title.confirmExit = Confirmation.Build(screen, "Leave the game?", "", "Stay", title.HideConfirmExit, "Quit", title.QuitGame);
        ControllerNotice.BuildForTitle(screen, () => title.IsForTwo);
        backdrop.fullScreenWindows =
        [
            title.teamSelect.mainWindow, title.gameSetup.mainWindow, title.playerEditor, title.teamEditor,
            title.franchiseFileSelect, title.franchiseTeamSelect.mainWindow, title.franchiseHome, popup.mainWindow,
        ];
    }

    static void BuildStartScreen(Layout screen, TitleScreenScript title)
    {
        var start = screen.Section("start screen");
        title.startScreen = start.SceneObject;
        AddMark(start, 300);
        start.Text(Measures.Margin, 520, MenuWidth, "Press any key", TextStyle.Heading);
    }

    static void BuildMainMenu(Layout screen, TitleScreenScript title)
    {
        var menu = screen.Window("main menu");
        var first = title.navigation;
        title.mainMenu = menu.SceneObject;
        AddMark(menu, 76);
        title.version_Txt = menu.Text(Measures.Margin, 818, 200, "", TextStyle.Note, color: Palette.LightGray);
        menu.Tabs(Measures.Margin, 352, MenuWidth, ["Play", "Customize", "Options"], title.ShowSection, out title.sectionMarkers, 52);
        HintBar.Build(menu.Area(Measures.Margin + MenuWidth + 16, 358, 200, 40, "section keys"))
            .With("", Glyphs.LeftTrigger, null, () => title.StepSection(-1))
            .With("", Glyphs.RightTrigger, null, () => title.StepSection(1));

        var play = menu.Section("play section");
        title.mainMenu_playSection = play.SceneObject;
        first.fs_mainMenu_play = AddCard(play, 0, "Quick match", "Two teams, one game, your rules", Icon.Play, title.ShowQuickMatchTypes);
        AddCard(play, 1, "Franchise", "Lead a club from tier 3 to the title", Icon.Trophy, title.ShowFranchiseFileSelect);
        title.franchiseModError_Txt = play.Paragraph(Measures.Margin, 684, MenuWidth, 60, "", TextStyle.Label, Palette.Red);

        var customize = menu.Section("customize section");
        title.mainMenu_customizeSection = customize.SceneObject;
        first.fs_mainMenu_customize = AddCard(customize, 0, "Players", "Names, faces and ratings", Icon.Person, title.ShowPlayerEditor);
        AddCard(customize, 1, "Teams", "Cities, names and playbooks", Icon.Shield, title.ShowTeamEditor);
        AddCard(customize, 2, "Uniforms", "Helmet, jersey, pants and numbers", Icon.Jersey, TitleScreenScript.ShowUniformEditor);

        var options = menu.Section("options section");
        title.mainMenu_optionsSection = options.SceneObject;
        first.fs_mainMenu_options = AddCard(options, 0, "Settings", "Sound, picture, rules and penalties", Icon.Sliders, title.ShowOptions);
        AddCard(options, 1, "Credits", "What this game is made with", Icon.Star, title.ShowCredits);
        AddCard(options, 2, "Mods", "What you can change yourself", Icon.Puzzle, title.ShowMods);
        WebLinks.AddButtons(options.Area(Measures.Margin + MenuWidth + Measures.Gap, MenuTop, 744, 356, "links"), "options");
    }

    static void BuildMusicDisplay(Layout screen, TitleScreenScript title)
    {
        var music = screen.Area(1192, 24, 360, Measures.ControlHeight, "MusicManager");
        var track = music.Text(16, music.Height / 2, music.Width - 32, "", TextStyle.Label, Align.Right);
        track.SceneObject.Name = "TrackText";
        track.Icon = Icon.Note;
        track.Enabled = false;
        MusicManagerGUIControl.Build(music);
        new Layout((Box)title.mainMenu_optionsSection.Transform).Button(1372, 780, 180, "Music on/off", () =>
        {
            TitleScreenScript.ToggleMusic();
            SavedGameManager.self.SaveGameSettings();
            TitleScreenScript.ApplyMusic();
        });
    }

    static void BuildQuickMatchTypes(Layout screen, TitleScreenScript title)
    {
        var window = screen.Window("quick match types");
        title.quickMatchSelect = window.SceneObject;
        window.Header("Who plays?", "Quick match");
        title.navigation.fs_quickMatchTypes =
            AddCard(window, -2, "Against the computer", "You call the plays and run them", Icon.Person, title.SelectPvAI);
        AddCard(window, -1, "Two players", "Side by side, with two controllers", Icon.Swap, title.SelectPvP);
        AddCard(window, 0, "Coach", "You call the plays, your players run them", Icon.Clipboard, title.SelectCoachMode);
        AddCard(window, 1, "Watch", "The computer plays both sides", Icon.Eye, title.SelectAIvAI);
    }

    static void BuildEditors(Layout screen, TitleScreenScript title)
    {
        title.playerEditorScript = PlayerEditorLayout.Build(screen, title);
        title.playerEditor = title.playerEditorScript.SceneObject;
        title.navigation.playerEditorControllerManager = title.playerEditorScript.controllerManager;
        title.teamEditorScript = TeamEditorLayout.Build(screen, title);
        title.teamEditor = title.teamEditorScript.SceneObject;
        title.navigation.teamEditorControllerManager = title.teamEditorScript.controllerManager;
    }

    static void BuildOptions(Layout screen, TitleScreenScript title)
    {
        title.optionsScript = OptionsLayout.Build(screen, inGameScene: false);
        title.options = title.optionsScript.SceneObject;
        title.navigation.optionsControllerManager = title.options.Add<ControllerManagerOptions>();
        title.navigation.optionsControllerManager.guiOptionsScript = title.optionsScript;
    }

    static Layout BuildBottomBar(Layout screen, TitleScreenScript title)
    {
        var bar = BottomBar.Build(screen);
        title.bottomBar = bar.SceneObject;
        title.controllerButtonHelp = new SceneObject[HintBars];
        for (var i = 0; i < HintBars; i++)
        {
            var hints = BottomBar.AddHints(bar, $"hints {i}");
            title.controllerButtonHelp[i] = hints.SceneObject;
            if (i != TeamSelectManager.HintBarIndex)
                hints.With("Select", ControlGlyph.South, Glyphs.Enter, applies: () => !title.credits.IsActive);
        }
        HintsOf(title, TitleScreenScript.MenuHints)
            .With("Section", Glyphs.LeftStick, new("Left, Right"), () => title.StepSection(1), () => title.mainMenu.IsActive)
            .With("Previous page", Glyphs.LeftBumper, Glyphs.Q, () => StepOptions(-1), CanStepOptions)
            .With("Next page", Glyphs.RightBumper, Glyphs.E, () => StepOptions(1), CanStepOptions);
        title.quitButton = BottomBar.AddExit(bar, "Quit", title.ToggleConfirmExit);
        title.backButton = BottomBar.AddExit(bar, "Back", () => title.ReturnToPreviousMenu(1));
        title.backButton.SetActive(false);
        bar.SceneObject.SetActive(false);
        return bar;

        bool CanStepOptions() => title.options.IsActive && !title.optionsScript.confirmDelete.IsShown;

        void StepOptions(int step) => title.navigation.optionsControllerManager.StepPage(step);
    }

    internal static HintBar HintsOf(TitleScreenScript title, int index) => title.controllerButtonHelp[index].Get<HintBar>()!;

    static MenuCard AddCard(Layout place, int row, string name, string line, Icon icon, Action open)
    {
        var card = place.Area(Measures.Margin, MenuTop + row * CardStep, MenuWidth, MenuCard.CardHeight, name).Add<MenuCard>();
        card.Title = name;
        card.Line = line;
        card.Icon = icon;
        card.Action = open;
        return card;
    }

    static void AddMark(Layout place, float y) =>
        place.Sketch(Measures.Margin, y, GameMark.Width, GameMark.Height, static (painter, area) => GameMark.Draw(painter, area));
}
