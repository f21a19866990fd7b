namespace ZentrikFootball;

/// <summary>A group of set-up options with a window of its own. Showing one hides the others.</summary>
public abstract class GameSetupOptionBase<T> : SingletonBehaviour<T> where T : GameSetupOptionBase<T>
{
    const string HideWindowsKey = "hideGameSetupWindows";

    /// <summary>Null for rows that lie in another group's window.</summary>
    public SetupTab? tab;

    public static bool isActive => instance.SceneObject.ActiveSelf;

    protected void ShowWindow()
    {
        NotificationCenter.Broadcast(HideWindowsKey);
        SetShown(true);
    }

    protected override void OnCreated()
    {
        _ = instance; // taken while the object is active; a hidden one would not be found
        NotificationCenter.AddListener(HideWindowsKey, HideWindow);
    }

    protected override void OnDestroyed() => NotificationCenter.RemoveListener(HideWindowsKey, HideWindow);

    void HideWindow() => SetShown(false);

    void SetShown(bool isShown)
    {
        if (tab is null)
            return;
        SceneObject.SetActive(isShown);
        tab.Show(isShown);
    }
}
