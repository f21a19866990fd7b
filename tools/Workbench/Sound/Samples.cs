using System.Runtime.InteropServices;

namespace ZentrikFootball.Workbench;

/// <summary>Sound in memory, from -1 to 1, channels interleaved. Files and effects go through sox.</summary>
sealed record Samples(float[] Data, int Channels = 1, int Rate = AudioClip.Rate)
{
    public int Frames => Data.Length / Channels;

    string[] RawFormat => ["-t", "f32", "-c", $"{Channels}", "-r", $"{Rate}"];

    public static Samples Silence(float seconds, int channels = 1) => new(new float[(int)(seconds * AudioClip.Rate) * channels], channels);

    public static Samples Read(string path, int channels, int rate) => new Samples([], channels, rate).ReadThroughSox([path], "");

    /// <param name="effects">As on sox's command line.</param>
    public Samples Apply(string effects)
    {
        using var raw = WriteRaw();
        return ReadThroughSox([.. RawFormat, raw.Path], effects);
    }

    public Samples Slice(float fromSecond, float toSecond) => SliceFrames((int)(fromSecond * Rate), (int)(toSecond * Rate));

    public Samples SliceFrames(int from, int to) => this with { Data = Data[(from * Channels)..(Math.Min(to, Frames) * Channels)] };

    /// <summary>Cuts what is quieter than a fraction of the peak from both ends, and fades the cuts so that they don't click.</summary>
    public Samples Trimmed(float threshold)
    {
        var floor = Data.Max(MathF.Abs) * threshold;
        var first = Array.FindIndex(Data, sample => MathF.Abs(sample) > floor) / Channels;
        var last = Array.FindLastIndex(Data, sample => MathF.Abs(sample) > floor) / Channels;
        var cut = SliceFrames(first, last + 1);
        var fade = Math.Min(Rate / 400 * Channels, cut.Data.Length / 2);
        for (var i = 0; i < fade; i++)
        {
            cut.Data[i] *= i / (float)fade;
            cut.Data[^(i + 1)] *= i / (float)fade;
        }
        return cut;
    }

    public Samples WithPeak(float peak) => Scaled(peak / Data.Max(MathF.Abs));

    /// <summary>Sets the mean level; peaks are rounded off so that they stay below the ceiling.</summary>
    public Samples WithLoudness(float rmsDecibels, float ceiling = .75f)
    {
        var gain = MathF.Pow(10, rmsDecibels / 20) / MathF.Sqrt(Data.Average(sample => sample * sample));
        return this with { Data = Array.ConvertAll(Data, sample => ceiling * MathF.Tanh(sample * gain / ceiling)) };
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
        ExternalProgram.Run("sox", ["-R", .. RawFormat, raw.Path, "-C", $"{quality}", "--comment", "", path]);
    }

    Samples Scaled(float gain) => this with { Data = Array.ConvertAll(Data, sample => sample * gain) };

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
