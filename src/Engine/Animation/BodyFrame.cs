namespace Engine;

public static class BodyFrame
{
    /// <summary>From the metres of a body, whose left is +x, to the object that carries it.</summary>
    public static Matrix4x4 Of(Vector3 position, Quaternion rotation, Vector3 scale) =>
        Matrix4x4.CreateScale(scale * new Vector3(-1, 1, 1)) * Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateTranslation(position);

    /// <summary>For each bone the matrix that takes a point of the resting body to where the pose has brought it.</summary>
    public static void Skin(SkeletonPose pose, in Matrix4x4 place, Span<Matrix4x4> bones)
    {
        Span<Vector3> joint = stackalloc Vector3[Body.BoneCount];
        Span<Quaternion> facing = stackalloc Quaternion[Body.BoneCount];
        pose.Stand(joint, facing);
        for (var bone = 0; bone < Body.BoneCount; bone++)
            bones[bone] = Matrix4x4.CreateTranslation(-Body.Joint[bone]) * Matrix4x4.CreateFromQuaternion(facing[bone])
                * Matrix4x4.CreateTranslation(joint[bone]) * place;
    }
}
