namespace ZentrikFootball;

/// <summary>A row of a grid, for serializers that don't support jagged arrays.</summary>
public sealed class MultiDimensional<T>
{
    public string? index { get; set; }
    public T[] innerList { get; set; } = [];

    public T this[int i] { get => innerList[i]; set => innerList[i] = value; }
}
