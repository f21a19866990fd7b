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
    const BindingFlags DeclaredFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, FieldInfo[]> fieldsByType = new();

    readonly Dictionary<object, object> clones = new(ReferenceEqualityComparer.Instance);

    public static SceneObject Copy(SceneObject original, Transform? parent)
    {
        var world = original.World;
        var deferred = new DeferredActivation(world);
        SceneObject copy = null!;
        deferred.Build(() => copy = new ObjectCopier().Copy(original));
        copy.Name = original.Name + "(Clone)";
        if (parent)
            copy.Transform.SetParent(parent, keepWorld: false);
        // Inside a scene that is still loading, or another copy, the outer batch activates it.
        if (world.Deferred is { } outer && !parent)
            outer.Add(copy);
        else
            deferred.Activate();
        return copy;
    }

    SceneObject Copy(SceneObject original)
    {
        var copy = Build(original, null);
        foreach (var (from, to) in clones.ToArray())
            if (from is Component)
                Fill(from, to);
        return copy;
    }

    SceneObject Build(SceneObject from, Transform? parent)
    {
        var to = from.Transform.CloneObject(from.Name, parent);
        to.Tag = from.Tag;
        to.Layer = from.Layer;
        clones[from] = to;
        clones[from.Transform] = to.Transform;
        foreach (var component in from.Components)
        {
            if (component is Transform)
                continue;
            var clone = (Component)Activator.CreateInstance(component.GetType())!;
            to.Attach(clone);
            clones[component] = clone;
            clone.Enabled = component.Enabled;
        }
        foreach (var child in from.Transform.Children)
            Build(child.SceneObject, to.Transform);
        if (!from.ActiveSelf)
            to.SetActive(false);
        return to;
    }

    /// <summary>The clone of an object that holds others.</summary>
    object CopyHolder(object from)
    {
        var to = clones[from] = RuntimeHelpers.GetUninitializedObject(from.GetType());
        Fill(from, to);
        return to;
    }

    void Fill(object from, object to)
    {
        foreach (var field in fieldsByType.GetOrAdd(from.GetType(), Find))
            field.SetValue(to, Translate(field.GetValue(from)));
    }

    object? Translate(object? value)
    {
        if (value is null or Routine) // what runs on the original doesn't run on the copy
            return null;
        if (clones.TryGetValue(value, out var clone))
            return clone;
        return value switch
        {
            LiveObject => value,
            Array { Rank: 1 } array => TranslateArray(array),
            IList { IsFixedSize: false } list => TranslateList(list),
            Delegate handler => TranslateHandler(handler),
            _ => fieldsByType.GetOrAdd(value.GetType(), Find).Length > 0 ? CopyHolder(value) : value,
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

    /// <summary>Rebinds delegates to the clones of their targets; closures are cloned with what they have captured.</summary>
    Delegate? TranslateHandler(Delegate handler) => Delegate.Combine([.. handler.GetInvocationList().Select(one =>
        one.Target is { } target && Translate(target) is var clone && !ReferenceEquals(clone, target)
            ? Delegate.CreateDelegate(one.GetType(), clone, one.Method)
            : one)]);

    /// <summary>The fields to fill in a copy; none for what the copy shares with its original.</summary>
    static FieldInfo[] Find(Type type)
    {
        // What the engine's bases keep was set when the clone was built.
        var fields = new List<FieldInfo>();
        for (var part = type; part is not null && part != typeof(Component) && part != typeof(Transform); part = part.BaseType)
            fields.AddRange(part.GetFields(DeclaredFields));
        if (type.IsAssignableTo(typeof(Component)))
            return [.. fields.Where(static field => !IsOwn(field))];
        var holdsOthers = type.IsAssignableTo(typeof(ITuple)) || type.IsDefined(typeof(CompilerGeneratedAttribute))
            || type.IsClass && fields.TrueForAll(static field => IsPart(field.FieldType));
        return holdsOthers ? [.. fields] : [];
    }

    static bool IsOwn(FieldInfo field) => field.IsDefined(typeof(NotCopiedAttribute))
        || (field.IsInitOnly || IsCollection(field.FieldType)) && !field.FieldType.IsAssignableTo(typeof(IList));

    static bool IsCollection(Type type) => type.IsClass && type != typeof(string) && type.IsAssignableTo(typeof(IEnumerable));

    static bool IsPart(Type type) => (type.IsArray ? type.GetElementType()! : type).IsAssignableTo(typeof(LiveObject));
}
