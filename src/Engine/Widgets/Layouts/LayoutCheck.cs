using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>
/// Finds what the layouts of all loaded scenes forgot. A window's public fields of widgets, objects and components must be set
/// unless they are marked as nullable, arrays must be full and have the length that <see cref="LengthAttribute"/> says, and a
/// button that can be pressed must do something.
/// </summary>
public static class LayoutCheck
{
    public static List<string> Run(World world)
    {
        var findings = new List<string>();
        foreach (var component in world.Scenes.FindAll<Component>(activeOnly: false))
        {
            if (component is Button { IsInteractable: true, IsBound: false })
                findings.Add($"{component} does nothing.");
            if (component.GetType().Assembly != typeof(LayoutCheck).Assembly)
                CheckFields(component, component.ToString(), findings);
        }
        return findings;
    }

    static void CheckFields(object owner, string name, List<string> findings)
    {
        var nullability = new NullabilityInfoContext();
        foreach (var field in owner.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            var kind = ElementType(field);
            if (!IsLaidOut(kind))
                continue;
            var value = field.GetValue(owner);
            var place = $"{name}: {field.Name}";
            if (field.FieldType.IsArray)
                CheckArray((IList?)value, field.GetCustomAttribute<LengthAttribute>()?.Length, place, findings);
            else if (nullability.Create(field).ReadState == NullabilityState.NotNull)
                CheckValue(value, place, findings);
        }
    }

    static void CheckArray(IList? items, int? length, string place, List<string> findings)
    {
        if (length is not null && items?.Count != length)
            findings.Add($"{place} has {items?.Count ?? 0} entries instead of {length}.");
        for (var i = 0; i < items?.Count; i++)
            CheckValue(items[i], $"{place}[{i}]", findings);
    }

    static void CheckValue(object? value, string place, List<string> findings)
    {
        if (value is null || value is LiveObject live && !live)
            findings.Add($"{place} is not set.");
        else if (value is not LiveObject)
            CheckFields(value, place, findings);
    }

    /// <summary>Objects, components, and plain classes that only group them, such as the parts of a card.</summary>
    static bool IsLaidOut(Type type)
    {
        if (type.IsAssignableTo(typeof(LiveObject)))
            return true;
        if (!type.IsClass || type.Assembly == typeof(object).Assembly)
            return false;
        var fields = type.GetFields(BindingFlags.Instance | BindingFlags.Public);
        return fields.Length > 0 && Array.TrueForAll(fields, static field => ElementType(field).IsAssignableTo(typeof(LiveObject)));
    }

    static Type ElementType(FieldInfo field) => field.FieldType.GetElementType() ?? field.FieldType;
}
