using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A per-world variable: what would be a static field if there were only one world.</summary>
public sealed class WorldSlot<T>
{
    readonly int index = WorldSlots.Take();

    public T? Value
    {
        get => Cell.Value;
        set => Cell.Value = value;
    }

    /// <summary>One box for the life of the world, so that setting a value type allocates nothing.</summary>
    StrongBox<T?> Cell => (StrongBox<T?>)(World.Current.Slot(index) ??= new StrongBox<T?>());
}
