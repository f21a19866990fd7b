namespace ZentrikFootball;

/// <summary>A row of a grid, for what can store arrays but no arrays of arrays.</summary>
public sealed class MultiDimensional<T>
{
    public string? index { get; set; }
    public T[] innerList { get; set; } = [];

    public T this[int i] { get => innerList[i]; set => innerList[i] = value; }
}
