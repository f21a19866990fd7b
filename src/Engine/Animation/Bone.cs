namespace Engine;

/// <summary>The arm and leg bones of the right side follow those of the left in the same order.</summary>
public enum Bone
{
    Pelvis, Spine, Chest, Neck, Head,
    LeftCollar, LeftUpperArm, LeftForearm, LeftHand, LeftFingers,
    RightCollar, RightUpperArm, RightForearm, RightHand, RightFingers,
    LeftThigh, LeftShin, LeftFoot, LeftToes,
    RightThigh, RightShin, RightFoot, RightToes,
}
