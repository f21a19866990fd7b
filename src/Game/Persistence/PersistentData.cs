namespace ZentrikFootball;

/// <summary>
/// Carries one match set-up from the scene where it is chosen into the match and back. Made when first used, it also applies the
/// options that count from the start.
/// </summary>
public sealed partial class PersistentData : SingletonBehaviour<PersistentData>
{
    public const string gameVersion = "v2.0";

    /// <summary>The uniforms of the two sides, with what was chosen from them.</summary>
    public UniformSet? userUniform;
    public UniformSet? compUniform;

    bool wasFullScreen;

    public UniformFactory uniformFactory => SceneObject.World.System<UniformFactory>();

    public static int GetHomeTeamIndex() => userIsHome ? userTeamIndex : compTeamIndex;

    public static int GetAwayTeamIndex() => userIsHome ? compTeamIndex : userTeamIndex;

    public static TeamAttributes GetHomeTeamAttributes() => userIsHome ? userTeamAttributes : compTeamAttributes;

    public static TeamAttributes GetAwayTeamAttributes() => userIsHome ? compTeamAttributes : userTeamAttributes;

    /// <summary>A bundle by name in any case. Null, and an error in the log, when there is none.</summary>
    public static Bundle? LoadBundle(string bundleName) => World.Current.Assets.LoadBundle(bundleName);

    /// <summary>Lets go of the pictures of a match that is over. Midfield and end zones stay.</summary>
    public static void ClearTextures()
    {
        fanTextures = [];
        cheerleaderGraphic = crowdGraphic = null;
        homeLogo_large = homeLogo_small = homeLogo_tiny = null;
        awayLogo_large = awayLogo_small = awayLogo_tiny = null;
    }

    /// <summary>Forgets the painted jerseys of both sides, and the pieces of one.</summary>
    public static void ClearUniform(UniformAssetType type)
    {
        instance.uniformFactory.ClearSavedJerseys();
        var uniform = type switch
        {
            UniformAssetType.USER => instance.userUniform,
            UniformAssetType.COMP => instance.compUniform,
            _ => null,
        };
        uniform?.ClearAllTextures();
    }

    protected override void OnInstanceInit()
    {
        SceneObject.KeepAcrossScenes();
        var options = SavedGameManager.self.gameSettings;
        musicOn = options.MusicOn;
        wasFullScreen = options.IsFullscreenMode;
        globalTimeScale = options.GlobalTimeScale;
        SceneObject.World.Clock.TimeScale = SGD_GameSettings.DefaultGameSpeed;
        SceneObject.World.System<RenderSystem>()
            .Quality = (Quality)Math.Clamp(options.GraphicsQuality, (int)Quality.Low, (int)Quality.High);
    }

    /// <summary>Alt+Enter and the window system switch to full screen too, and that is remembered like the option.</summary>
    protected override void OnFrame()
    {
        var isFullScreen = SceneObject.World.Display.IsFullScreen;
        if (isFullScreen == wasFullScreen)
            return;
        SavedGameManager.self.gameSettings.IsFullscreenMode = wasFullScreen = isFullScreen;
        SavedGameManager.self.SaveGameSettings();
    }
}
