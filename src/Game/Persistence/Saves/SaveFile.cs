using System;
using System.IO;
using System.Security.Cryptography;
using System.Text;
using MemoryPack;

namespace ZentrikFootball;

/// <summary>
/// The form of a saved file: a mark, the checksum of all that follows, the kind of record, when and by which version it was
/// written, and the record.
/// </summary>
static class SaveFile
{
    static readonly byte[] Mark = "ZENTRIK1"u8.ToArray();

    public static byte[] Pack<T>(T record)
    {
        using var body = new MemoryStream();
        using (var writer = new BinaryWriter(body, Encoding.UTF8, leaveOpen: true))
        {
            writer.Write(typeof(T).Name);
            writer.Write(DateTime.Now.ToBinary());
            writer.Write(PersistentData.gameVersion);
            writer.Write(MemoryPackSerializer.Serialize(record));
        }
        var content = body.ToArray();
        return [.. Mark, .. SHA256.HashData(content), .. content];
    }

    /// <summary>A damaged file, or one that holds something else, is an error.</summary>
    public static T Unpack<T>(byte[] data)
    {
        var start = Mark.Length + SHA256.HashSizeInBytes;
        if (data.Length < start || !data.AsSpan(0, Mark.Length).SequenceEqual(Mark))
            throw new InvalidDataException("It is no saved file of this game.");
        if (!SHA256.HashData(data.AsSpan(start)).AsSpan().SequenceEqual(data.AsSpan(Mark.Length, SHA256.HashSizeInBytes)))
            throw new InvalidDataException("Its checksum is wrong.");
        using var body = new MemoryStream(data, start, data.Length - start);
        using var reader = new BinaryReader(body, Encoding.UTF8);
        if (reader.ReadString() is var kind && kind != typeof(T).Name)
            throw new InvalidDataException($"It holds {kind}.");
        reader.ReadInt64();
        reader.ReadString();
        return MemoryPackSerializer.Deserialize<T>(data.AsSpan(start + (int)body.Position)) ?? throw new InvalidDataException("It holds nothing.");
    }
}
