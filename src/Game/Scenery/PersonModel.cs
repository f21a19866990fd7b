namespace ZentrikFootball;

/// <summary>Officials and helpers round the field. Their clothes go by name.</summary>
static class PersonModel
{
    public static StillPose Build(string name, Transform? parent, string shirt, Color cap)
    {
        var body = new SceneObject(name, parent);
        body.Transform.LocalScale = new(PlayerModel.Scale);
        var pose = body.Add<StillPose>();
        var rig = body.Add<BodyRig>();
        AddPiece(rig, "shirt", new("body-jersey") { MainTexture = Cloth(shirt) });
        AddPiece(rig, "trousers", new("body-pants") { MainTexture = Cloth("trousers") });
        AddPiece(rig, "skin", new("body-skin") { Color = Color.Of(176, 138, 106) });
        AddPiece(rig, "cap", new("body-cloth") { Color = cap });
        return pose;
    }

    static Picture? Cloth(string name) => World.Current.Assets.Get<Picture>($"clothes/{name}");

    static void AddPiece(BodyRig rig, string name, Material material)
    {
        var piece = new SceneObject(name, rig.Transform).Add<MeshRenderer>();
        piece.Mesh = rig.SceneObject.World.Assets.Get<Mesh>($"models/person/{name}");
        (piece.Rig, piece.Material, piece.CastsShadow) = (rig, material, true);
    }
}
