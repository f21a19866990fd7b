namespace ZentrikFootball.Workbench;

/// <summary>
/// The one body that every player wears, in the six pieces that are dressed apart. Triangles of the finest level: about 7,000 in all.
/// </summary>
static class PlayerGarments
{
    static readonly BodyPart arm =
        new(ArmShape.BareArm, new(.12f, 1.02f, -.10f), new(.66f, 1.56f, .09f), .0090f, 260, SkinningRule.Arm, Patch: 1) { IsPaired = true };

    public static readonly Garment[] All =
    [
        new("helmet", Whole, [
            new(HeadShape.Helmet, new(-.15f, 1.60f, -.18f), new(.15f, 1.91f, .18f), .0062f, 1000,
            SkinningRule.Helmet) { PatchAt = HeadShape.PatchAt },
            new(HeadShape.ChinStrap, new(-.12f, 1.61f, -.01f), new(.12f, 1.74f, .13f), .0060f, 190, SkinningRule.Helmet,
                HelmetPatch.ChinStrap),
        ])
        {
            First = HelmetFittings.AddVisor, Last = HelmetFittings.Add,
        },
        new("jersey", Whole, [
            new(JerseyShape.Distance, new(-.46f, .94f, -.22f), new(.46f, 1.64f, .22f), .0120f, 1050, SkinningRule.Shirt),
            new(ArmShape.Glove, new(.50f, .82f, -.08f), new(.80f, 1.19f, .11f), .0052f, 430, SkinningRule.Arm,
                Patch: 1) { IsPaired = true },
        ]),
        new("pants", Whole, [
            new(PantsShape.Distance, new(-.24f, .42f, -.20f), new(.24f, 1.08f, .18f), .0120f, 950, SkinningRule.Pants),
            new(LowerLegShape.Calf, new(.04f, .06f, -.12f), new(.20f, .53f, .09f), .0090f, 170, SkinningRule.Leg,
                Patch: 1) { IsPaired = true },
            new(LowerLegShape.Shoe, new(.06f, -.01f, -.12f), new(.20f, .15f, .19f), .0070f, 260, SkinningRule.Leg,
                Patch: 2) { IsPaired = true },
        ]),
        new("skin", Whole, [
            new(HeadShape.Head, new(-.11f, 1.48f, -.14f), new(.11f, 1.88f, .15f), .0090f, 380, SkinningRule.Head),
            arm,
        ]),
        new("sleeves", Whole, [arm]) { IsSkintight = true }, // the same triangles as the skin, which else shows through at a bent elbow
        new("bands", Whole, [
            new(BandShape.Bands, new(.12f, 1.02f, -.10f), new(.66f, 1.56f, .09f), .0060f, 200, SkinningRule.Arm) { IsPaired = true },
        ]) { IsSkintight = true },
    ];

    /// <summary>Distance to the whole player at rest.</summary>
    static float Whole(Vector3 point)
    {
        var clothes = MathF.Min(JerseyShape.Distance(point), PantsShape.Distance(point));
        var leg = MathF.Min(LowerLegShape.Calf(point), LowerLegShape.Shoe(point));
        var arm = MathF.Min(ArmShape.Arm(point), ArmShape.Glove(point));
        var head = MathF.Min(HeadShape.Head(point), HeadShape.Helmet(point));
        return MathF.Min(MathF.Min(clothes, leg), MathF.Min(arm, head));
    }
}
