namespace Engine;

/// <summary>
/// Loops one clip for a background character. The pose is evaluated only when it is drawn, so hundreds of
/// them cost the game nothing.
/// </summary>
public sealed class LoopedPose : Component, IPoseSource
{
    MotionClip clip = World.Current.System<AnimationSystem>().Library["idle"];
    float start;

    /// <summary>Playback speed.</summary>
    public float Speed { get; set; } = 1;

    /// <param name="clipName">The clip's name, such as "idle-hips".</param>
    /// <param name="time">Start time in seconds, so that neighbours don't move in step.</param>
    public void SetClip(string clipName, float time = 0)
    {
        clip = World.Current.System<AnimationSystem>().Library[clipName];
        start = time;
    }

    public ModelTransform SamplePose(float t, SkeletonPose pose)
    {
        var clock = SceneObject.World.Clock;
        clip.Sample(start + (clock.Time - (1 - t) * clock.Delta) * Speed, pose);
        return ModelTransform.Of(Transform);
    }
}
