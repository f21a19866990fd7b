namespace ZentrikFootball;

/// <summary>Marks an object that is only for pointer and keyboard users; it is hidden while a controller drives the screen.</summary>
public sealed class KeyboardButtonManager : Component
{
    public static void EnableAll() => SetAllActive(true);

    public static void DisableAll() => SetAllActive(false);

    protected override void OnFirstFrame()
    {
        if (ControllerManagerTitle.self is { usingController: true })
            SceneObject.SetActive(false);
    }

    static void SetAllActive(bool isActive)
    {
        foreach (var marker in World.Current.Scenes.FindAll<KeyboardButtonManager>(activeOnly: false))
            marker.SceneObject.SetActive(isActive);
    }
}
