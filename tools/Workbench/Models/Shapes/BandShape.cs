namespace ZentrikFootball.Workbench;

/// <summary>Bands round the left arm, above the elbow and at the wrist.</summary>
static class BandShape
{
    // Metres from the shoulder, along the arm.
    static readonly (float From, float To)[] bands = [(.218f, .246f), (.452f, .512f)];

    const float Thickness = .002f;

    public static float Bands(Vector3 point) => MathF.Min(Ring(point, bands[0].From, bands[0].To), Ring(point, bands[1].From, bands[1].To));

    static float Ring(Vector3 point, float from, float to)
    {
        var along = Vector3.Dot(point - Skeleton.At(Bone.LeftUpperArm), Skeleton.ArmAxis);
        return Smooth.Intersect(ArmShape.Arm(point) - Thickness, MathF.Max(from - along, along - to), .004f);
    }
}
