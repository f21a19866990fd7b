namespace Engine;

/// <summary>A place that goes with a bone.</summary>
/// <param name="AtRest">In the metres of the resting body.</param>
/// <param name="Turned">How something there is turned at rest.</param>
public readonly record struct BoneSocket(Bone Bone, Vector3 AtRest, Quaternion Turned)
{
    public static BoneSocket Joint(Bone bone) => new(bone, Skeleton.At(bone), Quaternion.Identity);

    /// <summary>Where it is in the world.</summary>
    public (Vector3 Position, Quaternion Rotation) In(ModelPose figure, in ModelTransform place) =>
        (place.ToWorld(figure.TransformPoint(Bone, AtRest)), place.ToWorld(figure.Rotation[(int)Bone] * Turned));
}
