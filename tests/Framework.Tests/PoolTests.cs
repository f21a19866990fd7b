/*
 * Tests object pools: filling them at startup, spawning, recycling, and choosing between the pools
 * of a scene and those of the whole project. The constructor puts a PoolController and a
 * ProjectPoolManager on one object, so the static PoolManager calls and the controller field work
 * on the same pools. Filling goes on over several frames, so tests that depend on it run the world
 * after Initialize.
 */
namespace Vanta.Tests;

public sealed class PoolTests : IDisposable
{
    readonly World world = new();
    readonly SceneObject template = new("Ball");
    readonly PoolController controller;

    public PoolTests()
    {
        template.SetActive(false);
        controller = new SceneObject("pools").Add<PoolController>();
        // Leaves the start to each test, which can set startupTemplates first and then call
        // Initialize.
        controller.startupPoolMode = StartupPoolMode.CallManually;
        controller.Add<ProjectPoolManager>();
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Startup_groups_fill_and_then_report()
    {
        var ready = new List<string>();
        NotificationCenter<string>.AddListener(NotificationIDs.sceneSetup, ready.Add);
        controller.startupTemplates = [new(2, "", template), new(5, "Ball", new SceneObject("Other")), new(1, "gone", null)];
        controller.Initialize();

        world.Run(1);

        Assert.Equal(ObjectPoolStatus.Loaded, controller.currentPoolStatus);
        Assert.Single(ready);
        // Only the first entry leaves copies. The second, which would put Other into group Ball,
        // makes none, and the null template does not keep the status from reaching Loaded. The
        // copies are inactive like their template, so the search must include inactive objects.
        Assert.Equal(2, world.Scenes.FindAll<Transform>(activeOnly: false).Count(place => place.Name == "Ball(Clone)"));
        Assert.DoesNotContain(world.Scenes.FindAll<Transform>(activeOnly: false), place => place.Name == "Other(Clone)");
    }

    [Fact]
    public void Nobody_gets_an_object_twice()
    {
        var first = controller.Spawn(template);
        Assert.False(first.IsActive);
        controller.Recycle(first);
        // If the second return were stored as well, the two spawns below would hand out the same
        // object twice.
        controller.Recycle(first);
        Assert.Same(controller.PoolForObject(first).Transform, first.Transform.Parent);

        Assert.Same(first, controller.Spawn(template));
        var second = controller.Spawn(template);
        Assert.NotSame(first, second);

        controller.RecycleAll();
        // Both objects were still out when RecycleAll ran. Comparing as a set leaves open which
        // one comes back first.
        Assert.Equal(new HashSet<SceneObject> { first, second }, [controller.Spawn(template), controller.Spawn(template)]);
    }

    [Fact]
    public void What_comes_back_while_a_pool_fills_is_not_lost()
    {
        var early = controller.Spawn(template);
        controller.startupTemplates = [new(2, "", template)];
        controller.Initialize();
        // Comes right after Initialize, before a frame has run, so the pool has not finished
        // filling.
        controller.Recycle(early);
        world.Run(1);
        Assert.Same(early, controller.Spawn(template));
        Assert.NotNull(controller.Spawn("Ball"));
    }

    [Fact]
    public void A_name_that_no_pool_knows_moves_to_the_whole_game()
    {
        for (var i = 0; i < 3; i++)
            Assert.Null(PoolManager.Spawn("Flag"));
        // Asking by name alone creates no group. Spawning from a template does, and it lands in
        // the project's pools because no scene pools exist here.
        Assert.False(controller.ContainsGroup("Flag"));
        var flag = new SceneObject("Flag");
        Assert.NotNull(PoolManager.Spawn(flag));
        Assert.True(controller.ContainsGroup("Flag"));
    }

    [Fact]
    public void Each_scene_has_its_own_pools_and_a_new_visit_new_ones()
    {
        // The scene is given as a builder that runs on each load, so a second visit gets new
        // objects.
        world.Scenes.Define("Field", () => new SceneObject("pools").Add<ScenePoolManager>());
        world.Scenes.Load("Field");
        var first = ScenePoolManager.InstanceOfScene("Field");
        Assert.Equal("pools", first.Name);
        world.Scenes.Load("Field");
        var second = ScenePoolManager.InstanceOfScene("Field");
        // second is tested by itself first, because a missing one would also differ from first.
        Assert.True(second && second != first);
    }

    [Fact]
    public void A_scene_hears_once_that_its_pools_are_ready()
    {
        var ready = new List<string>();
        NotificationCenter<string>.AddListener(NotificationIDs.sceneSetup, ready.Add);
        ScenePoolManager.CreateStartupPools();
        // No frame has run, so the notification must arrive within the call, even with no scene
        // pools to fill.
        Assert.Single(ready);
    }
}
