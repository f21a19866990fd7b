/*
 * Stores a two-dimensional grid in one list, where the index methods translate between places and
 * list positions. Resize sets the size and then trims or pads the end of the list, so going from
 * 2×2 to 3×2 moves the cell at (0,1) to (2,0).
 */
using System.Collections;

namespace Vanta;

/// <summary>A grid whose whole state is a flat list, x running fastest, and a size. Resizing doesn't preserve cell positions.</summary>
public sealed class DataMatrix2<T> : IDataMatrix2<T>
{
    readonly List<T> rawData = [];

    public DataMatrix2() { }

    public DataMatrix2(Vector2i size, T padding = default!) => Resize(size, padding);

    public int Count => Size.x * Size.y;

    public Vector2i Size { get; private set; }

    public bool IsReadOnly => false;

    public T this[int x, int y] { get => this[new(x, y)]; set => this[new(x, y)] = value; }

    public T this[Vector2i position] { get => rawData[PositionToIndex(position)]; set => rawData[PositionToIndex(position)] = value; }

    /// <summary>
    /// In a 4×3 grid (1,2) becomes 2·4 + 1 = 9, and IndexToPosition turns 9 back into (1,2).
    /// </summary>
    public int PositionToIndex(Vector2i position) => position.y * Size.x + position.x;

    public Vector2i IndexToPosition(int index) => new(index % Size.x, index / Size.x % Size.y);

    public void Resize(Vector2i newSize, T padding = default!)
    {
        // Comes first because Count is computed from it.
        Size = newSize;
        FlatCells.Resize(rawData, Count, padding);
    }

    public void Clear() => Resize(Vector2i.zero);

    public bool Contains(T item) => rawData.Contains(item);

    public IEnumerator<T> GetEnumerator() => rawData.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
