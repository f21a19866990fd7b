using System.Collections;

namespace ZentrikFootball;

/// <summary>
/// A self-balancing ordered map. It yields its nodes in ascending order of keys; callers must not relink them.
/// </summary>
public sealed partial class AvlTree<TKey, TValue>(IComparer<TKey> comparer) : IEnumerable<AvlNode<TKey, TValue>>
{
    public AvlTree() : this(Comparer<TKey>.Default) { }

    public AvlNode<TKey, TValue>? Root { get; private set; }

    public bool Search(TKey key, out TValue? value)
    {
        var node = Find(key);
        value = node is null ? default : node.Value;
        return node is not null;
    }

    /// <returns>False when the key was there; its value is replaced.</returns>
    public bool Insert(TKey key, TValue value)
    {
        AvlNode<TKey, TValue>? parent = null;
        var order = 0;
        for (var node = Root; node is not null; node = order < 0 ? node.Left : node.Right)
        {
            parent = node;
            order = comparer.Compare(key, node.Key);
            if (order != 0)
                continue;
            node.Value = value;
            return false;
        }
        var added = new AvlNode<TKey, TValue>(key, value, parent);
        if (parent is null)
            Root = added;
        else if (order < 0)
            parent.Left = added;
        else
            parent.Right = added;
        Rebalance(parent);
        return true;
    }

    /// <returns>False when there is no such key.</returns>
    public bool Delete(TKey key)
    {
        if (Find(key) is not { } node)
            return false;
        if (node.Left is not null && node.Right is not null)
        {
            // The next key moves here, and its node, which has no left child, goes instead.
            var next = node.Right.Leftmost;
            node.Key = next.Key;
            node.Value = next.Value;
            node = next;
        }
        Replace(node, node.Left ?? node.Right);
        Rebalance(node.Parent);
        return true;
    }

    public IEnumerator<AvlNode<TKey, TValue>> GetEnumerator() => new AvlNodeEnumerator<TKey, TValue>(Root);

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    AvlNode<TKey, TValue>? Find(TKey key)
    {
        var node = Root;
        while (node is not null && comparer.Compare(key, node.Key) is var order && order != 0)
            node = order < 0 ? node.Left : node.Right;
        return node;
    }
}
