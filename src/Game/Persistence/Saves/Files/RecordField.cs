using System;
using System.Collections.Concurrent;
using System.Reflection;

namespace ZentrikFootball;

/// <summary>A saved field of a record, and where in it null is allowed.</summary>
sealed record RecordField(FieldInfo Info, NullabilityInfo Nullability)
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, RecordField[]> byType = [];

    /// <summary>In the order of declaration. Read-only fields are built by the record itself and not saved.</summary>
    public static RecordField[] Of(Type type) => byType.GetOrAdd(type, Find);

    /// <summary>
    /// The number of fields and enumeration members that a record consists of, down to the last one inside. Both are only ever added,
    /// so it grows with every change of the layout.
    /// </summary>
    public static int CountAll(Type record)
    {
        HashSet<Type> counted = [];
        return Count(record);

        int Count(Type type)
        {
            if (type.IsArray)
                return Count(type.GetElementType()!);
            if (type.IsGenericType)
                return Count(type.GenericTypeArguments[0]);
            if (type.IsPrimitive || type == typeof(string) || !counted.Add(type))
                return 0;
            return type.IsEnum ? Enum.GetNames(type).Length : Of(type).Sum(field => 1 + Count(field.Info.FieldType));
        }
    }

    static RecordField[] Find(Type type)
    {
        var context = new NullabilityInfoContext();
        var fields = type.GetFields(Own).Where(static field => !field.IsInitOnly).OrderBy(static field => field.MetadataToken);
        return [.. fields.Select(field => new RecordField(field, context.Create(field)))];
    }
}
