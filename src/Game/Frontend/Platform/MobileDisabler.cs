namespace ZentrikFootball;

/// <summary>Exchanges parts of a scene for others that suit small touch screens.</summary>
public sealed class MobileDisabler : Component
{
    public List<SceneObject> objectsToDisable = [];
    public List<SceneObject> objectsToEnable = [];
    public List<SceneObject> objectsToEnableOnIOS = [];

    protected override void OnFirstFrame()
    {
        foreach (var item in objectsToDisable)
            item.SetActive(false);
        foreach (var item in objectsToEnable)
            item.SetActive(true);
        if (!System.OperatingSystem.IsIOS())
            return;
        foreach (var item in objectsToEnableOnIOS)
            item.SetActive(true);
    }
}
