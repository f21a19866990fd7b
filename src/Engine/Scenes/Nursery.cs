using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Holds new objects back until all of them are built, so that their creation hooks find each other.</summary>
sealed class Nursery(World world)
{
    readonly List<SceneObject> roots = [];

    public void Take(SceneObject newborn)
    {
        if (newborn.Transform.Parent)
            return;
        newborn.IsDormant = true;
        roots.Add(newborn);
    }

    /// <summary>Objects made inside sleep until <see cref="Wake"/>.</summary>
    public void Build(Action build)
    {
        var outer = world.Nursery;
        world.Nursery = this;
        try
        {
            build();
        }
        finally
        {
            world.Nursery = outer;
        }
    }

    public void Wake()
    {
        foreach (var root in roots)
            root.IsDormant = false;
        Lifecycle.Activate(world, CollectionsMarshal.AsSpan(roots));
        roots.Clear();
    }
}
