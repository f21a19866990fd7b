namespace Engine;

/// <summary>A man who holds one moment of a movement: for pictures, stands and menus.</summary>
public sealed class StillPose : Component, IPoseSource
{
    readonly SkeletonPose pose = new();

    public StillPose() => SetClip("idle");

    /// <param name="movement">Its name in the motion files, such as "lineman" or "throw".</param>
    /// <param name="time">Seconds from its beginning.</param>
    public void SetClip(string movement, float time = 0) => World.Current.System<AnimationSystem>().Library[movement].Sample(time, pose);

    public ModelTransform SamplePose(float share, SkeletonPose into)
    {
        into.CopyFrom(pose);
        return ModelTransform.Of(Transform);
    }
}
