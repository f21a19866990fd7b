using System;
using System.IO;
using System.Text;
using Org.BouncyCastle.Crypto.Digests;

namespace ZentrikFootball;

/// <summary>
/// The format of a saved file: a signature, the checksum of all that follows, the kind of record, when and by which version it was
/// written, and the record. The version is that of the game, followed by the size of the record's layout: "v2.0.431".
/// </summary>
public static class SaveFile
{
    /// <summary>Holds everything up to the record.</summary>
    internal const int LongestStart = 128;

    const int ChecksumSize = 32;

    static readonly byte[] signature = "ZENTRIK2"u8.ToArray();

    /// <summary>By the kind of record.</summary>
    static readonly Dictionary<string, Lazy<Version>> versions = new Type[]
    {
        typeof(SGD_GameSettings), typeof(SGD_ExhibitionSettings), typeof(SGD_Achievements), typeof(SGD_ModCache), typeof(SGD_Uniforms),
        typeof(SGD_TeamCharacteristics), typeof(SGD_FranchiseData), typeof(SGD_DepthChart), typeof(SGD_TeamRosters),
        typeof(SGD_TeamSeasonStats), typeof(SGD_PlayerStats),
    }.ToDictionary(static kind => kind.Name, static kind => new Lazy<Version>(() => VersionOf(kind)));

    static int HeaderSize => signature.Length + ChecksumSize;

    /// <summary>The record alone, without the time stamp: equal records give equal bytes.</summary>
    public static void Serialize(SavedGameData record, BinaryWriter writer) => new RecordWriter(writer).Write(record, record.GetType());

    /// <param name="stream">Scratch space. Growing a new one to megabytes for each save would cause full garbage collections.</param>
    internal static byte[] Pack(SavedGameData record, MemoryStream stream)
    {
        record.Stamp(DateTime.Now, PersistentData.gameVersion);
        stream.SetLength(0);
        using var writer = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
        writer.Write(new byte[HeaderSize]);
        writer.Write(record.GetType().Name);
        writer.Write(record.GetTimeStamp().Ticks);
        writer.Write($"v{versions[record.GetType().Name].Value}");
        Serialize(record, writer);
        var data = stream.ToArray();
        WriteHeader(data);
        return data;
    }

    /// <summary>Fills in signature and checksum.</summary>
    internal static void WriteHeader(byte[] data)
    {
        signature.CopyTo(data, 0);
        ComputeChecksum(data).CopyTo(data, signature.Length);
    }

    /// <summary>Whether a newer version of the game wrote the file.</summary>
    /// <param name="data">The file, or its first <see cref="LongestStart"/> bytes.</param>
    internal static bool IsNewer(byte[] data)
    {
        if (data.Length < HeaderSize || !data.AsSpan().StartsWith(signature))
            return false;
        using var reader = new BinaryReader(new MemoryStream(data, HeaderSize, data.Length - HeaderSize));
        try
        {
            var version = versions.GetValueOrDefault(reader.ReadString());
            reader.ReadInt64();
            return version is not null && ParseVersion(reader.ReadString()) > version.Value;
        }
        catch (Exception fault) when (fault is IOException or FormatException or InvalidDataException)
        {
            return false;
        }
    }

    /// <exception cref="InvalidDataException">The file is damaged or holds something else.</exception>
    /// <exception cref="NewerVersionException">Nothing is known of what it holds.</exception>
    internal static T Unpack<T>(byte[] data) where T : SavedGameData
    {
        if (data.Length < HeaderSize || !data.AsSpan().StartsWith(signature))
            throw new InvalidDataException("It is no saved file of this game.");
        if (!data.AsSpan(signature.Length).StartsWith(ComputeChecksum(data)))
            throw new InvalidDataException("Its checksum is wrong.");
        if (IsNewer(data))
            throw new NewerVersionException();
        using var reader = new BinaryReader(new MemoryStream(data, HeaderSize, data.Length - HeaderSize));
        try
        {
            return ReadBody<T>(reader);
        }
        catch (Exception fault) when (fault is IOException or FormatException or ArgumentOutOfRangeException)
        {
            throw new InvalidDataException(fault.Message, fault);
        }
    }

    /// <summary>SHA-256. The runtime's own needs OpenSSL, and on a Linux without it ends the program.</summary>
    static byte[] ComputeChecksum(byte[] data)
    {
        var checksum = new byte[ChecksumSize];
        var digest = new Sha256Digest();
        digest.BlockUpdate(data.AsSpan(HeaderSize));
        digest.DoFinal(checksum);
        return checksum;
    }

    static T ReadBody<T>(BinaryReader reader) where T : SavedGameData
    {
        if (reader.ReadString() != typeof(T).Name)
            throw new InvalidDataException("It holds another kind of record.");
        var timeStamp = new DateTime(reader.ReadInt64(), DateTimeKind.Local);
        var version = ParseVersion(reader.ReadString());
        var record = (T)new RecordReader(reader).ReadRecord(typeof(T));
        if (reader.BaseStream.Position < reader.BaseStream.Length || !record.IsValid())
            throw new InvalidDataException("Its content doesn't fit together.");
        record.Stamp(timeStamp, $"v{version.ToString(fieldCount: 2)}");
        return record;
    }

    static Version ParseVersion(string text) =>
        Version.TryParse(text.TrimStart('v'), out var version) ? version : throw new InvalidDataException($"{text} is no version.");

    static Version VersionOf(Type kind) => new($"{PersistentData.gameVersion.TrimStart('v')}.{RecordField.CountAll(kind)}");
}
