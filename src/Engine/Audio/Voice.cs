namespace Engine;

/// <summary>A playing clip: its start on the audio clock and its playback position. The default value plays nothing.</summary>
/// <param name="sound">Null without an output: time passes, and nothing is decoded.</param>
struct Voice(AudioClip clip, long start, Task<short[]>? sound)
{
    public readonly bool HasClip => clip is not null;
    public readonly int Frames => clip.Frames;
    public readonly long Start => start;
    public int Cursor { get; set; }

    /// <summary>Its samples are still being read, so it begins a little later.</summary>
    public readonly bool IsDecoding => sound is { IsCompleted: false };

    public readonly bool HasSamples => sound is { IsCompleted: true };

    /// <summary>The same voice, with samples if the mixer now has an output.</summary>
    public readonly Voice Open(AudioMixer mixer) => HasClip ? new(clip, start, mixer.Open(clip)) { Cursor = Cursor } : this;

    public ReadOnlySpan<short> Take(int frames)
    {
        var samples = sound is null ? default : sound.Result.AsSpan(Cursor * 2, frames * 2);
        Cursor += frames;
        return samples;
    }
}
