namespace Vanta;

/// <summary>A grid of cells that can be asked by place or by linear index.</summary>
public interface IDataMatrix2<T> : IEnumerable<T>
{
    int Count { get; }
    Vector2i Size { get; }
    bool IsReadOnly { get; }
    T this[int x, int y] { get; set; }
    T this[Vector2i position] { get; set; }

    Vector2i IndexToPosition(int index);
    int PositionToIndex(Vector2i position);
    void Resize(Vector2i newSize, T padding = default!);
    void Clear();
    bool Contains(T item);
}
