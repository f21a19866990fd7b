using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>
/// Copies a tree of objects field by field. References to objects and components inside the tree lead to their copies, also in
/// arrays, lists and event handlers; everything else, such as pictures and records, is shared with the original.
/// </summary>
static class ObjectCopier
{
    static readonly ConcurrentDictionary<Type, FieldInfo[]> known = new();

    public static SceneObject Copy(SceneObject original, Transform? parent)
    {
        var world = original.World;
        var nursery = new Nursery(world);
        var twins = new Dictionary<LiveObject, LiveObject>();
        SceneObject copy = null!;
        nursery.Build(() =>
        {
            copy = Build(original, null, twins);
            foreach (var (from, to) in twins)
                if (from is Component)
                    CopyFields(from, to, twins);
        });
        copy.Name = original.Name + "(Clone)";
        if (parent)
            copy.Transform.SetParent(parent, keepWorld: false);
        // Inside a scene that is still loading, or another copy, the outer nursery wakes it.
        if (world.Nursery is { } outer)
            outer.Take(copy);
        else
            nursery.Wake();
        return copy;
    }

    static SceneObject Build(SceneObject from, Transform? parent, Dictionary<LiveObject, LiveObject> twins)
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
            Build(child.SceneObject, to.Transform, twins);
        if (!from.ActiveSelf)
            to.SetActive(false);
        return to;
    }

    static void CopyFields(LiveObject from, LiveObject to, Dictionary<LiveObject, LiveObject> twins)
    {
        foreach (var field in known.GetOrAdd(from.GetType(), Find))
            field.SetValue(to, Translate(field.GetValue(from), twins));
    }

    /// <summary>Fields of the component's own classes; what the engine's bases keep was set when the twin was built.</summary>
    static FieldInfo[] Find(Type type)
    {
        var fields = new List<FieldInfo>();
        for (var part = type; part is not null && part != typeof(Component) && part != typeof(Transform); part = part.BaseType)
            fields.AddRange(part.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));
        return [.. fields];
    }

    static object? Translate(object? value, Dictionary<LiveObject, LiveObject> twins) => value switch
    {
        LiveObject live => twins.GetValueOrDefault(live, live),
        Array { Rank: 1 } array => TranslateArray(array, twins),
        IList { IsFixedSize: false } list => TranslateList(list, twins),
        Delegate handler => TranslateHandler(handler, twins),
        _ => value,
    };

    static Array TranslateArray(Array array, Dictionary<LiveObject, LiveObject> twins)
    {
        var copy = (Array)array.Clone();
        if (!array.GetType().GetElementType()!.IsPrimitive)
            for (var i = 0; i < copy.Length; i++)
                copy.SetValue(Translate(array.GetValue(i), twins), i);
        return copy;
    }

    static IList TranslateList(IList list, Dictionary<LiveObject, LiveObject> twins)
    {
        if (list.GetType().GetConstructor(Type.EmptyTypes) is null)
            return list;
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list)
            copy.Add(Translate(item, twins));
        return copy;
    }

    static Delegate? TranslateHandler(Delegate handler, Dictionary<LiveObject, LiveObject> twins) =>
        Delegate.Combine([.. handler.GetInvocationList().Select(one =>
            one.Target is LiveObject target && twins.TryGetValue(target, out var twin)
                ? Delegate.CreateDelegate(one.GetType(), twin, one.Method)
                : one)]);
}
