namespace ZentrikFootball.Workbench;

/// <summary>The left arm from shoulder to wrist, and the left hand in its glove.</summary>
static class ArmShape
{
    static readonly Vector3 along = Skeleton.ArmAxis;

    /// <summary>The way the palm looks.</summary>
    static readonly Vector3 palmAxis = Vector3.Normalize(new(-.71f, -.70f, 0));

    static readonly Vector3 shoulder = Skeleton.At(Bone.LeftUpperArm);
    static readonly Vector3 elbow = Skeleton.At(Bone.LeftForearm);
    static readonly Vector3 wrist = Skeleton.At(Bone.LeftHand);

    static readonly Limb upperArm = new(shoulder, elbow, .060f, .045f);
    static readonly Limb forearm = new(elbow, wrist, .043f, .029f);

    public static float Arm(Vector3 point)
    {
        var biceps = Muscle(point, shoulder + along * .15f + new Vector3(0, 0, .016f), .095f, .046f);
        var triceps = Muscle(point, shoulder + along * .16f - new Vector3(0, 0, .018f), .100f, .044f);
        var flexors = Muscle(point, elbow + along * .075f + new Vector3(0, 0, .006f), .095f, .0475f);

        var arm = Smooth.Union(upperArm.Distance(point), biceps, .04f);
        arm = Smooth.Union(arm, triceps, .04f);
        arm = Smooth.Union(arm, forearm.Distance(point), .03f);
        arm = Smooth.Union(arm, flexors, .04f);
        return Smooth.Intersect(arm, Vector3.Dot(point - wrist, along) - .01f, .01f);
    }

    /// <summary>What the jersey leaves bare, and a bit more. Up to the joint, a raised arm would come through the jersey.</summary>
    public static float BareArm(Vector3 point) => Smooth.Intersect(Arm(point), .10f - Vector3.Dot(point - shoulder, along), .01f);

    /// <summary>An ellipsoid that lies along the arm.</summary>
    static float Muscle(Vector3 point, Vector3 center, float halfLength, float radius)
    {
        var lengthwise = Vector3.Dot(point - center, along);
        var sideways = (point - center - along * lengthwise).Length();
        return new Ellipsoid(Vector3.Zero, new(halfLength, radius, radius)).Distance(new(lengthwise, sideways, 0));
    }

    // The hand has axes of its own, with the origin at the wrist: along the arm, out of the palm, towards the thumb.
    static readonly RoundedBox palm = new(new(.052f, 0, .002f), new(.046f, .0155f, .042f), .015f);
    static readonly Limb root = new(new(-.020f, 0, 0), new(.020f, 0, 0), .0285f, .030f);
    static readonly Limb cuff = new(new(-.060f, 0, 0), new(.020f, 0, 0), .0400f, .031f);
    const float CuffEnd = -.052f;
    static readonly Limb thumbRoot = new(new(.025f, .006f, .030f), new(.062f, .018f, .064f), .0165f, .0135f);
    static readonly Limb thumbTip = new(new(.062f, .018f, .064f), new(.095f, .026f, .072f), .0135f, .011f);
    static readonly float[] fingerLengths = [.074f, .080f, .074f, .058f];

    /// <summary>In a glove, whose cuff lies over the arm.</summary>
    public static float Glove(Vector3 point)
    {
        point = FromWrist(point);
        return Smooth.Intersect(Smooth.Union(HandAt(point), cuff.Distance(point), .02f), CuffEnd - point.X, .004f);
    }

    public static float Hand(Vector3 point) => HandAt(FromWrist(point));

    static Vector3 FromWrist(Vector3 point)
    {
        point -= wrist;
        return new(Vector3.Dot(point, along), Vector3.Dot(point, palmAxis), point.Z);
    }

    static float HandAt(Vector3 point)
    {
        var fingers = float.MaxValue;
        for (var i = 0; i < fingerLengths.Length; i++)
            fingers = MathF.Min(fingers, Finger(point, i));
        var thumb = Smooth.Union(thumbRoot.Distance(point), thumbTip.Distance(point), .01f);

        var hand = Smooth.Union(palm.Distance(point), root.Distance(point), .02f);
        hand = Smooth.Union(hand, fingers, .012f);
        return Smooth.Union(hand, thumb, .014f);
    }

    /// <summary>Two links, a little bent and spread like those of a hand at rest.</summary>
    static float Finger(Vector3 point, int index)
    {
        var length = fingerLengths[index];
        var spread = 1.5f - index;
        var knuckle = new Vector3(.092f, .001f, .034f - index * .0225f);
        var middle = knuckle + new Vector3(length * .5f, .008f, spread * .002f);
        var tip = knuckle + new Vector3(length * .93f, .028f, spread * .003f);
        return MathF.Min(
            new Limb(knuckle, middle, .0118f, .0112f).Distance(point),
            new Limb(middle, tip, .0112f, .0098f).Distance(point));
    }
}
