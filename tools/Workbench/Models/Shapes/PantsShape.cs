namespace ZentrikFootball.Workbench;

/// <summary>Hips, thighs and the pads under the cloth, down to below the knee.</summary>
static class PantsShape
{
    static readonly Trunk hips = new(
        2.2f,
        //  height, half width, half depth, forward
        new(.840f, .165f, .118f, -.008f),
        new(.900f, .176f, .130f, -.010f),
        new(.970f, .166f, .124f, -.004f),
        new(1.035f, .157f, .119f, .001f),
        new(1.050f, .156f, .118f, .001f));

    static readonly Vector3 knee = Skeleton.At(Bone.LeftShin);

    static readonly Limb thigh = new(new(.094f, .90f, -.004f), knee + new Vector3(0, .02f, 0), .097f, .061f);
    static readonly Limb belowKnee = new(knee, new(.118f, .43f, -.005f), .061f, .060f);
    static readonly Ellipsoid thighFront = new(new(.112f, .755f, .022f), new(.083f, .165f, .083f));
    static readonly Ellipsoid thighBack = new(new(.108f, .740f, -.028f), new(.072f, .150f, .072f));
    static readonly Ellipsoid buttock = new(new(.078f, .915f, -.068f), new(.088f, .095f, .082f));
    static readonly RoundedBox thighPad = new(new(.118f, .745f, .088f), new(.045f, .085f, .022f), .02f);
    static readonly Ellipsoid kneePad = new(new(.115f, .535f, .052f), new(.044f, .062f, .026f));

    const float Hem = .445f;

    public static float Distance(Vector3 point)
    {
        point = Mirror.ToLeft(point);
        var leg = Smooth.Union(thigh.Distance(point), thighFront.Distance(point), .05f);
        leg = Smooth.Union(leg, thighBack.Distance(point), .05f);
        leg = Smooth.Union(leg, belowKnee.Distance(point), .03f);
        leg = Smooth.Union(leg, thighPad.Distance(point), .03f);
        leg = Smooth.Union(leg, kneePad.Distance(point), .025f);
        leg = Smooth.Intersect(leg, Hem - point.Y, .012f);

        var seat = Smooth.Union(hips.Distance(point), buttock.Distance(point), .05f);
        return Smooth.Union(seat, leg, .045f);
    }
}
