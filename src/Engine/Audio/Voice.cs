namespace Engine;

/// <summary>A playing clip: its start on the audio clock and its playback position.</summary>
/// <param name="sound">Null without an output: time passes, and nothing is decoded.</param>
sealed class Voice(AudioClip clip, long start, Task<short[]>? sound)
{
    public int Frames => clip.Frames;
    public long Start => start;
    public int Cursor { get; set; }

    /// <summary>Its samples are still being read, so it begins a little later.</summary>
    public bool IsDecoding => sound is { IsCompleted: false };

    public ReadOnlySpan<short> Take(int frames)
    {
        var samples = sound is null ? default : sound.Result.AsSpan(Cursor * 2, frames * 2);
        Cursor += frames;
        return samples;
    }
}
