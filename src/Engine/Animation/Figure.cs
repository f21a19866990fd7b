namespace Engine;

/// <summary>Joint positions and directions of a pose, in root space or, with a root given, on the field.</summary>
public sealed class Figure
{
    public readonly Vector3[] Joint = new Vector3[Body.BoneCount];
    public readonly Quaternion[] Facing = new Quaternion[Body.BoneCount];

    public Figure() { }

    public Figure(SkeletonPose pose, RootPlace root = default)
    {
        Take(pose);
        for (var bone = 0; bone < Body.BoneCount; bone++)
            (Joint[bone], Facing[bone]) = (root.ToField(Joint[bone]), root.Facing * Facing[bone]);
    }

    public Vector3 At(Bone bone) => Joint[(int)bone];

    /// <summary>Takes on a pose, from one bone on to those that come after it.</summary>
    public void Take(SkeletonPose pose, Bone from = Bone.Pelvis)
    {
        if (from == Bone.Pelvis)
            (Joint[0], Facing[0], from) = (pose.Pelvis, pose.Local[0], Bone.Spine);
        for (var bone = (int)from; bone < Body.BoneCount; bone++)
        {
            var parent = Body.Parent[bone];
            Facing[bone] = Facing[parent] * pose.Local[bone];
            Joint[bone] = Joint[parent] + Vector3.Transform(Body.FromParent[bone], Facing[parent]);
        }
    }

    /// <summary>Where a point of the resting body, fixed to a bone, has gone.</summary>
    public Vector3 Carry(Bone bone, Vector3 atRest) =>
        Joint[(int)bone] + Vector3.Transform(atRest - Body.At(bone), Facing[(int)bone]);
}
