namespace ZentrikFootball;

/// <summary>Stops the match for as long as its object is active.</summary>
public sealed class PauseController : Component
{
    protected override void OnEnabled()
    {
        MobileControllerManager.instance.EnableTouches(false);
        GUIManager.StopTime();
    }

    protected override void OnDisabled()
    {
        if (PersistentData.Exists())
            GUIManager.ResumeTime();
        if (MobileControllerManager.Exists())
            MobileControllerManager.instance.EnableTouches(true);
    }
}
