using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Copies a tree of objects field by field. References to objects and components inside the tree lead to their copies, also in
/// arrays, lists, event handlers and classes that only gather parts; everything else, such as pictures and records, is shared with the
/// original. What a component makes for itself is its own: read-only fields, dictionaries and the like, and whatever is marked with
/// <see cref="NotCopiedAttribute"/>.
/// </summary>
sealed class ObjectCopier
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> known = new();

    readonly Dictionary<object, object> twins = new(ReferenceEqualityComparer.Instance);

    public static SceneObject Copy(SceneObject original, Transform? parent)
    {
        var world = original.World;
        var nursery = new Nursery(world);
        SceneObject copy = null!;
        nursery.Build(() => copy = new ObjectCopier().Copy(original));
        copy.Name = original.Name + "(Clone)";
        if (parent)
            copy.Transform.SetParent(parent, keepWorld: false);
        // Inside a scene that is still loading, or another copy, the outer nursery wakes it.
        if (world.Nursery is { } outer && !parent)
            outer.Take(copy);
        else
            nursery.Wake();
        return copy;
    }

    SceneObject Copy(SceneObject original)
    {
        var copy = Build(original, null);
        foreach (var (from, to) in twins.ToArray())
            if (from is Component)
                Fill(from, to);
        return copy;
    }

    SceneObject Build(SceneObject from, Transform? parent)
    {
        var to = from.Transform.MakeTwin(from.Name, parent);
        (to.Tag, to.Layer) = (from.Tag, from.Layer);
        twins[from] = to;
        twins[from.Transform] = to.Transform;
        foreach (var component in from.Components)
        {
            if (component is Transform)
                continue;
            var twin = (Component)Activator.CreateInstance(component.GetType())!;
            to.Attach(twin);
            twins[component] = twin;
            twin.Enabled = component.Enabled;
        }
        foreach (var child in from.Transform.Children)
            Build(child.SceneObject, to.Transform);
        if (!from.ActiveSelf)
            to.SetActive(false);
        return to;
    }

    /// <summary>The twin of an object that holds others.</summary>
    object CopyHolder(object from)
    {
        var to = twins[from] = RuntimeHelpers.GetUninitializedObject(from.GetType());
        Fill(from, to);
        return to;
    }

    void Fill(object from, object to)
    {
        foreach (var field in known.GetOrAdd(from.GetType(), Find))
            field.SetValue(to, Translate(field.GetValue(from)));
    }

    object? Translate(object? value)
    {
        if (value is null or Routine) // what runs on the original doesn't run on the copy
            return null;
        if (twins.TryGetValue(value, out var twin))
            return twin;
        return value switch
        {
            LiveObject => value,
            Array { Rank: 1 } array => TranslateArray(array),
            IList { IsFixedSize: false } list => TranslateList(list),
            Delegate handler => TranslateHandler(handler),
            _ => known.GetOrAdd(value.GetType(), Find).Length > 0 ? CopyHolder(value) : value,
        };
    }

    Array TranslateArray(Array array)
    {
        var copy = (Array)array.Clone();
        if (!array.GetType().GetElementType()!.IsPrimitive)
            for (var i = 0; i < copy.Length; i++)
                copy.SetValue(Translate(array.GetValue(i)), i);
        return copy;
    }

    IList TranslateList(IList list)
    {
        if (list.GetType().GetConstructor(Type.EmptyTypes) is null)
            return list;
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list)
            copy.Add(Translate(item));
        return copy;
    }

    /// <summary>Methods of a part go over to its copy, and lambdas get copies of the parts that they have caught.</summary>
    Delegate? TranslateHandler(Delegate handler) => Delegate.Combine([.. handler.GetInvocationList().Select(one =>
        one.Target is { } target && Translate(target) is var twin && !ReferenceEquals(twin, target)
            ? Delegate.CreateDelegate(one.GetType(), twin, one.Method)
            : one)]);

    /// <summary>The fields to fill in a copy; none for what the copy shares with its original.</summary>
    static FieldInfo[] Find(Type type)
    {
        // What the engine's bases keep was set when the twin was built.
        var fields = new List<FieldInfo>();
        for (var part = type; part is not null && part != typeof(Component) && part != typeof(Transform); part = part.BaseType)
            fields.AddRange(part.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));
        if (type.IsAssignableTo(typeof(Component)))
            return [.. fields.Where(static field => !IsOwn(field))];
        var holdsOthers = type.IsAssignableTo(typeof(ITuple)) || type.IsDefined(typeof(CompilerGeneratedAttribute))
            || type.IsClass && fields.TrueForAll(static field => IsPart(field.FieldType));
        return holdsOthers ? [.. fields] : [];
    }

    static bool IsOwn(FieldInfo field) => field.IsDefined(typeof(NotCopiedAttribute))
        || (field.IsInitOnly || IsTable(field.FieldType)) && !field.FieldType.IsAssignableTo(typeof(IList));

    static bool IsTable(Type type) => type.IsClass && type != typeof(string) && type.IsAssignableTo(typeof(IEnumerable));

    static bool IsPart(Type type) => (type.IsArray ? type.GetElementType()! : type).IsAssignableTo(typeof(LiveObject));
}
