/*
 * Turns the store's dictionary into bytes and back. Write tags each value with its type code, and
 * ReadValue picks the matching read by that code. Order and widths must agree on both sides, so a
 * new kind of value needs a case in Write and in ReadValue.
 */
using System;
using System.IO;

namespace Vanta;

/// <summary>The bytes of a <see cref="UserData"/>: the number of entries, then for each its key, a type code and its value.</summary>
static class UserDataFormat
{
    public static byte[] Write(Dictionary<string, object> values)
    {
        var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        writer.Write(values.Count);
        foreach (var (key, value) in values)
        {
            writer.Write(key);
            writer.Write((byte)Convert.GetTypeCode(value));
            switch (value)
            {
                case int number: writer.Write(number); break;
                case float number: writer.Write(number); break;
                default: writer.Write((string)value); break;
            }
        }
        return bytes.ToArray();
    }

    public static Dictionary<string, object> Read(byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        var values = new Dictionary<string, object>();
        try
        {
            // The count was written as a signed int. Read unsigned, a damaged -1 becomes
            // 4294967295 and runs into the end of the data instead of passing for an empty store.
            for (var left = reader.ReadUInt32(); left > 0; left--)
                values[reader.ReadString()] = ReadValue(reader);
        }
        catch (Exception fault) when (fault is IOException or FormatException)
        {
            // Data that ends early raises EndOfStreamException, which is an IOException and so is
            // wrapped here too.
            throw new InvalidDataException(fault.Message, fault);
        }
        return values;
    }

    static object ReadValue(BinaryReader reader) => (TypeCode)reader.ReadByte() switch
    {
        TypeCode.Int32 => reader.ReadInt32(),
        TypeCode.Single => reader.ReadSingle(),
        TypeCode.String => reader.ReadString(),
        var code => throw new InvalidDataException($"{(int)code} is no type code."),
    };
}
