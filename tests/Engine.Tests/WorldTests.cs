using System.Collections;

namespace Engine.Tests;

public sealed class WorldTests : IDisposable
{
    readonly World world = new();
    readonly List<string> calls = [];

    public void Dispose() => world.Dispose();

    sealed class HookRecorder : Component
    {
        public List<string>? Calls;
        public HookRecorder? Friend;
        public Action? Clicked;
        public SceneObject[] Parts = [];

        public Action<string>? Hook;
        public Dictionary<string, int> Notes = [];

        void Record(string hook)
        {
            Calls?.Add($"{Name} {hook}");
            Hook?.Invoke(hook);
        }

        public void Click() => Record("clicked");
        protected internal override void OnCreated() => Record("created");
        protected internal override void OnEnabled() => Record("enabled");
        protected internal override void OnFirstFrame() => Record("first frame");
        protected internal override void OnDisabled() => Record("disabled");
        protected internal override void OnDestroyed() => Record("destroyed");
    }

    sealed class Breaker : Component
    {
        public int Frames;

        protected internal override void OnFrame()
        {
            Frames++;
            throw new InvalidOperationException("on purpose");
        }
    }

    class OrderProbe(SystemOrder order) : IWorldSystem
    {
        public List<SystemOrder> Calls = [];

        public SystemOrder Order => order;

        public void EndFrame() => Calls.Add(order);
    }

    sealed class EarlyProbe() : OrderProbe(SystemOrder.Animation);

    sealed class LateProbe() : OrderProbe(SystemOrder.Physics);

    [Fact]
    public void Systems_run_in_their_order_whichever_was_used_first()
    {
        var calls = world.System<LateProbe>().Calls;
        world.System<EarlyProbe>().Calls = calls;

        world.Step();

        Assert.Equal([SystemOrder.Animation, SystemOrder.Physics], calls);
    }

    HookRecorder MakeRecorder(string name, bool active = true)
    {
        var owner = new SceneObject(name);
        owner.SetActive(active);
        var recorder = new HookRecorder { Calls = calls };
        owner.Attach(recorder);
        return recorder;
    }

    [Fact]
    public void A_scene_is_built_whole_before_its_hooks_run()
    {
        world.Scenes.Define("Field", () =>
        {
            MakeRecorder("a");
            MakeRecorder("b");
            MakeRecorder("c", active: false);
        });

        Assert.True(world.Scenes.Load("Field"));
        world.Step();
        world.Scenes.FindAll<HookRecorder>(activeOnly: false)[2].SceneObject.SetActive(true);
        world.Scenes.Define("Next", () => { });
        world.Scenes.Load("Next");

        Assert.Equal([
            "a created", "b created", "a enabled", "b enabled", "a first frame", "b first frame",
            "c created", "c enabled",
            "c disabled", "c destroyed", "b disabled", "b destroyed", "a disabled", "a destroyed"], calls);
    }

    [Fact]
    public void Scenes_come_in_the_order_in_which_they_were_asked_for()
    {
        world.Scenes.Define("Field", () => MakeRecorder("field"));
        world.Scenes.Define("Stadium", () => MakeRecorder("stadium"));
        world.Scenes.LoadInSteps("Field");
        world.Scenes.LoadInSteps("Stadium", SceneMode.Additive);
        world.Run(.1f);

        Assert.Equal(["Field", "Stadium"], world.Scenes.Loaded.Select(scene => scene.Name));
    }

    [Fact]
    public void Hooks_may_destroy_what_they_like()
    {
        var parent = new SceneObject("parent").Add<HookRecorder>();
        var parts = Enumerable.Range(0, 4).Select(i => new SceneObject($"{i}", parent.Transform).Add<HookRecorder>()).ToArray();
        var second = parts[1].Add<HookRecorder>();
        foreach (var recorder in parts.Append(second).Append(parent))
            recorder.Calls = calls;
        parts[1].Hook = _ => parts[1].DestroyNow();
        parts[3].Hook = _ =>
        {
            parts[0].SceneObject.DestroyNow();
            parent.SceneObject.DestroyNow();
        };
        parent.SceneObject.SetActive(false);

        Assert.Equal(["parent disabled", "0 disabled", "1 disabled", "1 destroyed", "1 disabled", "2 disabled", "3 disabled"], calls[..7]);
        Assert.Equal(["0 destroyed", "1 destroyed", "2 destroyed", "3 destroyed", "parent destroyed"], calls[7..].Order());
        Assert.Empty(world.Scenes.FindAll<HookRecorder>(activeOnly: false));
    }

    [Fact]
    public void A_reference_to_a_destroyed_object_reads_as_none()
    {
        var keeper = new SceneObject("keeper").Add<HookRecorder>();
        var friend = keeper.Friend = new SceneObject("friend").Add<HookRecorder>();

        friend.SceneObject.Destroy();
        Assert.True(keeper.Friend);
        world.Step();

        Assert.True(keeper.Friend == null);
        Assert.False(keeper.Friend);
        Assert.Null(world.Scenes.FindObject("friend"));
        Assert.Equal([keeper], world.Scenes.FindAll<HookRecorder>());
    }

    [Fact]
    public void A_copy_refers_to_its_own_parts()
    {
        var template = new SceneObject("line").Add<HookRecorder>();
        var child = new SceneObject("part", template.Transform).Add<HookRecorder>();
        template.Friend = child;
        template.Clicked = child.Click;
        template.Clicked += () => calls.Add($"{child.Transform.Parent!.SceneObject.Name} heard");
        template.Parts = [child.SceneObject];

        HookRecorder copy = null!;
        world.Scenes.Define("Field", () => copy = template.SceneObject.Copy(new SceneObject("list").Transform).Get<HookRecorder>()!);
        world.Scenes.Load("Field", SceneMode.Additive);
        copy.Notes.Add("own", 1);
        copy.Friend!.Calls = calls;
        copy.Clicked!();

        Assert.Equal("line(Clone)", copy.Name);
        Assert.True(copy.IsActiveAndEnabled);
        Assert.Empty(template.Notes);
        Assert.True(copy.Friend != child && copy.Friend.Transform.Parent == copy.Transform);
        Assert.Same(copy.Friend.SceneObject, copy.Parts[0]);
        Assert.Equal(["part clicked", "line(Clone) heard"], calls);
    }

    [Fact]
    public void A_failing_hook_is_logged_and_the_game_goes_on()
    {
        var breaker = new SceneObject("bad").Add<Breaker>();
        breaker.StartRoutine(WaitForNothing());
        world.Run(1);

        Assert.Equal(60, breaker.Frames);
        Assert.InRange(world.Log.Lines.Count, 2, 20);
        Assert.Contains(world.Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains("Breaker on \"bad\""));
        Assert.False(world.Scenes.Load("nowhere"));
        Assert.Null(world.Assets.LoadBundle("nothing"));

        static IEnumerator WaitForNothing()
        {
            yield return Wait.Until(static () => throw new InvalidOperationException("on purpose"));
        }
    }

    [Fact]
    public void Routines_wait_in_their_own_time()
    {
        world.Clock.TimeScale = .5f;
        var host = new SceneObject("host").Add<HookRecorder>();
        var routine = host.StartRoutine(Steps());
        Assert.Equal("started", calls[^1]);

        world.Run(.99f);
        Assert.Equal("started", calls[^1]);
        world.Run(.02f);
        Assert.Equal("game time", calls[^1]);
        world.Clock.TimeScale = 0;
        world.Run(.51f);
        Assert.Equal("real time", calls[^1]);

        host.Enabled = false;
        world.Run(1);
        Assert.Equal("real time", calls[^1]);
        Assert.False(routine.IsRunning);

        IEnumerator Steps()
        {
            calls.Add("started");
            yield return Wait.Seconds(.5f);
            calls.Add("game time");
            yield return Inner();
            yield return Wait.RealSeconds(.5f);
            calls.Add("never");
        }

        IEnumerator Inner()
        {
            yield return Wait.RealSeconds(.5f);
            calls.Add("real time");
        }
    }

    [Fact]
    public void A_routine_lets_a_frame_be_drawn_before_it_goes_on()
    {
        List<long> frames = [];
        var host = new SceneObject("host").Add<HookRecorder>();
        host.Hook = _ => world.Scheduler.Run(Steps());
        world.Run(.1f);
        Assert.Equal([1, 2, 2, 3], frames);

        IEnumerator Steps()
        {
            frames.Add(world.Clock.Frame); // in the first frame of its host
            yield return null;
            frames.Add(world.Clock.Frame);
            yield return Phase.LateFrame;
            frames.Add(world.Clock.Frame);
            yield return null;
            frames.Add(world.Clock.Frame);
        }
    }

    sealed class EarlyStarter : Component
    {
        public int Frames;

        protected internal override void OnCreated() => StartRoutine(Count());

        IEnumerator Count()
        {
            for (; ; Frames++)
                yield return null;
        }
    }

    [Fact]
    public void A_routine_may_begin_when_its_component_is_created()
    {
        var starter = new SceneObject("early").Add<EarlyStarter>();
        world.Step();
        starter.SceneObject.SetActive(false);
        world.Step();

        Assert.Equal(1, starter.Frames);
        Assert.DoesNotContain(world.Log.Lines, line => line.Level == LogLevel.Error);
    }

    [Fact]
    public void Physics_steps_follow_game_time()
    {
        world.Clock.TimeScale = .65f;
        var steps = 0;
        world.Scheduler.Run(Count(), Phase.PhysicsStep);
        world.Run(10);

        Assert.InRange(steps, 325, 326);

        IEnumerator Count()
        {
            while (true)
            {
                steps++;
                yield return null;
            }
        }
    }

    [Theory]
    [InlineData(3, 7, 3, 6)]
    [InlineData(7, 3, 4, 7)]
    [InlineData(5, 5, 5, 5)]
    [InlineData(int.MinValue, int.MaxValue, int.MinValue, int.MaxValue - 1)]
    public void Draws_keep_their_bounds_in_both_directions(int from, int to, int least, int most)
    {
        var draws = Enumerable.Range(0, 500).Select(_ => world.Random.Int(from, to)).ToArray();
        Assert.All(draws, draw => Assert.InRange(draw, least, most));
        if (most - least is > 0 and < 10)
            Assert.Equal(most - least + 1, draws.Distinct().Count());
    }

    [Theory]
    [InlineData(0, 90, 0)]
    [InlineData(20, 300, 340)]
    [InlineData(350, 180, 10)]
    [InlineData(90, 45, 0)]
    public void Angles_survive_the_way_through_a_rotation(float x, float y, float z)
    {
        var back = Angles.ToEuler(Angles.ToRotation(x, y, z));
        Assert.Equal(0, Angles.Delta(x, back.X), .1f);
        Assert.Equal(0, Angles.Delta(y, back.Y), .1f);
        Assert.Equal(0, Angles.Delta(z, back.Z), .1f);
    }

    [Fact]
    public void A_child_keeps_its_place_in_the_world_when_it_changes_parents()
    {
        var parent = new SceneObject("parent").Transform;
        parent.Place(new(3, 0, 5), Angles.ToRotation(0, 90, 0));
        parent.LocalScale = new(.5f);
        Assert.True((parent.Forward - Vector3.UnitX).Length() < 1e-5f);

        var child = new SceneObject("child").Transform;
        child.Position = new(1, 2, 3);
        child.SetParent(parent);
        Assert.True((child.Position - new Vector3(1, 2, 3)).Length() < 1e-5f);
        parent.Position += Vector3.UnitY;
        Assert.True((child.Position - new Vector3(1, 3, 3)).Length() < 1e-5f);
    }

    sealed class Wanderer : Component
    {
        protected internal override void OnFrame()
        {
            Transform.Position += new Vector3(World.Current.Random.Float(-1, 1), 0, World.Current.Random.Int(-3, 4));
            if (World.Current.Random.Chance(1))
                SceneObject.Copy();
        }
    }

    [Fact]
    public void Worlds_with_one_seed_run_alike_side_by_side()
    {
        var ends = new string[8];
        var threads = ends.Select((_, i) => new Thread(() =>
        {
            using var own = new World(new() { Seed = 7 });
            new SceneObject("wanderer").Add<Wanderer>();
            own.Run(5);
            ends[i] = string.Join(' ', own.Scenes.FindAll<Wanderer>().Select(wanderer => wanderer.Transform.Position));
        })).ToList();
        threads.ForEach(thread => thread.Start());
        threads.ForEach(thread => thread.Join());

        Assert.Single(ends.Distinct());
        Assert.Contains("<", ends[0]);
        Assert.Same(world, World.Current);
    }

    sealed class Phoenix : Component
    {
        protected internal override void OnDestroyed() => new SceneObject("next").Add<Phoenix>();
    }

    [Fact]
    public void A_world_ends_though_its_managers_bring_each_other_back()
    {
        var ending = new Thread(() =>
        {
            using var own = new World();
            new SceneObject("first").Add<Phoenix>();
        });
        ending.IsBackground = true;
        ending.Start();

        Assert.True(ending.Join(TimeSpan.FromSeconds(10)));
    }
}
