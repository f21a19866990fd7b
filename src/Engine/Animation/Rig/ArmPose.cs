namespace Engine;

/// <summary>
/// An arm as rotations against the chest. Between keys these are what gets interpolated, so hands travel in arcs
/// and elbows stay hinges, whichever way the key was written.
/// </summary>
readonly record struct ArmPose(Quaternion Upper, float Elbow, float Palm, float Wrist, float Grip)
{
    /// <summary>The shoulder girdle gives a quarter of what the upper arm asks, or raised arms cut into the neck.</summary>
    const float CollarWeight = .24f, CollarLimit = 26;

    /// <summary>
    /// From the angles of a hanging arm: swing ahead, spread to the side, turn of the forearm inwards, bend of the elbow.
    /// </summary>
    public static ArmPose Swung(Side side, float swing, float spread, float turn, float elbow)
    {
        var hanging = Rotations.Aim(Axis(side), Hinge(side), -Vector3.UnitY, Vector3.UnitX);
        var upper = Rotations.AxisAngle(Vector3.UnitX, -swing) * Rotations.AxisAngle(Vector3.UnitZ, spread * side.Sign())
            * Rotations.AxisAngle(Vector3.UnitY, -turn * side.Sign()) * hanging;
        return new(upper, elbow, 0, 0, 30);
    }

    /// <summary>Brings the wrist to a point. The elbow hangs naturally; the angle lifts it outwards.</summary>
    public static ArmPose Reaching(Side side, Vector3 chestJoint, Quaternion chest, Vector3 wrist, float elbowOut) =>
        Reaching(side, chestJoint, chest, wrist, direction =>
            Rotations.Rotate(NaturalElbow(side, chest, direction), Rotations.AxisAngle(direction, elbowOut * side.Sign())));

    /// <summary>The relaxed elbow direction for a given reach direction.</summary>
    public static Vector3 NaturalElbow(Side side, Quaternion chest, Vector3 direction)
    {
        var hanging = FromHanging(Rotations.Rotate(direction, Quaternion.Conjugate(chest)));
        return Rotations.Rotate(Rotations.Rotate(Skeleton.Mirror(new(.35f, 0, -1), side), hanging), chest);
    }

    /// <summary>The same with the pole vector supplied by the caller from the reach direction.</summary>
    public static ArmPose Reaching(Side side, Vector3 chestJoint, Quaternion chest, Vector3 wrist, Func<Vector3, Vector3> elbowPole)
    {
        var upper = Quaternion.Identity;
        var bend = 0f;
        // The shoulder moves with the arm, so the solution is iterated.
        for (var iteration = 0; iteration < 4; iteration++)
        {
            var shoulder = Shoulder(side, chestJoint, chest, upper);
            var (elbow, end, hinge) =
                TwoBoneIK.Solve(shoulder, wrist, Skeleton.UpperArm, Skeleton.Forearm, elbowPole(Vector3.Normalize(wrist - shoulder)));
            upper = Quaternion.Conjugate(chest) * Rotations.Aim(Axis(side), Hinge(side), elbow - shoulder, hinge);
            bend = Rotations.AngleBetween(elbow - shoulder, end - elbow);
        }
        return new(upper, bend, 0, 0, 30);
    }

    /// <summary>Lifts hand and elbow off the turf that they would sink into.</summary>
    public ArmPose AboveGround(Side side, Vector3 chestJoint, Quaternion chest)
    {
        const float SkinOffset = .05f;
        var shoulder = Shoulder(side, chestJoint, chest, Upper);
        var elbow = shoulder + Rotations.Rotate(Axis(side) * Skeleton.UpperArm, chest * Upper);
        var wrist = elbow + Rotations.Rotate(Axis(side) * Skeleton.Forearm, chest * Upper * Lower(side).Forearm);
        if (elbow.Y >= SkinOffset && wrist.Y >= SkinOffset)
            return this;
        var direction = elbow - (shoulder + wrist) / 2;
        var lift = MathF.Max(SkinOffset - elbow.Y, 0) * 3 + .02f;
        var lifted = Reaching(side, chestJoint, chest, wrist with { Y = MathF.Max(wrist.Y, SkinOffset) }, _ =>
            direction + Vector3.UnitY * lift);
        return this with { Upper = lifted.Upper, Elbow = lifted.Elbow };
    }

    public static Quaternion Collar(Side side, Quaternion upper)
    {
        var rest = Axis(side);
        var now = Rotations.Rotate(rest, upper);
        var axis = Vector3.Cross(rest, now);
        return axis.Length() < .01f ? Quaternion.Identity
            : Rotations.AxisAngle(Vector3.Normalize(axis), MathF.Min(Rotations.AngleBetween(rest, now) * CollarWeight, CollarLimit));
    }

    /// <summary>
    /// Forearm and hand against their parents. Two fifths of the palm's turn sit in the forearm, or the wrist looks wrung.
    /// </summary>
    public (Quaternion Forearm, Quaternion Hand, Quaternion Fingers) Lower(Side side)
    {
        var axis = Axis(side);
        var turn = Palm * side.Sign();
        var bend = Rotations.AxisAngle(Vector3.Normalize(Vector3.Cross(axis, Vector3.UnitZ)), Elbow);
        return (bend * Rotations.AxisAngle(axis, turn * .4f),
            Rotations.AxisAngle(axis, turn * .6f) * Rotations.AxisAngle(Vector3.UnitZ, -Wrist * side.Sign()),
            Rotations.AxisAngle(Vector3.UnitZ, -Grip * side.Sign()));
    }

    /// <summary>Axis of the elbow at rest: it points back.</summary>
    static Vector3 Hinge(Side side) => Vector3.Cross(Axis(side), -Vector3.UnitZ);

    static Vector3 Axis(Side side) => Skeleton.Mirror(Skeleton.ArmAxis, side);

    static Vector3 Shoulder(Side side, Vector3 chestJoint, Quaternion chest, Quaternion upper)
    {
        var collar = Skeleton.At(side.Of(Bone.LeftCollar));
        return chestJoint + Rotations.Rotate(collar - Skeleton.At(Bone.Chest), chest)
            + Rotations.Rotate(Skeleton.At(side.Of(Bone.LeftUpperArm)) - collar, chest * Collar(side, upper));
    }

    /// <summary>The shortest rotation from a hanging arm. It is singular only straight overhead.</summary>
    static Quaternion FromHanging(Vector3 direction)
    {
        var axis = Vector3.Cross(-Vector3.UnitY, direction);
        return axis.Length() < 1e-4f ? Quaternion.Identity
            : Rotations.AxisAngle(Vector3.Normalize(axis), Rotations.AngleBetween(-Vector3.UnitY, direction));
    }
}
