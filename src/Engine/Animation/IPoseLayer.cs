namespace Engine;

/// <summary>A post-process that may change the animated pose, such as a ragdoll.</summary>
public interface IPoseLayer
{
    /// <returns>Whether it has taken over the legs, which foot planting must then leave alone.</returns>
    bool Apply(SkeletonPose pose, ModelPose figure, in ModelTransform place);

    /// <summary>Changes that are for the eye only. Not called while nothing is drawn.</summary>
    void ApplyCosmetic(SkeletonPose pose, ModelPose figure, in ModelTransform place);
}
