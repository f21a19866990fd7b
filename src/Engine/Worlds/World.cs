namespace Engine;

/// <summary>
/// Everything that changes while the game runs: scenes, clocks, random numbers, log, singletons. A world belongs to the thread
/// that steps it, so several run side by side and know nothing of each other.
/// </summary>
public sealed class World : IDisposable
{
    [ThreadStatic] static World? current;

    readonly List<SceneObject> pendingDestroy = [];
    readonly Dictionary<Type, IWorldSystem> systemsByType = [];
    readonly List<IWorldSystem> systems = [];
    object?[] slots = new object?[64];
    int lastInstanceId;

    /// <summary>A new world is current on its thread until another takes its place.</summary>
    public World(WorldOptions? options = null)
    {
        Options = options ?? new();
        current = this;
        Random = new(Options.Seed);
        EffectsRandom = new(Options.Seed + 1);
        Scheduler = new(Clock);
        Scenes = new(this);
        Assets = new(Options.ContentFolder);
    }

    public static World Current => current ?? throw new InvalidOperationException("No world runs on this thread.");

    public WorldOptions Options { get; }
    public Clock Clock { get; } = new();
    public Log Log { get; } = new();
    public Scheduler Scheduler { get; }
    public SceneList Scenes { get; }
    public Assets Assets { get; }
    public InputDevices Devices { get; } = new();
    public Display Display { get; } = new();

    /// <summary>For everything that affects a result.</summary>
    public Rng Random { get; set; }

    /// <summary>For pictures, sounds and effects that change no result.</summary>
    public Rng EffectsRandom { get; }

    internal HookLists Hooks { get; } = new();
    internal DeferredActivation? Deferred { get; set; }

    /// <summary>Components that are being enabled or disabled right now.</summary>
    internal List<Component> Switching { get; } = [];

    /// <summary>Makes this world current on the calling thread.</summary>
    public void Enter() => current = this;

    public T System<T>() where T : class, IWorldSystem, new()
    {
        if (systemsByType.TryGetValue(typeof(T), out var known))
            return (T)known;
        var system = new T();
        systemsByType.Add(typeof(T), system);
        systems.Add(system);
        systems.Sort(static (a, b) => a.Order != b.Order ? a.Order - b.Order : string.CompareOrdinal(a.GetType().Name, b.GetType().Name));
        return system;
    }

    /// <summary>One logic frame of 1/60 s.</summary>
    public void Step()
    {
        current = this;
        Clock.Advance();
        Devices.Advance();
        Scenes.Advance();
        Hooks.RunFirstFrames();
        RunSystems(static (system, _) => system.BeginFrame());
        while (Clock.PhysicsAccumulator >= Clock.PhysicsStep)
            StepPhysics();
        Hooks.RunFirstFrames();
        Hooks.RunFrames();
        Scheduler.Advance(Phase.Frame);
        RunSystems(static (system, seconds) => system.Animate(seconds), Clock.Delta);
        Hooks.RunLateFrames();
        Scheduler.Advance(Phase.LateFrame);
        RunSystems(static (system, _) => system.EndFrame());
        DestroyPending();
    }

    /// <summary>Steps for the given number of unscaled seconds.</summary>
    public void Run(float realSeconds)
    {
        var frames = (int)MathF.Round(realSeconds * Clock.FramesPerSecond);
        for (var i = 0; i < frames; i++)
            Step();
    }

    public void Dispose()
    {
        current = this;
        Scheduler.StopAll();
        Scenes.Clear();
        RunSystems(static (system, _) => (system as IDisposable)?.Dispose()); // one that fails must not keep another from saving
        Log.Dispose();
        current = null;
    }

    internal int NextInstanceId() => ++lastInstanceId;

    internal ref object? Slot(int index)
    {
        if (index >= slots.Length)
            Array.Resize(ref slots, index * 2);
        return ref slots[index];
    }

    internal void DestroyLater(SceneObject sceneObject) => pendingDestroy.Add(sceneObject);

    void StepPhysics()
    {
        Clock.PhysicsAccumulator -= Clock.PhysicsStep;
        Hooks.RunPhysicsSteps();
        RunSystems(static (system, seconds) => system.PhysicsStep(seconds), Clock.PhysicsStep);
        Scheduler.Advance(Phase.PhysicsStep);
    }

    void RunSystems(Action<IWorldSystem, float> work, float seconds = 0)
    {
        for (var i = 0; i < systems.Count; i++)
        {
            var system = systems[i];
            try
            {
                work(system, seconds);
            }
            catch (Exception exception)
            {
                Log.Fault($"{system.GetType().Name} failed", exception);
            }
            while (systems[i] != system) // it has created others that sort before it
                i++;
        }
    }

    void DestroyPending()
    {
        for (var i = 0; i < pendingDestroy.Count; i++)
            pendingDestroy[i].DestroyNow();
        pendingDestroy.Clear();
    }
}
