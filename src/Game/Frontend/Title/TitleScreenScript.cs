using System.Collections;

namespace ZentrikFootball;

/// <summary>The title scene's controller: shows one screen at a time and walks back through them.</summary>
public sealed partial class TitleScreenScript : SingletonBehaviour<TitleScreenScript>
{
    /// <summary>The hint bar of all screens that have none of their own.</summary>
    public const int MenuHints = 0;

    /// <summary>Frames that the overlay stays when the title is reached from a larger scene, until all is drawn.</summary>
    const int FramesToSettle = 180;

    /// <summary>Seconds until a screen that was just shown can take the focus.</summary>
    const float FocusDelay = .05f;

    public SceneObject mainMenu = null!, mainMenu_playSection = null!, mainMenu_customizeSection = null!, mainMenu_optionsSection = null!;

    /// <summary>The highlights of the three section tabs.</summary>
    [Length(3)] public SceneObject[] sectionMarkers = [];

    public SceneObject startScreen = null!, quickMatchSelect = null!, franchiseFileSelect = null!, franchiseHome = null!;
    public SceneObject options = null!, credits = null!, mods = null!;
    public SceneObject playerEditor = null!, teamEditor = null!;
    public SceneObject bottomBar = null!, quitButton = null!, backButton = null!;
    public Label version_Txt = null!, franchiseModError_Txt = null!;
    public Confirmation confirmExit = null!;

    public SceneObject confirmExitGO => confirmExit.window;

    /// <summary>One <see cref="HintBar"/> for each kind of screen: sixteen, and those that the franchise hub appends.</summary>
    public SceneObject[] controllerButtonHelp = [];

    public ControllerManagerTitle navigation = null!;
    public GameSetupManager gameSetup = null!;
    public TeamSelectManager teamSelect = null!;
    public FranchiseTeamSelectManager franchiseTeamSelect = null!;
    public FranchiseFileSelect[] saveSlots = [];
    public FranchiseManager franchiseManager = null!;
    public GUI_OptionsMenu optionsScript = null!;
    public PlayerEditor2018 playerEditorScript = null!;
    public TeamEditor teamEditorScript = null!;

    long leftStartScreenAt = -1;

    /// <summary>The loading popup or the overlay covers the menus, so they take no keys and buttons.</summary>
    public static bool IsLoading => PopupLoadingScreen.self.screenIsLoading || LoadingScreenManager.self.background.Enabled;

    /// <summary>The same, or the question whether to quit, which can come up over any screen when the window is closed.</summary>
    public static bool IsCovered => IsLoading || instance.confirmExit.IsShown;

    /// <summary>The key or button that ends the start screen does nothing else.</summary>
    public bool LeftStartScreenThisFrame => leftStartScreenAt == SceneObject.World.Clock.Frame;

    public void SetControllerButtonHelp(int index) => controllerButtonHelp.ShowOnly(index);

    /// <summary>Focuses a control a moment after its screen was shown, when the player navigates with keys or a controller.</summary>
    /// <param name="control">Null for the topmost one.</param>
    public IEnumerator DelayedButtonSelect(Control? control)
    {
        yield return Wait.RealSeconds(FocusDelay);
        while (IsLoading) // Nothing behind a loading screen can keep the focus.
            yield return null;
        var host = WidgetHost.Current;
        if (control && control.IsActiveAndEnabled)
            host.Focus.StartAt(control);
        else if (!control && host.IsNavigating)
            host.Focus.SelectFirst();
    }

    /// <summary>Flips the setting; the music player is left alone and nothing is saved.</summary>
    public static void ToggleMusic()
    {
        // The options window changes only the settings record, so that is the value to flip.
        var settings = SavedGameManager.self.gameSettings;
        settings.MusicOn = !settings.MusicOn;
        PersistentData.musicOn = settings.MusicOn;
    }

    public static IEnumerator BeginBackgroundMusic()
    {
        yield return Wait.Seconds(1);
        ApplyMusic();
    }

    public static void ApplyMusic()
    {
        var music = BackgroundMusicManager.instance!;
        if (!SavedGameManager.self.gameSettings.MusicOn)
            music.Stop();
        else if (music.IsPlaying())
            music.SetTrackTitleOnGUI();
        else
            music.PlayNext(); // Every match stops the music, and the same track would follow each of them.
    }

    protected override void OnFirstFrame()
    {
        SceneObject.World.Devices.Pointer.IsVisible = true;
        teamSelect.Init();
        version_Txt.Text = PersistentData.gameVersion;
        SetControllerButtonHelp(MenuHints);

        var comesFromSplash = PersistentData.previousScene is "" or SceneNames.Splash;
        if (PersistentData.simulateWeek || PersistentData.showFranchise)
        {
            ReopenFranchise();
        }
        else
        {
            PreloadSlots();
            if (PersistentData.previousScene == SceneNames.UniformEditor)
                ShowMainMenu_CustomizeSection();
            else if (!comesFromSplash)
                ShowMainMenu_PlaySection();
        }

        BackgroundMusicManager.instance!.guiTitleText = Transform.Find("MusicManager/TrackText")!.Get<Label>()!;
        optionsScript.Init();
        StartRoutine(BeginBackgroundMusic());

        if (comesFromSplash)
        {
            LoadingScreenManager.self.HideScreenAfterLoad();
            return;
        }
        PersistentData.ClearUniform(UniformAssetType.USER);
        PersistentData.ClearUniform(UniformAssetType.COMP);
        UniformWriter.Shared.ClearTextureCache();
        SceneObject.World.Assets.UnloadUnused();
        LoadingScreenManager.self.HideScreenAfterDelay(FramesToSettle);
    }

    protected override void OnFrame()
    {
        var devices = SceneObject.World.Devices;
        if (startScreen.IsActive && devices.AnythingWasPressed)
        {
            leftStartScreenAt = SceneObject.World.Clock.Frame;
            ShowMainMenu_PlaySection();
        }
        else if (devices.Keys.WasPressed(Key.Escape) && !WidgetHost.Current.ConsumedBack && !IsLoading)
        {
            GoBack();
        }
    }
}
