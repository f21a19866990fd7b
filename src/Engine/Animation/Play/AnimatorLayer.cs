namespace Engine;

/// <summary>The runtime state of one layer of an animator.</summary>
sealed class AnimatorLayer(AnimatorState first)
{
    public AnimatorState State = first;
    public ClipPlayer Player;

    /// <summary>Blend weight over the layers below; the base layer ignores it.</summary>
    public float Weight;

    /// <summary>Seconds since the state was entered.</summary>
    public float Time;
}
