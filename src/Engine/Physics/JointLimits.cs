namespace Engine;

/// <summary>
/// Joint limits in degrees: swing cone and twist for ball joints, bend for hinges. Axes are the left side's, in the bind pose.
/// </summary>
static class JointLimits
{
    public readonly record struct Ball(Vector3 ConeAxis, Vector3 LimbAxis, float Cone, float Twist);

    public readonly record struct Hinge(Vector3 Axis, float MaxAngle);

    static readonly Vector3 up = Vector3.UnitY, down = -Vector3.UnitY;

    public static Ball? BallOf(Bone bone) => bone switch
    {
        Bone.Chest => new(up, up, 48, 35),
        Bone.Head => new(up, up, 50, 65),
        Bone.LeftUpperArm => new(Vector3.Normalize(new(.72f, -.25f, .55f)), Skeleton.ArmAxis, 98, 80),
        Bone.LeftThigh => new(Vector3.Normalize(new(.18f, -.70f, .62f)), down, 70, 40),
        _ => null,
    };

    public static Hinge? HingeOf(Bone bone) => bone switch
    {
        Bone.LeftForearm => new(Vector3.Normalize(Vector3.Cross(Skeleton.ArmAxis, Vector3.UnitZ)), 145),
        Bone.LeftShin => new(Vector3.UnitX, 145),
        _ => null,
    };
}
