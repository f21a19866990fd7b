namespace Engine;

/// <summary>Something that has the last word on a body, as a ragdoll has. It may change the pose that animation gave.</summary>
public interface IPoseLayer
{
    void Apply(SkeletonPose pose, ModelPose figure, in ModelTransform place);
}
