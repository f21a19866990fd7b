namespace Engine;

/// <summary>A sound in memory, ready to be mixed.</summary>
/// <param name="samples">16-bit stereo at <see cref="Rate"/>, left and right in turn.</param>
public sealed class AudioClip(string name, short[] samples)
{
    /// <summary>Samples a second of everything that is mixed; 60 frames share them evenly.</summary>
    public const int Rate = 44_100;

    public string Name { get; } = name;

    /// <summary>Seconds.</summary>
    public float Length => Frames / (float)Rate;

    internal short[] Samples { get; } = samples;

    /// <summary>Pairs of left and right.</summary>
    internal int Frames => Samples.Length / 2;

    /// <summary>Reads a WAV or Ogg Vorbis file. None when it is damaged; the log says why.</summary>
    public static AudioClip? Load(string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            var (sound, channels, rate) = Path.GetExtension(path).Equals(".ogg", StringComparison.OrdinalIgnoreCase)
                ? ReadVorbis(file)
                : WavFile.Read(file);
            return new(Path.GetFileNameWithoutExtension(path), ToStereo(sound, channels, rate));
        }
        catch (Exception fault)
        {
            Log.Error($"Sound \"{Path.GetFileName(path)}\" can't be read: {fault.Message}");
            return null;
        }
    }

    static (float[] Sound, int Channels, int Rate) ReadVorbis(Stream file)
    {
        using var reader = new NVorbis.VorbisReader(file, closeOnDispose: false);
        var sound = new float[reader.TotalSamples * reader.Channels];
        var filled = 0;
        while (reader.ReadSamples(sound, filled, sound.Length - filled) is > 0 and var read)
            filled += read * reader.Channels;
        return (sound, reader.Channels, reader.SampleRate);
    }

    static short[] ToStereo(float[] sound, int channels, int rate)
    {
        if (channels < 1 || rate < 1000)
            throw new InvalidDataException("it has no channels or no sensible sample rate");
        var frames = sound.Length / channels;
        var stereo = new short[(int)((long)frames * Rate / rate) * 2];
        for (var i = 0; i < stereo.Length; i++)
        {
            var at = (double)(i / 2) * rate / Rate;
            var before = (int)at;
            var after = Math.Min(before + 1, frames - 1);
            var channel = Math.Min(i % 2, channels - 1);
            var value = float.Lerp(sound[before * channels + channel], sound[after * channels + channel], (float)(at - before));
            stereo[i] = (short)(Math.Clamp(value, -1, 1) * short.MaxValue);
        }
        return stereo;
    }
}
