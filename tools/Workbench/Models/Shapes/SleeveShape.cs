namespace ZentrikFootball.Workbench;

/// <summary>What covers the left arm between jersey and glove: a long sleeve, or bands round upper arm and wrist.</summary>
static class SleeveShape
{
    // Metres from the shoulder, along the arm.
    const float SleeveFrom = .10f, SleeveTo = .535f;
    static readonly (float From, float To)[] bands = [(.218f, .246f), (.452f, .512f)];

    /// <summary>Cloth lies so far off the skin, or the two flicker through each other from afar.</summary>
    const float SleeveThickness = .0045f, BandThickness = .0065f;

    public static float Sleeve(Vector3 point) => Ring(point, SleeveFrom, SleeveTo, SleeveThickness);

    public static float Bands(Vector3 point) =>
        MathF.Min(Ring(point, bands[0].From, bands[0].To, BandThickness), Ring(point, bands[1].From, bands[1].To, BandThickness));

    static float Ring(Vector3 point, float from, float to, float thickness)
    {
        var along = Vector3.Dot(point - Skeleton.At(Bone.LeftUpperArm), Skeleton.ArmAxis);
        return Smooth.Intersect(ArmShape.Arm(point) - thickness, MathF.Max(from - along, along - to), .004f);
    }
}
