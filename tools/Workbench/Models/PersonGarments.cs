namespace ZentrikFootball.Workbench;

/// <summary>Officials and others round the field. They are never seen as closely as players.</summary>
static class PersonGarments
{
    public static readonly Garment[] All =
    [
        new("shirt", Whole, [
            new(PersonShapes.Shirt, new(-.50f, .90f, -.18f), new(.50f, 1.60f, .18f), .0120f, 620, SkinningRule.Shirt),
        ]),
        new("trousers", Whole, [
            new(PersonShapes.Trousers, new(-.24f, .05f, -.20f), new(.24f, 1.06f, .18f), .0130f, 700, SkinningRule.Pants),
            new(LowerLegShape.Shoe, new(.06f, -.01f, -.12f), new(.20f, .15f, .19f), .0080f, 180, SkinningRule.Leg,
                Patch: 2) { IsPaired = true },
        ]),
        new("skin", Whole, [
            new(HeadShape.Head, new(-.11f, 1.48f, -.14f), new(.11f, 1.88f, .15f), .0090f, 420, SkinningRule.Head),
            new(ArmShape.Arm, new(.12f, 1.02f, -.10f), new(.66f, 1.56f, .09f), .0090f, 200, SkinningRule.Arm, Patch: 1) { IsPaired = true },
            new(ArmShape.Hand, new(.50f, .82f, -.08f), new(.80f, 1.19f, .11f), .0060f, 260, SkinningRule.Arm, Patch: 1) { IsPaired = true },
        ]),
        new("cap", Whole, [
            new(PersonShapes.Cap, new(-.12f, 1.74f, -.15f), new(.12f, 1.90f, .22f), .0080f, 260, SkinningRule.Head),
        ]),
    ];

    static float Whole(Vector3 point) => MathF.Min(
        MathF.Min(PersonShapes.Shirt(point), PersonShapes.Trousers(point)),
        MathF.Min(HeadShape.Head(point), MathF.Min(ArmShape.Arm(point), ArmShape.Hand(point))));
}
