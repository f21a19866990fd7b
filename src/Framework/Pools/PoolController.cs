using System.Collections;

namespace Vanta;

/// <summary>The pools of one manager: finds or makes the pool for a name, and fills the startup groups one after another.</summary>
public sealed class PoolController : SerializedCachedComponent
{
    readonly Dictionary<string, ObjectPool> objectPools = [];
    readonly Dictionary<string, string> keyPoolMap = [];
    readonly Dictionary<int, IPoolableObject> spawnedInterfaces = [];
    bool initialized;

    /// <summary>Its manager may ask before the scene's components are enabled.</summary>
    bool startsWhenEnabled;

    public IPoolManager? manager { get; set; }
    public StartupPoolMode startupPoolMode { get; set; }
    public PoolTemplate[] startupTemplates { get; set; } = [];
    public ObjectPoolStatus currentPoolStatus { get; private set; }

    /// <summary>Fills the startup groups if this is the moment for it and it was not done before.</summary>
    internal void InitializeAt(StartupPoolMode moment)
    {
        if (!initialized && startupPoolMode == moment)
            Initialize();
    }

    /// <summary>Fills the startup groups; once they are, it only notifies the manager again.</summary>
    public void Initialize()
    {
        DebugManager.Trace("PoolController Methods", this);
        initialized = true;
        if (IsActiveAndEnabled)
            StartRoutine(CreateStartupPoolsRoutine());
        else
            startsWhenEnabled = true;
    }

    /// <summary>Made on first use.</summary>
    public ObjectPool PoolForGroup(string group)
    {
        DebugManager.Trace("PoolController Methods", this);
        if (objectPools.TryGetValue(group, out var known))
            return known;
        Log.Info($"Creating group {group}");
        return objectPools[group] = ObjectPool.Generate(group, this);
    }

    public ObjectPool PoolForObject(SceneObject pooled) => PoolForGroup(GroupOf(pooled.GetNameWithoutClone()));

    public bool ContainsGroup(string objectName) => objectPools.ContainsKey(GroupOf(objectName));

    /// <summary>The last group wins.</summary>
    public void MapKeyToGroup(string key, string group)
    {
        if (keyPoolMap.ContainsKey(key))
            DebugManager.Warn(
                "PoolController Methods", $"{nameof(PoolController)} at {nameof(MapKeyToGroup)} Pool already made for key: {key}");
        keyPoolMap[key] = group;
    }

    public SceneObject Spawn(SceneObject template) => PoolForObject(template).Spawn(template);

    /// <summary>Null for a name that no group serves.</summary>
    public SceneObject? Spawn(string objectName)
    {
        if (keyPoolMap.TryGetValue(objectName, out var group))
            return PoolForGroup(group).Spawn(objectName, group);
        DebugManager.Warn("PoolController Warnings", $"{nameof(PoolController)} at {nameof(Spawn)} No group found: {objectName}");
        return null;
    }

    public void Recycle(SceneObject recycled) => PoolForObject(recycled).Recycle(recycled);

    public void RecycleAll()
    {
        foreach (var pool in objectPools.Values)
            pool.RecycleAllObjects();
    }

    /// <summary>The first callback under an id stays.</summary>
    public void PoolableObjectSpawned(int objectId, IPoolableObject poolable)
    {
        if (!spawnedInterfaces.TryAdd(objectId, poolable))
            Log.Info("IPoolableObject is already spawned");
    }

    /// <summary>Null when no callback was registered for it.</summary>
    public IPoolableObject? PoolableObjectForObject(SceneObject target) => spawnedInterfaces.GetValueOrDefault(target.InstanceId);

    /// <summary>Tells the object's registered callback what happens to it.</summary>
    public void ActionOnPoolable(PoolableAction action, SceneObject target)
    {
        var name = target.GetNameWithoutClone();
        DebugManager.Trace("PoolController Methods", this, $"{action}: {name}");
        if (PoolableObjectForObject(target) is not { } poolable)
        {
            // Most objects want no callback, so this is no warning.
            DebugManager.Trace("PoolController Methods", this, "Poolable Interface was not found for id");
            return;
        }
        Log.Info($"{nameof(PoolController)} {action}Poolable: {name}");
        switch (action)
        {
            case PoolableAction.Recycle: poolable.OnPoolableRecycle(); break;
            case PoolableAction.Activate: poolable.OnPoolableActivate(); break;
            case PoolableAction.Deactivate: poolable.OnPoolableDeactivate(); break;
        }
    }

    protected override void OnEnabled()
    {
        if (startsWhenEnabled)
            StartRoutine(CreateStartupPoolsRoutine());
        startsWhenEnabled = false;
    }

    IEnumerator CreateStartupPoolsRoutine()
    {
        if (currentPoolStatus == ObjectPoolStatus.NotLoaded)
        {
            currentPoolStatus = ObjectPoolStatus.Loading;
            foreach (var template in startupTemplates)
            {
                var pool = PoolForGroup(template.Key);
                pool.ApplyPoolTemplate(template);
                while (pool.IsFilling)
                    yield return null;
            }
            currentPoolStatus = ObjectPoolStatus.Loaded;
        }
        manager?.OnPoolFinishedSetup();
    }

    string GroupOf(string objectName) => keyPoolMap.GetValueOrDefault(objectName, objectName);
}
