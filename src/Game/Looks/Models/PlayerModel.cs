namespace ZentrikFootball;

/// <summary>The body of a player in his six pieces. The object that carries it must also say how it stands or moves.</summary>
public static class PlayerModel
{
    /// <summary>Units of the field for each metre of a body: players are a bit larger than life against the field.</summary>
    public const float Scale = .55f;

    /// <summary>A body on an object of its own.</summary>
    public static UniformManager Build(string name, Transform? parent)
    {
        var body = new SceneObject(name, parent);
        body.Transform.LocalScale = new(Scale);
        return AddTo(body);
    }

    /// <summary>Gives an object that moves like a player his looks.</summary>
    public static UniformManager AddTo(SceneObject body)
    {
        SharedPatterns.Register(body.World.System<RenderSystem>().Globals);
        var rig = body.Add<BodyRig>();
        var uniform = body.Add<UniformManager>();
        uniform.helmetRenderer = AddPiece(rig, "helmet", new("body-visor") { Blend = BlendMode.Alpha }, new("body-helmet"));
        uniform.upperBodyRenderer = AddPiece(rig, "jersey", new Material("body-jersey"));
        uniform.lowerBodyRenderer = AddPiece(rig, "pants", new Material("body-pants"));
        uniform.skinRenderer = AddPiece(rig, "skin", new Material("body-skin"));
        uniform.armSleevesRenderer = AddPiece(rig, "sleeves", new Material("body-cloth"));
        uniform.armBandsRenderer = AddPiece(rig, "bands", new Material("body-cloth"));
        uniform.HideArmBands(); // few wear them, and never over sleeves
        return uniform;
    }

    static MeshRenderer AddPiece(BodyRig rig, string name, params Material[] materials)
    {
        var piece = rig.AddPiece($"player/{name}", materials);
        piece.OwnsMaterials = true;
        return piece;
    }
}
