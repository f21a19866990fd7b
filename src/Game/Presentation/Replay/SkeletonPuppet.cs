namespace Quillo;

/// <summary>A puppet that also plays a recorded skeleton back to the body below it.</summary>
sealed class SkeletonPuppet : ReplayPuppet, IPoseSource
{
    public ModelTransform SamplePose(float t, SkeletonPose pose)
    {
        pose.CopyFrom(From.Skeleton!);
        pose.Blend(To.Skeleton!, Progress);
        return ModelTransform.Lerp(From.Model, To.Model, Progress);
    }
}
