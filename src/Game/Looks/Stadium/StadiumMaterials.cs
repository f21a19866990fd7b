namespace ZentrikFootball;

/// <summary>
/// What can be changed on the surfaces of a stadium: turf, crowd, boards and signs. The stadium's scene shows these materials, whoever
/// dresses it sets their pictures, and either may come first.
/// </summary>
public sealed class StadiumMaterials : IWorldSystem
{
    readonly Material midfield = TurfArt(0, 1, LogoWidth, LogoWidth / 2);
    readonly Material farEndzone = TurfArt(55, 1, FieldWidth, 5), nearEndzone = TurfArt(-55, -1, FieldWidth, 5);
    readonly Picture bare = new(1, 1);

    /// <summary>Yards across the midfield logo; on a larger one, players in the same colors are lost.</summary>
    const float LogoWidth = 12;

    const float FieldWidth = Field.Width / Field.Yard;

    public StadiumMaterials()
    {
        Ground = [new("turf"), new("turf-numbers"), midfield, farEndzone, nearEndzone, new("turf-border")];
        Ground[1].Set("NumberMap", NumberPainter.Paint());
        SetTurf(null);
        SetClubGraphics(null, null);
        Ribbon.Set("scroll", new Vector4(1 / SignPainter.RibbonLength, .02f, 0, 0));
        Jumbotron.Set("scroll", new Vector4(1, 0, 0, 0));
    }

    /// <summary>In the order of the field's parts.</summary>
    internal Material[] Ground { get; }

    internal Material Crowd { get; } = new("crowd") { IsTwoSided = true };

    public Material Jumbotron { get; } = new("glow") { IsTwoSided = true };

    /// <summary>The wall round the field, and the band of lights on the upper deck.</summary>
    public Material Signs { get; } = new("signs") { IsTwoSided = true };
    public Material Ribbon { get; } = new("glow") { IsTwoSided = true };

    /// <summary>Everything that a club's home games change, and what the stadium itself brings.</summary>
    public void Dress(StadiumSet stadium, int homeTeam)
    {
        SetTurf(stadium.GetFieldTexture());
        var club = AssetManager.instance.GetTeam(homeTeam);
        SetClubGraphics(TeamResourcesManager.LoadGraphic(homeTeam, "midfield"),
            ClubArt.PaintRenamedEndzone(club) ?? TeamResourcesManager.LoadGraphic(homeTeam, "endzone"));
        Jumbotron.MainTexture = stadium.GetJumbotronTexture();
        SetCrowd(TeamResourcesManager.LoadCrowdGraphic(homeTeam));
        DressBoards(club);
    }

    /// <summary>How the field is mown and worn.</summary>
    public void SetTurf(Picture? mown, float hashOffset = Field.HashOffset)
    {
        foreach (var material in Ground)
        {
            material.MainTexture = mown ?? bare;
            material.Set("hash", hashOffset);
        }
    }

    /// <summary>Who sits on the stands.</summary>
    public void SetCrowd(Picture? spectators) => Crowd.MainTexture = spectators;

    /// <summary>Writes the home club's name in its colors on the walls.</summary>
    public void DressBoards(TeamCharacteristics home)
    {
        var (city, name) = (home.GetCity().ToUpperInvariant(), home.GetName().ToUpperInvariant());
        Signs.Set("SignMap", SignPainter.PaintWall(city, name, home.GetLogoBackground(), home.GetLogoAlternate()));
        Ribbon.MainTexture = SignPainter.PaintRibbon(name, home.GetLogoBackground(), home.GetLogoAlternate());
    }

    /// <summary>What the home club paints on its field; without a picture the turf stays bare.</summary>
    public void SetClubGraphics(Picture? badge, Picture? endzone)
    {
        midfield.Set("ArtMap", badge ?? bare);
        farEndzone.Set("ArtMap", endzone ?? bare);
        nearEndzone.Set("ArtMap", endzone ?? bare);
    }

    /// <param name="z">Yards from midfield.</param>
    /// <param name="facing">1 when it reads from the offense's side, -1 from the other.</param>
    static Material TurfArt(float z, int facing, float width, float halfHeight)
    {
        var material = new Material("turf-art");
        material.Set("artArea", new Vector4(0, z, facing * width / 2, 0));
        material.Set("artHeight", halfHeight);
        return material;
    }
}
