namespace ZentrikFootball;

// The field and the stadium get the looks of the match: the stadium's own, and those of the home team.
public sealed partial class FieldObjectsManager
{
    public SceneObject sidelinePlayers = null!, cheerleaders = null!;

    Picture? fieldTexture;

    public void ToggleSidelinePlayers(bool show) => sidelinePlayers.SetActive(show);

    public void ToggleCheerleaders(bool show) => cheerleaders.SetActive(show);

    /// <summary>When the match is left.</summary>
    public void ClearTextures()
    {
        fieldTexture = null;
        var materials = SceneObject.World.System<StadiumMaterials>();
        materials.SetTurf(null);
        materials.SetCrowd(null);
    }

    /// <summary>Lays a logo over a piece of the field's texture of the same size.</summary>
    public static Pixel[] CombineLogoAndField(Pixel[] logo, Pixel[] field) =>
        [.. logo.Zip(field, static (over, under) => Color.Lerp(under, over, over.A / 255f).WithAlpha(1).ToPixel())];

    public void Dress()
    {
        var materials = SceneObject.World.System<StadiumMaterials>();
        var stadium = PersistentData.stadiumSet;
        var home = PersistentData.homeTeam;
        fieldTexture = home.GetCustomField() is { Length: > 0 } custom ? ModManager.LoadCustomField(custom) : null;
        fieldTexture ??= stadium.GetFieldTexture()?.Copy();
        materials.SetTurf(fieldTexture, HASH_OFFSET);
        materials.SetClubGraphics(PersistentData.midfieldGraphic, PersistentData.endzoneGraphic);
        materials.Jumbotron.MainTexture = stadium.GetJumbotronTexture();
        if (PersistentData.crowdGraphic is { } crowd)
            materials.SetCrowd(crowd);
        materials.DressBoards(home);
    }
}
