namespace ZentrikFootball;

/// <summary>Exchanges parts of a scene for others that suit small touch screens.</summary>
public sealed class MobileDisabler : Component
{
    public List<SceneObject> objectsToDisable = [];
    public List<SceneObject> objectsToEnable = [];

    protected override void OnFirstFrame()
    {
        foreach (var item in objectsToDisable)
            item.SetActive(false);
        foreach (var item in objectsToEnable)
            item.SetActive(true);
    }
}
