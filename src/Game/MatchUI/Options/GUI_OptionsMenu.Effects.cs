namespace ZentrikFootball;

// What a changed setting does at once. The layout has stored the new value before it calls one of these.
public sealed partial class GUI_OptionsMenu
{
    public void ApplyMatchAudio()
    {
        if (!inGameScene)
            return;
        MatchManager.instance.soundOn = Settings.SoundOn;
        if (StadiumManager.Exists()) // The stadium loads later, and then reads the settings itself.
            StadiumManager.instance.SetAmbiencePlaying(Settings.SoundOn);
        if (!Settings.SoundOn)
            AudioManager.self.crowd.Stop();
        AudioManager.self.SetGameSFXVolume(Settings.GameSFXVolume);
        AudioManager.self.commentary.GetAudioSource().Volume = Settings.AnnouncerOn ? Settings.AnnouncerVolume : 0;
    }

    public void ChangeSoundLevel()
    {
        ApplyMatchAudio();
        soundToggle.Choose(true);
    }

    /// <summary>A match has none.</summary>
    public void ToggleMusic()
    {
        if (!Settings.MusicOn)
            BackgroundMusicManager.instance?.Stop();
        else if (!inGameScene)
            BackgroundMusicManager.instance?.StartShuffle();
    }

    public void ChangeMusicLevel()
    {
        BackgroundMusicManager.instance?.SetVolume(Settings.GameOptionsMusicVolume);
        musicToggle.Choose(true);
    }

    /// <summary>What is switched on is heard, whatever the volume was.</summary>
    public void ToggleAnnouncer()
    {
        if (Settings is { AnnouncerOn: true, AnnouncerVolume: 0 })
            announcerSlider.Choose(new SGD_GameSettings().AnnouncerVolume);
        ApplyMatchAudio();
    }

    public void ChangeAnnouncerLevel()
    {
        ApplyMatchAudio();
        announcerToggle.Choose(true);
    }

    public void ApplyQuality() => SceneObject.World.System<RenderSystem>().Quality = (Quality)Settings.GraphicsQuality;

    public void ApplyFullScreen() => SceneObject.World.Display.IsFullScreen = Settings.IsFullscreenMode;

    public void ToggleRunInBackground() => SceneObject.World.Display.RunsInBackground = Settings.runInBackground;

    public void ApplyCameraZoom()
    {
        if (!inGameScene)
            return;
        MatchManager.instance.cameraScript.ChangeCameraHeight(Settings.CameraHeightZoom);
        MatchManager.instance.cameraScript.ChangeCameraDepth(Settings.CameraDepthZoom);
    }

    public void ApplySidelines()
    {
        if (!inGameScene)
            return;
        FieldObjectsManager.instance.ToggleCheerleaders(Settings.ShowCheerleaders);
        FieldObjectsManager.instance.ToggleSidelinePlayers(Settings.ShowSidelinePlayers);
    }

    public void ToggleIgnoreControllers()
    {
        var title = ControllerManagerTitle.self;
        if (!Settings.ignoreControllers)
        {
            if (title && title.usingController)
                ContollerButtonManager.EnableAll();
            return;
        }
        ContollerButtonManager.DisableAll();
        if (title)
            title.usingController = title.player1UsingController = title.player2UsingController = false;
        foreach (var user in UserManager.users.ToArray())
            UserManager.instance.RemoveUser(user);
    }

    public void ApplyPassing()
    {
        if (!inGameScene)
            return;
        MatchManager.instance.buttonPassing = Settings.ButtonPassingP1;
        MatchManager.instance.buttonPassingP2 = Settings.ButtonPassingP2;
        PlayersManager.instance.throwAdjustmentP1 = Settings.LeadReceiverValueP1;
        PlayersManager.instance.throwAdjustmentP2 = Settings.LeadReceiverValueP2;
    }

    /// <summary>In a match the new speed takes hold when the pause menu closes.</summary>
    public void ChangeGameSpeed() => PersistentData.globalTimeScale = Settings.GlobalTimeScale;

    /// <summary>In a match the switch shows what holds there. A quick match has a setting of its own.</summary>
    public bool AreInjuriesOn => inGameScene ? PersistentData.injuriesOn : Settings.UseInjuries;

    public void SwitchInjuries(bool isOn)
    {
        PersistentData.injuriesOn = isOn;
        if (inGameScene && !Game.IsSeasonMode)
            SavedGameManager.self.exhibitionSettings.UseInjuries = isOn;
        else
            Settings.UseInjuries = isOn;
    }

    /// <summary>Once it is switched on again, every tip is new.</summary>
    public void ApplyTutorial()
    {
        if (!Settings.TutorialEnabled)
            Settings.SeenTips.Clear();
        if (PopupTutorialManager.instance)
            PopupTutorialManager.instance.tutorialEnabled = Settings.TutorialEnabled;
    }

    public void ApplyPenalties()
    {
        if (inGameScene)
            PenaltyManager.instance.LoadOptions();
    }

    /// <summary>One of the two sources of teams always stays on.</summary>
    public void ApplyAssetSources(Toggle changed)
    {
        if (!useBaseAssets.Value && !useModsAssets.Value)
            changed.Choose(true);
        SavedGameManager.self.SaveGameSettings();
    }
}
