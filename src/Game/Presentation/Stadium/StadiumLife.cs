/*
 * Fills a finished stadium with what moves during a match. Build lines up people behind both ends,
 * raises the sign and hangs streamers on the goals, working from the plan in metres and turning
 * each place into field units through ToWorld. Club colors, the logo and the stadium's settings
 * come from PersistentData, which must be filled first. WindControl reads the match's wind on each
 * frame, so this is for a stadium with a match in it.
 */
using System;

namespace ZentrikFootball;

/// <summary>What moves in a stadium during a match: fans behind the end zones, streamers on the goal posts, a turning sign.</summary>
static class StadiumLife
{
    const int FansPerEnd = 17, SpectatorEvery = 3;

    /// <summary>Metres.</summary>
    const float FanSpacing = 2.2f;

    public static void Build(Transform root, StadiumPlan plan, SceneObject[] goals)
    {
        AddFans(root, plan, end: 1);
        AddFans(root, plan, end: -1);
        AddSign(root, plan.Outline);
        root.SceneObject.Add<WindControl>();
        // The order of the goals matters: the first stands at end -1, the next at end 1.
        foreach (var (i, goal) in goals.Index())
            GroundEquipment.BuildStreamers(goal.Transform, end: i == 0 ? -1 : 1);
    }

    static void AddFans(Transform root, StadiumPlan plan, int end)
    {
        var stadium = PersistentData.stadiumSet;
        var outline = plan.Outline;
        var random = World.Current.EffectsRandom;
        Color[] colors = [PersistentData.homeBackgroundColor, PersistentData.homeAltColor];
        for (var i = 0; i < FansPerEnd; i++)
        {
            // Of places 0 to 16, the six divisible by three get an animated spectator. The other
            // eleven stay empty unless the stadium uses 3D fans.
            var isSpectator = i % SpectatorEvery == 0;
            if (!isSpectator && !stadium.uses3DFans)
                continue;
            var body = new SceneObject("fan", root);
            // The whole-number half of 17 is 8, so places run evenly from -8 to 8, or -17.6 to
            // 17.6 metres from the middle. The random part moves each by up to .66 metres, too
            // little for neighbours to change places.
            var wall = outline.FromMiddleOfEnd(end, (i - FansPerEnd / 2 + random.Float(-.3f, .3f)) * FanSpacing);
            // Both parts are negated to look away from the wall and back at the field: a wall
            // facing outward along +X gives a yaw of -90.
            var yaw = float.RadiansToDegrees(MathF.Atan2(-wall.Outward.X, -wall.Outward.Y));
            body.Transform.Place(ToWorld(wall.At(plan.Walkway)), Angles.ToRotation(0, yaw, 0));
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
        // The actions SpectatorManager draws are positions in this list, so both must use the same
        // one.
        animator.Clips = SpectatorManager.Clips;
        body.Add<SpectatorManager>().anim = animator;
    }

    static void AddCrowdFigure(SceneObject body, MeshRenderer shirt, StadiumSet stadium)
    {
        var fan = body.Add<FanManager>();
        fan.stadium = stadium;
        fan.staticToDynamicRatio = 0;
        fan.rend = shirt;
        fan.bakedAnimator = body.Add<LoopedPose>();
    }

    /// <summary>The home club's logo on a mast in a corner of the ground.</summary>
    static void AddSign(Transform root, BowlOutline outline)
    {
        const float Size = 2.2f, Height = 3.4f, WallDistance = 2;
        if (PersistentData.homeLogo_large is not { } logo)
            return;
        var mast = SolidMesh.OfProp();
        mast.AddPipe(Vector3.Zero, new(0, Height, 0), .06f, new(190, 192, 196));
        var sign = mast.Show("turning sign", root);
        // Planned in metres from midfield, on the left at the positive end, then brought in from
        // the wall. The Y of this flat place becomes Z in the world.
        var place = outline.MoveInside(new(-Field.HalfWidth * Field.MetresPerUnit, outline.HalfLength), WallDistance);
        sign.Transform.Position = ToWorld(new(place.X, 0, place.Y));
        sign.Add<EndlessRotation>().rotationSpeed = 30;

        var face = new MeshBuilder();
        var bottom = new Vector3(0, Height * PlayerModel.Scale, 0);
        var top = bottom + Vector3.UnitY * Size * PlayerModel.Scale;
        // Half the width to each side of the mast's axis, so the logo turns about its own middle.
        // As a child of the sign it needs no rotation of its own.
        var half = Vector3.UnitX * Size * PlayerModel.Scale / 2;
        face.AddFace(bottom - half, bottom + half, top + half, top - half, Color.White.ToPixel());
        var renderer = new SceneObject("logo", sign.Transform).Add<MeshRenderer>();
        renderer.Mesh = face.Build("logo");
        renderer.Material = new("flat") { MainTexture = logo.Picture, Blend = BlendMode.Alpha, IsTwoSided = true };
    }

    /// <param name="metres">From midfield, as a stadium is planned.</param>
    static Vector3 ToWorld(Vector3 metres) => metres / Field.MetresPerUnit + Vector3.UnitZ * Field.Midfield;
}
