namespace Engine;

/// <summary>A man whose body can be drawn. He may stand still or be played by an <see cref="Animator"/>.</summary>
public interface IPoseSource
{
    /// <summary>Writes the pose that he has at a share of the way from the last logic frame to this one.</summary>
    /// <returns>
    /// Where his body lies at that moment: it takes points from his own metres to the world. His left is +x while the world's right
    /// is, so it mirrors, and triangles turn the other way round.
    /// </returns>
    Matrix4x4 Show(float share, SkeletonPose pose);
}
