namespace Engine;

/// <summary>An attachment point on a bone.</summary>
/// <param name="RestPosition">Position in the rest pose, in model space.</param>
/// <param name="RestRotation">Rotation in the rest pose.</param>
public readonly record struct BoneSocket(Bone Bone, Vector3 RestPosition, Quaternion RestRotation)
{
    public static BoneSocket Joint(Bone bone) => new(bone, Skeleton.At(bone), Quaternion.Identity);

    /// <summary>The socket's world position and rotation.</summary>
    public (Vector3 Position, Quaternion Rotation) GetTransform(ModelPose figure, in ModelTransform place) =>
        (place.ToWorld(figure.TransformPoint(Bone, RestPosition)), place.ToWorld(figure.Rotation[(int)Bone] * RestRotation));
}
