using System.Buffers.Binary;

namespace Engine;

/// <summary>Compressed sound files.</summary>
static class OggFile
{
    /// <summary>Samples of each channel, and how many make a second. Reads no more than the first and the last page.</summary>
    public static (long Frames, int Rate) Measure(Stream file)
    {
        const int LongestPage = 65_307, FramesAt = 6, CodecAt = 28, RateAt = 40;
        Span<byte> start = stackalloc byte[RateAt + 4];
        file.ReadExactly(start);
        if (!start.StartsWith("OggS"u8) || !start[CodecAt..].StartsWith("\x01vorbis"u8))
            throw new InvalidDataException("it is no Ogg Vorbis file");
        file.Position = Math.Max(0, file.Length - LongestPage);
        Span<byte> end = stackalloc byte[(int)(file.Length - file.Position)];
        file.ReadExactly(end);
        var last = end[end.LastIndexOf("OggS"u8)..];
        return (BinaryPrimitives.ReadInt64LittleEndian(last[FramesAt..]), BinaryPrimitives.ReadInt32LittleEndian(start[RateAt..]));
    }

    public static (float[] Sound, int Channels, int Rate) Read(Stream file)
    {
        using var reader = new NVorbis.VorbisReader(file, closeOnDispose: false);
        var sound = new float[reader.TotalSamples * reader.Channels];
        var filled = 0;
        while (reader.ReadSamples(sound, filled, sound.Length - filled) is > 0 and var read)
            filled += read;
        return (sound, reader.Channels, reader.SampleRate);
    }
}
