namespace ZentrikFootball;

/// <summary>Deactivates its object on the ticked platforms. The game follows the rules of the Android build everywhere.</summary>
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
