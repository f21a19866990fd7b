using System.Collections;
using System.Globalization;

namespace ZentrikFootball.Tests;

/// <summary>
/// One line for each class in saved records, with its fields in their order and what they hold in the first object of that class, and
/// one for each enumeration with its members.
/// </summary>
sealed class LayoutListing
{
    readonly SortedDictionary<string, string> lines = new(StringComparer.Ordinal);

    public string this[string type] => lines.GetValueOrDefault(type, "");

    public override string ToString() => string.Join('\n', lines.Select(static line => $"{line.Key}: {line.Value}"));

    public void Add(object? value)
    {
        if (value is null or string || value.GetType().IsPrimitive)
            return;
        var type = value.GetType();
        if (type.IsEnum)
            lines.TryAdd(type.Name, string.Join(' ', Enum.GetNames(type).Select(static name => $"{name};")));
        else if (value is IEnumerable items)
            AddItems(items);
        else
            AddRecord(value, type);
    }

    void AddItems(IEnumerable items)
    {
        if (items is int[] or short[] or float[] or bool[] or string?[])
            return;
        foreach (var item in items)
            Add(item);
    }

    void AddRecord(object record, Type type)
    {
        var fields = RecordField.Of(type).Select(field => (Name: NameOf(field), Value: field.Info.GetValue(record))).ToList();
        lines.TryAdd(type.Name, string.Join(' ', fields.Select(static field => $"{field.Name}={Describe(field.Value)};")));
        fields.ForEach(field => Add(field.Value));
    }

    /// <summary>Of a property, its own instead of that of the field behind it.</summary>
    static string NameOf(RecordField field) => field.Info.Name.Split('<', '>') is [_, var property, _] ? property : field.Info.Name;

    static string Describe(object? value) => value switch
    {
        null => "null",
        IConvertible => Convert.ToString(value, CultureInfo.InvariantCulture)!,
        ICollection { Count: var count } items => $"{count}*{Describe(items.Cast<object?>().LastOrDefault(static item => item is not null))}",
        _ => value.GetType().Name,
    };
}
