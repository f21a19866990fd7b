namespace Engine;

/// <summary>Joint positions and directions of a pose, in root space or, with a root given, on the field.</summary>
public sealed class ModelPose
{
    public readonly Vector3[] Joint = new Vector3[Skeleton.BoneCount];
    public readonly Quaternion[] Rotation = new Quaternion[Skeleton.BoneCount];

    public ModelPose() { }

    public ModelPose(SkeletonPose pose, RootPose root = default)
    {
        Update(pose);
        for (var bone = 0; bone < Skeleton.BoneCount; bone++)
            (Joint[bone], Rotation[bone]) = (root.ToGround(Joint[bone]), root.Facing * Rotation[bone]);
    }

    public Vector3 At(Bone bone) => Joint[(int)bone];

    /// <summary>Takes on a pose, from one bone on to those that come after it.</summary>
    public void Update(SkeletonPose pose, Bone from = Bone.Pelvis)
    {
        if (from == Bone.Pelvis)
            (Joint[0], Rotation[0], from) = (pose.Pelvis, pose.Local[0], Bone.Spine);
        for (var bone = (int)from; bone < Skeleton.BoneCount; bone++)
        {
            var parent = Skeleton.Parent[bone];
            Rotation[bone] = Rotation[parent] * pose.Local[bone];
            Joint[bone] = Joint[parent] + Vector3.Transform(Skeleton.FromParent[bone], Rotation[parent]);
        }
    }

    /// <summary>Where a point of the resting body, fixed to a bone, has gone.</summary>
    public Vector3 TransformPoint(Bone bone, Vector3 atRest) =>
        Joint[(int)bone] + Vector3.Transform(atRest - Skeleton.At(bone), Rotation[(int)bone]);
}
