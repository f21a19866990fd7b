namespace ZentrikFootball.Workbench;

/// <summary>What people round the field wear: a shirt without pads, long trousers and a cap.</summary>
static class PersonShapes
{
    static readonly Trunk torso = new(
        2.2f,
        //  height, half width, half depth, forward
        new(.930f, .158f, .118f, -.002f),
        new(1.040f, .160f, .116f, .002f),
        new(1.140f, .158f, .114f, .002f),
        new(1.260f, .172f, .120f, .000f),
        new(1.380f, .186f, .122f, -.006f),
        new(1.460f, .176f, .108f, -.012f),
        new(1.520f, .110f, .082f, -.015f),
        new(1.560f, .070f, .070f, -.015f));

    static readonly Limb shoulder = new(new(.10f, 1.475f, -.014f), Skeleton.At(Bone.LeftUpperArm), .064f, .072f);

    /// <summary>Wide enough for an arm that bends.</summary>
    static readonly Limb sleeve =
        new(Skeleton.At(Bone.LeftUpperArm), Skeleton.At(Bone.LeftUpperArm) + Skeleton.ArmAxis * .27f, .078f, .076f);
    const float SleeveLength = .24f;

    static readonly Limb thigh = new(new(.092f, .90f, -.004f), Skeleton.At(Bone.LeftShin), .098f, .070f);
    static readonly Limb shin = new(Skeleton.At(Bone.LeftShin), new(.124f, .08f, -.020f), .070f, .062f);
    static readonly Trunk hips = new(2.2f, new(.84f, .160f, .112f, -.008f), new(.90f, .168f, .122f, -.010f),
        new(.97f, .160f, .118f, -.004f), new(1.035f, .152f, .112f, .001f));
    static readonly Ellipsoid seat = new(new(.074f, .915f, -.058f), new(.085f, .092f, .078f));
    const float Hem = .075f;

    static readonly Ellipsoid crown = new(new(0, 1.768f, -.012f), new(.092f, .098f, .112f));
    static readonly Ellipsoid brim = new(new(0, 1.782f, .108f), new(.078f, .012f, .085f));
    const float CapRim = 1.770f;

    public static float Shirt(Vector3 point)
    {
        point = Mirror.ToLeft(point);
        var along = Vector3.Dot(point - Skeleton.At(Bone.LeftUpperArm), Skeleton.ArmAxis);
        var arm = Smooth.Intersect(Smooth.Union(sleeve.Distance(point), shoulder.Distance(point), .03f), along - SleeveLength, .01f);
        return Smooth.Union(torso.Distance(point), arm, .05f);
    }

    public static float Trousers(Vector3 point)
    {
        point = Mirror.ToLeft(point);
        var leg = Smooth.Intersect(Smooth.Union(thigh.Distance(point), shin.Distance(point), .03f), Hem - point.Y, .01f);
        return Smooth.Union(Smooth.Union(hips.Distance(point), seat.Distance(point), .05f), leg, .04f);
    }

    public static float Cap(Vector3 point)
    {
        point = Mirror.ToLeft(point);
        return Smooth.Union(Smooth.Intersect(crown.Distance(point), CapRim - point.Y, .006f), brim.Distance(point), .012f);
    }
}
