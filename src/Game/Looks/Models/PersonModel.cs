namespace ZentrikFootball;

/// <summary>Officials, staff and helpers round the field.</summary>
static class PersonModel
{
    static readonly Color[] skinTones = [Color.Of(206, 176, 148), Color.Of(176, 138, 106), Color.Of(128, 92, 64), Color.Of(84, 58, 40)];

    /// <param name="pattern">What is on the shirt: the name of a picture among the clothes.</param>
    public static LoopedPose Build(string name, Transform? parent, Color shirt, Color cap, string? pattern = null)
    {
        var body = new SceneObject(name, parent);
        body.Transform.LocalScale = new(PlayerModel.Scale);
        var pose = body.Add<LoopedPose>();
        var rig = body.Add<BodyRig>();
        AddPiece(rig, "shirt", new("body-jersey") { Color = shirt, MainTexture = pattern is null ? null : Cloth(pattern) });
        AddPiece(rig, "trousers", new("body-pants") { MainTexture = Cloth("trousers") });
        AddPiece(rig, "skin", new("body-skin") { Color = World.Current.EffectsRandom.Pick(skinTones) });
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
