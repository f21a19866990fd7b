namespace ZentrikFootball;

/// <summary>Officials, staff, fans and cheerleaders round the field.</summary>
static class PersonModel
{
    static readonly Color[] skinTones = [Color.Of(206, 176, 148), Color.Of(176, 138, 106), Color.Of(128, 92, 64), Color.Of(84, 58, 40)];

    /// <param name="pattern">What is on the shirt: the name of a picture among the clothes.</param>
    public static LoopedPose Build(string name, Transform? parent, Color shirt, Color cap, string? pattern = null)
    {
        var body = new SceneObject(name, parent);
        var pose = body.Add<LoopedPose>();
        AddTo(body, shirt, cap, pattern);
        return pose;
    }

    /// <summary>Gives a body to an object that has a pose source of its own.</summary>
    /// <returns>The shirt.</returns>
    public static MeshRenderer AddTo(SceneObject body, Color shirt, Color cap, string? pattern = null)
    {
        body.Transform.LocalScale = new(PlayerModel.Scale);
        var rig = body.Add<BodyRig>();
        AddPiece(rig, "person/trousers", new("body-pants") { MainTexture = Cloth("trousers") });
        AddPiece(rig, "person/skin", RandomSkin());
        AddPiece(rig, "person/cap", new("body-cloth") { Color = cap });
        return AddPiece(rig, "person/shirt", new("body-jersey") { Color = shirt, MainTexture = pattern is null ? null : Cloth(pattern) });
    }

    /// <returns>The hair.</returns>
    public static MeshRenderer AddCheerleader(SceneObject body, Picture? top, Color skirt, Color pomPoms)
    {
        const float Height = .93f; // of a player's
        body.Transform.LocalScale = new(PlayerModel.Scale * Height);
        var rig = body.Add<BodyRig>();
        AddPiece(rig, "cheerleader/top", new("body-jersey") { MainTexture = top });
        AddPiece(rig, "cheerleader/skirt", new("body-cloth") { Color = skirt });
        AddPiece(rig, "cheerleader/skin", RandomSkin());
        AddPiece(rig, "cheerleader/boots", new("body-cloth"));
        AddPiece(rig, "cheerleader/pom-poms", new("body-cloth") { Color = pomPoms });
        return AddPiece(rig, "cheerleader/hair", new("body-cloth") { Color = Color.Black });
    }

    static Material RandomSkin() => new("body-skin") { Color = World.Current.EffectsRandom.Pick(skinTones) };

    static Picture? Cloth(string name) => World.Current.Assets.Get<Picture>($"clothes/{name}");

    static MeshRenderer AddPiece(BodyRig rig, string model, Material material)
    {
        var piece = new SceneObject(model[(model.IndexOf('/') + 1)..], rig.Transform).Add<MeshRenderer>();
        piece.Mesh = rig.SceneObject.World.Assets.Get<Mesh>($"models/{model}");
        piece.Rig = rig;
        piece.Material = material;
        piece.CastsShadow = true;
        return piece;
    }
}
