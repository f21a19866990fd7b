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

    static RecordField[] Find(Type type)
    {
        var context = new NullabilityInfoContext();
        var fields = type.GetFields(Own).Where(static field => !field.IsInitOnly).OrderBy(static field => field.MetadataToken);
        return [.. fields.Select(field => new RecordField(field, context.Create(field)))];
    }
}
