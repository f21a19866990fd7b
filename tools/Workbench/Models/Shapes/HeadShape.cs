namespace ZentrikFootball.Workbench;

/// <summary>
/// Head and neck, helmet and chin strap. The helmet nearly touches the collar: with more neck showing he looks like a doll.
/// </summary>
static class HeadShape
{
    static readonly Ellipsoid skull = new(new(0, 1.749f, -.012f), new(.080f, .105f, .100f));
    static readonly Ellipsoid jaw = new(new(0, 1.684f, .030f), new(.060f, .070f, .062f));
    static readonly Ellipsoid nose = new(new(0, 1.706f, .098f), new(.014f, .026f, .018f));
    static readonly Ellipsoid chin = new(new(0, 1.646f, .070f), new(.028f, .022f, .024f));
    static readonly Limb neck = new(new(0, 1.484f, -.020f), new(0, 1.644f, -.008f), .080f, .070f);
    const float NeckBase = 1.50f;

    public static float Head(Vector3 point)
    {
        point = Mirror.ToLeft(point);
        var head = Smooth.Union(skull.Distance(point), jaw.Distance(point), .05f);
        head = Smooth.Union(head, nose.Distance(point), .02f);
        head = Smooth.Union(head, chin.Distance(point), .02f);
        head = Smooth.Union(head, neck.Distance(point), .035f);
        return Smooth.Intersect(head, NeckBase - point.Y, .01f);
    }

    static readonly Ellipsoid crown = new(new(0, 1.736f, -.004f), new(.119f, .134f, .146f));
    static readonly Ellipsoid jawFlap = new(new(.072f, 1.674f, .018f), new(.050f, .078f, .088f));
    static readonly Ellipsoid nape = new(new(0, 1.684f, -.070f), new(.095f, .075f, .068f));
    static readonly Ellipsoid hollow = new(new(0, 1.724f, 0), new(.099f, .118f, .124f));
    static readonly Limb neckHole = new(new(0, 1.484f, 0), new(0, 1.704f, 0), .097f, .095f);
    static readonly RoundedBox faceOpening = new(new(0, 1.679f, .150f), new(.082f, .098f, .125f), .04f);
    static readonly RoundedBox chinOpening = new(new(0, 1.604f, .170f), new(.140f, .055f, .100f), .03f);
    static readonly Limb earHole = new(new(.080f, 1.696f, .008f), new(.160f, 1.696f, .008f), .011f, .011f);

    public static float Helmet(Vector3 point)
    {
        point = Mirror.ToLeft(point);
        var ridges = .0028f * Smooth.Step(.012f, .002f, MathF.Abs(point.X - .040f)) * Smooth.Step(1.764f, 1.814f, point.Y);
        var rim = 1.612f + .018f * Smooth.Step(0, -.1f, point.Z); // higher at the back

        var helmet = Smooth.Subtract(Outside(point) - ridges, MathF.Min(hollow.Distance(point), neckHole.Distance(point)), .008f);
        var opening = Smooth.Union(faceOpening.Distance(point), chinOpening.Distance(point), .03f);
        helmet = Smooth.Subtract(helmet, opening, .012f);
        helmet = Smooth.Intersect(helmet, rim - point.Y, .012f);
        return Smooth.Subtract(helmet, earHole.Distance(point), .004f);
    }

    static float Outside(Vector3 point) => Smooth.Union(
        Smooth.Union(crown.Distance(point), jawFlap.Distance(point), .045f), nape.Distance(point), .05f);

    /// <summary>Which faces of the helmet belong to the padding inside it.</summary>
    public static int? PatchAt(Vector3 point, Vector3 normal) =>
        Outside(Mirror.ToLeft(point)) < -.0065f && Vector3.Dot(normal, point - crown.Center) < .02f ? HelmetPatch.Padding : null;

    static readonly Ellipsoid chinCup = new(new(0, 1.649f, .080f), new(.036f, .026f, .026f));
    static readonly Limb upperStrap = new(new(.020f, 1.652f, .085f), new(.088f, 1.684f, .030f), .009f, .008f);
    static readonly Limb lowerStrap = new(new(.020f, 1.648f, .082f), new(.082f, 1.634f, .016f), .009f, .008f);

    public static float ChinStrap(Vector3 point)
    {
        point = Mirror.ToLeft(point);
        return MathF.Min(chinCup.Distance(point), MathF.Min(upperStrap.Distance(point), lowerStrap.Distance(point)));
    }
}
