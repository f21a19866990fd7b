namespace Engine;

/// <summary>
/// A pose as an author thinks of it: hips, chest and head each turned against the ground, feet at places, arms against the chest.
/// </summary>
sealed class RigPose
{
    public Vector3 Pelvis;
    public Quaternion Hips = Quaternion.Identity, Chest = Quaternion.Identity, Head = Quaternion.Identity;
    public readonly ArmPose[] Arm = new ArmPose[2];
    public readonly FootPose[] Foot = new FootPose[2];
    public readonly float[] KneeOut = new float[2];
    public readonly float[] Planted = new float[2];

    public Vector3 Hip(Side side) =>
        Pelvis + Rotations.Rotate(Skeleton.At(side.Of(Bone.LeftThigh)) - Skeleton.At(Bone.Pelvis), Hips);

    public Vector3 ChestJoint
    {
        get
        {
            var spine = Pelvis + Rotations.Rotate(Skeleton.At(Bone.Spine) - Skeleton.At(Bone.Pelvis), Hips);
            return spine + Rotations.Rotate(Skeleton.At(Bone.Chest) - Skeleton.At(Bone.Spine), SpineFacing);
        }
    }

    public SkeletonPose Solve()
    {
        var pose = new SkeletonPose { Pelvis = Pelvis };
        var facing = new Quaternion[Skeleton.BoneCount];
        Array.Fill(facing, Quaternion.Identity);
        void Face(Bone bone, Quaternion turn)
        {
            facing[(int)bone] = turn;
            var parent = Skeleton.Parent[(int)bone];
            pose.Local[(int)bone] = Quaternion.Normalize(parent < 0 ? turn : Quaternion.Conjugate(facing[parent]) * turn);
        }

        Face(Bone.Pelvis, Hips);
        Face(Bone.Spine, SpineFacing);
        Face(Bone.Chest, Chest);
        Face(Bone.Neck, Quaternion.Slerp(Chest, Head, .45f));
        Face(Bone.Head, Head);
        foreach (var side in Sides.Both)
        {
            var arm = Arm[(int)side];
            var collar = Chest * ArmPose.Collar(side, arm.Upper);
            var upper = Chest * arm.Upper;
            var (forearm, hand, fingers) = arm.Lower(side);
            Face(side.Of(Bone.LeftCollar), collar);
            Face(side.Of(Bone.LeftUpperArm), upper);
            Face(side.Of(Bone.LeftForearm), upper * forearm);
            Face(side.Of(Bone.LeftHand), upper * forearm * hand);
            Face(side.Of(Bone.LeftFingers), upper * forearm * hand * fingers);

            var foot = Foot[(int)side];
            var (thigh, shin) = Leg(side, foot);
            Face(side.Of(Bone.LeftThigh), thigh);
            Face(side.Of(Bone.LeftShin), shin);
            Face(side.Of(Bone.LeftFoot), foot.Facing);
            Face(side.Of(Bone.LeftToes), foot.Toes);
            pose.Planted[(int)side] = Planted[(int)side];
        }
        return pose;
    }

    Quaternion SpineFacing => Quaternion.Slerp(Hips, Chest, .5f);

    (Quaternion Thigh, Quaternion Shin) Leg(Side side, FootPose foot)
    {
        var hip = Hip(side);
        var direction = Vector3.Normalize(foot.Ankle - hip);
        // A knee bends to the front of its pelvis and, on a standing foot, over the toes. Nothing else can turn it round.
        var front = Vector3.Normalize(Vector3.Cross(direction, Rotations.Rotate(Vector3.UnitX, Hips)));
        var toes = Rotations.Rotate(Vector3.UnitZ, foot.Facing);
        toes -= direction * Vector3.Dot(toes, direction);
        var over = Math.Clamp(Vector3.Dot(toes, front) * 2, 0, 1);
        var pole = front + toes * (1.2f * over);
        pole = Rotations.Rotate(pole, Rotations.AxisAngle(direction, -KneeOut[(int)side] * side.Sign()));
        return LegBones.Aim(side, hip, foot.Ankle, pole);
    }
}
