namespace Engine;

/// <summary>
/// Goes through one movement over and over, for men whom nobody steers. It works out a pose only when somebody draws it, so hundreds of
/// them cost the game nothing.
/// </summary>
public sealed class LoopedPose : Component, IPoseSource
{
    MotionClip clip = World.Current.System<AnimationSystem>().Library["idle"];
    float start;

    /// <summary>Shares of the movement's own pace.</summary>
    public float Speed { get; set; } = 1;

    /// <param name="movement">Its name in the motion files, such as "idle-hips".</param>
    /// <param name="time">Where in it to begin, in seconds, so that men side by side don't move alike.</param>
    public void SetClip(string movement, float time = 0) => (clip, start) = (World.Current.System<AnimationSystem>().Library[movement], time);

    public ModelTransform SamplePose(float share, SkeletonPose pose)
    {
        var clock = SceneObject.World.Clock;
        clip.Sample(start + (float)(clock.Time - (1 - share) * clock.Delta) * Speed, pose);
        return ModelTransform.Of(Transform);
    }
}
