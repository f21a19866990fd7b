namespace ZentrikFootball;

/// <summary>Leaves what a finger can't do out of a list of controls while a touch screen is in use.</summary>
public sealed class TouchFilter : Component
{
    readonly List<SceneObject> notByTouch = [];

    public void HideByTouch(SceneObject entry) => notByTouch.Add(entry);

    protected override void OnLateFrame()
    {
        foreach (var entry in notByTouch)
            entry.SetActive(!DeviceHint.ShowsTouch);
    }
}
