namespace Engine;

/// <summary>A post-process that may change the animated pose, such as a ragdoll.</summary>
public interface IPoseLayer
{
    void Apply(SkeletonPose pose, ModelPose figure, in ModelTransform place);
}
