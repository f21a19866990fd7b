namespace Engine;

/// <summary>
/// A sound. At first only its length is known, so that a voice can have thousands of them; the samples are read on another thread when
/// somebody plays it, and kept as long as there is memory.
/// </summary>
public sealed class AudioClip
{
    /// <summary>The sample rate of the mix; a multiple of the 60 logic frames.</summary>
    public const int Rate = 44_100;

    readonly Func<Task<short[]>> read;
    readonly WeakReference<Task<short[]>?> cache = new(null);

    /// <param name="samples">16-bit stereo at <see cref="Rate"/>, interleaved.</param>
    public AudioClip(string name, short[] samples) : this(name, samples.Length / 2, () => Task.FromResult(samples)) { }

    AudioClip(string name, int frames, Func<Task<short[]>> read)
    {
        Name = name;
        Frames = frames;
        this.read = read;
    }

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length => Frames / (float)Rate;

    /// <summary>Stereo sample frames.</summary>
    internal int Frames { get; }

    /// <summary>A WAV or Ogg Vorbis file. Null when it is damaged; the log says why.</summary>
    public static AudioClip? Load(string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            var (frames, rate) = IsOgg(path) ? OggFile.Measure(file) : WavFile.Measure(file);
            if (rate < 1000 || frames is < 0 or > int.MaxValue / 100)
                throw new InvalidDataException("it has no sensible length");
            var length = (int)(frames * Rate / rate);
            var log = World.Current.Log;
            return new(Path.GetFileNameWithoutExtension(path), length, () => Task.Run(() => Read(path, length, log)));
        }
        catch (Exception exception)
        {
            Report(path, exception, World.Current.Log);
            return null;
        }
    }

    /// <summary>Starts decoding unless the samples are cached.</summary>
    internal Task<short[]> Open()
    {
        if (cache.TryGetTarget(out var known))
            return known;
        var samples = read();
        cache.SetTarget(samples);
        return samples;
    }

    /// <summary>Silence when the file turns out to be damaged.</summary>
    static short[] Read(string path, int frames, Log log)
    {
        var stereo = new short[frames * 2];
        try
        {
            using var file = File.OpenRead(path);
            var (sound, channels, rate) = IsOgg(path) ? OggFile.Read(file) : WavFile.Read(file);
            Convert(sound, channels, rate, stereo);
        }
        catch (Exception exception)
        {
            Report(path, exception, log);
        }
        return stereo;
    }

    static void Convert(float[] sound, int channels, int rate, short[] stereo)
    {
        var last = sound.Length / channels - 1;
        for (var i = 0; i < stereo.Length; i++)
        {
            var at = (double)(i / 2) * rate / Rate;
            var before = Math.Min((int)at, last);
            var after = Math.Min(before + 1, last);
            var channel = Math.Min(i % 2, channels - 1);
            var value = float.Lerp(sound[before * channels + channel], sound[after * channels + channel], (float)(at - before));
            stereo[i] = (short)(Math.Clamp(value, -1, 1) * short.MaxValue);
        }
    }

    static bool IsOgg(string path) => Path.GetExtension(path).Equals(".ogg", StringComparison.OrdinalIgnoreCase);

    static void Report(string path, Exception exception, Log log) =>
        log.Write(LogLevel.Error, $"Sound \"{Path.GetFileName(path)}\" can't be read: {exception.Message}");
}
