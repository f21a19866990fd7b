using System.Text;

namespace Engine;

/// <summary>Uncompressed sound files: reads 8, 16, 24 and 32 bits and floats, writes 16 bits.</summary>
static class WavFile
{
    /// <summary>Bytes that <see cref="WriteHeader"/> writes.</summary>
    public const int HeaderSize = 44;

    const int Pcm = 1, IeeeFloat = 3, Extended = 0xFFFE;

    /// <summary>Samples of each channel, and how many make a second.</summary>
    public static (long Frames, int Rate) Measure(Stream file)
    {
        using var reader = new BinaryReader(file, Encoding.ASCII, leaveOpen: true);
        var (_, channels, rate, bits, bytes) = ReadHeader(reader);
        return (bytes / (channels * bits / 8), rate);
    }

    public static (float[] Sound, int Channels, int Rate) Read(Stream file)
    {
        using var reader = new BinaryReader(file, Encoding.ASCII, leaveOpen: true);
        var (format, channels, rate, bits, bytes) = ReadHeader(reader);
        return (ToFloats(reader.ReadBytes(bytes), format, bits), channels, rate);
    }

    public static void WriteHeader(BinaryWriter writer, int bytes)
    {
        const int Channels = 2, BytesAFrame = Channels * sizeof(short);
        writer.Write("RIFF"u8);
        writer.Write(HeaderSize - 8 + bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((ushort)Pcm);
        writer.Write((ushort)Channels);
        writer.Write(AudioClip.Rate);
        writer.Write(AudioClip.Rate * BytesAFrame);
        writer.Write((ushort)BytesAFrame);
        writer.Write((ushort)16);
        writer.Write("data"u8);
        writer.Write(bytes);
    }

    /// <summary>Goes on to where the samples begin.</summary>
    static (int Format, int Channels, int Rate, int Bits, int Bytes) ReadHeader(BinaryReader reader)
    {
        var file = reader.BaseStream;
        if (ReadChunkId(reader) != "RIFF" || reader.ReadInt32() < 0 || ReadChunkId(reader) != "WAVE")
            throw new InvalidDataException("it is no WAV file");
        var (format, channels, rate, bits) = (0, 0, 0, 0);
        while (file.Position + 8 <= file.Length)
        {
            var chunk = ReadChunkId(reader);
            var size = reader.ReadUInt32();
            var end = file.Position + size + (size & 1);
            if (chunk == "data" && channels > 0 && bits >= 8) // programs that write to a pipe leave a wrong size here
                return (format, channels, rate, bits, (int)Math.Min(size, file.Length - file.Position));
            if (chunk == "fmt ")
            {
                format = reader.ReadUInt16();
                channels = reader.ReadUInt16();
                rate = reader.ReadInt32();
                file.Seek(6, SeekOrigin.Current);
                bits = reader.ReadUInt16();
                if (format == Extended && size >= 26)
                {
                    file.Seek(8, SeekOrigin.Current);
                    format = reader.ReadUInt16();
                }
            }
            file.Position = Math.Min(end, file.Length);
        }
        throw new InvalidDataException("it holds no sound");
    }

    static string ReadChunkId(BinaryReader reader) => Encoding.ASCII.GetString(reader.ReadBytes(4));

    static float[] ToFloats(byte[] bytes, int format, int bits)
    {
        Func<int, float> read = (format, bits) switch
        {
            (Pcm, 8) => at => (bytes[at] - 128) / 128f,
            (Pcm, 16) => at => BitConverter.ToInt16(bytes, at) / 32768f,
            (Pcm, 24) => at => (bytes[at] << 8 | bytes[at + 1] << 16 | bytes[at + 2] << 24) / 2147483648f,
            (Pcm, 32) => at => BitConverter.ToInt32(bytes, at) / 2147483648f,
            (IeeeFloat, 32) => at => BitConverter.ToSingle(bytes, at),
            _ => throw new InvalidDataException($"its kind ({format}, {bits} bits) is unknown"),
        };
        var width = bits / 8;
        var sound = new float[bytes.Length / width];
        for (var i = 0; i < sound.Length; i++)
            sound[i] = read(i * width);
        return sound;
    }
}
