namespace Engine;

/// <summary>Supplies the pose of a body to drawing: a still pose, a loop or an <see cref="Animator"/>.</summary>
public interface IPoseSource
{
    /// <summary>Writes the pose interpolated between the last two logic frames, and returns the matching transform.</summary>
    ModelTransform SamplePose(float t, SkeletonPose pose);
}
