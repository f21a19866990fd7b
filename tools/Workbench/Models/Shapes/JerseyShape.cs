namespace ZentrikFootball.Workbench;

/// <summary>The jersey over the shoulder pads. The pads make a player's silhouette, so they are modelled, the chest is not.</summary>
static class JerseyShape
{
    static readonly Trunk torso = new(
        2.35f,
        //  height, half width, half depth, forward
        new(1.004f, .125f, .088f, .000f), // ends well under the belt, or it pokes out when he bends
        new(1.050f, .152f, .114f, .002f),
        new(1.140f, .160f, .118f, .002f),
        new(1.240f, .180f, .128f, .000f),
        new(1.340f, .198f, .142f, -.002f),
        new(1.440f, .200f, .147f, -.006f),
        new(1.530f, .155f, .128f, -.012f),
        new(1.600f, .105f, .100f, -.015f));

    static readonly Ellipsoid padArch = new(new(.140f, 1.512f, -.012f), new(.130f, .088f, .155f));
    static readonly Ellipsoid shoulderCup = new(new(.246f, 1.494f, -.014f), new(.096f, .082f, .122f));
    static readonly Ellipsoid breastPlate = new(new(.075f, 1.390f, .055f), new(.105f, .115f, .098f));
    static readonly Ellipsoid backPlate = new(new(.085f, 1.410f, -.075f), new(.110f, .125f, .085f));
    static readonly Ellipsoid neckHole = new(new(0, 1.625f, .014f), new(.088f, .075f, .098f));

    const float SleeveLength = .165f;
    static readonly Limb sleeve = new(
        Skeleton.At(Bone.LeftUpperArm) + Skeleton.ArmAxis * .02f, Skeleton.At(Bone.LeftUpperArm) + Skeleton.ArmAxis * .20f, .090f, .077f);

    public static float Distance(Vector3 point)
    {
        point = Mirror.ToLeft(point);
        var shoulder = Smooth.Union(padArch.Distance(point), shoulderCup.Distance(point), .05f);
        var plates = Smooth.Union(breastPlate.Distance(point), backPlate.Distance(point), .04f);
        var body = Smooth.Union(torso.Distance(point), Smooth.Union(shoulder, plates, .06f), .06f);

        var alongArm = Vector3.Dot(point - Skeleton.At(Bone.LeftUpperArm), Skeleton.ArmAxis);
        var arm = Smooth.Intersect(sleeve.Distance(point), alongArm - SleeveLength, .012f);
        body = Smooth.Union(body, arm, .055f);
        return Smooth.Subtract(body + Wrinkles(point), neckHole.Distance(point), .02f);
    }

    /// <summary>Soft, uneven rings where the cloth is tucked in at the waist.</summary>
    static float Wrinkles(Vector3 point) => Smooth.Step(1.32f, 1.12f, point.Y) * .0035f
        * MathF.Sin(point.Y * 78 + point.X * 14 + MathF.Sin(point.Z * 25) * 1.3f);
}
