namespace Engine;

/// <summary>What one layer of an animator does at the moment.</summary>
sealed class AnimatorLayer(AnimatorState first)
{
    public AnimatorState State = first;
    public ClipPlayer Player;

    /// <summary>How much an overlay covers what lies below it; the first layer has nothing below.</summary>
    public float Weight;

    /// <summary>Seconds since the state was entered.</summary>
    public float Time;
}
