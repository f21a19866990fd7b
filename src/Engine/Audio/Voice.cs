namespace Engine;

/// <summary>A clip on its way: from which moment of the audio clock it sounds, and how far it has got.</summary>
/// <param name="sound">None where nobody listens: then time passes, and nothing has to be read.</param>
sealed class Voice(AudioClip clip, long start, Task<short[]>? sound)
{
    public int Frames => clip.Frames;
    public long Start => start;
    public int Cursor { get; set; }

    /// <summary>Its samples are still being read, so it begins a little later.</summary>
    public bool IsLate => sound is { IsCompleted: false };

    public ReadOnlySpan<short> Take(int frames)
    {
        var samples = sound is null ? default : sound.Result.AsSpan(Cursor * 2, frames * 2);
        Cursor += frames;
        return samples;
    }
}
