using System;

namespace ZentrikFootball;

/// <summary>Takes its object away on the systems that are ticked.</summary>
public sealed class PlatformDisabler : Component
{
    public bool disableOnWindows, disableOnLinux, disableOnMac, disableOnIOS, disableOnAndroid, disableOnXboxOne, disableOnPS4,
        disableOnTVOS;

    protected override void OnCreated()
    {
        if (disableOnWindows && OperatingSystem.IsWindows() || disableOnLinux && OperatingSystem.IsLinux()
            || disableOnMac && OperatingSystem.IsMacOS()
            || disableOnIOS && OperatingSystem.IsIOS() || disableOnAndroid && OperatingSystem.IsAndroid()
                || disableOnTVOS && OperatingSystem.IsTvOS())
            SceneObject.SetActive(false);
    }
}
