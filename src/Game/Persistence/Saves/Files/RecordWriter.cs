using System;
using System.Collections;
using System.IO;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace ZentrikFootball;

/// <summary>
/// Serializes a record field by field. Every reference is preceded by a flag for null, every array and list by its lengths, and every
/// object by its number of fields, so that a file from before a field was added can still be read.
/// </summary>
/// <remarks>
/// Its methods skip tiered compilation: saves are too rare to leave the slow, instrumented tier soon, and take three times as long there.
/// </remarks>
sealed class RecordWriter(BinaryWriter writer)
{
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Write(object? value, Type type)
    {
        if (!type.IsValueType)
            writer.Write(value is not null);
        if (value is not null)
            WriteValue(value, type);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void WriteValue(object value, Type type)
    {
        switch (value)
        {
            case int number:
                writer.Write(number);
                break;
            case Enum:
                writer.Write((int)value);
                break;
            case long number:
                writer.Write(number);
                break;
            case short number:
                writer.Write(number);
                break;
            case float number:
                writer.Write(number);
                break;
            case bool flag:
                writer.Write(flag);
                break;
            case string text:
                writer.Write(text);
                break;
            case Array array:
                WriteArray(array, type.GetElementType()!);
                break;
            case IList list:
                writer.Write(list.Count);
                WriteItems(list, type.GenericTypeArguments[0]);
                break;
            default:
                WriteFields(value, type);
                break;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void WriteArray(Array array, Type itemType)
    {
        for (var dimension = 0; dimension < array.Rank; dimension++)
            writer.Write(array.GetLength(dimension));
        if (itemType == typeof(int) && array is int[] numbers) // an array of an enumeration passes the second test too
            WriteNumbers(numbers);
        else if (array is short[] shortNumbers)
            writer.Write(MemoryMarshal.AsBytes(shortNumbers.AsSpan()));
        else
            WriteItems(array, itemType);
    }

    /// <summary>Most of a franchise is players' counters, and most of those are 0: runs of zeros alternate with runs of others.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void WriteNumbers(ReadOnlySpan<int> numbers)
    {
        while (!numbers.IsEmpty)
        {
            var zeros = numbers.IndexOfAnyExcept(0) is >= 0 and var start ? start : numbers.Length;
            numbers = numbers[zeros..];
            var others = numbers.IndexOf([0, 0]) is >= 0 and var end ? end : numbers.Length;
            writer.Write7BitEncodedInt(zeros);
            writer.Write7BitEncodedInt(others);
            writer.Write(MemoryMarshal.AsBytes(numbers[..others]));
            numbers = numbers[others..];
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void WriteItems(IEnumerable items, Type itemType)
    {
        foreach (var item in items)
            Write(item, itemType);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void WriteFields(object record, Type type)
    {
        if (type.Assembly != typeof(RecordWriter).Assembly)
            throw new NotSupportedException($"A {type} can't be saved.");
        var fields = RecordField.Of(type);
        writer.Write7BitEncodedInt(fields.Length);
        foreach (var field in fields)
            Write(field.Info.GetValue(record), field.Info.FieldType);
    }
}
