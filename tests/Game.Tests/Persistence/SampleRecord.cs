using System.Collections;
using System.Reflection;

namespace ZentrikFootball.Tests;

/// <summary>Fills records with values of all kinds, and compares them field by field, private fields included.</summary>
static class SampleRecord
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    static readonly int[] sizes = [2, 3];

    public static T Make<T>(Random random) where T : class => (T)Make(typeof(T), random);

    /// <summary>Where two values differ first; null when they don't.</summary>
    public static string? Difference(object? a, object? b, string path = "")
    {
        if (a is null || b is null)
            return a is null && b is null ? null : path;
        if (a is string || a.GetType().IsPrimitive || a.GetType().IsEnum)
            return a.Equals(b) ? null : $"{path}: {a} and {b}";
        if (a is IList list)
        {
            var (left, right) = (list.Cast<object?>().ToArray(), ((IList)b).Cast<object?>().ToArray());
            return left.Length != right.Length ? $"{path}: {left.Length} and {right.Length} items"
                : left.Select((item, i) => Difference(item, right[i], $"{path}[{i}]")).FirstOrDefault(static found => found is not null);
        }
        return FieldsOf(a.GetType()).Select(field => Difference(field.GetValue(a), field.GetValue(b), $"{path}.{field.Name}"))
            .FirstOrDefault(static found => found is not null);
    }

    static object Make(Type type, Random random)
    {
        if (type == typeof(string))
            return $"text {random.Next()} é";
        if (type == typeof(bool))
            return true;
        if (type.IsEnum)
            return Enum.GetValues(type).GetValue(random.Next(1, Enum.GetValues(type).Length))!;
        if (type.IsPrimitive)
            return Convert.ChangeType(random.Next(1, 30_000), type);
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, sizes[..type.GetArrayRank()]);
            var items = Enumerable.Range(0, array.Length).Select(_ => Make(type.GetElementType()!, random)).ToArray();
            for (var i = 0; i < items.Length; i++)
                array.SetValue(items[i], array.Rank == 1 ? new[] { i } : [i / sizes[1], i % sizes[1]]);
            return array;
        }
        if (type.IsGenericType)
        {
            var list = (IList)Activator.CreateInstance(type)!;
            list.Add(Make(type.GetGenericArguments()[0], random));
            return list;
        }
        var record = System.Runtime.CompilerServices.RuntimeHelpers.GetUninitializedObject(type);
        foreach (var field in FieldsOf(type))
            field.SetValue(record, Make(field.FieldType, random));
        return record;
    }

    /// <summary>Read-only ones are built by the record itself and not kept.</summary>
    static IEnumerable<FieldInfo> FieldsOf(Type type) =>
        type.GetFields(Own | BindingFlags.DeclaredOnly).Where(static field => !field.IsInitOnly);
}
