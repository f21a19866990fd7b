using System.Runtime.InteropServices;

namespace ZentrikFootball.Workbench;

/// <summary>Sound in memory, from -1 to 1, channels interleaved. Files and effects go through sox.</summary>
sealed record Samples(float[] Data, int Channels = 1, int Rate = AudioClip.Rate)
{
    /// <summary>Seconds that are enough to avoid a click.</summary>
    public const float ShortFade = .0025f;

    public int Frames => Data.Length / Channels;

    /// <summary>The root of the mean square.</summary>
    public float Level => MathF.Sqrt(Data.Average(sample => sample * sample));

    string[] RawFormat => ["-t", "f32", "-c", $"{Channels}", "-r", $"{Rate}"];

    public static Samples Silence(float seconds, int channels = 1) => new(new float[(int)(seconds * AudioClip.Rate) * channels], channels);

    public static Samples Read(string path, int channels, int rate) => new Samples([], channels, rate).ReadThroughSox([path], "");

    /// <param name="effects">As on sox's command line.</param>
    public Samples Apply(string effects)
    {
        using var raw = WriteRaw();
        return ReadThroughSox([.. RawFormat, raw.Path], effects);
    }

    public Samples SliceFrames(int from, int to) => this with { Data = Data[(from * Channels)..(Math.Min(to, Frames) * Channels)] };

    /// <summary>The middle of the quietest 5 ms near a moment of a mono sound: a cut there is not heard.</summary>
    public int QuietestFrame(float second, float before, float after)
    {
        var width = Rate / 200;
        var first = Math.Max(0, (int)((second - before) * Rate));
        var last = Math.Min(Frames - width, (int)((second + after) * Rate));
        var starts = Enumerable.Range(first, last - first + 1);
        return width / 2 + starts.MinBy(start => Data.Skip(start).Take(width).Sum(sample => sample * sample));
    }

    /// <summary>Cuts what is quieter than a fraction of the peak from both ends, and fades the cuts so that they don't click.</summary>
    /// <param name="audible">What counts of this sound, if not all of it.</param>
    public Samples Trimmed(float threshold, Samples? audible = null, float fadeOutSeconds = ShortFade)
    {
        var levels = (audible ?? this).Data;
        var floor = levels.Max(MathF.Abs) * threshold;
        var first = Array.FindIndex(levels, sample => MathF.Abs(sample) > floor) / Channels;
        var last = Array.FindLastIndex(levels, sample => MathF.Abs(sample) > floor) / Channels;
        var cut = SliceFrames(first, last + 1);
        var fadeIn = FadeLength(ShortFade);
        var fadeOut = FadeLength(fadeOutSeconds);
        for (var i = 0; i < fadeIn; i++)
            cut.Data[i] *= i / (float)fadeIn;
        for (var i = 0; i < fadeOut; i++)
            cut.Data[^(i + 1)] *= i / (float)fadeOut;
        return cut;

        int FadeLength(float seconds) => Math.Min((int)(seconds * Rate) * Channels, cut.Data.Length / 2);
    }

    public Samples Scaled(float gain) => this with { Data = Array.ConvertAll(Data, sample => sample * gain) };

    public Samples WithPeak(float peak) => Scaled(peak / Data.Max(MathF.Abs));

    /// <summary>Sets the mean level; peaks are rounded off so that they stay below the ceiling.</summary>
    public Samples WithLoudness(float rmsDecibels, float ceiling = .75f)
    {
        const int Rounds = 5;
        var target = MathF.Pow(10, rmsDecibels / 20);
        var result = this;
        var gain = 1f;
        for (var i = 0; i < Rounds; i++)
        {
            // What is rounded off is missing from the level, and needs a little more gain.
            gain *= target / result.Level;
            result = this with { Data = Array.ConvertAll(Data, sample => ceiling * MathF.Tanh(sample * gain / ceiling)) };
        }
        return result;
    }

    /// <summary>Mixes a mono sound in. What runs past the end wraps round to the start, so that a loop has no seam.</summary>
    /// <param name="pan">0 left to 1 right.</param>
    /// <param name="speed">Above 1 it is shorter and higher.</param>
    public void Add(Samples sound, float atSecond, float gain, float pan = .5f, float speed = 1)
    {
        var step = speed * sound.Rate / Rate;
        var start = (int)(atSecond * Rate);
        ReadOnlySpan<float> gains = Channels == 1 ? [gain] : [gain * MathF.Sqrt(1 - pan), gain * MathF.Sqrt(pan)];
        for (var frame = 0; frame * step < sound.Frames - 1; frame++)
        {
            var at = frame * step;
            var sample = float.Lerp(sound.Data[(int)at], sound.Data[(int)at + 1], at % 1);
            for (var channel = 0; channel < Channels; channel++)
                Data[(start + frame) % Frames * Channels + channel] += sample * gains[channel];
        }
    }

    /// <param name="quality">Vorbis quality, -1 to 10.</param>
    public void WriteOgg(string path, int quality)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var raw = WriteRaw();
        ExternalProgram.Run("sox", ["-R", .. RawFormat, raw.Path, "-t", "ogg", "-C", $"{quality}", "--comment", "", path]);
    }

    Samples ReadThroughSox(string[] input, string effects)
    {
        var bytes = ExternalProgram.Run(
            "sox", ["-R", .. input, .. RawFormat, "-", .. effects.Split(' ', StringSplitOptions.RemoveEmptyEntries)]);
        return this with { Data = MemoryMarshal.Cast<byte, float>(bytes).ToArray() };
    }

    TemporaryFile WriteRaw()
    {
        var file = new TemporaryFile("f32");
        File.WriteAllBytes(file.Path, MemoryMarshal.AsBytes<float>(Data));
        return file;
    }
}
