/*
 * Tests loading, unloading and switching scenes, with and without a loading scene in between. The
 * constructor defines small scenes with cameras and transitions, starts scene A and only then
 * begins to record broadcasts in events. Requests go through the static SceneManager and are
 * worked off while the world runs, so each test makes its requests, runs the world and then
 * compares events, loaded scenes and logged errors. Transitions are checked through the render
 * system's screen passes.
 */
namespace Vanta.Tests;

public sealed class SceneQueueTests : IDisposable
{
    readonly World world = new();
    readonly List<string> events = [];

    public SceneQueueTests()
    {
        foreach (var name in new[] { "A", "B", "T" })
            world.Scenes.Define(name, () => BuildScene().Add<SceneController>());
        world.Scenes.Define("Loading", () => BuildScene(isLoading: true).Add<LoadingScene>());
        world.Scenes.Load("A");
        SceneController.SetUpScene("A");
        world.Run(1);
        // The listeners are added after A has started, so events holds nothing from the setup.
        NotificationCenter<GenericParams>.AddListener("sceneToLoad", _ => events.Add("sceneToLoad"));
        foreach (var id in new[] { "sceneUnloaded", "sceneLoaded", "sceneChanged", "sceneSetup", "claimSceneController" })
            NotificationCenter<string>.AddListener(id, name => events.Add($"{id} {name}"));
    }

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Evaluated again on each read, so it reflects the log at that moment.
    /// </summary>
    IEnumerable<string> Errors => world.Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text);

    IReadOnlyList<ScreenPass> Passes => world.System<RenderSystem>().ScreenPasses;

    [Fact]
    public void A_switch_through_the_loading_scene_broadcasts_in_order_and_never_shows_a_bare_cut()
    {
        SceneManager.StartUseLoadingScene();
        SceneManager.SwitchToScene("T");
        var shown = Camera.Main;
        var cuts = 0;
        for (var frame = 0; frame < 300; frame++)
        {
            world.Step();
            // After the second cut, once a single pass is left and _t is below .5, it must no
            // longer have a Source.
            if (cuts == 2 && Passes is [var revealing] && revealing.Material.GetFloat("_t") < .5f)
                Assert.Null(revealing.Source);
            // Only a frame in which the main camera changed counts as a cut; other frames skip the
            // check below.
            if (ReferenceEquals(Camera.Main, shown))
                continue;
            shown = Camera.Main;
            cuts++;
            // At a cut the screen must be hidden: a pass either has a Source or has _t above .9.
            Assert.Contains(Passes, pass => pass.Source is not null || pass.Material.GetFloat("_t") > .9f);
        }

        // A is gone before T is loaded, and the loading scene leaves only after T has been set up.
        // T claims its controller last.
        string[] expected =
        [
            "sceneChanged Loading", "sceneToLoad", "sceneUnloaded A", "sceneLoaded T", "sceneChanged T", "sceneSetup T",
            "sceneUnloaded Loading", "claimSceneController T",
        ];
        Assert.Equal(expected, events);
        // One cut from A to the loading scene and one from there to T.
        Assert.Equal(2, cuts);
        Assert.Empty(Passes);
    }

    [Theory]
    [InlineData(SceneMode.Additive, false)]
    [InlineData(SceneMode.Additive, true)]
    [InlineData(SceneMode.Single, false)]
    [InlineData(SceneMode.Single, true)]
    public void Every_kind_of_switch_starts_its_target_and_leaves_nothing_behind(SceneMode mode, bool viaLoadingScene)
    {
        SceneManager.instance.loadSceneMode = mode;
        // The test starts in A. The unknown name must leave T running, and the repeated A checks
        // that a scene can be switched to itself.
        foreach (var target in new[] { "T", "nowhere", "A", "A" })
        {
            var expected = target == "nowhere" ? "T" : target;
            events.Clear();
            if (viaLoadingScene)
                SceneManager.StartUseLoadingScene();

            SceneManager.SwitchToScene(target);
            world.Run(4);

            // For the unknown scene the expected value is null, so not a single broadcast may go
            // out, even with the loading scene requested.
            Assert.Equal(target == expected ? $"claimSceneController {target}" : null, events.LastOrDefault());
            Assert.Equal(expected, Assert.Single(world.Scenes.Loaded).Name);
            Assert.False(SceneManager.instance.isLoading || LoadingScene.Exists() || SceneTransitionPlayer.Exists);
            Assert.Empty(Passes);
        }
        Assert.False(SceneManager.usingLoadingScene);
        // Four switches leave exactly one error, the one for the unknown scene.
        Assert.Contains("nowhere", Assert.Single(Errors));
    }

    [Fact]
    public void Queued_loads_run_in_order_and_skip_unknown_and_cancelled_scenes()
    {
        foreach (var name in new[] { "B", "Loading", "nowhere", "T", "Loading" })
            SceneManager.LoadScene(name);
        // Runs before any frame, so both queued loads of this scene are dropped before they begin.
        SceneManager.UnloadLoadedScene("Loading");
        world.Run(1);
        SceneManager.UnloadLoadedScenes();
        world.Run(1);

        // The unknown scene does not hold up T behind it. A has no entry because it was not loaded
        // through the queue, and it stays.
        Assert.Equal(["sceneLoaded B", "sceneLoaded T", "sceneUnloaded B", "sceneUnloaded T"], events);
        Assert.Contains("nowhere", Assert.Single(Errors));
    }

    [Fact]
    public void Requests_during_a_switch_are_refused()
    {
        SceneManager.SwitchToScene("T");
        // No frame has passed since the switch was requested, yet the load is already refused. It
        // is not queued for later either, as the check after two seconds shows.
        SceneManager.LoadScene("B");
        world.Run(2);

        Assert.Equal("SceneManager at SceneAction Load : Current scene is still loading, can't load: B", Assert.Single(Errors));
        Assert.False(world.Scenes.IsLoaded("B"));
    }

    [Fact]
    public void A_scene_starts_once_even_if_its_predecessor_is_loaded_and_unloaded_again()
    {
        SceneManager.SwitchToScene("T");
        world.Run(2);
        // A was the scene before T. Its return and second unloading look like the end of a switch,
        // but must not start T again.
        SceneManager.LoadScene("A");
        world.Run(1);
        SceneManager.UnloadScene("A");
        world.Run(2);

        Assert.Single(events, "claimSceneController T");
    }

    [Fact]
    public void An_unknown_loading_scene_is_logged_and_the_next_switch_goes_without_it()
    {
        SceneManager.instance.loadingSceneName = "nowhere";
        SceneManager.StartUseLoadingScene();
        SceneManager.SwitchToScene("B");
        world.Run(2);
        // StartUseLoadingScene is not called again. The single error at the end shows that this
        // switch does not try the unknown loading scene a second time.
        SceneManager.SwitchToScene("T");
        world.Run(2);

        Assert.Equal("claimSceneController T", events.Last());
        Assert.Contains("nowhere", Assert.Single(Errors));
    }

    /// <summary>
    /// Builds a camera with two transitions: one whose curve falls from 1 to 0 for revealing, and
    /// one that rises from 0 to 1 for covering. The loading scene gets its own helper for covering,
    /// other scenes the common one set to Out. The returned object is separate and empty, ready for
    /// the caller's controller.
    /// </summary>
    static SceneObject BuildScene(bool isLoading = false)
    {
        var holder = new SceneObject("holder").Add<CameraHolder>();
        var camera = new SceneObject("camera", holder.Transform).Add<Camera>();
        BuildTransition(camera, AnimationCurve.Linear(1, 0)).Add<SceneTransitionHelper>();
        var covering = BuildTransition(camera, AnimationCurve.Linear(0, 1));
        if (isLoading)
            covering.Add<LoadingOutTransitionHelper>();
        else
            covering.Add<SceneTransitionHelper>().transitionType = TransitionType.Out;
        return new("scene");
    }

    static Transition BuildTransition(Camera camera, AnimationCurve curve)
    {
        var transition = new SceneObject("transition").Add<DissolveTransition>();
        // Half a second per transition is why the tests run the world for whole seconds after a
        // switch.
        transition.delay = .5f;
        transition.curve = curve;
        transition.curveNormalized = true;
        transition.cameraType = Vanta.CameraType.Target;
        // Ties the transition to its own scene's camera, since two scenes can be loaded at once
        // during a switch.
        transition.cameraTarget = camera;
        transition.emissionTexture = new Picture(1, 1);
        transition.useFromCameraForEmissionTexture = true;
        return transition;
    }
}
