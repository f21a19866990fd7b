/*
 * Stores a three-dimensional grid in one list, layer after layer, and translates between places
 * and list positions. Resize changes the size and then the end of the list, so existing cells keep
 * their index while their place may change.
 */
using System.Collections;

namespace Vanta;

/// <summary>The same as <see cref="DataMatrix2{T}"/> with a third dimension, z running slowest.</summary>
public sealed class DataMatrix3<T> : IDataMatrix3<T>
{
    readonly List<T> rawData = [];

    public DataMatrix3() { }

    public DataMatrix3(Vector3i size, T padding = default!) => Resize(size, padding);

    public int Count => Size.x * Size.y * Size.z;

    public Vector3i Size { get; private set; }

    public bool IsReadOnly => false;

    public T this[int x, int y, int z] { get => this[new(x, y, z)]; set => this[new(x, y, z)] = value; }

    public T this[Vector3i position] { get => rawData[PositionToIndex(position)]; set => rawData[PositionToIndex(position)] = value; }

    /// <summary>
    /// In a 4×3×2 grid (1,2,1) becomes 1 + 2·4 + 1·12 = 21. Back again, 21 % 4 = 1, 21 / 4 % 3 = 2
    /// and 21 / 12 = 1.
    /// </summary>
    public int PositionToIndex(Vector3i position) => position.x + position.y * Size.x + position.z * Size.x * Size.y;

    public Vector3i IndexToPosition(int index) => new(index % Size.x, index / Size.x % Size.y, index / (Size.x * Size.y));

    public void Resize(Vector3i newSize, T padding = default!)
    {
        // Count in the next line already needs the new size.
        Size = newSize;
        FlatCells.Resize(rawData, Count, padding);
    }

    public void Clear() => Resize(Vector3i.zero);

    public bool Contains(T item) => rawData.Contains(item);

    public IEnumerator<T> GetEnumerator() => rawData.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
