namespace Vanta.Tests;

public sealed class SingletonTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    sealed class Referee : SingletonBehaviour<Referee>
    {
        public int Starts;

        protected override void OnInstanceInit()
        {
            Assert.Same(this, instance);
            Starts++;
        }
    }

    sealed class Service : Component;

    sealed class Guest : SingletonBehaviour<Guest, Service>;

    [Fact]
    public void One_copy_stays_and_a_new_one_follows_it()
    {
        var kept = new SceneObject("first").Add<Referee>();
        var other = new SceneObject("second").Add<Referee>();
        Assert.False(Referee.Exists());

        Assert.Same(kept, Referee.instance);
        Assert.Same(kept, Referee.instance);
        Assert.Equal(1, kept.Starts);
        Assert.True(other.SceneObject == null);
        Assert.Single(world.Log.Lines, line => line.Level == LogLevel.Warning && line.Text.Contains("Multiple instances of singleton"));

        kept.SceneObject.DestroyNow();
        Assert.False(Referee.Exists());
        var next = Referee.instance;
        Assert.Equal(("Referee", 1), (next.Name, next.Starts));
    }

    [Fact]
    public void A_manager_with_a_host_goes_where_the_host_is()
    {
        Assert.False(Guest.instance);
        Assert.Contains(world.Log.Lines, line => line.Text == "Could not find object with required component Service");

        var host = new SceneObject("host").Add<Service>();
        Assert.Same(host.SceneObject, Guest.instance.SceneObject);
    }

    [Fact]
    public void Each_world_has_its_own()
    {
        var here = Referee.instance;
        using (var other = new World())
            Assert.NotSame(here, Referee.instance);
        world.Enter();
        Assert.Same(here, Referee.instance);
    }

    [Fact]
    public void Categories_keep_tracing_out_of_the_log()
    {
        Assert.True(DebugManager.StateForKey("Singleton Errors"));
        Assert.False(DebugManager.StateForKey("PoolController Co-Routines"));
        Assert.True(DebugManager.StateForKey("new one"));
        DebugManager.SetDefaultState(false);
        Assert.False(DebugManager.StateForKey("newer one"));
        Assert.True(DebugManager.StateForKey("new one"));
        DebugManager.instance.debugPrefences = DebugPrefences.All;
        Assert.True(DebugManager.StateForKey("Singleton Messages"));
    }
}
