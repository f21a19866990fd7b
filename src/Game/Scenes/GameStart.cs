using System.Collections;

namespace ZentrikFootball;

/// <summary>Prepares a new world for the game. Everything that plays, tests or draws the game starts from here.</summary>
public static class GameStart
{
    /// <summary>Tells the world where its assets come from and how its scenes are built.</summary>
    public static void Prepare(World world)
    {
        world.Assets.AddSource(new TeamArt(world.Assets));
        world.Assets.AddSource(new ClubArt(world.Assets));
        world.Assets.AddSource(new StadiumArt());
        StadiumScenery.Define(world);
        world.Scenes.Define(SceneNames.Splash, () =>
        {
            LoadingScreenLayout.Build();
            SplashLayout.Build();
            AddLibraries();
        });
        world.Scenes.Define(SceneNames.Title, () =>
        {
            BackgroundMusicManager.Build();
            TitleScreenLayout.Build();
            AddLibraries();
        });
        DefineMatch(world, withScenery: true);
        world.Scenes.Define(SceneNames.UniformEditor, () =>
        {
            UniformEditorLayout.Build();
            AddLibraries();
        });
        ExtraScenes.Define(world, AddLibraries);
        world.Scenes.Define(ReplayScene.SceneName, ReplayScene.Build);
        FrameworkDemo.Define(world);
    }

    public static void DefineMatch(World world, bool withScenery) => world.Scenes.Define(SceneNames.Game, () =>
    {
        LoadingScreenLayout.Build();
        AddLibraries();
        MatchScene.Build(withScenery);
        if (!withScenery)
            world.Scheduler.Run(HideLoadingScreen());
    });

    /// <param name="scene">Another scene than the first, for trying it out by itself.</param>
    public static void Begin(World world, string scene = SceneNames.Splash)
    {
        Prepare(world);
        world.Display.Closing += world.System<GameExit>().Close;
        var settings = SavedGameManager.self.gameSettings;
        world.Display.IsFullScreen = settings.IsFullscreenMode;
        world.Display.WindowedSize = new(settings.ResolutionWidth, settings.ResolutionHeight);
        world.Display.IsMaximized = settings.IsWindowMaximized;
        world.Scenes.Load(scene);
    }

    static IEnumerator HideLoadingScreen()
    {
        yield return null;
        LoadingScreenManager.self.HideScreenAfterLoad();
    }

    /// <summary>They stay through all scenes; second copies take themselves away.</summary>
    static void AddLibraries()
    {
        new SceneObject("Depth Charts").Add<DepthChartManager>();
        new SceneObject("Plays").Add<Plays>();
        new SceneObject("Users").Add<UserManager>();
    }
}
