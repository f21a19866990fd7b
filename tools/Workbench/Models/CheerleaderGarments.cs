namespace ZentrikFootball.Workbench;

/// <summary>A cheerleader: a long-sleeved top, a skirt, boots, a ponytail and two pom-poms.</summary>
static class CheerleaderGarments
{
    const float SkirtHem = .70f, BootTop = .36f;

    static readonly Trunk torso = new(
        2.1f,
        //  height, half width, half depth, forward
        new(1.000f, .142f, .100f, -.002f),
        new(1.120f, .112f, .086f, .000f),
        new(1.240f, .126f, .096f, .002f),
        new(1.350f, .146f, .116f, .012f),
        new(1.460f, .148f, .086f, -.012f),
        new(1.520f, .095f, .066f, -.015f),
        new(1.570f, .058f, .058f, -.015f));

    static readonly Trunk skirt = new(
        2, new(SkirtHem, .232f, .176f, -.006f), new(.88f, .186f, .140f, -.014f), new(.98f, .156f, .114f, -.006f),
        new(1.07f, .124f, .094f, 0));

    static readonly Vector3 shoulderJoint = Skeleton.At(Bone.LeftUpperArm), wrist = Skeleton.At(Bone.LeftHand);
    static readonly Limb shoulder = new(new(.08f, 1.475f, -.014f), shoulderJoint, .050f, .052f);
    static readonly Limb sleeve = new(shoulderJoint, wrist, .050f, .030f);
    static readonly Limb thigh = new(new(.092f, .86f, -.004f), Skeleton.At(Bone.LeftShin), .082f, .050f);
    static readonly Ellipsoid crown = new(new(0, 1.762f, -.026f), new(.094f, .104f, .110f));
    static readonly Ellipsoid face = new(new(0, 1.700f, .085f), new(.078f, .098f, .105f));
    static readonly Limb ponytail = new(new(0, 1.815f, -.135f), new(0, 1.600f, -.175f), .046f, .022f);
    static readonly Vector3 pomCenter = wrist + Skeleton.ArmAxis * .10f;

    public static readonly Garment[] All =
    [
        new("top", Whole, [new(Top, new(-.70f, .96f, -.16f), new(.70f, 1.62f, .17f), .0100f, 760, SkinningRule.Shirt)]),
        new("skirt", Whole, [new(Skirt, new(-.27f, .66f, -.22f), new(.27f, 1.11f, .21f), .0120f, 320, SkinningRule.Pants)]),
        new("skin", Whole, [
            new(HeadShape.Head, new(-.11f, 1.48f, -.14f), new(.11f, 1.88f, .15f), .0090f, 420, SkinningRule.Head),
            new(Leg, new(0, .30f, -.12f), new(.21f, .97f, .11f), .0100f, 220, SkinningRule.Pants, Patch: 1) { IsPaired = true },
        ]),
        new("boots", Whole, [new(Boot, new(.05f, -.01f, -.12f), new(.20f, .40f, .19f), .0090f, 200, SkinningRule.Leg) { IsPaired = true }]),
        new("hair", Whole, [new(Hair, new(-.12f, 1.55f, -.24f), new(.12f, 1.90f, .12f), .0080f, 320, SkinningRule.Helmet)]),
        new("pom-poms", Whole, [new(PomPom, pomCenter - new Vector3(.18f), pomCenter + new Vector3(.18f), .0100f, 260, SkinningRule.Arm)
        {
            IsPaired = true,
        }]),
    ];

    static float Top(Vector3 point)
    {
        point = Mirror.ToLeft(point);
        return Smooth.Union(torso.Distance(point), Smooth.Union(sleeve.Distance(point), shoulder.Distance(point), .02f), .03f);
    }

    static float Skirt(Vector3 point) => skirt.Distance(point) + .006f * MathF.Sin(14 * MathF.Atan2(point.X, point.Z));

    static float Leg(Vector3 point) =>
        Smooth.Intersect(Smooth.Union(thigh.Distance(point), LowerLegShape.Calf(point), .03f), BootTop - .03f - point.Y, .01f);

    static float Boot(Vector3 point) =>
        Smooth.Union(Smooth.Intersect(LowerLegShape.Calf(point) - .005f, point.Y - BootTop, .006f), LowerLegShape.Shoe(point), .02f);

    static float Hair(Vector3 point) =>
        Smooth.Union(Smooth.Intersect(crown.Distance(point), -face.Distance(point), .01f), ponytail.Distance(point), .03f);

    static float PomPom(Vector3 point)
    {
        var tufts = MathF.Sin(point.X * 70) * MathF.Sin(point.Y * 70) * MathF.Sin(point.Z * 70);
        return Vector3.Distance(point, pomCenter) - .125f + .022f * tufts;
    }

    static float Whole(Vector3 point) => MathF.Min(MathF.Min(Top(point), Skirt(point)), HeadShape.Head(point));
}
