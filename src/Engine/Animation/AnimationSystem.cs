namespace Engine;

/// <summary>Updates every enabled animator of the world.</summary>
public sealed class AnimationSystem : IWorldSystem
{
    readonly List<Animator> animators = [];
    readonly Clock clock = World.Current.Clock;
    int updateIndex;

    public MotionLibrary Library { get; } = MotionLibrary.Of(Path.Combine(World.Current.Options.ContentFolder, "motion"));

    public SystemOrder Order => SystemOrder.Animation;

    public void PhysicsStep(float seconds)
    {
        foreach (var animator in animators)
            animator.RecordPhysicsStep();
    }

    /// <summary>Root motion first and poses second, so that IK never aims at another body's position of the last frame.</summary>
    public void Animate(float seconds)
    {
        for (updateIndex = 0; updateIndex < animators.Count; updateIndex++)
            animators[updateIndex].Advance(seconds);
        var sincePhysics = clock.PhysicsAccumulator / clock.PhysicsStep;
        for (var i = 0; i < animators.Count; i++)
            animators[i].UpdatePose(seconds, sincePhysics);
    }

    public void EndFrame()
    {
        foreach (var animator in animators)
            animator.RecordFrameEnd();
    }

    internal void Add(Animator animator) => animators.Add(animator);

    internal void Remove(Animator animator)
    {
        var index = animators.IndexOf(animator);
        animators.RemoveAt(index);
        if (index <= updateIndex)
            updateIndex--; // a clip event may disable animators in the middle of the update
    }
}
