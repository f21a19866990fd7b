namespace Vanta;

/// <summary>
/// Spawns and recycles objects in whichever pool holds them: first the game's own, then that of the
/// active scene. Objects come inactive.
/// </summary>
public sealed class PoolManager : SerializedSingletonBehaviour<PoolManager>
{
    /// <summary>After this many requests, a name that no pool knows goes to the project's pool.</summary>
    const int RequestsBeforeMoving = 3;

    static readonly FirstCopy<PoolManager> first = new();

    readonly Dictionary<string, int> unknownRequests = [];

    static PoolController Project => ProjectPoolManager.instance.poolController;

    static PoolController Scene => ScenePoolManager.currentScenePoolController;

    /// <summary>Null for a name that no pool serves.</summary>
    public static SceneObject? Spawn(string objectName) => ControllerFor(objectName).Spawn(objectName);

    public static SceneObject Spawn(SceneObject template) => ControllerFor(template.GetNameWithoutClone()).Spawn(template);

    /// <summary>Destroys what belongs to no pool.</summary>
    public static void Recycle(SceneObject recycled)
    {
        if (ControllersOf(recycled.GetNameWithoutClone()) is [var controller, ..])
            controller.Recycle(recycled);
        else
            recycled.DestroyNow();
    }

    /// <summary>Registers a callback with every pool that knows the object's name.</summary>
    public static void PoolableObjectSpawned(int objectId, IPoolableObject poolable, SceneObject spawned)
    {
        foreach (var controller in ControllersOf(spawned.GetNameWithoutClone()))
            controller.PoolableObjectSpawned(objectId, poolable);
    }

    public static void ActivatePoolable(SceneObject target) => Act(PoolableAction.Activate, target);

    public static void DeactivatePoolable(SceneObject target) => Act(PoolableAction.Deactivate, target);

    public static void RecyclePoolable(SceneObject target) => Act(PoolableAction.Recycle, target);

    protected override void OnCreated() => first.Claim(this);

    static PoolController ControllerFor(string name)
    {
        if (ControllersOf(name) is [var known, ..])
            return known;
        var unknownRequests = instance.unknownRequests;
        var requests = unknownRequests.GetValueOrDefault(name);
        if (requests >= RequestsBeforeMoving)
            return Project;
        unknownRequests[name] = requests + 1;
        return Scene;
    }

    static void Act(PoolableAction action, SceneObject target)
    {
        foreach (var controller in ControllersOf(target.GetNameWithoutClone()))
            controller.ActionOnPoolable(action, target);
    }

    static PoolController[] ControllersOf(string name) => [.. new[] { Project, Scene }.Where(controller => controller.ContainsGroup(name))];
}
