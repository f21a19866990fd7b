using System;

namespace ZentrikFootball;

/// <summary>
/// Animates a background figure by one number, its action. Like <see cref="LoopedPose"/> it is evaluated only when drawn.
/// A looping action lasts until another is set; any other plays once and returns to action 0.
/// </summary>
public sealed class FigureAnimator : Component, IPoseSource
{
    const float FadeSeconds = .3f;

    /// <summary>Clip names by action.</summary>
    public string[] Clips = ["idle"];

    readonly SkeletonPose previousPose = new();
    int action, playing, previous;
    double start = double.NegativeInfinity;

    public float Speed { get; set; } = 1;

    public int Action
    {
        get => action;
        set
        {
            action = value;
            var isRoutineRunning = !ClipOf(playing).Loops && Elapsed(Now) < ClipOf(playing).Length;
            if (isRoutineRunning || value == playing && ClipOf(value).Loops)
                return;
            previous = ClipOf(playing).Loops ? playing : 0;
            playing = value;
            start = Now;
        }
    }

    double Now => SceneObject.World.Clock.Time;

    public ModelTransform SamplePose(float t, SkeletonPose pose)
    {
        var time = Now - (1 - t) * SceneObject.World.Clock.Delta;
        var elapsed = Elapsed(time);
        var clip = ClipOf(playing);
        clip.Sample(clip.Loops ? time * Speed : elapsed, pose);
        var isEnding = !clip.Loops && elapsed > clip.Length / 2;
        var weight = Math.Clamp((isEnding ? clip.Length - elapsed : elapsed) / FadeSeconds, 0, 1);
        if (weight < 1)
        {
            ClipOf(isEnding ? 0 : previous).Sample(time * Speed, previousPose);
            pose.Blend(previousPose, 1 - weight);
        }
        return ModelTransform.Of(Transform);
    }

    float Elapsed(double time) => MathF.Max(0, (float)(time - start) * Speed);

    MotionClip ClipOf(int number) => SceneObject.World.System<AnimationSystem>().Library[Clips[number]];
}
