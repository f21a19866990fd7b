namespace Engine;

/// <summary>A per-world variable: what would be a static field if there were only one world.</summary>
public sealed class WorldSlot<T>
{
    readonly int index = WorldSlots.Take();

    public T? Value
    {
        get => World.Current.Slot(index) is T value ? value : default;
        set => World.Current.Slot(index) = value;
    }
}

static class WorldSlots
{
    static int taken;

    public static int Take() => Interlocked.Increment(ref taken) - 1;
}
