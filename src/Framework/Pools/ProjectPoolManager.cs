/*
 * Drives one PoolController through its start-up: the lifecycle hooks pass their own
 * StartupPoolMode to InitializeAt, and CreateStartupPools asks directly. OnPoolFinishedSetup then
 * broadcasts sceneSetup under the active scene's name.
 */
namespace Vanta;

/// <summary>The pools of the whole game.</summary>
public sealed class ProjectPoolManager : SingletonBehaviour<ProjectPoolManager>, IPoolManager
{
    PoolController? controller;

    public PoolController poolController => controller ? controller : controller = Get<PoolController>() ?? Add<PoolController>();

    /// <summary>Fills the startup groups, or reports at once that they are filled.</summary>
    public static void CreateStartupPools() => instance.poolController.Initialize();

    public void OnPoolFinishedSetup()
    {
        DebugManager.Trace("IPoolManager Overrides", this);
        NotificationCenter<string>.Broadcast(NotificationIDs.sceneSetup, SceneManager.activeSceneName);
    }

    protected override void OnInstanceInit() => poolController.InitializeAt(StartupPoolMode.Init);

    protected override void OnCreated()
    {
        // Set before InitializeAt, so that the controller has its manager even if filling ends at
        // once.
        poolController.manager = this;
        poolController.InitializeAt(StartupPoolMode.Created);
    }

    protected override void OnFirstFrame() => poolController.InitializeAt(StartupPoolMode.FirstFrame);
}
