using System;
using System.Collections;
using System.Collections.Concurrent;
using System.IO;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace ZentrikFootball;

/// <summary>
/// Reads what <see cref="RecordWriter"/> wrote. Players pass files around, so nothing in them is trusted: the types come from the
/// program, no length may exceed what is left of the file, memory is limited, and null is accepted only where the field allows it.
/// </summary>
/// <remarks>Its busiest methods skip tiered compilation, for the same reason as the writer's.</remarks>
sealed class RecordReader(BinaryReader reader)
{
    /// <summary>Zeros take no room, so the size of the file doesn't bound a row of numbers. The longest is that of a draft class.</summary>
    const int MaxNumbers = 1000;

    /// <summary>
    /// Bytes that reading may allocate. An entry without content takes two bytes in the file and hundreds in memory. The largest record,
    /// that of all rosters, needs 2 MB, and a thousand uniforms do too.
    /// </summary>
    const long MaxMemory = 32 << 20;

    /// <summary>Far more than any name or sentence of the game has. One of 100,000 letters would stop every screen that shows it.</summary>
    const int MaxTextLength = 1000;

    /// <summary>Records of parallel arrays, whose constructor takes their length.</summary>
    static readonly ConcurrentDictionary<Type, bool> hasParallelArrays = [];

    readonly long allocatedBefore = GC.GetAllocatedBytesForCurrentThread();

    public object ReadRecord(Type type) => reader.ReadBoolean() ? ReadFields(type) : throw new InvalidDataException("It is empty.");

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    object? Read(Type type, NullabilityInfo nullability)
    {
        if (!type.IsValueType && !reader.ReadBoolean())
            return nullability.ReadState == NullabilityState.NotNull ? throw new InvalidDataException($"A {type.Name} is missing.") : null;
        if (!type.IsValueType && GC.GetAllocatedBytesForCurrentThread() - allocatedBefore > MaxMemory)
            throw new InvalidDataException("It holds more than any game could fill.");
        if (type.IsEnum)
            return ReadEnum(type);
        return Type.GetTypeCode(type) switch
        {
            TypeCode.Int32 => reader.ReadInt32(),
            TypeCode.Int64 => reader.ReadInt64(),
            TypeCode.Int16 => reader.ReadInt16(),
            TypeCode.Single => ReadFloat(),
            TypeCode.Boolean => reader.ReadBoolean(),
            TypeCode.String => ReadText(),
            _ when type.IsArray => ReadArray(type, nullability.ElementType!),
            _ when type.IsGenericType => ReadList(type, nullability.GenericTypeArguments[0]),
            _ => ReadFields(type),
        };
    }

    object ReadEnum(Type type)
    {
        var value = Enum.ToObject(type, reader.ReadInt32());
        return Enum.IsDefined(type, value) ? value : throw new InvalidDataException($"{value} is no {type.Name}.");
    }

    string ReadText()
    {
        var text = reader.ReadString();
        return text.Length <= MaxTextLength ? text : throw new InvalidDataException($"It has a text of {text.Length} letters.");
    }

    float ReadFloat()
    {
        var value = reader.ReadSingle();
        return float.IsFinite(value) ? value : throw new InvalidDataException("A number is not finite.");
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    Array ReadArray(Type type, NullabilityInfo itemNullability)
    {
        var itemType = type.GetElementType()!;
        if (type.GetArrayRank() == 2)
            return ReadGrid(itemType, itemNullability);
        if (type == typeof(int[]))
            return ReadNumbers();
        var array = Array.CreateInstanceFromArrayType(type, ReadLength());
        if (array is short[] shortNumbers)
            reader.ReadExactly(MemoryMarshal.AsBytes(shortNumbers.AsSpan()));
        else
            for (var i = 0; i < array.Length; i++)
                array.SetValue(Read(itemType, itemNullability), i);
        return array;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    int[] ReadNumbers()
    {
        var length = reader.ReadInt32();
        var numbers = length is >= 0 and <= MaxNumbers ? new int[length]
            : throw new InvalidDataException($"It has a row of {length} numbers.");
        var rest = numbers.AsSpan();
        while (!rest.IsEmpty)
        {
            var zeros = reader.Read7BitEncodedInt();
            var others = reader.Read7BitEncodedInt();
            reader.ReadExactly(MemoryMarshal.AsBytes(rest.Slice(zeros, others)));
            rest = rest[(zeros + others)..];
        }
        return numbers;
    }

    Array ReadGrid(Type itemType, NullabilityInfo itemNullability)
    {
        var rows = ReadLength();
        var columns = ReadLength();
        CheckLength((long)rows * columns);
        var grid = Array.CreateInstance(itemType, rows, columns);
        for (var i = 0; i < grid.Length; i++)
            grid.SetValue(Read(itemType, itemNullability), i / columns, i % columns);
        return grid;
    }

    IList ReadList(Type type, NullabilityInfo itemNullability)
    {
        var list = (IList)Activator.CreateInstance(type)!;
        for (var left = ReadLength(); left > 0; left--)
            list.Add(Read(type.GenericTypeArguments[0], itemNullability));
        return list;
    }

    /// <summary>Fields that the file doesn't have yet get what a new record has in them.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    object ReadFields(Type type)
    {
        var fields = RecordField.Of(type);
        var count = reader.Read7BitEncodedInt();
        if (count < 0 || count > fields.Length)
            throw new InvalidDataException($"A {type.Name} has {count} fields instead of {fields.Length}.");
        var isParallel = hasParallelArrays.GetOrAdd(type, static type => type.GetConstructor([typeof(int)]) is not null);
        var record = isParallel ? RuntimeHelpers.GetUninitializedObject(type) : Activator.CreateInstance(type, nonPublic: true)!;
        foreach (var field in fields.AsSpan(0, count))
            field.Info.SetValue(record, Read(field.Info.FieldType, field.Nullability));
        if (isParallel && count < fields.Length)
            AddNewFields(record, fields.AsSpan(count));
        return record;
    }

    /// <summary>New arrays become as long as those that the file has.</summary>
    static void AddNewFields(object record, ReadOnlySpan<RecordField> newFields)
    {
        var length = SavedArrays.Of(record).FirstOrDefault()?.Length ?? 0;
        var newRecord = Activator.CreateInstance(record.GetType(), length);
        foreach (var field in newFields)
            field.Info.SetValue(record, field.Info.GetValue(newRecord));
    }

    int ReadLength()
    {
        var length = reader.ReadInt32();
        CheckLength(length);
        return length;
    }

    /// <summary>Every item takes at least one byte.</summary>
    void CheckLength(long items)
    {
        if (items < 0 || items > reader.BaseStream.Length - reader.BaseStream.Position)
            throw new InvalidDataException($"A list of {items} items doesn't fit into it.");
    }
}
