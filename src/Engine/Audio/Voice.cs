namespace Engine;

/// <summary>A clip on its way: from which moment of the audio clock it sounds, and how far it has got.</summary>
sealed class Voice(AudioClip clip, long start)
{
    public AudioClip Clip { get; } = clip;
    public long Start { get; } = start;
    public int Cursor { get; set; }
}
