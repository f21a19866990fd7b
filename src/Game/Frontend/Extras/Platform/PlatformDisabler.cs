namespace ZentrikFootball;

/// <summary>
/// Deactivates its object where the Android flag is ticked: scenes are set up as on a phone. The other flags are only stored.
/// </summary>
public sealed class PlatformDisabler : Component
{
    public bool disableOnWindows, disableOnLinux, disableOnMac, disableOnIOS, disableOnAndroid, disableOnXboxOne, disableOnPS4,
        disableOnTVOS;

    protected override void OnCreated()
    {
        if (disableOnAndroid)
            SceneObject.SetActive(false);
    }
}
