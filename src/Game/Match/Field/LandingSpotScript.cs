using System;

namespace ZentrikFootball;

/// <summary>Marks where a pass or kick will come down.</summary>
public sealed class LandingSpotScript : Component
{
    /// <summary>Beyond this distance from the camera the ring grows, so that it stays legible on deep passes and kicks.</summary>
    const float FullSizeDistance = 10;

    public static LandingSpotScript Build()
    {
        var ring = TurfMarker.Ring("Landing Spot", Palette.Orange);
        var beacon = TurfMarker.Beacon("beacon", Palette.Orange);
        beacon.Transform.SetParent(ring.Transform);
        beacon.SetActive(true);
        return ring.Add<LandingSpotScript>();
    }

    public void ShowPassLocation(Vector3 pos)
    {
        Transform.Position = pos with { Y = TurfMarker.Height };
        SceneObject.SetActive(true);
    }

    public void Hide() => SceneObject.SetActive(false);

    protected override void OnLateFrame()
    {
        var distance = Vector3.Distance(MatchManager.instance.mainCamera.Transform.Position, Transform.Position);
        Transform.LocalScale = new(MathF.Max(1, distance / FullSizeDistance));
    }
}
