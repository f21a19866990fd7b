namespace Engine;

/// <summary>A man whose body can be drawn. He may stand still or be played by an <see cref="Animator"/>.</summary>
public interface IPoseSource
{
    /// <summary>Writes the pose that he has at a share of the way from the last logic frame to this one, and says where he stands then.</summary>
    ModelTransform SamplePose(float share, SkeletonPose pose);
}
