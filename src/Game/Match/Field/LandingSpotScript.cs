namespace ZentrikFootball;

/// <summary>Marks where a pass or kick will come down.</summary>
public sealed class LandingSpotScript : Component
{
    public static LandingSpotScript Build() => TurfMarker.Ring("Landing Spot", Palette.Orange).Add<LandingSpotScript>();

    public void ShowPassLocation(Vector3 pos)
    {
        Transform.Position = pos with { Y = TurfMarker.Height };
        SceneObject.SetActive(true);
    }

    public void Hide() => SceneObject.SetActive(false);
}
