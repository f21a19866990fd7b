namespace Engine;

/// <summary>Joint positions and directions of a pose, in root space or, with a root given, on the field.</summary>
public sealed class Figure
{
    public readonly Vector3[] Joint = new Vector3[Body.BoneCount];
    public readonly Quaternion[] Facing = new Quaternion[Body.BoneCount];

    public Figure(SkeletonPose pose, RootPlace root = default)
    {
        for (var bone = 0; bone < Body.BoneCount; bone++)
        {
            var parent = Body.Parent[bone];
            Facing[bone] = parent < 0 ? root.Facing * pose.Local[bone] : Facing[parent] * pose.Local[bone];
            Joint[bone] = parent < 0 ? root.ToField(pose.Pelvis)
                : Joint[parent] + Vector3.Transform(Body.Joint[bone] - Body.Joint[parent], Facing[parent]);
        }
    }

    public Vector3 At(Bone bone) => Joint[(int)bone];

    /// <summary>Where a point of the resting body, fixed to a bone, has gone.</summary>
    public Vector3 Carry(Bone bone, Vector3 atRest) =>
        Joint[(int)bone] + Vector3.Transform(atRest - Body.At(bone), Facing[(int)bone]);
}
