namespace Vanta;

/// <summary>The pools of one scene.</summary>
public sealed class ScenePoolManager : SerializedSceneSingletonBehaviour<ScenePoolManager>, IPoolManager
{
    PoolController? controller;

    public PoolController poolController => controller ? controller : controller = Get<PoolController>() ?? Add<PoolController>();

    /// <summary>Of the active scene; made when it has none.</summary>
    public static PoolController currentScenePoolController => InstanceOfScene(SceneManager.activeSceneName).poolController;

    public static void Recycle(SceneObject recycled) => currentScenePoolController.Recycle(recycled);

    /// <summary>Fills the startup groups of the active scene, or reports at once that they are filled.</summary>
    public static void CreateStartupPools() => currentScenePoolController.Initialize();

    public void OnPoolFinishedSetup()
    {
        DebugManager.Trace("IPoolManager Overrides", this);
        NotificationCenter<string>.Broadcast(NotificationIDs.sceneSetup, sceneName);
    }

    protected override void OnInstanceInit() => poolController.InitializeAt(StartupPoolMode.Init);

    protected override void OnCreated()
    {
        // Registered first: pools that are ready at once report when the scene asks for them, not before as well.
        InstanciateIfNeeded();
        poolController.manager = this;
        poolController.InitializeAt(StartupPoolMode.Created);
    }

    protected override void OnFirstFrame() => poolController.InitializeAt(StartupPoolMode.FirstFrame);
}
