namespace ZentrikFootball;

/// <summary>A small options panel whose every change goes into the settings and is saved at once.</summary>
public sealed class TitleScreenOptions : Component
{
    public DropDown opt_resolutions = null!;
    public Slider opt_musicLevel = null!;
    public Toggle fullScreenToggle = null!, useBaseAssets = null!, useModsAssets = null!;
    public Label assetChangeWarning = null!;
    public Confirmation confirmDeleteWindow = null!;

    static SGD_GameSettings Settings => SavedGameManager.self.gameSettings;

    Display Display => SceneObject.World.Display;

    public void Init()
    {
        opt_musicLevel.Value = Settings.MenuMusicVolume;
        fullScreenToggle.Value = Display.IsFullScreen;
        useBaseAssets.Value = Settings.UseBaseAssets;
        useModsAssets.Value = Settings.UseModAssets;
        ApplyMusicVolume();
        SetResolutionOptions();
    }

    public void ChangeMusicVolume()
    {
        Settings.MenuMusicVolume = opt_musicLevel.Value;
        ApplyMusicVolume();
        SavedGameManager.self.SaveGameSettings();
    }

    public void SetResolutionOptions()
    {
        var sizes = Display.ScreenSizes.ToList();
        opt_resolutions.SetOptions(sizes.Select(Describe));
        opt_resolutions.Value = sizes.LastIndexOf(Display.Size);
        opt_resolutions.Caption = Describe(Display.Size);

        static string Describe(Vector2 size) => $"{size.X:0}x{size.Y:0}";
    }

    /// <summary>While no resolution has been saved, the window keeps its size.</summary>
    public void ToggleFullScreen()
    {
        Settings.IsFullscreenMode = Display.IsFullScreen = fullScreenToggle.Value;
        if (Settings is { ResolutionWidth: > 0, ResolutionHeight: > 0 })
            Display.WindowedSize = new(Settings.ResolutionWidth, Settings.ResolutionHeight);
        SavedGameManager.self.SaveGameSettings();
    }

    public void SetUseBaseAssets()
    {
        Settings.UseBaseAssets = KeepOneOn(useBaseAssets, useModsAssets);
        SavedGameManager.self.SaveGameSettings();
    }

    public void SetUseModsAssets()
    {
        Settings.UseModAssets = KeepOneOn(useModsAssets, useBaseAssets);
        SavedGameManager.self.SaveGameSettings();
    }

    public void ShowAssetChangeWarning() => assetChangeWarning.Text = "CHANGES WILL BE APPLIED AFTER GAME IS RESTARTED";

    public void ShowConfirmDeleteWindow() => confirmDeleteWindow.Show();

    public void HideConfirmDeleteWindow()
    {
        confirmDeleteWindow.Hide();
        WidgetHost.Current.Focus.StartAt(opt_musicLevel);
    }

    public void DeleteAllSaveGameData()
    {
        SavedGameManager.self.DeleteAllSaveGameData();
        HideConfirmDeleteWindow();
    }

    protected override void OnFirstFrame() => Init();

    static void ApplyMusicVolume() => BackgroundMusicManager.instance?.SetVolume(Settings.MenuMusicVolume);

    /// <summary>Switches the changed toggle back on when both are off.</summary>
    static bool KeepOneOn(Toggle changed, Toggle other) => changed.Value |= !other.Value;
}
