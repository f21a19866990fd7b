namespace ZentrikFootball;

/// <summary>
/// Scenes that show the framework's scene queue, transitions, dialogs, widgets and audio players at work: a splash, a menu, a second
/// stadium and the loading scene between them. They are reached from the workbench only.
/// </summary>
public static class FrameworkDemo
{
    public const string SplashName = "Framework", MenuName = "Framework Menu", FieldName = "Framework Field", LoadingName = "Loading";

    internal const int Club = 3;

    public static void Define(World world)
    {
        world.Scenes.Define(SplashName, BuildSplash);
        world.Scenes.Define(MenuName, BuildMenu);
        world.Scenes.Define(FieldName, BuildFieldSlowly);
        world.Scenes.Define(LoadingName, BuildLoading);
    }

    internal static AudioClip? Whistle => World.Current.Assets.Get<AudioClip>("gameaudio/whistle/01");

    /// <summary>The first scene is set up when the core's pool is filled, so its whistle finds a player.</summary>
    static void BuildSplash()
    {
        new SceneObject("Scene Controller").Add<SceneController>();
        BuildPlainCamera().enableCameraOnActive = true;
        var factory = new SceneObject("Main System Factory").Add<MainSystemFactory>();
        factory.projectCoreTemplate = BuildCoreTemplate();
        factory.musicDirectorTemplate = BuildMusicTemplate();
        factory.debugManagerTemplate = BuildTemplate<DebugManager>().SceneObject;

        var screen = Layout.Screen("splash");
        screen.Text(0, screen.Height / 2, screen.Width, "Vanta", TextStyle.Hero, Align.Center);
        var splash = screen.Add<SplashScene>();
        splash.mainMenuScene = MenuName;
        splash.splashSFX = Whistle;
    }

    static void BuildMenu()
    {
        var camera = BuildStadium(0, Skies.Day);
        camera.Add<PerlinShake>().commonMagnitude = .5f;
        var screen = Layout.Screen("menu");
        screen.Add<MainMenuScene>().EndScene();
        DemoMenu.Build(screen);
    }

    /// <summary>Takes a second, so that the spinner can be seen.</summary>
    static IEnumerable<float> BuildFieldSlowly()
    {
        for (var frame = 0; frame < Clock.FramesPerSecond; frame++)
            yield return frame * Clock.FrameLength;
        BuildField();
    }

    static void BuildField()
    {
        BuildStadium(1, Skies.Night);
        var screen = Layout.Screen("field");
        screen.Add<CanvasHolder>().enableCanvasOnActive = true;
        screen.Add<GamePlayScene>();
        var panel = screen.Panel(Measures.Margin, Measures.Margin, 360, 136, "Second scene");
        panel.Button(20, 64, 320, "Back to the menu", () =>
        {
            // The button shows from the start of the in-transition, while the last switch is still running.
            if (SceneTransitionPlayer.Exists)
                return;
            screen.SceneObject.SetActive(false);
            DemoTransitions.SwitchTo(MenuName);
        }, ButtonLook.Main);
    }

    static void BuildLoading()
    {
        const float SpinnerSize = 96;
        new SceneObject("Loading Scene").Add<LoadingScene>();
        var camera = BuildPlainCamera().cameraComponent!;
        DemoTransitions.BuildIn(camera);
        DemoTransitions.BuildLoadingOut(camera);

        var screen = Layout.Screen("loading");
        var corner = (screen.Box.Size - new Vector2(SpinnerSize)) / 2;
        var spinner = screen.Fill(corner.X, corner.Y, SpinnerSize, SpinnerSize, Color.White);
        spinner.Fill = FillMode.Ring;
        spinner.FillAmount = .75f;
        spinner.Add<LoadingCircleController>();
    }

    static Camera BuildStadium(int stadium, int timeOfDay)
    {
        new SceneObject("Scene Controller").Add<SceneController>();
        StadiumScenery.BuildForHomeGame(StadiumSet.All[stadium], Club, Skies.Clear, timeOfDay);
        var camera = BuildCamera().cameraComponent!;
        camera.Transform.Position = new(-11, 5, 6);
        camera.Transform.LookAt(new(4, 1, Field.Length / 2));
        DemoTransitions.BuildIn(camera);
        return camera;
    }

    static CameraHolder BuildCamera()
    {
        var holder = new SceneObject("Camera Holder").Add<CameraHolder>();
        new SceneObject("camera", holder.Transform).Add<Camera>();
        return holder;
    }

    /// <summary>It doesn't show the scene that is being loaded beside its own.</summary>
    static CameraHolder BuildPlainCamera()
    {
        var holder = BuildCamera();
        var camera = holder.cameraComponent!;
        camera.LayerMask = 0;
        camera.Background = Background.Color;
        camera.BackgroundColor = Palette.DarkBlue;
        return holder;
    }

    static SceneObject BuildCoreTemplate()
    {
        var core = BuildTemplate<Core>();
        core.Add<FileUserData>();
        core.Add<UserSettingAudio>();
        var pools = core.Add<PoolController>();
        pools.startupPoolMode = StartupPoolMode.FirstFrame;
        pools.startupTemplates = [new(1, "", SpawnedSFXPlayer.CreateTemplate())];
        core.Add<ProjectPoolManager>();
        return core.SceneObject;
    }

    static SceneObject BuildMusicTemplate()
    {
        var director = BuildTemplate<MusicDirector>();
        var clips = World.Current.Assets.All<AudioClip>(BackgroundMusicManager.rootFolder);
        director.playlist.trackList = [.. clips.Select(static clip => new MusicTrack(clip.Name, clip))];
        director.playlist.autoPlay = AutoPlayType.Order;
        director.playlist.changeFadeOutDelay = 1;
        return director.SceneObject;
    }

    static T BuildTemplate<T>() where T : Component, new()
    {
        var template = new SceneObject(typeof(T).Name);
        template.SetActive(false);
        return template.Add<T>();
    }
}
