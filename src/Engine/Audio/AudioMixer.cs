namespace Engine;

/// <summary>
/// Mixes all sources of a world. An output device fetches its sound whenever it needs more, on a thread of its own, so music goes on
/// while a scene loads. Without one the mix runs along with the frames, into silence or into a file.
/// </summary>
public sealed class AudioMixer : IWorldSystem, IDisposable
{
    const int FramesPerStep = AudioClip.Rate / Clock.FramesPerSecond;

    readonly List<AudioSource> sources = [];

    /// <summary>Clips that were broken off, with their volume and by how much it falls from sample to sample.</summary>
    readonly List<(Voice Voice, float Volume, float Step)> fading = [];

    readonly float[] stepBuffer = new float[FramesPerStep * 2];
    float[] sum = [];
    float limiterGain = 1;
    BinaryWriter? recording;

    /// <summary>Held while sources change what they play.</summary>
    internal Lock SyncRoot { get; } = new();

    /// <summary>Samples mixed so far.</summary>
    internal long Position { get; private set; }

    /// <summary>The audio clock in seconds.</summary>
    public double Time => Position / (double)AudioClip.Rate;

    /// <summary>An output device asks for the sound; the frames need not.</summary>
    public bool HasOutputDevice
    {
        get;
        set
        {
            lock (SyncRoot)
            {
                field = value;
                foreach (var source in sources)
                    source.OpenClips();
            }
        }
    }

    /// <summary>Fills a buffer with stereo samples from -1 to 1 and moves the clock on.</summary>
    public void Mix(Span<float> stereo)
    {
        lock (SyncRoot)
        {
            if (sum.Length < stereo.Length)
                sum = new float[stereo.Length];
            var mixed = sum.AsSpan(0, stereo.Length);
            mixed.Clear();
            foreach (var source in sources)
                source.Mix(mixed, Position);
            MixFading(mixed);
            Position += stereo.Length / 2;
            for (var i = 0; i < mixed.Length; i++)
                stereo[i] = Limit(mixed[i] / short.MaxValue);
        }
    }

    /// <summary>Writes what is mixed along with the frames to a WAV file, until the world ends.</summary>
    public void RecordTo(string path)
    {
        recording = new(File.Create(path));
        WavFile.WriteHeader(recording, 0);
    }

    public void EndFrame()
    {
        if (HasOutputDevice)
            return;
        if (recording is null)
        {
            // Nobody listens: the sources only have to move on.
            foreach (var source in sources)
                source.Mix(stepBuffer, Position);
            Position += FramesPerStep;
            return;
        }
        Mix(stepBuffer);
        foreach (var sample in stepBuffer)
            recording.Write((short)(sample * short.MaxValue));
    }

    public void Dispose()
    {
        if (recording is null)
            return;
        var bytes = (int)recording.BaseStream.Length - WavFile.HeaderSize;
        recording.Seek(0, SeekOrigin.Begin);
        WavFile.WriteHeader(recording, bytes);
        recording.Dispose();
        recording = null;
    }

    /// <summary>The samples of a clip that is about to be played. Null when nobody hears it; a recording waits for them.</summary>
    internal Task<short[]>? Open(AudioClip clip)
    {
        if (!HasOutputDevice && recording is null)
            return null;
        var samples = clip.Open();
        if (!HasOutputDevice)
            samples.Wait();
        return samples;
    }

    /// <summary>Plays on what a source has broken off, ever more quietly: cut short, it would click. Called with the lock held.</summary>
    internal void FadeOut(Voice voice, float volume, float seconds)
    {
        if (voice.HasSamples && volume > 0)
            fading.Add((voice, volume, volume / (seconds * AudioClip.Rate)));
    }

    void MixFading(Span<float> mixed)
    {
        for (var i = fading.Count - 1; i >= 0; i--)
        {
            var (voice, volume, step) = fading[i];
            var framesLeft = Math.Min((int)(volume / step), voice.Frames - voice.Cursor);
            var count = Math.Min(framesLeft, mixed.Length / 2);
            AudioSource.Add(mixed, voice.Take(count), volume, -step);
            fading[i] = (voice, volume - step * count, step);
            if (count == framesLeft)
                fading.RemoveAt(i);
        }
    }

    /// <summary>Turns the mix down at once when it would clip, and lets it come back over a fifth of a second.</summary>
    float Limit(float sample)
    {
        const float Ceiling = .97f, Release = 1 / (.2f * 2 * AudioClip.Rate);
        limiterGain = MathF.Min(limiterGain + Release, 1);
        if (MathF.Abs(sample) * limiterGain > Ceiling)
            limiterGain = Ceiling / MathF.Abs(sample);
        return sample * limiterGain;
    }

    internal void Add(AudioSource source)
    {
        lock (SyncRoot)
            sources.Add(source);
    }

    internal void Remove(AudioSource source)
    {
        lock (SyncRoot)
            sources.Remove(source);
    }
}
