using System.Collections;

namespace ZentrikFootball;

/// <summary>Walks a tree from the lowest key to the highest, along whatever links it has by then, and again after a reset.</summary>
public sealed class AvlNodeEnumerator<TKey, TValue>(AvlNode<TKey, TValue>? root) : IEnumerator<AvlNode<TKey, TValue>>
{
    AvlNode<TKey, TValue>? current;
    bool hasBegun;

    public AvlNode<TKey, TValue> Current => current!;

    object IEnumerator.Current => Current;

    public bool MoveNext()
    {
        current = hasBegun ? current?.Next : root?.Leftmost;
        hasBegun = true;
        return current is not null;
    }

    public void Reset() => (current, hasBegun) = (null, false);

    public void Dispose() { }
}
