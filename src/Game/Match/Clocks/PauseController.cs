namespace ZentrikFootball;

/// <summary>Stops the match for as long as its object is active.</summary>
public sealed class PauseController : Component
{
    protected override void OnEnabled()
    {
        MobileControllerManager.instance.EnableTouches(false);
        SceneObject.World.Clock.TimeScale = 0;
    }

    protected override void OnDisabled()
    {
        if (PersistentData.Exists())
            SceneObject.World.Clock.TimeScale = PersistentData.globalTimeScale;
        if (MobileControllerManager.Exists())
            MobileControllerManager.instance.EnableTouches(true);
    }
}
