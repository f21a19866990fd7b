namespace ZentrikFootball.Workbench;

/// <summary>The left calf in its sock, and the left shoe.</summary>
static class LowerLegShape
{
    static readonly Limb shin = new(new(.115f, .52f, 0), Skeleton.At(Bone.LeftFoot), .050f, .037f);
    static readonly Ellipsoid calf = new(new(.121f, .375f, -.026f), new(.053f, .125f, .052f));
    const float SockTop = .50f;

    static readonly Ellipsoid heel = new(new(.126f, .042f, -.048f), new(.037f, .046f, .048f));
    static readonly Ellipsoid arch = new(new(.130f, .034f, .035f), new(.040f, .046f, .085f));
    static readonly Ellipsoid toes = new(new(.135f, .026f, .108f), new(.047f, .036f, .062f));
    static readonly Limb collar = new(new(.125f, .060f, -.022f), new(.125f, .125f, -.024f), .046f, .045f);
    static readonly Limb tongue = new(new(.127f, .085f, 0), new(.132f, .050f, .080f), .034f, .024f);
    const float Sole = .004f;
    const float ShoeTop = .135f;

    public static float Calf(Vector3 point) =>
        Smooth.Intersect(Smooth.Union(shin.Distance(point), calf.Distance(point), .05f), point.Y - SockTop, .01f);

    public static float Shoe(Vector3 point)
    {
        var shoe = Smooth.Union(heel.Distance(point), arch.Distance(point), .04f);
        shoe = Smooth.Union(shoe, toes.Distance(point), .04f);
        shoe = Smooth.Union(shoe, collar.Distance(point), .03f);
        shoe = Smooth.Union(shoe, tongue.Distance(point), .03f);
        return Smooth.Intersect(Smooth.Intersect(shoe, Sole - point.Y, .008f), point.Y - ShoeTop, .008f);
    }
}
