namespace ZentrikFootball;

/// <summary>Officials and helpers round the field.</summary>
static class PersonModel
{
    public static StillPose Build(string name, Transform? parent, Picture shirt, Picture trousers, Color cap)
    {
        var body = new SceneObject(name, parent);
        body.Transform.LocalScale = new(PlayerModel.Scale);
        var pose = body.Add<StillPose>();
        var rig = body.Add<BodyRig>();
        AddPiece(rig, "shirt", new("body-jersey") { MainTexture = shirt });
        AddPiece(rig, "trousers", new("body-pants") { MainTexture = trousers });
        AddPiece(rig, "skin", new("body-skin") { Color = Color.Of(176, 138, 106) });
        AddPiece(rig, "cap", new("body-cloth") { Color = cap });
        return pose;
    }

    static void AddPiece(BodyRig rig, string name, Material material)
    {
        var piece = new SceneObject(name, rig.Transform).Add<MeshRenderer>();
        piece.Mesh = rig.SceneObject.World.Assets.Get<Mesh>($"models/person/{name}");
        (piece.Rig, piece.Material, piece.CastsShadow) = (rig, material, true);
    }
}
