using System;

namespace ZentrikFootball;

/// <summary>
/// Shows every setting as a control, on the title screen and in the pause menu. A change is stored and applied at once; the settings
/// file is written when the menu closes. The component sits on the window's own object.
/// </summary>
public sealed partial class GUI_OptionsMenu : Component
{
    /// <summary>The match's copy: its handlers also reach into the running match.</summary>
    public bool inGameScene;

    public SceneObject audioContent = null!, videoContent = null!, gameContent = null!, penaltyContent = null!, modsContent = null!;

    /// <summary>The markers of the tabs: four pages, and on the title screen the saved data.</summary>
    public SceneObject[] tabs = [];

    public SceneObject P2Options = null!;
    public Confirmation confirmDelete = null!;
    public Label assetChangeWarning = null!;
    public Label sensitivityTextP1 = null!, passingTextP1 = null!;

    // Controls that handlers or other components need.
    public Toggle soundToggle = null!, musicToggle = null!, announcerToggle = null!, tutorialToggle = null!, fullScreenToggle = null!;
    public Toggle useBaseAssets = null!, useModsAssets = null!;
    public Slider announcerSlider = null!, penaltyFrequencySlider = null!, sensitivitySliderP1 = null!, sensitivitySliderP2 = null!;

    /// <summary>One for each control: it shows the setting without raising the control's event.</summary>
    public List<Action> Loaders { get; } = [];

    static SGD_GameSettings Settings => SavedGameManager.self.gameSettings;

    public bool IsVisible() => SceneObject.IsActive;

    /// <summary>Loads every control from the settings and applies them to the scene.</summary>
    public void Init()
    {
        foreach (var load in Loaders)
            load();
        PersistentData.globalTimeScale = Settings.GlobalTimeScale;
        BackgroundMusicManager.instance?.SetVolume(Settings.GameOptionsMusicVolume);
        SceneObject.World.Display.RunsInBackground = Settings.runInBackground;
        if (!inGameScene)
            return;
        ApplyMatchAudio();
        ApplyPassing();
        ApplySidelines();
    }

    public void ShowWindow()
    {
        foreach (var load in Loaders)
            load();
        ShowPlayerTwosOptions();
        SceneObject.SetActive(true);
        ShowAudioContent();
    }

    public void HideWindow()
    {
        if (!IsVisible())
            return;
        SavedGameManager.self.SaveGameSettings();
        if (inGameScene)
        {
            ControllerManagerGame.self.CloseOptions();
            return;
        }
        SceneObject.SetActive(false);
        TitleScreenScript.instance.ShowMainMenu_OptionsSection();
    }

    public void ShowAudioContent() => ShowPage(audioContent);

    public void ShowVideoContent() => ShowPage(videoContent);

    public void ShowGameContent() => ShowPage(gameContent);

    public void ShowPenaltyContent() => ShowPage(penaltyContent);

    public void ShowModsContent() => ShowPage(modsContent);

    public void ResetAudioSettings()
    {
        Settings.SetDefaultAudioSettings();
        Init();
        if (!inGameScene && BackgroundMusicManager.instance is { } music && !music.IsPlaying())
            music.StartShuffle();
    }

    public void ResetVideoSettings()
    {
        var wasFullScreen = Settings.IsFullscreenMode;
        var ranInBackground = Settings.runInBackground;
        var ignoredControllers = Settings.ignoreControllers;
        Settings.SetDefaultVideoSettings();
        if (inGameScene)
        {
            // The match's page doesn't show these, so nobody could change them back.
            Settings.IsFullscreenMode = wasFullScreen;
            Settings.runInBackground = ranInBackground;
            Settings.ignoreControllers = ignoredControllers;
        }
        else if (WidgetHost.Current.IsControllerInUse)
        {
            Settings.ignoreControllers = false; // The default would lock out the very controller that asked for it.
        }
        Init();
        ApplyQuality();
        ApplyFullScreen();
        ApplyCameraZoom();
        ToggleIgnoreControllers();
    }

    public void ResetGameSettings()
    {
        Settings.SetDefaultGameSettings();
        SwitchInjuries(Settings.UseInjuries);
        Init();
        ApplyTutorial();
    }

    public void ResetPenaltySettings()
    {
        Settings.SetDefaultPenaltySettings();
        Init();
        ApplyPenalties();
    }

    public void ShowConfirmDeleteWindow() => confirmDelete.Show();

    public void HideConfirmDeleteWindow() => confirmDelete.Hide();

    public void DeleteAllSaveGameData()
    {
        SavedGameManager.self.DeleteAllSaveGameData();
        ResetAudioSettings();
        ResetVideoSettings();
        ResetGameSettings();
        ResetPenaltySettings();
        HideConfirmDeleteWindow();
    }

    /// <summary>Alt+Enter works while the menu is open.</summary>
    protected override void OnFrame() => fullScreenToggle.Value = SceneObject.World.Display.IsFullScreen;

    /// <summary>Of two people, the second one gets settings of his own.</summary>
    void ShowPlayerTwosOptions()
    {
        // Before anybody has chosen a match, one for two is set.
        var areTwo = Game.IsPlayerVsPlayer && UserManager.instance.IsControllerAttached(Player.Two);
        var prefix = areTwo ? "P1 " : "";
        sensitivityTextP1.Text = prefix + "AIM SENSITIVITY";
        passingTextP1.Text = prefix + "PASS SYSTEM";
        P2Options.SetActive(areTwo);
    }

    void ShowPage(SceneObject page)
    {
        SceneObject[] pages = [audioContent, videoContent, gameContent, penaltyContent, modsContent];
        var index = Array.IndexOf(pages, page);
        pages.ShowOnly(index);
        tabs.ShowOnly(index);
        WidgetHost.Current.Focus.Select(page.InChildren<Control>());
    }
}
