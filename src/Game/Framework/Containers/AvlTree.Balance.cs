namespace ZentrikFootball;

public sealed partial class AvlTree<TKey, TValue>
{
    /// <summary>From a changed node up to the root.</summary>
    void Rebalance(AvlNode<TKey, TValue>? node)
    {
        for (; node is not null; node = node.Parent)
        {
            node.Measure();
            if (node.Balance > 1)
            {
                if (node.Left!.Balance < 0)
                    RotateLeft(node.Left);
                node = RotateRight(node);
            }
            else if (node.Balance < -1)
            {
                if (node.Right!.Balance > 0)
                    RotateRight(node.Right);
                node = RotateLeft(node);
            }
        }
    }

    /// <returns>The node that stands there now.</returns>
    AvlNode<TKey, TValue> RotateLeft(AvlNode<TKey, TValue> node)
    {
        var riser = node.Right!;
        Replace(node, riser);
        node.Right = riser.Left;
        riser.Left = node;
        return Settle(node, node.Right, riser);
    }

    /// <inheritdoc cref="RotateLeft"/>
    AvlNode<TKey, TValue> RotateRight(AvlNode<TKey, TValue> node)
    {
        var riser = node.Left!;
        Replace(node, riser);
        node.Left = riser.Right;
        riser.Right = node;
        return Settle(node, node.Left, riser);
    }

    static AvlNode<TKey, TValue> Settle(AvlNode<TKey, TValue> sunk, AvlNode<TKey, TValue>? moved, AvlNode<TKey, TValue> riser)
    {
        if (moved is not null)
            moved.Parent = sunk;
        sunk.Parent = riser;
        sunk.Measure();
        riser.Measure();
        return riser;
    }

    /// <summary>Puts another node, or none, where a node hangs.</summary>
    void Replace(AvlNode<TKey, TValue> node, AvlNode<TKey, TValue>? other)
    {
        if (node.Parent is null)
            Root = other;
        else if (node.Parent.Left == node)
            node.Parent.Left = other;
        else
            node.Parent.Right = other;
        if (other is not null)
            other.Parent = node.Parent;
    }
}
