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
        rig.AddPiece("person/trousers", new Material("body-pants") { MainTexture = Cloth("trousers") });
        rig.AddPiece("person/skin", RandomSkin());
        rig.AddPiece("person/cap", new Material("body-cloth") { Color = cap });
        return rig.AddPiece("person/shirt",
            new Material("body-jersey") { Color = shirt, MainTexture = pattern is null ? null : Cloth(pattern) });
    }

    /// <returns>The hair.</returns>
    public static MeshRenderer AddCheerleader(SceneObject body, Picture? top, Color skirt, Color pomPoms)
    {
        const float Height = .93f; // of a player's
        body.Transform.LocalScale = new(PlayerModel.Scale * Height);
        var rig = body.Add<BodyRig>();
        rig.AddPiece("cheerleader/top", new Material("body-jersey") { MainTexture = top });
        rig.AddPiece("cheerleader/skirt", new Material("body-cloth") { Color = skirt });
        rig.AddPiece("cheerleader/skin", RandomSkin());
        rig.AddPiece("cheerleader/boots", new Material("body-cloth"));
        rig.AddPiece("cheerleader/pom-poms", new Material("body-cloth") { Color = pomPoms });
        return rig.AddPiece("cheerleader/hair", new Material("body-cloth") { Color = Color.Black });
    }

    static Material RandomSkin() => new("body-skin") { Color = World.Current.EffectsRandom.Pick(skinTones) };

    static Picture? Cloth(string name) => World.Current.Assets.Get<Picture>($"clothes/{name}");
}
