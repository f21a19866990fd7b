using System;

namespace ZentrikFootball;

/// <summary>Builds the options menu into the title screen or the match. Each row names its setting, its range and its effect.</summary>
sealed class OptionsLayout
{
    const float PanelTop = Measures.ContentTop + Measures.ControlHeight;
    const float PanelWidth = Measures.Width - 2 * Measures.Margin;
    const float ColumnWidth = 680;
    const float ColumnInset = 32;
    const string NoEffect = "Has no effect in this version";

    readonly GUI_OptionsMenu menu;
    readonly Layout window;

    OptionsLayout(Layout screen)
    {
        window = screen.Window("options");
        menu = window.Add<GUI_OptionsMenu>();
    }

    public static GUI_OptionsMenu Build(Layout screen, bool inGameScene)
    {
        var layout = new OptionsLayout(screen);
        layout.menu.inGameScene = inGameScene;
        layout.AddFrame();
        layout.AddAudio();
        layout.AddVideo();
        layout.AddGame();
        layout.AddPenalties();
        layout.AddMods();
        return layout.menu;
    }

    void AddFrame()
    {
        window.Backdrop().BlocksPointer = true;
        window.Header("Settings", "Options");
        string[] pages = ["Audio", "Video", "Game", "Penalties"];
        Action[] open = [menu.ShowAudioContent, menu.ShowVideoContent, menu.ShowGameContent, menu.ShowPenaltyContent, menu.ShowModsContent];
        window.Tabs(Measures.Margin, Measures.ContentTop, PanelWidth, menu.inGameScene ? pages : [.. pages, "Saved data"], i => open[i](),
            out menu.tabs);
        if (!menu.inGameScene)
            return;
        window.Add<ControllerManagerOptions>().guiOptionsScript = menu;
        var hints = window.HintStrip(menu.HideWindow, out _);
        hints.Hint("Previous page", Glyphs.LeftBumper, Key.Q);
        hints.Hint("Next page", Glyphs.RightBumper, Key.E);
    }

    void AddAudio()
    {
        var page = AddPage("audio", out menu.audioContent, out var left, out var right);
        left.Heading("On the field");
        menu.soundToggle = left.Toggle("Sound effects", s => s.SoundOn, (s, v) => s.SoundOn = v, menu.ApplyMatchAudio);
        left.Slider("Effects volume", 0, 1, .05f, s => s.GameSFXVolume, (s, v) => s.GameSFXVolume = v, menu.ChangeSoundLevel);
        menu.announcerToggle = left.Toggle("Commentary", s => s.AnnouncerOn, (s, v) => s.AnnouncerOn = v, menu.ToggleAnnouncer);
        menu.announcerSlider =
            left.Slider("Commentary volume", 0, 1, .05f, s => s.AnnouncerVolume,
                (s, v) => s.AnnouncerVolume = v, menu.ChangeAnnouncerLevel);
        right.Heading("In the menus");
        menu.musicToggle = right.Toggle("Music", s => s.MusicOn, (s, v) => s.MusicOn = v, menu.ToggleMusic);
        right.Slider("Music volume", 0, 1, .05f, s => s.GameOptionsMusicVolume,
            (s, v) => s.GameOptionsMusicVolume = v, menu.ChangeMusicLevel);
        AddReset(page, menu.ResetAudioSettings);
    }

    void AddVideo()
    {
        var page = AddPage("video", out menu.videoContent, out var left, out var right);
        left.Heading("Picture");
        left.Choice("Graphics quality", ["Low", "Medium", "High"], s => s.GraphicsQuality,
            (s, v) => s.GraphicsQuality = v, menu.ApplyQuality);
        left.Explain("Lower it if the picture stutters");
        left.Slider("Camera height", 0, 1, .05f, s => s.CameraHeightZoom, (s, v) => s.CameraHeightZoom = v, menu.ApplyCameraZoom);
        left.Slider("Camera distance", 0, 1, .05f, s => s.CameraDepthZoom, (s, v) => s.CameraDepthZoom = v, menu.ApplyCameraZoom);
        left.Toggle("Cheerleaders", s => s.ShowCheerleaders, (s, v) => s.ShowCheerleaders = v, menu.ApplySidelines);
        left.Toggle("Sideline players", s => s.ShowSidelinePlayers, (s, v) => s.ShowSidelinePlayers = v, menu.ApplySidelines);
        right.Heading("Window and devices");
        menu.fullScreenToggle =
            right.Toggle("Full screen", s => s.IsFullscreenMode, (s, v) => s.IsFullscreenMode = v, menu.ApplyFullScreen);
        right.Explain("Alt+Enter switches it at any time");
        right.Toggle("Run in background", s => s.runInBackground, (s, v) => s.runInBackground = v, menu.ToggleRunInBackground);
        right.Explain("Keeps going behind other windows");
        right.Toggle("Ignore controllers", s => s.ignoreControllers, (s, v) => s.ignoreControllers = v, menu.ToggleIgnoreControllers);
        right.Note("To play with a controller, turn \"Ignore controllers\" off and press one of its buttons.");
        right.SceneObject.SetActive(!menu.inGameScene);
        if (menu.inGameScene)
            left.Note("Alt+Enter switches to full screen.\nControllers are switched on in the settings of the title screen.");
        AddReset(page, menu.ResetVideoSettings);
    }

    void AddGame()
    {
        var page = AddPage("game", out menu.gameContent, out var left, out var right);
        left.Heading("Match");
        left.Slider("Game speed", .3f, 1.2f, .05f, s => s.GlobalTimeScale, (s, v) => s.GlobalTimeScale = v, menu.ChangeGameSpeed);
        left.Explain("How fast the players move");
        left.Slider("Clock speed", 1, 20, 1, s => s.ClockSpeed, (s, v) => s.ClockSpeed = (int)v);
        left.Explain("At 8 the clock runs in real time");
        left.Toggle("Accelerated clock", s => s.AcceleratedClock, (s, v) => s.AcceleratedClock = v);
        left.Explain("Runs off the time spent in the huddle");
        left.Slider("Play clock runs down to", 10, 35, 1, s => s.AcceleratedClockValue, (s, v) => s.AcceleratedClockValue = (int)v);
        left.Explain("Seconds that the accelerated clock leaves");
        left.Toggle("Two-minute warning", s => s.TwoMinuteWarningEnabled, (s, v) => s.TwoMinuteWarningEnabled = v);
        left.Toggle("Injuries", _ => menu.AreInjuriesOn, (_, v) => menu.SwitchInjuries(v));
        if (!menu.inGameScene)
            left.Explain("Franchise only: a quick match sets its own");
        left.Slider("Injury frequency", 1, 20, 1, s => s.InjuryFrequency, (s, v) => s.InjuryFrequency = (int)v);
        menu.tutorialToggle = left.Toggle("Tutorial and hints", s => s.TutorialEnabled,
            (s, v) => s.TutorialEnabled = v, menu.ApplyTutorial);

        string[] passSystems = ["Buttons over the receivers", "Aim with a circle"];
        right.Heading("Passing");
        right.Choice("PASS SYSTEM", passSystems, s => s.ButtonPassingP1 ? 0 : 1, (s, v) => s.ButtonPassingP1 = v == 0, menu.ApplyPassing);
        menu.passingTextP1 = right.LastCaption;
        menu.sensitivitySliderP1 = right.Slider("AIM SENSITIVITY", 0, 1, .05f, s => s.SensitivitySliderP1,
            (s, v) => s.SensitivitySliderP1 = v);
        right.Explain("How fast a stick moves the circle");
        menu.sensitivityTextP1 = right.LastCaption;
        right.Slider("Lead receiver", 0, .2f, .01f, s => s.LeadReceiverValueP1, (s, v) => s.LeadReceiverValueP1 = v, menu.ApplyPassing);
        right.Explain(NoEffect);
        right.Toggle("Stick push", s => s.StickPushP1, (s, v) => s.StickPushP1 = v);
        right.Explain(NoEffect);

        var two = new OptionsColumn(page.Area(PanelWidth - ColumnInset - ColumnWidth, 304, ColumnWidth, 0, "player two"), menu);
        two.Heading("Player two");
        two.Choice("P2 PASS SYSTEM", passSystems, s => s.ButtonPassingP2 ? 0 : 1, (s, v) => s.ButtonPassingP2 = v == 0, menu.ApplyPassing);
        menu.sensitivitySliderP2 = two.Slider("P2 AIM SENSITIVITY", 0, 1, .05f, s => s.SensitivitySliderP2,
            (s, v) => s.SensitivitySliderP2 = v);
        two.Slider("P2 lead receiver", 0, .2f, .01f, s => s.LeadReceiverValueP2, (s, v) => s.LeadReceiverValueP2 = v, menu.ApplyPassing);
        two.Explain(NoEffect);
        two.Toggle("P2 stick push", s => s.StickPushP2, (s, v) => s.StickPushP2 = v);
        two.Explain(NoEffect);
        menu.P2Options = two.SceneObject;
        menu.P2Options.SetActive(false);
        AddReset(page, menu.ResetGameSettings);
    }

    void AddPenalties()
    {
        var page = AddPage("penalties", out menu.penaltyContent, out var left, out var right);
        Action apply = menu.ApplyPenalties;
        left.Heading("Against the offense");
        left.Toggle("Delay of game", s => s.DelayOfGame, (s, v) => s.DelayOfGame = v, apply);
        left.Toggle("False start", s => s.FalseStart, (s, v) => s.FalseStart = v, apply);
        left.Toggle("Holding", s => s.OffensiveHolding, (s, v) => s.OffensiveHolding = v, apply);
        left.Toggle("Offensive pass interference", s => s.OffensivePassInterference, (s, v) => s.OffensivePassInterference = v, apply);
        left.Toggle("Illegal forward pass", s => s.IllegalForwardPass, (s, v) => s.IllegalForwardPass = v, apply);
        left.Toggle("Intentional grounding", s => s.IntentionalGrounding, (s, v) => s.IntentionalGrounding = v, apply);
        left.Toggle("Kickoff out of bounds", s => s.KickoffOutOfBounds, (s, v) => s.KickoffOutOfBounds = v, apply);
        right.Heading("Against the defense");
        right.Toggle("Offsides", s => s.Offsides, (s, v) => s.Offsides = v, apply);
        right.Toggle("Encroachment", s => s.Encroachment, (s, v) => s.Encroachment = v, apply);
        right.Toggle("Defensive pass interference", s => s.DefensivePassInterference, (s, v) => s.DefensivePassInterference = v, apply);
        right.Toggle("Facemask", s => s.Facemask, (s, v) => s.Facemask = v, apply);
        right.Heading("Officials");
        menu.penaltyFrequencySlider =
            right.Slider("Penalty frequency", 0, 50, 1, s => s.PenaltyFrequency, (s, v) => s.PenaltyFrequency = v, apply);
        right.Button("Reset frequency", () => menu.penaltyFrequencySlider.Choose(new SGD_GameSettings().PenaltyFrequency));
        AddReset(page, menu.ResetPenaltySettings);
    }

    void AddMods()
    {
        AddPage("mods", out menu.modsContent, out var left, out var right);
        left.Heading("Teams");
        menu.useBaseAssets = left.Toggle("Use the built-in teams", s => s.UseBaseAssets, (s, v) => s.UseBaseAssets = v,
            () => menu.ApplyAssetSources(menu.useBaseAssets));
        menu.useModsAssets = left.Toggle("Use mod teams", s => s.UseModAssets, (s, v) => s.UseModAssets = v,
            () => menu.ApplyAssetSources(menu.useModsAssets));
        menu.assetChangeWarning = left.Note("This version always plays with the built-in teams.");
        right.Heading("Saved data");
        right.Note("Franchises, edited teams and uniforms, settings and achievements.");
        right.Button("Delete all saved data", menu.ShowConfirmDeleteWindow, ButtonLook.Danger);

        menu.confirmDelete = Confirmation.Build(window, "Delete all saved data?",
            "Every franchise and every edit is lost for good. The options go back to their defaults.",
            "Keep", menu.HideConfirmDeleteWindow, "Delete", menu.DeleteAllSaveGameData);
    }

    Layout AddPage(string name, out SceneObject content, out OptionsColumn left, out OptionsColumn right)
    {
        var page = window.Panel(Measures.Margin, PanelTop, PanelWidth, Measures.ContentBottom - PanelTop);
        page.SceneObject.Name = name;
        content = page.Hidden();
        left = new(page.Area(ColumnInset, 20, ColumnWidth, 0, "left"), menu);
        right = new(page.Area(PanelWidth - ColumnInset - ColumnWidth, 20, ColumnWidth, 0, "right"), menu);
        return page;
    }

    static void AddReset(Layout page, Action reset) =>
        page.Button(ColumnInset + ColumnWidth - 340, page.Height - 72, 340, "Reset this page", reset);
}
