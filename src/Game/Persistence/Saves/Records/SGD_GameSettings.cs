namespace ZentrikFootball;

/// <summary>
/// The options. No value is clamped here. They are saved in this order: new ones go below <see cref="SeenTips"/>.
/// </summary>
public sealed class SGD_GameSettings : SavedGameData
{
    /// <summary>Game seconds in a real second.</summary>
    public const float DefaultGameSpeed = .65f;

    public float GameSFXVolume { get; set; }
    public float AnnouncerVolume { get; set; }
    public float GameOptionsMusicVolume { get; set; }
    public float MenuMusicVolume { get; set; }
    public bool SoundOn { get; set; }
    public bool MusicOn { get; set; }
    public bool AnnouncerOn { get; set; }
    public int GraphicsQuality { get; set; }
    public int ResolutionWidth { get; set; }
    public int ResolutionHeight { get; set; }
    public bool ignoreControllers { get; set; }
    public bool runInBackground { get; set; }
    public float SensitivitySliderP1 { get; set; }
    public float SensitivitySliderP2 { get; set; }
    public float LeadReceiverValueP1 { get; set; }
    public float LeadReceiverValueP2 { get; set; }
    public float GlobalTimeScale { get; set; }
    public bool ButtonPassingP1 { get; set; }
    public bool ButtonPassingP2 { get; set; }
    public bool StickPushP1 { get; set; }
    public bool StickPushP2 { get; set; }
    public bool AcceleratedClock { get; set; }
    public int AcceleratedClockValue { get; set; }
    public int ClockSpeed { get; set; }
    public float CameraHeightZoom { get; set; }
    public float CameraDepthZoom { get; set; }
    public bool ShowCheerleaders { get; set; }
    public bool ShowSidelinePlayers { get; set; }
    public string GameLanguage { get; set; } = "";
    public int DefDifficulty { get; set; }
    public int OffDifficulty { get; set; }
    public int QuarterLength { get; set; }
    public bool UseFatigue { get; set; }
    public bool UseInjuries { get; set; }
    public bool TwoMinuteWarningEnabled { get; set; }
    public bool TutorialEnabled { get; set; }
    public int InjuryFrequency { get; set; }
    public int AdFrameDelay { get; set; }
    public float PenaltyFrequency { get; set; }
    public bool DelayOfGame { get; set; }
    public bool FalseStart { get; set; }
    public bool OffensiveHolding { get; set; }
    public bool OffensivePassInterference { get; set; }
    public bool DefensivePassInterference { get; set; }
    public bool Facemask { get; set; }
    public bool IllegalForwardPass { get; set; }
    public bool Offsides { get; set; }
    public bool Encroachment { get; set; }
    public bool KickoffOutOfBounds { get; set; }
    public bool IntentionalGrounding { get; set; }

    // Saved as the menus set them, though the answers below are fixed.
    internal bool useBaseAssets, useModAssets;

    bool isFullscreenMode;
    bool isWindowMaximized;

    /// <summary>The pages of controls that the tutorial has shown, by name: each comes once, and not again after every start.</summary>
    public List<string> SeenTips { get; set; } = [];

    public SGD_GameSettings() => SetDefaultValues();

    /// <summary>Always: the teams that came with the game are in use.</summary>
    public bool UseBaseAssets { get => true; set => useBaseAssets = value; }

    /// <summary>Never: teams from mod folders are not.</summary>
    public bool UseModAssets { get => false; set => useModAssets = value; }

    public bool IsFullscreenMode { get => isFullscreenMode; set => isFullscreenMode = value; }

    public bool IsWindowMaximized { get => isWindowMaximized; set => isWindowMaximized = value; }

    /// <summary>All but the resolution.</summary>
    public void SetDefaultValues()
    {
        SetDefaultAudioSettings();
        SetDefaultVideoSettings();
        SetDefaultGameSettings();
        SetDefaultPenaltySettings();
        GameLanguage = "en";
        DefDifficulty = 1;
        OffDifficulty = 1;
        QuarterLength = 1;
        UseFatigue = true;
        useBaseAssets = true;
        useModAssets = false;
        SeenTips.Clear();
    }

    public void SetDefaultAudioSettings()
    {
        SoundOn = true;
        MusicOn = true;
        AnnouncerOn = true;
        GameSFXVolume = .7f;
        AnnouncerVolume = .7f;
        GameOptionsMusicVolume = .7f;
        MenuMusicVolume = .7f;
    }

    public void SetDefaultVideoSettings()
    {
        ShowCheerleaders = false;
        ShowSidelinePlayers = false;
        isFullscreenMode = false;
        CameraHeightZoom = .3f;
        CameraDepthZoom = .4f;
        ignoreControllers = true;
        runInBackground = true;
        GraphicsQuality = 1;
    }

    /// <summary>Leaves fatigue, difficulty and quarter length alone.</summary>
    public void SetDefaultGameSettings()
    {
        AcceleratedClock = true;
        AcceleratedClockValue = 17;
        ClockSpeed = 8;
        UseInjuries = true;
        InjuryFrequency = 4;
        AdFrameDelay = 120;
        TwoMinuteWarningEnabled = true;
        TutorialEnabled = true;
        SensitivitySliderP1 = .5f;
        SensitivitySliderP2 = .5f;
        LeadReceiverValueP1 = .05f;
        LeadReceiverValueP2 = .05f;
        GlobalTimeScale = DefaultGameSpeed;
        ButtonPassingP1 = true;
        ButtonPassingP2 = true;
        StickPushP1 = false;
        StickPushP2 = false;
    }

    public void SetDefaultPenaltySettings()
    {
        PenaltyFrequency = 10;
        DelayOfGame = true;
        FalseStart = true;
        OffensiveHolding = true;
        OffensivePassInterference = true;
        DefensivePassInterference = true;
        Facemask = true;
        IllegalForwardPass = true;
        Offsides = true;
        Encroachment = true;
        KickoffOutOfBounds = true;
        IntentionalGrounding = true;
    }

    /// <returns>False when the tip has been seen before.</returns>
    public bool TryMarkSeen(string tip)
    {
        if (SeenTips.Contains(tip))
            return false;
        SeenTips.Add(tip);
        return true;
    }

    /// <summary>With any other speed, or a flag on every play, no match would end. The menus offer less.</summary>
    internal override bool IsValid() =>
        GlobalTimeScale is >= .1f and <= 10 && ClockSpeed is >= 1 and <= 100 && PenaltyFrequency is >= 0 and <= 100;
}
