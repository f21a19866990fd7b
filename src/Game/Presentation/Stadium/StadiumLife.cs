namespace ZentrikFootball;

/// <summary>What moves in a stadium during a match: fans behind the end zones, streamers on the goal posts, a turning sign.</summary>
static class StadiumLife
{
    const int FansPerEnd = 17, SpectatorEvery = 3;

    /// <summary>World units: between two fans, from the wall back to where they stand, and the height of their floor.</summary>
    const float FanSpacing = 1.15f, BehindWall = .25f, FloorHeight = .2f;

    public static void Build(Transform root, StadiumPlan plan, SceneObject[] goals)
    {
        var wallDistance = plan.Outline.HalfLength / Field.MetresPerUnit;
        AddFans(root, wallDistance, end: 1);
        AddFans(root, wallDistance, end: -1);
        AddSign(root, wallDistance);
        root.SceneObject.Add<WindControl>();
        foreach (var (i, goal) in goals.Index())
            GroundEquipment.BuildStreamers(goal.Transform, end: i == 0 ? -1 : 1);
    }

    static void AddFans(Transform root, float wallDistance, int end)
    {
        var stadium = PersistentData.stadiumSet;
        var random = World.Current.EffectsRandom;
        Color[] colors = [PersistentData.homeBackgroundColor, PersistentData.homeAltColor];
        for (var i = 0; i < FansPerEnd; i++)
        {
            var isSpectator = i % SpectatorEvery == 0;
            if (!isSpectator && !stadium.uses3DFans)
                continue;
            var body = new SceneObject("fan", root);
            var x = (i - FansPerEnd / 2 + random.Float(-.3f, .3f)) * FanSpacing;
            var place = new Vector3(x, FloorHeight, Field.Midfield + end * (wallDistance + BehindWall));
            body.Transform.Place(place, Angles.ToRotation(0, end > 0 ? 180 : 0, 0));
            var shirt = PersonModel.AddTo(body, isSpectator ? random.Pick(colors) : Color.White, random.Pick(colors));
            body.Get<BodyRig>()!.IsExtra = true;
            if (isSpectator)
                AddSpectator(body);
            else
                AddCrowdFigure(body, shirt, stadium);
        }
    }

    static void AddSpectator(SceneObject body)
    {
        var animator = body.Add<FigureAnimator>();
        animator.Clips = SpectatorManager.Clips;
        body.Add<SpectatorManager>().anim = animator;
    }

    static void AddCrowdFigure(SceneObject body, MeshRenderer shirt, StadiumSet stadium)
    {
        var fan = body.Add<FanManager>();
        fan.stadium = stadium;
        fan.rend = shirt;
        fan.bakedAnimator = body.Add<LoopedPose>();
    }

    /// <summary>The home club's logo on a mast in a corner of the ground.</summary>
    static void AddSign(Transform root, float wallDistance)
    {
        const float Size = 2.2f, Height = 3.4f;
        if (PersistentData.homeLogo_large is not { } logo)
            return;
        var mast = SolidMesh.OfProp();
        mast.AddPipe(Vector3.Zero, new(0, Height, 0), .06f, new(190, 192, 196));
        var sign = mast.Show("turning sign", root);
        sign.Transform.Position = new(-Field.HalfWidth, 0, Field.Midfield + wallDistance - 2);
        sign.Add<EndlessRotation>().rotationSpeed = 30;

        var face = new MeshBuilder();
        var bottom = new Vector3(0, Height * PlayerModel.Scale, 0);
        var top = bottom + Vector3.UnitY * Size * PlayerModel.Scale;
        var half = Vector3.UnitX * Size * PlayerModel.Scale / 2;
        face.AddFace(bottom - half, bottom + half, top + half, top - half, Color.White.ToPixel());
        var renderer = new SceneObject("logo", sign.Transform).Add<MeshRenderer>();
        renderer.Mesh = face.Build("logo");
        renderer.Material = new("flat") { MainTexture = logo.Picture, Blend = BlendMode.Alpha, IsTwoSided = true };
    }
}
