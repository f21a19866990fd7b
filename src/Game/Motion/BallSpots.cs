namespace ZentrikFootball;

/// <summary>Attachment points for the ball. Its long axis is z.</summary>
public static class BallSpots
{
    public static readonly BoneSocket
        RightHand = InHand(Side.Right, .075f, new(0, .3f, 1)), LeftHand = InHand(Side.Left, .075f, new(0, .3f, 1)),
        BothHands = InHand(Side.Right, .062f, Fingers(Side.Right)), RightArm = UnderArm();

    public static BoneSocket Of(BallGrip grip) => grip switch
    {
        BallGrip.Left => LeftHand,
        BallGrip.Both => BothHands,
        BallGrip.Tucked => RightArm,
        _ => RightHand,
    };

    /// <param name="palmOffset">Metres from the bones of the palm to the middle of the ball.</param>
    static BoneSocket InHand(Side side, float palmOffset, Vector3 axis)
    {
        var hand = side.Of(Bone.LeftHand);
        return new(hand, Skeleton.At(hand) + Fingers(side) * .08f + Palm(side) * palmOffset, Along(axis));
    }

    /// <summary>One end between the fingers, the other in the elbow.</summary>
    static BoneSocket UnderArm()
    {
        var elbow = Skeleton.At(Bone.RightForearm);
        var wrist = Skeleton.At(Bone.RightHand);
        return new(Bone.RightForearm, Vector3.Lerp(elbow, wrist, .78f) + Palm(Side.Right) * .085f, Along(Fingers(Side.Right)));
    }

    static Vector3 Fingers(Side side) => Skeleton.Mirror(Skeleton.ArmAxis, side);

    static Vector3 Palm(Side side) => Skeleton.Mirror(Vector3.Normalize(new(-.71f, -.70f, 0)), side);

    static Quaternion Along(Vector3 axis) => Rotations.FromTo(Vector3.UnitZ, axis);
}
