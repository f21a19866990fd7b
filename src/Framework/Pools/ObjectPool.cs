using System.Collections;

namespace Vanta;

/// <summary>
/// Ready-made copies of a template. Objects are keyed by their template's name; each is either spawned or pooled.
/// </summary>
public sealed class ObjectPool : SerializedCachedComponent
{
    readonly Dictionary<string, List<SceneObject>> spawnedObjects = [];
    readonly Dictionary<string, List<SceneObject>> pooledObjects = [];
    readonly HashSet<string> poolableNames = [];
    readonly Dictionary<string, SceneObject> groupTemplateMap = [];
    Quaternion rotation;
    Routine? loadPoolWithObjectsRoutine;

    public string group { get; private set; } = "";

    public PoolController poolController { get; private set; } = null!;

    internal bool IsFilling => loadPoolWithObjectsRoutine is { IsRunning: true };

    /// <summary>An empty pool on an object of its own.</summary>
    public static ObjectPool Generate(string group, PoolController controller)
    {
        var pool = new SceneObject(group, controller.Transform).Add<ObjectPool>();
        pool.group = group;
        pool.poolController = controller;
        return pool;
    }

    /// <summary>Begins to fill the pool. A group takes one template; a second one is ignored.</summary>
    public void ApplyPoolTemplate(PoolTemplate poolTemplate)
    {
        if (!poolTemplate.objectTemplate)
        {
            DebugManager.Warn(
                "ObjectPool Warnings", $"{nameof(ObjectPool)} at {nameof(ApplyPoolTemplate)}:  Cant load blueprints for pool");
            return;
        }
        if (!groupTemplateMap.TryAdd(poolTemplate.Key, poolTemplate.objectTemplate))
        {
            DebugManager.Warn("ObjectPool Warnings",
                $"Pool group {poolTemplate.Key} has a template already; {poolTemplate.objectTemplate.Name} is not pooled.");
            return;
        }
        poolController.MapKeyToGroup(poolTemplate.objectTemplate.Name, group);
        loadPoolWithObjectsRoutine = StartRoutine(LoadPoolWithObjects(poolTemplate.objectTemplate, poolTemplate.size));
    }

    /// <summary>Makes a copy every three frames, to spread the cost.</summary>
    public IEnumerator LoadPoolWithObjects(SceneObject template, int initialPoolSize)
    {
        var name = template.GetNameWithoutClone();
        var ready = ListOf(pooledObjects, name);
        poolableNames.Add(name);
        var wasActive = template.ActiveSelf;
        while (ready.Count < initialPoolSize)
        {
            template.SetActive(false);
            var copy = template.Copy(Transform);
            copy.Transform.LocalPosition = Vector3.Zero;
            copy.Transform.LocalRotation = rotation;
            yield return Wait.Frames(3);
            ready.Add(copy);
        }
        template.SetActive(wasActive);
    }

    /// <summary>An inactive copy: one that waits, else a new one.</summary>
    public SceneObject Spawn(SceneObject template)
    {
        var name = template.GetNameWithoutClone();
        DebugManager.Trace("ObjectPool Methods", this, name);
        var spawned = TakeFirst(ListOf(pooledObjects, name));
        if (spawned is null)
        {
            spawned = template.Copy();
            spawned.Get<IPoolableObject>()?.OnPoolableSpawned();
        }
        spawned.SetActive(false);
        ListOf(spawnedObjects, spawned.GetNameWithoutClone()).Add(spawned);
        NotificationCenter<int>.Broadcast(NotificationIDs.objectSpawned, spawned.InstanceId);
        return spawned;
    }

    /// <summary>Null while the pool fills, and when the group has no template or never pooled that name.</summary>
    public SceneObject? Spawn(string objectName, string groupKey) =>
        !IsFilling && pooledObjects.ContainsKey(objectName) && groupTemplateMap.TryGetValue(groupKey, out var template)
        ? Spawn(template)
        : null;

    /// <summary>Takes an object back; one that never came from here is destroyed.</summary>
    public void Recycle(SceneObject recycled)
    {
        DebugManager.Trace("ObjectPool Methods", this, recycled.Name);
        var name = recycled.GetNameWithoutClone();
        if (!poolableNames.Contains(name) && !spawnedObjects.ContainsKey(name))
        {
            recycled.DestroyNow();
            return;
        }
        ListOf(spawnedObjects, name).Remove(recycled);
        poolableNames.Add(name);
        if (ListOf(pooledObjects, name) is var ready && !ready.Contains(recycled))
            ready.Add(recycled);
        recycled.Transform.SetParent(Transform);
        recycled.SetActive(false);
        poolController.ActionOnPoolable(PoolableAction.Recycle, recycled);
    }

    /// <summary>Takes everything back that is out. What this pool never held ready is destroyed.</summary>
    public void RecycleAllObjects()
    {
        DebugManager.Trace("ObjectPool Methods", this);
        foreach (var (name, spawned) in spawnedObjects.ToArray())
        {
            foreach (var one in spawned.Where(static one => one).ToArray())
            {
                if (poolableNames.Contains(name))
                    Recycle(one);
                else
                    one.DestroyNow();
            }
            spawned.Clear();
        }
    }

    protected override void OnCreated() => rotation = Transform.Rotation;

    static List<SceneObject> ListOf(Dictionary<string, List<SceneObject>> lists, string name) =>
        lists.TryGetValue(name, out var known) ? known : lists[name] = [];

    static SceneObject? TakeFirst(List<SceneObject> ready)
    {
        while (ready.Count > 0)
        {
            var first = ready[0];
            ready.RemoveAt(0);
            if (!first)
                continue;
            first.Transform.SetParent(null, keepWorld: false);
            return first;
        }
        return null;
    }
}
