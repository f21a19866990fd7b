namespace Engine;

/// <summary>Moves every animated body of the world.</summary>
public sealed class AnimationSystem : IWorldSystem
{
    public MotionLibrary Library { get; } = MotionLibrary.Of(Path.Combine(World.Current.Options.ContentFolder, "motion"));
}
