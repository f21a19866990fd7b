using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Keeps new objects inactive until all of them are built, so that their creation hooks find each other.</summary>
sealed class DeferredActivation(World world)
{
    readonly List<SceneObject> roots = [];

    public void Add(SceneObject created)
    {
        if (created.Transform.Parent)
            return;
        created.IsDormant = true;
        roots.Add(created);
    }

    /// <summary>Objects created inside stay inactive until <see cref="Activate"/>.</summary>
    public void Build(Action build)
    {
        var outer = world.Deferred;
        world.Deferred = this;
        try
        {
            build();
        }
        finally
        {
            world.Deferred = outer;
        }
    }

    public void Activate()
    {
        foreach (var root in roots)
            root.IsDormant = false;
        Lifecycle.Activate(world, CollectionsMarshal.AsSpan(roots));
        roots.Clear();
    }
}
