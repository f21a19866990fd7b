/*
 * Lets callers read, write and resize a three-dimensional grid without knowing its storage;
 * enumeration yields bare cells, and IndexToPosition supplies their places.
 */
namespace Vanta;

/// <summary>The same as <see cref="IDataMatrix2{T}"/> with a third dimension.</summary>
public interface IDataMatrix3<T> : IEnumerable<T>
{
    int Count { get; }
    Vector3i Size { get; }
    bool IsReadOnly { get; }
    T this[int x, int y, int z] { get; set; }
    T this[Vector3i position] { get; set; }

    Vector3i IndexToPosition(int index);
    int PositionToIndex(Vector3i position);
    void Resize(Vector3i newSize, T padding = default!);
    void Clear();
    bool Contains(T item);
}
