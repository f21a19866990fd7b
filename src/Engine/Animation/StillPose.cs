namespace Engine;

/// <summary>Holds one frame of a clip: for pictures, stands and menus.</summary>
public sealed class StillPose : Component, IPoseSource
{
    readonly SkeletonPose pose = new();

    public StillPose() => SetClip("idle");

    /// <param name="movement">The clip's name, such as "lineman" or "throw".</param>
    /// <param name="time">Seconds from its beginning.</param>
    public void SetClip(string movement, float time = 0) => World.Current.System<AnimationSystem>().Library[movement].Sample(time, pose);

    public ModelTransform SamplePose(float t, SkeletonPose result)
    {
        result.CopyFrom(pose);
        return ModelTransform.Of(Transform);
    }
}
