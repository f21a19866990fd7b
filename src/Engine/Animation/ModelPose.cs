namespace Engine;

/// <summary>Joint positions and rotations of a pose in model space or, with a root given, in ground space.</summary>
public sealed class ModelPose
{
    public readonly Vector3[] Joint = new Vector3[Skeleton.BoneCount];
    public readonly Quaternion[] Rotation = new Quaternion[Skeleton.BoneCount];

    public ModelPose() { }

    public ModelPose(SkeletonPose pose, RootPose root = default)
    {
        Update(pose);
        for (var bone = 0; bone < Skeleton.BoneCount; bone++)
        {
            Joint[bone] = root.ToGround(Joint[bone]);
            Rotation[bone] = root.Facing * Rotation[bone];
        }
    }

    public Vector3 At(Bone bone) => Joint[(int)bone];

    /// <summary>Forward kinematics for a bone and all that follow it in the skeleton's order.</summary>
    public void Update(SkeletonPose pose, Bone from = Bone.Pelvis)
    {
        if (from == Bone.Pelvis)
        {
            Joint[0] = pose.Pelvis;
            Rotation[0] = pose.Local[0];
            from = Bone.Spine;
        }
        for (var bone = (int)from; bone < Skeleton.BoneCount; bone++)
        {
            var parent = Skeleton.Parent[bone];
            Rotation[bone] = Rotation[parent] * pose.Local[bone];
            Joint[bone] = Joint[parent] + Rotations.Rotate(Skeleton.FromParent[bone], Rotation[parent]);
        }
    }

    /// <summary>Transforms a rest-pose point that is fixed to a bone.</summary>
    public Vector3 TransformPoint(Bone bone, Vector3 atRest) =>
        Joint[(int)bone] + Rotations.Rotate(atRest - Skeleton.At(bone), Rotation[(int)bone]);
}
