namespace Vanta;

/// <summary>A service of which every scene has one. It registers itself when it is created.</summary>
/// <typeparam name="T">The class itself.</typeparam>
public abstract class SceneSingletonBehaviour<T> : Component, ISceneSingleton where T : SceneSingletonBehaviour<T>
{
    static readonly SceneSingletons<T> singletons = new();

    string? ownScene;

    /// <summary>By scene name.</summary>
    public static Dictionary<string, T> instances => singletons.All;

    /// <summary>The scene that the component began in, even when it has moved since.</summary>
    public string sceneName => ownScene ??= SceneObject.Scene.Name;

    /// <summary>The component of a scene. When there is none, a new one for the active scene.</summary>
    public static T InstanceOfScene(string sceneName) => singletons.OfScene(sceneName);

    void ISingleton.Initialize() => OnInstanceInit();

    void ISceneSingleton.Register() => InstanciateIfNeeded();

    /// <summary>Registers this component unless its scene has one.</summary>
    protected void InstanciateIfNeeded() => singletons.Register((T)this, sceneName, nameof(InstanciateIfNeeded));

    /// <summary>Also logs when the scene already has one.</summary>
    protected void InstanceInit()
    {
        if (!singletons.Register((T)this, sceneName, nameof(InstanceInit)))
            DebugManager.Warn("SceneSingleton Warnings", $"{sceneName}: {GetType().Name}: for scene {sceneName} already exists");
    }

    /// <summary>Unregisters this component, if it is the registered one.</summary>
    protected void InstanceDeinit()
    {
        if (singletons.Unregister((T)this, sceneName))
            OnInstanceDeinit();
        else
            DebugManager.Warn("SceneSingleton Warnings",
                $"{GetType().Name} at InstanceDeinit: Cannont remove instance for scene {sceneName} because it does not  exists");
    }

    protected virtual void OnInstanceInit() { }

    protected virtual void OnInstanceDeinit() { }
}
